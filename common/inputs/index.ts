export { CharacterCounter } from './CharacterCounter';
export { CheckboxRow } from './CheckboxRow';
export { choosePhotoWithPermission } from './choosePhotoWithPermission';
export { fractionSeparator } from './fractionSeparator';
export { NavBarKeyboardAvoidingView } from './NavBarKeyboardAvoidingView';
export { ValidatedTextInput, type ValidatedTextInputHandle, type ValidatedTextInputProps } from './ValidatedTextInput';
