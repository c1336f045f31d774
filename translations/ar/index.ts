export { ar as dateLocale } from 'date-fns/locale/ar';
export { default as messages } from './messages.json';
export { default as texts } from './texts.json';
