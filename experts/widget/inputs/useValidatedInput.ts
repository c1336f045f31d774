import { useState } from 'react';
import type { WidgetT } from '../text';

/** The state of a field, and the props of its `TextInput`. `validate` returns an error message, if any. */
export function useValidatedInput(validate: (text: string) => string | undefined, initial = '') {
  const [value, onChangeText] = useState(initial);
  const validationError = validate(value);
  return [
    { value, valid: !validationError },
    { value, onChangeText, validationError },
  ] as const;
}

export const useRequiredInput = (t: WidgetT, name: string, initial?: string) =>
  useValidatedInput(
    (text) => (text.trim() ? undefined : t('isRequired', { defaultValue: '{{name}} is required', name })),
    initial,
  );
