/*
 * Shows one image fitted in two ways. The dot is 30 by 20 and the frame is square, so `contain`
 * leaves bands above and below it while `cover` crops its sides.
 */
import { AppColors } from '@/common/theme';
import { LoadingFastImage } from './LoadingFastImage';

const style = { width: 80, height: 80, backgroundColor: AppColors.backgroundLightGray };
const label = { accessibilityLabel: 'A dot' };
/**
 * Encoded because a raw `#` in the fill colour would start a URL fragment and cut the image off.
 */
const dot = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="30" height="20"><circle cx="15" cy="10" r="9" fill="#02BFF1"/></svg>',
)}`;

export default {
  contain: <LoadingFastImage {...label} options={{ uri: dot }} style={style} />,
  cover: <LoadingFastImage {...label} options={{ uri: dot }} resizeMode="cover" style={style} />,
};
