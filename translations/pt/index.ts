export { pt as dateLocale } from 'date-fns/locale/pt';
export { messages } from './compiledMessages.generated';
export { default as texts } from './texts.json';
