import { scene } from '../kitSamples';
import { LoadingImage } from './LoadingImage';

const style = { width: 180, height: 120, borderRadius: 8 };

export default {
  loading: <LoadingImage loading source={{ uri: scene }} style={style} />,
  'without a source': <LoadingImage style={style} />,
  'a picture': <LoadingImage source={{ uri: scene }} style={style} />,
  'in its natural size': <LoadingImage source={{ uri: scene }} />,
  'a broken picture': <LoadingImage source={{ uri: 'data:image/png;base64,AAAA' }} style={style} />,
};
