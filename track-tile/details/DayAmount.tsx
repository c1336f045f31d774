import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { View } from 'react-native';
import { Spinner } from '@/common/loading';
import { TryAgainButton } from '@/common/states';
import type { SaveState } from '../sync/delayedSaver';
import { type DayOfTracker, largestAmountOf, saveDayAmount } from '../sync/saveValues';
import { useDelayedSaver } from '../sync/useDelayedSaver';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { TrackAmountControl } from './TrackAmountControl';

interface Props extends DayOfTracker {
  /** What is stored, in the preferred unit. */
  total: number;
  onError?: (error: unknown) => void;
}

/** The amount of one day in one unit, saved a moment after the last change. */
export function DayAmount({ total, onError, ...dayOfTracker }: Props) {
  const { state, submit } = useDelayedSaver((amount: number) => saveDayAmount(dayOfTracker, amount), onError);
  return (
    <View>
      <TrackAmountControl
        value={'change' in state ? state.change : total}
        limit={largestAmountOf(dayOfTracker.tracker, dayOfTracker.day)}
        onChange={submit}
        color={dayOfTracker.tracker.color}
      />
      <SaveStatus state={state} onRetry={submit} />
    </View>
  );
}

function SaveStatus({ state, onRetry }: { state: SaveState<number>; onRetry: (amount: number) => void }) {
  const styles = useStyleOverrides(defaultStyles);
  const flat = useFlattenedStyles(styles, ['saveStatusText', 'saveStatusFailure']);
  return (
    <View style={styles.saveStatus} accessibilityLiveRegion="polite">
      {state.kind === 'saving' && (
        <>
          <Spinner size={14} color={String(flat.saveStatusText.color)} aria-hidden />
          <Text style={styles.saveStatusText}>
            {t('eedf6b8bfc83284c3294ec4b38188e8a', { defaultValue: 'Saving…' })}
          </Text>
        </>
      )}
      {state.kind === 'saved' && (
        <>
          <CircleCheck size={16} color={String(flat.saveStatusText.color)} aria-hidden />
          <Text style={styles.saveStatusText}>{t('248336101b461380a4b2391a7625493d', { defaultValue: 'Saved' })}</Text>
        </>
      )}
      {state.kind === 'failed' && (
        <>
          <CircleAlert size={16} color={String(flat.saveStatusFailure.color)} aria-hidden />
          <Text style={styles.saveStatusFailure}>
            {t('5848e1b5b8a1ff0c15f2acf81e3559f6', { defaultValue: 'Not saved.' })}
          </Text>
          <TryAgainButton style={styles.saveStatusButton} onPress={() => onRetry(state.change)} />
        </>
      )}
    </View>
  );
}

const defaultStyles = {
  saveStatus: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  saveStatusText: { fontSize: 14, color: colors.subText },
  saveStatusFailure: { fontSize: 14, color: colors.failure },
  saveStatusButton: { marginStart: 6 },
} as const;
