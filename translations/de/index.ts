export { de as dateLocale } from 'date-fns/locale/de';
export { messages } from './compiledMessages.generated';
export { default as texts } from './texts.json';
