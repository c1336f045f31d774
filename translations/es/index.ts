export { es as dateLocale } from 'date-fns/locale/es';
export { messages } from './compiledMessages.generated';
export { default as texts } from './texts.json';
