export { tr as dateLocale } from 'date-fns/locale/tr';
export { default as messages } from './messages.json';
export { default as texts } from './texts.json';
