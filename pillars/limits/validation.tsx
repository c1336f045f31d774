/*
 * Checks a user's input against the limits of a day and explains a failure in an alert. The checks
 * are plain functions that return null or the texts of the alert. useValidationMethods wraps them
 * so that callers get a boolean, and validationMethodsContainer injects the wrapped checks into a
 * component. validationInputFunctionalContainer is independent of them: it takes its check and its
 * texts from the parent.
 */
import { isToday } from 'date-fns/isToday';
import { type ComponentType, useMemo, useRef } from 'react';
import { asWrapperOf, injectProps } from '@/core/hocs';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';

/**
 * Functions, so that a text is translated when the alert opens. The two results for fasts are
 * constants, and plain strings in them would be translated once, when the module loads.
 */
type ValidationResult = { getValidationTitle: () => string; getValidationDesc: () => string };

// Each check returns null when it passes.

const notGreaterThan = (value: number, maximum: number, maxWarning: string): ValidationResult | null =>
  value > maximum
    ? {
        // The maximum itself passes: with a maximum of 25, the value 25 is accepted and 26 ends
        // here.
        getValidationTitle: () => t('Too Many Units'),
        getValidationDesc: () =>
          t(
            'You have reached the maximum allowable amount for today. You cannot exceed tracking {{maxWarning}} per day.',
            { maxWarning },
          ),
      }
    : null;

const notGreaterThanSleep = (value: number, maximum: number): ValidationResult | null =>
  value > maximum
    ? {
        getValidationTitle: () => t('Too Many Entries'),
        getValidationDesc: () => t('You can only have 1 sleep entry per day'),
      }
    : null;

/**
 * Shared by the check of a single fast and the check of a count.
 */
const fastSavedToday: ValidationResult = {
  getValidationTitle: () => t('Fast Saved Today'),
  getValidationDesc: () =>
    t('You already have a fast saved for today. To start a new fast please hit the "Start Fast" button.'),
};

const fastRunning: ValidationResult = {
  getValidationTitle: () => t('Fast Already Running'),
  getValidationDesc: () => t('You already have a fast ongoing.'),
};

/**
 * Fails for a running fast and also for one that ended today. No fast, or one that ended on an
 * earlier day, passes.
 */
function hasCurrentRunningFast(fast?: { end?: string | null } | null): ValidationResult | null {
  if (!fast) return null;
  // Has to come before the date is read: a missing end gives a date that isn't today, and a
  // running fast would pass.
  if (!fast.end) return fastRunning;
  return isToday(new Date(fast.end)) ? fastSavedToday : null;
}

const hasFastToday = (count: number): ValidationResult | null => (count === 0 ? null : fastSavedToday);

const showResult = (title: string, description: string, onPress?: () => void) =>
  showAlert(title, description, [
    { text: t('dismiss-action-button', { defaultValue: 'Dismiss' }), style: 'cancel', onPress },
  ]);

/** Returns the checks as functions. Each returns whether the input passes, and alerts the user if it doesn't. */
export function useValidationMethods() {
  // One flag for all four checks. While an alert is open, a further failure returns false without
  // a second alert on top.
  const isShown = useRef(false);
  // Without dependencies, the checks stay the same functions across renders, and a component can
  // list them in its own dependencies.
  return useMemo(() => {
    const withAlert =
      <Input extends unknown[]>(check: (...input: Input) => ValidationResult | null) =>
      (...input: Input) => {
        const result = check(...input);
        if (result && !isShown.current) {
          isShown.current = true;
          showResult(result.getValidationTitle(), result.getValidationDesc(), () => {
            // Pressing the button lowers the flag, so the next failure alerts again.
            isShown.current = false;
          });
        }
        return !result;
      };
    return {
      notGreaterThan: withAlert(notGreaterThan),
      notGreaterThanSleep: withAlert(notGreaterThanSleep),
      noCurrentFastRunning: withAlert(hasCurrentRunningFast),
      noFastToday: withAlert(hasFastToday),
    };
  }, []);
}

export const validationMethodsContainer = injectProps('ValidationMethods', () => ({
  validationMethods: useValidationMethods(),
}));

type Validation<Input extends unknown[]> = {
  /**
   * Any truthy result counts as a pass.
   */
  validationMethod: (...input: Input) => unknown;
  validationTitle: string;
  validationDesc: string;
};

/** Injects `validateInput`, for a component that needs one check, which its parent passes as `validation`. */
export const validationInputFunctionalContainer = <
  Input extends unknown[],
  Props extends { validateInput: (...input: Input) => boolean },
>(
  Component: ComponentType<Props>,
) =>
  asWrapperOf(
    Component,
    'ValidationInput',
    ({ validation, ...props }: Omit<Props, 'validateInput'> & { validation: Validation<Input> }) => {
      // Keeps no flag, unlike the hook above: each failing call asks for an alert.
      const validateInput = (...input: Input) => {
        const passes = Boolean(validation.validationMethod(...input));
        if (!passes) showResult(validation.validationTitle, validation.validationDesc);
        return passes;
      };
      // The cast is needed because TypeScript can't tell that the rest of the props and
      // validateInput together make up Props. The validation prop itself isn't handed down.
      return <Component {...(props as unknown as Props)} validateInput={validateInput} />;
    },
  );
