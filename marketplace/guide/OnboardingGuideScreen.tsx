/*
 * Shows the onboarding guide's web page in a titled page view. The address is built during
 * rendering, from the origin in the settings.
 */
import { PageView } from '@/common/web-page';
import { settings } from '@/core/config';
import { t } from '@/core/i18n';

/** The guide exists in English only. */
export const onboardingGuideUrl = () => `${settings.guideOrigin}/viewer/pendrix/norvale-app/welcome-en-US`;

export default function OnboardingGuideScreen() {
  return (
    <PageView source={{ uri: onboardingGuideUrl() }} title={t('Getting Started')} testID="onboarding-guide-web-view" />
  );
}
