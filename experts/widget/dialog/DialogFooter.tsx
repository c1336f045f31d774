/*
 * Draws the bottom bar of a wizard step: a row of progress dots and the button that leads on.
 * `DialogFooter` passes the step count and the current step to the indicator, which decides for
 * each dot whether it is active or out of reach. The dots can be pressed just when the caller
 * gives a handler; otherwise they are plain images.
 */
import { type GestureResponderEvent, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useTranslation } from '../text';
import { Button, makeStyles } from '../theme';

const testIds = { nextButton: 'dialog-footer-next-button' };
const indicatorTestIds = { stepIndicator: 'connect-form-step-indicator' };

type StepIconProps = {
  /** From 0. */
  step: number;
  active: boolean;
  disabled: boolean;
  onPress?: (step: number) => void;
};

function StepIcon({ step, active, disabled, onPress }: StepIconProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const style = [styles.dot, active && styles.activeDot];
  // Without a handler the dot must not be announced as a button. Steps count from 0 but labels
  // from 1, so step 0 reads "Step 1".
  if (!onPress) {
    const label = t('stepNumber', { defaultValue: 'Step {{step}}', step: step + 1 });
    return <View role="img" accessibilityLabel={label} style={style} />;
  }
  // The slop makes the 10-point dot 44 points high to the touch, but just 20 wide. That equals the
  // dot with its margins of 5, so neighbouring areas meet without overlapping.
  return (
    <Touchable
      testID={indicatorTestIds.stepIndicator}
      accessibilityRole="button"
      accessibilityLabel={t('goToStepNumber', { defaultValue: 'Go to {{step}}', step: step + 1 })}
      disabled={active || disabled}
      hitSlop={{ top: 17, bottom: 17, left: 5, right: 5 }}
      onPress={() => onPress(step)}
      style={style}
    />
  );
}

type IndicatorProps = { steps: number; currentStep: number; onIndicatorPress?: (step: number) => void };

const FormProgressIndicator = Object.assign(
  ({ steps, currentStep, onIndicatorPress }: IndicatorProps) => {
    const styles = useStyles();
    // With `currentStep` 1 of three dots, dot 0 can be pressed, dot 1 is active and dot 2 is
    // disabled, so the user can go back but not skip ahead.
    return (
      <View style={styles.dots}>
        {Array.from({ length: steps }, (_, step) => (
          <StepIcon
            key={step}
            step={step}
            active={step === currentStep}
            disabled={step > currentStep}
            onPress={onIndicatorPress}
          />
        ))}
      </View>
    );
  },
  { testIds: indicatorTestIds },
);

type FooterProps = {
  /**
   * Counts the final result step as well, so 4 steps give three dots. On that last step
   * `currentStep` is 3: no dot is active, and all of them can be pressed if there is a handler.
   */
  steps: number;
  currentStep: number;
  buttonTitle: string;
  onButtonPress: (tap: GestureResponderEvent) => void;
  /** Lets the user go back to an earlier step by its dot. */
  onStepIndicatorPress?: (step: number) => void;
  disabled?: boolean;
  /** Leaves out the button. */
  hidden?: boolean;
};

export const DialogFooter = Object.assign(
  ({ steps, currentStep, buttonTitle, onButtonPress, onStepIndicatorPress, disabled, hidden }: FooterProps) => {
    const styles = useStyles();
    // `hidden` removes the button but keeps the dots, which stay at the start of the row.
    return (
      <View style={styles.footer}>
        {/* The last step shows the result of the booking and has no dot. */}
        <FormProgressIndicator steps={steps - 1} currentStep={currentStep} onIndicatorPress={onStepIndicatorPress} />
        {!hidden && (
          <Button
            testID={testIds.nextButton}
            size="small"
            title={buttonTitle}
            accessibilityLabel={buttonTitle}
            disabled={disabled}
            onPress={onButtonPress}
          />
        )}
      </View>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ Dialog_padding, palette, spacing }) => ({
  dots: { flexDirection: 'row', paddingVertical: spacing(1.25) },
  dot: { width: 10, height: 10, marginHorizontal: 5, borderRadius: 5, backgroundColor: palette.grey[400] },
  activeDot: { backgroundColor: palette.primary[500] },
  footer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderColor: palette.divider,
    paddingHorizontal: Dialog_padding,
    paddingTop: Dialog_padding / 2,
    paddingBottom: Dialog_padding / 1.5,
  },
}));
