/*
 * Samples of the image's three states: held in loading, loaded, and given data that can't be
 * shown, where the placeholder remains.
 */
import { CommonImages } from '@/common/images';
import { LoadingImage } from './LoadingImage';

const containerStyle = { width: 160, height: 100, borderRadius: 8 };

export default {
  loading: <LoadingImage loading containerStyle={containerStyle} />,
  'a picture of the app': (
    <LoadingImage source={CommonImages.promotion.promoBackground} containerStyle={containerStyle} />
  ),
  'a broken picture': <LoadingImage source={{ uri: 'data:image/png;base64,AAAA' }} containerStyle={containerStyle} />,
};
