import { View } from 'react-native';
import { nothing } from '../kitSamples';
import { PlayerControls } from './PlayerControls';
import { ProgressBar } from './ProgressBar';

const black = { padding: 16, backgroundColor: 'black' };
const actions = { onPlay: nothing, onPause: nothing, skipForwards: nothing, skipBackwards: nothing };
const slide = { onSlideStart: nothing, onSlideComplete: nothing, onSlideCapture: nothing };

export default {
  playing: (
    <View style={black}>
      <PlayerControls playing showSkip {...actions} />
      <ProgressBar currentTime={125} duration={3725} {...slide} />
    </View>
  ),
  paused: (
    <View style={black}>
      <PlayerControls playing={false} showSkip={false} {...actions} />
      <ProgressBar currentTime={0} duration={0} {...slide} />
    </View>
  ),
};
