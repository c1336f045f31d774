/*
 * Shows the contact fields twice: empty without a phone field, and prefilled with a required phone
 * number and a helper text.
 */
import { ContactInfoInput } from './ContactInfoInput';

const ignore = () => {};

export default {
  empty: <ContactInfoInput contactRef={{ current: {} }} onValidChange={ignore} />,
  'with a phone number': (
    <ContactInfoInput
      contactRef={{ current: { name: 'Ann Lee', email: 'ann@example.org', phone: '202' } }}
      onValidChange={ignore}
      isPhoneRequired
      phoneHelperText="You will be called on this number."
    />
  ),
};
