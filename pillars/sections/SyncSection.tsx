import type { StyleProp, ViewStyle } from 'react-native';
import { useScreenNavigation } from '@/common/navigation';
import { P1 } from '@/common/theme';
import { t } from '@/core/i18n';
import { wearablesRoute } from '../routes';
import { DisclosureButton } from './DisclosureButton';
import { PillarSection } from './PillarSection';

type Props = { subtitle: string; detailText: string; style?: StyleProp<ViewStyle> };

export function SyncSection({ subtitle, detailText, style }: Props) {
  const navigation = useScreenNavigation();
  return (
    <PillarSection title={t('Automatically')} subtitle={subtitle} style={style}>
      <P1>{detailText}</P1>
      <DisclosureButton title={t('Sync Options')} onPress={() => navigation.push(...wearablesRoute())} />
    </PillarSection>
  );
}
