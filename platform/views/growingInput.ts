import type { TextStyle } from 'react-native';

/** Makes a multiline `TextInput` as high as its text, which it already is on native. */
export const growingInput: TextStyle = {};
