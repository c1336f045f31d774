/*
 * Shows the selected unit's label as a button and opens a native dialog to choose another. The
 * caller owns the selection: the value comes in as a prop and the chosen unit goes out through
 * onChange, so the label changes only when a new value is passed back. The display text is
 * lower-cased for showing, while the plain unit string is what gets compared and returned.
 */
import { tID } from '@/common/brand';
import { Touchable } from '@/common/buttons';
import { lowerCase } from '@/core/i18n';
import { nativeDialogs } from '@/platform/views/dialogs';
import type { TrackerUnitType } from '../model/types';
import { t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { IosPickerIcon } from '../ui/glyphs';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

type Props = {
  /** The `unit` of the selected entry. */
  value: string;
  units: TrackerUnitType[];
  onChange: (unit: string) => void;
  placeholder?: string;
};

export function UnitPicker({ value, units, onChange, placeholder = t('Choose a Unit') }: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // The dialog items and the glyph take a colour as a string and not a style, so these styles are
  // flattened to read it. Overridden colours reach the dialog this way too.
  const flat = useFlattenedStyles(styles, [
    'unitPickerLabelAndroid',
    'unitPickerSelectedColorAndroid',
    'unitPickerUnselectedColorAndroid',
  ]);
  // Empty if no entry matches the value. The dialog then opens with nothing checked, because it
  // compares with the same value.
  const current = lowerCase(units.find(({ unit }) => unit === value)?.display ?? '');
  async function choose() {
    const items = units.map(({ unit, display }) => ({
      unit,
      label: lowerCase(display),
      checked: unit === value,
      color: String(
        (unit === value ? flat.unitPickerSelectedColorAndroid : flat.unitPickerUnselectedColorAndroid).color,
      ),
      testID: tID(`unit-picker-option-${unit}`),
    }));
    const negativeText = t('cancel-destructive-action-button', { ns: 'translation', defaultValue: 'Cancel' });
    const { selectedItem } = await nativeDialogs.showPicker(placeholder, undefined, { items, negativeText });
    // Without a selected item the unit stays as it is. The choice isn't compared with the current
    // value here.
    if (selectedItem) onChange(selectedItem.unit);
  }
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('Unit type')}
      accessibilityValue={{ text: current }}
      testID={tID('open-unit-picker-button')}
      style={styles.unitPicker}
      onPress={choose}
    >
      <Text style={styles.unitPickerLabelAndroid}>{current}</Text>
      <IosPickerIcon fill={String(flat.unitPickerLabelAndroid.color)} />
    </Touchable>
  );
}

const defaultStyles = {
  unitPicker: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  unitPickerLabelAndroid: { fontSize: 17, color: colors.link },
  unitPickerSelectedColorAndroid: { color: colors.link },
  unitPickerUnselectedColorAndroid: { color: colors.text },
} as const;
