export { fr as dateLocale } from 'date-fns/locale/fr';
export { default as messages } from './messages.json';
export { default as texts } from './texts.json';
