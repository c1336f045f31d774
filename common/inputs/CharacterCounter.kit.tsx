/*
 * Shows a text of 200 characters as 80 left of 280, as 200 used of 280, and as 20 over a limit of
 * 180.
 */
import { CharacterCounter } from './CharacterCounter';

const text = 'a'.repeat(200);

export default {
  'counting down': <CharacterCounter stringValue={text} characterLimit={280} isEditing />,
  'counting up, with a hint': (
    <CharacterCounter stringValue={text} characterLimit={280} isEditing countDown={false} hint="characters" />
  ),
  'too long': <CharacterCounter stringValue={text} characterLimit={180} isEditing={false} />,
};
