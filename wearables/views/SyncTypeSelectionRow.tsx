/*
 * Shows one kind of data as a header that opens to a radio list of its sources. Only whether it is
 * open is kept here. The selection comes from selectedEHRId, so a choice appears in the header
 * once the parent passes the new id. Pressing an option runs choose, which moves the focus, closes
 * the list and reports the id through onUpdate.
 */
import { useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/platform/views/touchable';
import { ChevronIcon } from './icons';
import { SelectorView, type SelectorViewStyles } from './SelectorView';
import { mergeStyles, type StylesOf } from './styles';
import type { SyncTypeOption } from './syncTypeSelections';
import { CORNER_RADIUS, Colors, Margin, Padding, Typography } from './tokens';

export type SelectionRowStyles = StylesOf<typeof SyncTypeSelectionRowDefaultStyles> & {
  /**
   * Passed on to the list of sources, while the other styles apply to the row itself.
   */
  selectorView?: SelectorViewStyles;
};

type Props = {
  syncTypeTitle: string;
  syncTypeOptions: SyncTypeOption[];
  selectedEHRId: string;
  onUpdate: (ehrId: string) => void;
  disabled?: boolean;
  styles?: SelectionRowStyles;
  testID?: string;
};

/** One kind of data and its source. It opens to a list of the sources to choose from. */
export function SyncTypeSelectionRow(props: Props) {
  const { syncTypeTitle, syncTypeOptions, selectedEHRId, onUpdate, disabled, testID } = props;
  const styles = mergeStyles(SyncTypeSelectionRowDefaultStyles, props.styles);
  const [isOpen, setIsOpen] = useState(false);
  // Lets choose move the focus to the header, which stays mounted whether the list is open or
  // closed.
  const header = useRef<View>(null);
  const entries = syncTypeOptions.map(({ ehrId, name }) => ({
    id: ehrId,
    title: name,
    selected: ehrId === selectedEHRId,
  }));
  // Stays a string when no option matches selectedEHRId, because the label below is built from it
  // and would otherwise read "undefined".
  const source = entries.find(({ selected }) => selected)?.title ?? '';

  function toggle() {
    // Has to come before the state change, since it animates the next layout.
    LayoutAnimation.easeInEaseOut();
    setIsOpen(!isOpen);
  }

  function choose(ehrId: string) {
    // The chosen option is about to unmount, and the keyboard focus would be lost with it.
    header.current?.focus();
    // Options can be pressed only while the row is open, so this closes it. That happens before
    // onUpdate and whatever comes of it, also when the current source was chosen again.
    toggle();
    onUpdate(ehrId);
  }

  return (
    <View style={styles.container}>
      <Touchable
        ref={header}
        testID={testID}
        role="button"
        aria-expanded={isOpen}
        accessibilityLabel={syncTypeTitle}
        accessibilityHint={source}
        disabled={disabled}
        onPress={toggle}
        style={styles.textWrapper}
      >
        <Text testID={testID && `${testID}-sync-type-label`} style={styles.syncTypeLabel}>
          {syncTypeTitle}
        </Text>
        {!isOpen && (
          <>
            <Text
              testID={testID && `${testID}-sync-type-selection`}
              accessibilityLabel={`${source} - ${syncTypeTitle}`}
              style={styles.syncTypeValue}
            >
              {source}
            </Text>
            <ChevronIcon />
          </>
        )}
      </Touchable>
      {isOpen && (
        <SelectorView data={entries} disabled={disabled} onSelected={choose} styles={props.styles?.selectorView} />
      )}
    </View>
  );
}

/**
 * The label grows, which pushes the source and the chevron to the end. Both texts may shrink, so
 * that long names wrap instead of pushing the chevron out.
 */
export const SyncTypeSelectionRowDefaultStyles = StyleSheet.create({
  container: { marginBottom: Margin.small, borderRadius: CORNER_RADIUS, backgroundColor: Colors.rowBackground },
  textWrapper: { flexDirection: 'row', alignItems: 'center', gap: Padding.medium, padding: Margin.standard },
  syncTypeLabel: { ...Typography.body, flexGrow: 1, flexShrink: 1, fontWeight: 'bold' },
  syncTypeValue: { ...Typography.body, flexShrink: 1, textAlign: 'right' },
});
