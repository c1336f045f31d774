/*
 * Shows the input empty, with a unit, and with an error, which needs both showError and its
 * message.
 */
import { EditTextInput } from './EditTextInput';

export default {
  empty: <EditTextInput labelTop="Location" placeholder="--" />,
  'with a unit': <EditTextInput labelTop="minimum" defaultValue="60" suffixText="kg" />,
  'with an error': (
    <EditTextInput
      labelTop="minimum"
      defaultValue="15"
      suffixText="years"
      showError
      errorMessage="Age must be 16 or greater"
    />
  ),
};
