export { es as dateLocale } from 'date-fns/locale/es';
export { default as messages } from './messages.json';
export { default as texts } from './texts.json';
