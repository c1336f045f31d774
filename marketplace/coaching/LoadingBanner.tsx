/*
 * Renders a single spinner that is styled with nothing but a height.
 */
import { Spinner } from '@/common/loading';
import { bannerHeight } from './PersonalizedAdviceBanner';

export const LoadingBanner = () => (
  <Spinner testID="learning-library-coaching-loader" style={{ height: bannerHeight }} />
);
