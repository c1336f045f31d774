/*
 * Lets the user change one day's total and shows how the save is going. An entered amount is
 * converted to the stored unit and handed to the day's editor, whose state comes back through
 * useSaveState and decides both the amount and the status line. Until that state has an amount,
 * the one from the server is shown. A failed save can be retried from the status line with the
 * amount that is on display.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/common/loading';
import { TryAgainButton } from '@/common/states';
import { largestAmountOf } from '../model/dayChanges';
import { convertToPreferredUnit, convertToStoreUnit } from '../model/units';
import { type DayOfTracker, dayEditorOf, type SaveState } from '../sync/dayEditor';
import { useSaveState } from '../sync/useSaveState';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { TrackAmountControl } from './TrackAmountControl';

interface Props extends DayOfTracker {
  /** The amount on the server, in the stored unit. */
  stored: number;
  /**
   * Called as soon as a change is handed to the editor, before it is known whether the save
   * succeeds.
   */
  onChange: () => unknown;
  onError?: (error: unknown) => void;
}

/** Edits one day's amount in one unit. Saving is debounced. */
export function DayAmount({ stored, onChange, onError, ...dayOfTracker }: Props) {
  const { tracker, day } = dayOfTracker;
  // Looked up here, not when the field commits: after a flight, its day may have another date by then.
  const editor = dayEditorOf(dayOfTracker);
  const state = useSaveState(dayOfTracker);
  // Kept from the first render and compared by identity, so a "saved" state left from an earlier
  // visit isn't shown as news.
  const [stateOnOpening] = useState(state);
  // An amount in the editor's state takes precedence over the stored one, which may still be the
  // value from before the change.
  const amountIn = (current: SaveState) => ('amount' in current ? current.amount : stored);
  const amount = amountIn(state);
  // Takes the day's new total in the stored unit, not a difference, so a retry with the same
  // amount doesn't count it twice.
  function save(total: number) {
    editor.changeAmount({ kind: 'total', amount: total }, onError);
    onChange();
  }
  // Show "Saved" only for a change made since this screen was opened.
  const status = state === stateOnOpening && state.kind === 'saved' ? 'unchanged' : state.kind;
  // The control works in the preferred unit, so amounts are converted on the way in and back on
  // the way out. readValue asks the editor directly, because the state of this render may be older
  // than a change made a moment ago.
  return (
    <View>
      <TrackAmountControl
        value={convertToPreferredUnit(amount, tracker)}
        readValue={() => convertToPreferredUnit(amountIn(editor.getState()), tracker)}
        limit={largestAmountOf(tracker, day)}
        onChange={(entered) => save(convertToStoreUnit(entered, tracker))}
        color={tracker.color}
      />
      <SaveStatus status={status} onRetry={() => save(amount)} />
    </View>
  );
}

/**
 * Shows a line for saving, saved and failed, and an empty row for any other kind.
 */
function SaveStatus({ status, onRetry }: { status: SaveState['kind']; onRetry: () => void }) {
  const styles = useStyleOverrides(defaultStyles);
  // The icons and the spinner take a color instead of a style, so it is read from the flattened
  // styles, where overrides are included.
  const flat = useFlattenedStyles(styles, ['saveStatusText', 'saveStatusFailure']);
  return (
    <View style={styles.saveStatus} accessibilityLiveRegion="polite" collapsable={false}>
      {status === 'saving' && (
        <>
          <Spinner size={14} color={String(flat.saveStatusText.color)} aria-hidden />
          <Text style={styles.saveStatusText}>{t('Saving…')}</Text>
        </>
      )}
      {status === 'saved' && (
        <>
          <CircleCheck size={16} color={String(flat.saveStatusText.color)} aria-hidden />
          <Text style={styles.saveStatusText}>{t('Saved')}</Text>
        </>
      )}
      {status === 'failed' && (
        <>
          <CircleAlert size={16} color={String(flat.saveStatusFailure.color)} aria-hidden />
          <Text style={styles.saveStatusFailure}>{t('Not saved.')}</Text>
          <TryAgainButton style={styles.saveStatusButton} onPress={onRetry} />
        </>
      )}
    </View>
  );
}

/**
 * The row has a fixed height even when empty, so the layout below doesn't jump as the status
 * changes.
 */
const defaultStyles = {
  saveStatus: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  saveStatusText: { fontSize: 14, color: colors.subText },
  saveStatusFailure: { fontSize: 14, color: colors.failure },
  saveStatusButton: { marginStart: 6 },
} as const;
