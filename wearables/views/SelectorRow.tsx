/*
 * Draws one option of a single-choice list as a radio button with its title on the right. It holds
 * no state: it shows `selected` as given and reports a press with its id, even if it is selected
 * already, so the caller decides what a repeated press means.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/platform/views/touchable';
import { mergeStyles, type StylesOf } from './styles';
import { Colors, Margin, TOUCH_TARGET, Typography } from './tokens';

export type SelectorEntry = { id: string; title: string; selected: boolean };
export type SelectorRowStyles = StylesOf<typeof SelectorRowDefaultStyles>;

type Props = SelectorEntry & {
  disabled?: boolean;
  onSelected: (id: string) => void;
  styles?: SelectorRowStyles;
  testID?: string;
};

export function SelectorRow({ id, title, selected, disabled, onSelected, styles: overrides, testID }: Props) {
  const styles = mergeStyles(SelectorRowDefaultStyles, overrides);
  // Divides one style between two elements: the background goes to the touchable, and the rest,
  // such as the bold weight of a selected row, to the text, which doesn't inherit it from a view.
  const { backgroundColor, ...text } = StyleSheet.flatten(selected ? styles.selected : styles.unselected) ?? {};
  return (
    <Touchable
      testID={testID}
      role="radio"
      aria-checked={selected}
      accessibilityLabel={title}
      disabled={disabled}
      onPress={() => onSelected(id)}
      style={[{ backgroundColor }, styles.container]}
    >
      <View testID={testID && `${testID}-label`} style={styles.textWrapper}>
        <Text testID={testID && `${testID}-title`} style={[styles.choiceText, text]}>
          {title}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * A backgroundColor in container would hide those of selected and unselected, as container is
 * applied after them.
 */
export const SelectorRowDefaultStyles = StyleSheet.create({
  container: {
    minHeight: TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Margin.small,
    borderTopWidth: 1,
    borderColor: Colors.containerBackground,
  },
  choiceText: { ...Typography.body, textAlign: 'right' },
  textWrapper: { alignItems: 'flex-end' },
  unselected: { backgroundColor: Colors.rowBackground },
  selected: { backgroundColor: Colors.activeRowBackground, fontWeight: 'bold' },
});
