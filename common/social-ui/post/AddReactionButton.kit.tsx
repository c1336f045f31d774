/*
 * Shows the button with its own icon and with a host's element, and the icon alone at four times
 * its default size.
 */
import { Text } from 'react-native';
import { nothing } from '../kitSamples';
import { AddReactionButton, AddReactionIcon } from './AddReactionButton';

/**
 * Keeps the button as wide as its content instead of stretching it.
 */
const style = { alignSelf: 'flex-start' } as const;

export default {
  icon: <AddReactionButton openReactionPicker={nothing} style={style} />,
  'with an element of the host': (
    <AddReactionButton openReactionPicker={nothing} emojiPickerButton={<Text>React</Text>} style={style} />
  ),
  'the icon, large': <AddReactionIcon color="#333333" width={72} height={88} />,
};
