/*
 * Samples the pills with and without a press handler; without one, and with no long-press handler,
 * they are disabled.
 */
import { View } from 'react-native';
import { authSource, nothing, reactionTotals } from '../kitSamples';
import { ReactionPills } from './ReactionPills';

/**
 * The pills come as a bare array, so their parent has to supply the row and the wrapping.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap' } as const;

export default {
  'to press': (
    <View style={row}>
      <ReactionPills reactions={reactionTotals} authSource={authSource} onPress={nothing} />
    </View>
  ),
  'to look at': (
    <View style={row}>
      <ReactionPills reactions={reactionTotals} authSource={authSource} />
    </View>
  ),
};
