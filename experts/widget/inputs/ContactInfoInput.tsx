/*
 * Renders the fields for a name, an e-mail address and, if asked for, a phone number. Each field's
 * state lives here, while the parent gets the values through a ref and the overall validity
 * through a callback. Typing therefore makes the parent render only if it does so itself on a
 * change of validity.
 */
import { type RefObject, useEffect } from 'react';
import { twilioPhoneNormalizer } from '../state/phoneNumber';
import { stepsLabel, useTranslation } from '../text';
import { TextInput } from './TextInput';
import { useRequiredInput, useValidatedInput } from './useValidatedInput';

const atom = String.raw`[^\s<>()[\]\\.,;:@"]+`;
const emailAddress = new RegExp(
  String.raw`^(?:${atom}(?:\.${atom})*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$`,
  'i',
);

type Props = {
  /** Has the initial values at first, and then always what the user has typed. */
  contactRef: RefObject<{ name?: string; email?: string; phone?: string }>;
  /**
   * Called after the first render and on each change. Pass a stable function, as a new one runs
   * the effect again.
   */
  onValidChange: (valid: boolean) => void;
  /** The field for the phone number appears only if the number is optional or required. */
  isPhoneOptional?: boolean;
  isPhoneRequired?: boolean;
  phoneHelperText?: string;
};

const testIds = {
  nameInput: 'contact-information-name-input',
  emailInput: 'contact-information-email-input',
  phoneInput: 'contact-information-phone-input',
};

function ContactFields({ contactRef, onValidChange, isPhoneOptional, isPhoneRequired, phoneHelperText }: Props) {
  const { t } = useTranslation();
  const nameLabel = stepsLabel(t, 'Name');
  const emailLabel = stepsLabel(t, 'Email');
  const phoneLabel = stepsLabel(t, 'Phone');

  const [name, nameProps] = useRequiredInput(t, nameLabel, contactRef.current.name);
  // Typed text is trimmed before it is stored, so blanks around a pasted address do no harm, but
  // one inside it fails the pattern.
  const [email, emailProps] = useValidatedInput(
    (text) => (emailAddress.test(text) ? undefined : t('invalidEmail', { defaultValue: 'Invalid email address' })),
    contactRef.current.email,
  );
  // An empty text is an error unless the number is optional.
  const [phone, phoneProps] = useValidatedInput((text) => {
    if ((isPhoneOptional && !text) || twilioPhoneNormalizer(text)) return undefined;
    return t('invalidPhoneNumber', { defaultValue: 'Invalid phone number' });
  }, contactRef.current.phone);

  // Comes before the effect that reports validity, so that `onValidChange` already finds the new
  // values in the ref.
  useEffect(() => {
    contactRef.current = { name: name.value, email: email.value, phone: phone.value };
  }, [contactRef, name.value, email.value, phone.value]);

  // Only a required number counts: an optional '12' shows its error but leaves the form valid.
  const valid = name.valid && email.valid && (!isPhoneRequired || phone.valid);
  useEffect(() => {
    onValidChange(valid);
  }, [onValidChange, valid]);

  return (
    <>
      <TextInput
        {...nameProps}
        testID={testIds.nameInput}
        placeholder={nameLabel}
        accessibilityLabel={nameLabel}
        textContentType="name"
        autoComplete="name"
      />
      <TextInput
        {...emailProps}
        onChangeText={(text) => emailProps.onChangeText(text.trim())}
        testID={testIds.emailInput}
        placeholder={emailLabel}
        accessibilityLabel={emailLabel}
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        keyboardType="email-address"
      />
      {(isPhoneRequired || isPhoneOptional) && (
        <TextInput
          {...phoneProps}
          testID={testIds.phoneInput}
          placeholder={phoneLabel}
          accessibilityLabel={phoneLabel}
          helperText={phoneHelperText}
          textContentType="telephoneNumber"
          autoComplete="tel"
          keyboardType="phone-pad"
        />
      )}
    </>
  );
}

export const ContactInfoInput = Object.assign(ContactFields, { testIds });
