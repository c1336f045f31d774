export { de as dateLocale } from 'date-fns/locale/de';
export { default as messages } from './messages.json';
export { default as texts } from './texts.json';
