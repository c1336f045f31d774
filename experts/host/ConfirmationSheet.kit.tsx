/*
 * Keeps the sheet's visibility in the parent's state: the button sets it to true, and both answers
 * set it back to false, which lets the sheet slide out before it unmounts.
 */
import { useState } from 'react';
import { B1, Margin } from '@/common/theme';
import { ConfirmationSheet } from './ConfirmationSheet';
import { DialogButton } from './DialogButton';

function Question() {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <DialogButton label="Leave" onPress={() => setIsVisible(true)} />
      <ConfirmationSheet isVisible={isVisible} title="Leave this session?" onConfirm={close} onCancel={close}>
        <B1 style={{ padding: Margin.standard }}>Your place goes to the next person.</B1>
      </ConfirmationSheet>
    </>
  );
}

export default { 'opened by a button': <Question /> };
