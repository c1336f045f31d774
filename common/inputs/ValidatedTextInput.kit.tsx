/*
 * Shows the field empty, filled, with a button and read only. The samples with `defaultValue` can
 * be edited without any state here, while the last one has a fixed `value`.
 */
import { SmallIconButton } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { ValidatedTextInput } from './ValidatedTextInput';

/**
 * `undefined` means that the text is fine. "maya" is not reported at first, "mayab" is, and
 * "mayab@" clears the message again.
 */
const validate = (text: string) => (text.includes('@') ? undefined : { title: 'This is no e-mail address' });

export default {
  empty: <ValidatedTextInput label="E-mail" placeholder="you@example.org" validate={validate} />,
  filled: <ValidatedTextInput label="E-mail" defaultValue="maya@example.org" validate={validate} />,
  'complains once it is changed': <ValidatedTextInput label="E-mail" defaultValue="maya" validate={validate} />,
  'with a button at its end': (
    <ValidatedTextInput
      label="Password"
      secureTextEntry
      defaultValue="secret"
      endAdornment={<SmallIconButton accessibilityLabel="Show password" icon={CommonImages.buttons.eye} />}
    />
  ),
  'read only': <ValidatedTextInput label="Name" value="Maya Lind" editable={false} />,
};
