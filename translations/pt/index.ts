export { pt as dateLocale } from 'date-fns/locale/pt';
export { messages } from './compiledMessages';
export { default as texts } from './texts.json';
