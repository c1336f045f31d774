export { ar as dateLocale } from 'date-fns/locale/ar';
export { messages } from './compiledMessages.generated';
export { default as texts } from './texts.json';
