export * from './inputValidation';
