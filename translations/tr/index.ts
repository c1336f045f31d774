export { tr as dateLocale } from 'date-fns/locale/tr';
export { messages } from './compiledMessages.generated';
export { default as texts } from './texts.json';
