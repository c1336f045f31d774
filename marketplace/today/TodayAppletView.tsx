/*
 * Shows the Today page as a web applet and hands the route's params on to it as search params.
 */
import type { ScreenProps } from '@/common/navigation';
import { APIConfig } from '@/core/config';
import { t } from '@/core/i18n';
import { WebAppletView } from '../applets/WebAppletView';
import type { TodayParams } from '../routes';

type Props = ScreenProps<TodayParams> & { shouldRefreshOnResume?: boolean };

export default function TodayAppletView({ route, shouldRefreshOnResume }: Props) {
  const { app = 'ZQ', program, activitySlug, toLateActivitiesScreen } = route.params ?? {};
  // Empty values are left out: program "sleep" with an empty activitySlug sends only the program.
  // The default for app applies just when the param is undefined.
  return (
    <WebAppletView
      appUrl={APIConfig.ovraApplets.wellnessUrl}
      title={t('Today')}
      searchParams={{
        app,
        ...(program && { program }),
        ...(activitySlug && { activitySlug }),
        ...(toLateActivitiesScreen && { toLateActivitiesScreen: String(toLateActivitiesScreen) }),
      }}
      shouldRefreshOnResume={shouldRefreshOnResume}
    />
  );
}
