import { useEffect, useRef, useState } from 'react';
import { setEmailInputValue, setNameInputValue, setPhoneInputValue } from '../../widget/state';
import type { BookingProps } from '../stepProps';

/** Holds what the user types into the contact fields. Changes are kept even if the user leaves without going on. */
export function useContactEntry({ widgetState, dispatch }: BookingProps) {
  const { nameInputValue: name, emailInputValue: email, phoneInputValue: phone = '' } = widgetState;
  const [initial] = useState({ name, email, phone });
  const contact = useRef<Partial<typeof initial>>(initial);
  useEffect(
    () => () => {
      const { name = '', email = '', phone = '' } = contact.current;
      if (name !== initial.name) dispatch(setNameInputValue(name));
      if (email !== initial.email) dispatch(setEmailInputValue(email));
      if (phone !== initial.phone) dispatch(setPhoneInputValue(phone));
    },
    [initial, dispatch],
  );
  return contact;
}
