export { fr as dateLocale } from 'date-fns/locale/fr';
export { messages } from './compiledMessages.generated';
export { default as texts } from './texts.json';
