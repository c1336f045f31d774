import { film } from '../kitSamples';
import { VideoPlayer } from './VideoPlayer';

const style = { aspectRatio: 1.5 };

export default {
  'with controls': <VideoPlayer source={film.source} poster={film.still} controls paused style={style} />,
  'without controls': <VideoPlayer source={film.source} poster={film.still} paused style={style} />,
};
