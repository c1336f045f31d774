/*
 * Places a field and a button in the view with its default `iosBehavior`, to try it with an open
 * keyboard.
 */
import { BigActionButton } from '@/common/buttons';
import { NavBarKeyboardAvoidingView } from './NavBarKeyboardAvoidingView';
import { ValidatedTextInput } from './ValidatedTextInput';

export default {
  'around a form': (
    <NavBarKeyboardAvoidingView>
      <ValidatedTextInput label="Name" />
      <BigActionButton title="Save" />
    </NavBarKeyboardAvoidingView>
  ),
};
