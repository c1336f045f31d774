import { lazyPart } from '@/common/navigation';
import { LoadingBanner } from './PersonalizedAdviceBanner';
import { useCoachingFeaturesEnabled } from './useCoachingFeaturesEnabled';

const ExpertBanner = lazyPart(() => import('./ExpertBanner'), LoadingBanner);

/** Advertises the experts, unless the user's organisations have turned coaching off. */
export const CoachingSlot = () => (useCoachingFeaturesEnabled().isEnabled ? <ExpertBanner /> : null);
