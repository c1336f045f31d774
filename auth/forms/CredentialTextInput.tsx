import { ValidatedTextInput, type ValidatedTextInputProps } from '@/common/inputs';
import { device } from '@/platform/device/device';

/** TextInput props that stop the keyboard from correcting, completing or learning the input. */
export const asTyped = {
  autoCorrect: false,
  spellCheck: false,
  autoCapitalize: 'none',
  autoComplete: 'off',
  textContentType: 'none',
} as const;

const keyboardWithoutSuggestions = device.os === 'android' ? 'visible-password' : 'ascii-capable';

/** For user names, e-mail addresses and codes. */
export function CredentialTextInput(props: ValidatedTextInputProps) {
  return <ValidatedTextInput {...props} {...asTyped} trimmed keyboardType={keyboardWithoutSuggestions} />;
}
