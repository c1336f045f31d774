/*
 * Turns a failed send, edit or delete of a message into an alert and the value false, so that a
 * promise chain can end in a plain result.
 */
import { intl } from '@/common/social-ui/intl';
import { isSessionEnded } from '@/core/errors';
import { showAlert } from '@/platform/views/dialogs';

/**
 * The keys are the actions that `showMessageFailure` accepts. `{errorMessage}` is filled in when
 * the alert is shown.
 */
const texts = {
  send: {
    title: { id: 'x8vbNj', defaultMessage: 'Error Sending Message' },
    message: { id: 'idlmGR', defaultMessage: 'There was a problem sending the message: {errorMessage}' },
  },
  edit: {
    title: { id: 'NL3cne', defaultMessage: 'Error Editing Message' },
    message: { id: 'wntMWN', defaultMessage: 'There was a problem editing the message: {errorMessage}' },
  },
  delete: {
    title: { id: 'udPsxi', defaultMessage: 'Error Deleting Message' },
    message: { id: 'XW9TJp', defaultMessage: 'There was a problem deleting the message: {errorMessage}' },
  },
} as const;

/** A `catch` handler that shows the failure and returns false. */
export const showMessageFailure = (action: keyof typeof texts) => (failure: unknown) => {
  const { title, message } = texts[action];
  const errorMessage = failure instanceof Error ? failure.message : String(failure);
  // After the session has ended no alert appears, but the caller still gets false.
  if (!isSessionEnded(failure)) showAlert(intl.formatMessage(title), intl.formatMessage(message, { errorMessage }));
  return false;
};
