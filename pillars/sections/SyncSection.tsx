/*
 * Shows a text about automatic entries and, if the app has a screen for it, a button that opens
 * the sync options.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useHasRoute, useScreenNavigation } from '@/common/navigation';
import { P1 } from '@/common/theme';
import { t } from '@/core/i18n';
import { syncDataRoute, syncDataRouteName } from '@/wearables/routes';
import { wearablesRoute, wearablesRouteName } from '../routes';
import { DisclosureButton } from './DisclosureButton';
import { PillarSection } from './PillarSection';

type Props = { subtitle: string; detailText: string; style?: StyleProp<ViewStyle> };

export function SyncSection({ subtitle, detailText, style }: Props) {
  const navigation = useScreenNavigation();
  const hasWearables = useHasRoute(wearablesRouteName);
  const hasSyncData = useHasRoute(syncDataRouteName);
  // The wearables screen wins when both routes exist. The second branch doesn't check its own
  // route: it relies on the button being rendered only if at least one of them exists, so the two
  // conditions must change together.
  const open = () => (hasWearables ? navigation.push(...wearablesRoute()) : navigation.push(...syncDataRoute()));
  return (
    <PillarSection title={t('Automatically')} subtitle={subtitle} style={style}>
      <P1>{detailText}</P1>
      {(hasWearables || hasSyncData) && <DisclosureButton title={t('Sync Options')} onPress={open} />}
    </PillarSection>
  );
}
