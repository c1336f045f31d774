/*
 * Samples the bar at its limits: a length of zero, a film of more than an hour (3725 seconds), and
 * a position equal to the length.
 */
import { View } from 'react-native';
import { nothing } from '../kitSamples';
import { ProgressBar } from './ProgressBar';

const slide = { onSlideStart: nothing, onSlideComplete: nothing, onSlideCapture: nothing };

const at = (currentTime: number, duration: number) => (
  <View style={{ padding: 16, backgroundColor: 'black' }}>
    <ProgressBar {...slide} {...{ currentTime, duration }} />
  </View>
);

export default { 'before the length is known': at(0, 0), 'a long video': at(1250, 3725), 'at the end': at(40, 40) };
