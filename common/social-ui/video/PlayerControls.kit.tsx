/*
 * Samples both forms of the middle button, with and without the skip buttons, on black because the
 * icons are white.
 */
import { View } from 'react-native';
import { nothing } from '../kitSamples';
import { PlayerControls } from './PlayerControls';

const black = { padding: 16, backgroundColor: 'black' };
const actions = { onPlay: nothing, onPause: nothing, skipForwards: nothing, skipBackwards: nothing };

export default {
  playing: (
    <View style={black}>
      <PlayerControls playing showSkip {...actions} />
    </View>
  ),
  'paused, without skips': (
    <View style={black}>
      <PlayerControls playing={false} showSkip={false} {...actions} />
    </View>
  ),
};
