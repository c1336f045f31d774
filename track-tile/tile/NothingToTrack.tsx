import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

/** The empty state of a tile whose project has no trackers for it. */
export function NothingToTrack() {
  const styles = useStyleOverrides(defaultStyles);
  return <Text style={styles.nothingToTrack}>{t('There is nothing to track yet')}</Text>;
}

const defaultStyles = { nothingToTrack: { alignSelf: 'center', fontSize: 15, color: colors.mark } } as const;
