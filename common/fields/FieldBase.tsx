/*
 * Shows a field as a list row with its title, its formatted value and a button to add or update
 * it. `FieldBase` binds the field to the caller's handler once, and both the row and its button
 * use that function. `subtitleOf` picks the text and `FieldActions` the button, depending on what
 * the field holds.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MediumIconButton, TouchableOpacityDebounced } from '@/common/buttons';
import { ControlImages, lineDrawing } from '@/common/images';
import { ListItemBasic, type ListItemType } from '@/common/lists';
import { AppColors, Margin, shadow } from '@/common/theme';
import { dateFormatters, toLocaleNumberFixed } from '@/core/format';
import { t } from '@/core/i18n';
import type { FieldSummary } from './fieldTypes';

/**
 * Created once at module level, since a component made during render would be remounted each time.
 */
const UpdateDrawing = lineDrawing(Pencil);

type Props<Field> = {
  field: Field;
  /**
   * Receives the same field object that was passed in, with the caller's own type. If it is left
   * out, the buttons still appear but do nothing.
   */
  onPress?: (field: Field) => void;
  isRequired?: boolean;
  /** Makes the row read-only: without buttons, and not pressable. */
  hideActions?: boolean;
  /** Rendered before the update button. */
  extraAction?: ReactNode;
  type?: ListItemType;
  cellContainerStyles?: StyleProp<ViewStyle>;
  cellChildrenContainerStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The row of a field, with a button that adds or changes its value. */
export function FieldBase<Field extends FieldSummary>({
  field,
  onPress,
  isRequired,
  hideActions = false,
  extraAction,
  type,
  cellContainerStyles,
  cellChildrenContainerStyles,
  testID = 'FieldBase-ListItemBasic',
}: Props<Field>) {
  const press = () => onPress?.(field);
  // React Native merges an accessible parent and its children into one element for screen readers.
  // `accessible={false}` is there so that the buttons inside the row can be reached by themselves.
  return (
    <ListItemBasic
      title={field.title}
      subTitle={subtitleOf(field)}
      required={isRequired}
      onPress={hideActions ? undefined : press}
      accessible={false}
      rightElement={
        !hideActions && (
          <FieldActions field={field} onPress={press}>
            {extraAction}
          </FieldActions>
        )
      }
      type={type}
      containerStyles={cellContainerStyles}
      rightContainerStyles={cellChildrenContainerStyles}
      testID={testID}
    />
  );
}

/**
 * Goes from the most to the least specific: a ready-made text wins, then numbers and dates are
 * formatted for display. Other values, such as the array [18, 40], give no subtitle unless they
 * come with a `displayValue`.
 */
function subtitleOf({ value, displayValue, decimalPlaces }: FieldSummary) {
  if (displayValue) return toLocaleNumberFixed(displayValue, 0);
  if (typeof value === 'number') return toLocaleNumberFixed(value, decimalPlaces);
  if (value instanceof Date) return dateFormatters.shortDate(value);
  return typeof value === 'string' ? value : undefined;
}

type ActionsProps = { field: FieldSummary; onPress: () => void; children: ReactNode };

function FieldActions({ field: { title: fieldTitle, value }, onPress, children }: ActionsProps) {
  // Returns before the children are used, so `extraAction` is shown only next to the update
  // button.
  if (!value) return <AddButton fieldTitle={fieldTitle} onPress={onPress} />;
  return (
    <View style={styles.actions}>
      {children}
      <MediumIconButton
        accessibilityLabel={t('Update {{fieldTitle}}', { fieldTitle })}
        IconComponent={UpdateDrawing}
        onPress={onPress}
      />
    </View>
  );
}

/** The round button of a field without a value. */
export const AddButton = ({ fieldTitle, onPress }: { fieldTitle: string; onPress: () => void }) => (
  <TouchableOpacityDebounced
    accessibilityRole="button"
    accessibilityLabel={t('Add {{fieldTitle}}', { fieldTitle })}
    hitSlop={4}
    onPress={onPress}
    style={styles.add}
  >
    <Image source={ControlImages.buttons.plus_no_circle} tintColor={AppColors.ovraBlue} style={styles.plus} />
  </TouchableOpacityDebounced>
);

/**
 * The add button is a circle, as its radius of 20 is more than half of 39. With a hit slop of 4 on
 * each side its touch area is 39 + 2 * 4 = 47 wide.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: Margin.half },
  add: {
    ...shadow(3, AppColors.boxShadow, 1, 4),
    width: 39,
    height: 39,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
  },
  plus: { width: '80%', height: '80%', resizeMode: 'contain' },
});
