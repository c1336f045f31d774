/*
 * Draws a row with a label between a back and a forward button. It keeps no state: the caller
 * supplies the label, says which direction is blocked, and changes the page when a button is
 * pressed. The label is a polite live region, so a screen reader can announce the new page after a
 * press.
 */
import { Text, View, type ViewProps } from 'react-native';
import { Touchable } from '@/common/buttons';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { useTranslation } from '../../widget/text';
import { makeStyles, useTheme } from '../../widget/theme';
import { ChevronLeft, ChevronRight } from '../drawings';

const testIds = {
  root: 'paginator',
  nextButton: 'paginator-next',
  previousButton: 'paginator-previous',
  label: 'paginator-label',
};

interface Props extends Omit<ViewProps, 'children'> {
  label: string;
  onPreviousPress: () => void;
  onNextPress: () => void;
  /**
   * Left out, it counts as enabled, and so does its counterpart for the next button.
   */
  isPreviousDisabled?: boolean;
  isNextDisabled?: boolean;
}

export const Paginator = Object.assign(
  ({ label, onPreviousPress, onNextPress, isPreviousDisabled, isNextDisabled, style, ...props }: Props) => {
    const { t } = useTranslation();
    const { palette } = useTheme();
    const styles = useStyles();
    // Only the icons are swapped here. React Native mirrors a row by itself in a right-to-left
    // layout, so the previous button then sits on the right and its arrow has to point right.
    const [Back, Forward] = isRightToLeft() ? [ChevronRight, ChevronLeft] : [ChevronLeft, ChevronRight];
    // Colors the icon only. A disabled button also fades as a whole through `styles.disabled`.
    const colorOf = (isDisabled?: boolean) => (isDisabled ? palette.black[900] : palette.primary.main);
    // `style` is taken out of the other props and put after the row's own, so a caller can add
    // borders without losing the layout.
    return (
      <View testID={testIds.root} {...props} style={[styles.row, style]}>
        <Touchable
          testID={testIds.previousButton}
          accessibilityRole="button"
          accessibilityLabel={t('previous', { defaultValue: 'Previous' })}
          disabled={isPreviousDisabled}
          onPress={onPreviousPress}
          style={[styles.button, isPreviousDisabled && styles.disabled]}
        >
          <Back size={14} color={colorOf(isPreviousDisabled)} />
        </Touchable>
        <Text testID={testIds.label} accessibilityLiveRegion="polite" style={styles.label}>
          {label}
        </Text>
        <Touchable
          testID={testIds.nextButton}
          accessibilityRole="button"
          accessibilityLabel={t('next', { defaultValue: 'Next' })}
          disabled={isNextDisabled}
          onPress={onNextPress}
          style={[styles.button, isNextDisabled && styles.disabled]}
        >
          <Forward size={14} color={colorOf(isNextDisabled)} />
        </Touchable>
      </View>
    );
  },
  { testIds },
);

/**
 * The buttons are much larger than their icons of 14, to be easy to hit. The label may shrink, so
 * a long one wraps and leaves them their room.
 */
const useStyles = makeStyles(({ palette, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  label: {
    ...typography.body,
    ...typography.fontWeightSemiBold,
    flexShrink: 1,
    color: palette.black.main,
    textAlign: 'center',
  },
}));
