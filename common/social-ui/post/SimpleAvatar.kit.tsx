/*
 * Samples one portrait at two sizes, plus a broken source to show how the avatar looks without a
 * usable image.
 */
import { portraitOf } from '../kitSamples';
import { SimpleAvatar } from './SimpleAvatar';

export default {
  small: <SimpleAvatar picture={portraitOf('maya')} size={32} />,
  large: <SimpleAvatar picture={portraitOf('maya')} size={80} />,
  'a broken picture': <SimpleAvatar picture="data:image/png;base64,AAAA" size={80} />,
};
