import type { ScreenSamples } from '@/common/navigation';
import { OnboardingGuideRouteMap } from './routeMaps';
import { onboardingGuideRoute } from './routes';

export default {
  'Onboarding guide': { routeMaps: [OnboardingGuideRouteMap], route: onboardingGuideRoute() },
} satisfies ScreenSamples;
