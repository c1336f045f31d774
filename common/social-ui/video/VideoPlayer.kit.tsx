/*
 * Samples the player. The two with a real film start paused, so nothing plays unasked, while the
 * broken file leads to the failure message.
 */
import { film } from '../kitSamples';
import { VideoPlayer } from './VideoPlayer';

const style = { aspectRatio: 1.5 };

export default {
  'with controls': <VideoPlayer source={film.source} poster={film.still} controls paused style={style} />,
  'a broken file': <VideoPlayer source={{ uri: 'data:video/mp4;base64,AAAA' }} controls style={style} />,
  'without controls': <VideoPlayer source={film.source} poster={film.still} paused style={style} />,
};
