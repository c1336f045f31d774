export { ContactInfoInput } from './ContactInfoInput';
export { TextInput } from './TextInput';
