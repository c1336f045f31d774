/*
 * Edits the duration and the type of one entry of a pillar that is counted in minutes. The chosen
 * type is state of the editor, `useEditMinutes` supplies the seconds and the functions that save
 * or delete, and `useSaveButton` connects those to the header. The pillar passes in its own type
 * picker, which reports a choice through `onSelect`. The time can already be changed while the
 * types are loading or after they have failed to load.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import type { CodeDisplay } from '@/health';
import { useSaveButton } from '../entries/editHeader';
import type { EditMinutesParams } from '../routes';
import { PillarSection } from '../sections/PillarSection';
import type { MinutesPillar } from './minutesPillar';
import {
  fiveMinuteDecrement,
  fiveMinuteIncrement,
  oneHourDecrement,
  oneHourIncrement,
  TimeSelection,
} from './TimeSelection';
import { useEditMinutes } from './useEditMinutes';
import { type EntryType, useTypes } from './useTypes';

export type TypeSelectionProps = {
  types: EntryType[];
  /** The type with which the entry is listed. */
  original: CodeDisplay;
  /** The type that will be saved. */
  selected?: CodeDisplay;
  /**
   * Without a type, the entry is saved as one that has none.
   */
  onSelect: (type?: CodeDisplay) => void;
};

type Props = ScreenProps<EditMinutesParams> & {
  minutesPillar: MinutesPillar;
  /** Must be memoised, so that a change of the duration doesn't re-render its list. */
  TypeSelection: ComponentType<TypeSelectionProps>;
};

/**
 * The editor's hooks need an entry, and hooks can't be called conditionally. So the check is made
 * here, and a route without an entry shows nothing.
 */
export function EditMinutesScreen(props: Props) {
  const { selectedItem } = props.route.params ?? {};
  return selectedItem ? <Editor {...props} selectedItem={selectedItem} /> : null;
}

type EditorProps = Props & Pick<EditMinutesParams, 'selectedItem'>;

function Editor({ selectedItem, minutesPillar, TypeSelection, navigation, route }: EditorProps) {
  const { object: procedure, code, displayName } = selectedItem;
  // State keeps the first value, so this stays the same object at each render, as the memoised
  // picker needs.
  const [original] = useState({ code, display: displayName });
  // An entry without a code starts with no type, although `original` still carries the name it is
  // listed under.
  const [type, setType] = useState<CodeDisplay | undefined>(code ? original : undefined);
  const { seconds, addSeconds, update, remove } = useEditMinutes(minutesPillar, procedure, type);
  // Saving at zero seconds deletes the entry instead of updating it.
  useSaveButton({ navigation, route }, { isEmpty: seconds === 0, update, remove });
  // The screen of the pillar has already loaded them.
  const types = useTypes(minutesPillar.catalogue, 'cache-first');

  return (
    <View style={styles.screen}>
      <PillarSection>
        <TimeSelection
          seconds={seconds}
          onHoursIncrement={() => addSeconds(oneHourIncrement)}
          onHoursDecrement={() => addSeconds(oneHourDecrement)}
          onMinutesIncrement={() => addSeconds(fiveMinuteIncrement)}
          onMinutesDecrement={() => addSeconds(fiveMinuteDecrement)}
        />
      </PillarSection>
      {types.kind === 'loading' && <Spinner style={styles.loading} />}
      {types.kind === 'failed' && <LoadFailure isPart onRetry={types.retry} />}
      {types.kind === 'ready' && (
        <TypeSelection types={types.types} original={original} selected={type} onSelect={setType} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  loading: { padding: 40 },
});
