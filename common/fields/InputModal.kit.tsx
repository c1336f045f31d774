/*
 * Shows the editor's frame around a text input, with a question and a help tip. The fixed height
 * gives the frame, which stretches to fill its parent, a space to fill.
 */
import { View } from 'react-native';
import { ValidatedTextInput } from '@/common/inputs';
import { InputModal } from './InputModal';

export default {
  'around an input': (
    <View style={{ height: 400 }}>
      <InputModal
        field={{
          id: 'location',
          title: 'Location',
          question: 'Where do you live?',
          helpTip: 'A city or a region is enough.',
          learnMoreUrl: 'https://example.org/location',
        }}
        canSave
      >
        <ValidatedTextInput label="Location" />
      </InputModal>
    </View>
  ),
};
