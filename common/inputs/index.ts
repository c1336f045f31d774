export { CharacterCounter } from './CharacterCounter';
export { CheckboxMark, CheckboxRow } from './CheckboxRow';
export { choosePhotoWithPermission } from './choosePhotoWithPermission';
export { fractionSeparator } from './fractionSeparator';
export { KeyboardAvoidingScroll } from './KeyboardAvoidingScroll';
export { NavBarKeyboardAvoidingView } from './NavBarKeyboardAvoidingView';
export { ThemedSwitch, trackColor } from './ThemedSwitch';
export { useBlurWithKeyboard } from './useBlurWithKeyboard';
export { ValidatedTextInput, type ValidatedTextInputHandle, type ValidatedTextInputProps } from './ValidatedTextInput';
