/*
 * Samples the thumbnail with a still and with an empty source, which leaves just the icon on
 * black.
 */
import { film, nothing } from '../kitSamples';
import { VideoThumbnail } from './VideoThumbnail';

const style = { width: '100%', aspectRatio: 1.5 } as const;

export default {
  'a still': <VideoThumbnail source={film.still} onPress={nothing} style={style} />,
  'without a URL': <VideoThumbnail source={{}} onPress={nothing} style={style} />,
};
