import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { buildEventData, useAnalyticsContext } from '../analytics';
import { type ConnectFormSteps, nameOfStep } from './steps';

/** In milliseconds. The second of two quick taps must not confirm a step that the user hasn't seen yet. */
const TAP_GUARD = 500;

/**
 * The current step, and functions that change it. The functions are stable, and read the steps from a ref: the list can
 * change between a render and the call.
 */
function useWizard(steps: readonly ConnectFormSteps[], initialIndex = 0) {
  const [currentStep, setCurrentStep] = useState(initialIndex);
  const latest = useRef(steps);
  useLayoutEffect(() => {
    latest.current = steps;
  });
  const lastMove = useRef(Number.NEGATIVE_INFINITY);
  const move = useCallback((next: (index: number) => number) => {
    lastMove.current = performance.now();
    setCurrentStep((index) => Math.max(0, Math.min(next(index), latest.current.length - 1)));
  }, []);
  const moves = useMemo(
    () => ({
      goToNextStep() {
        if (performance.now() - lastMove.current >= TAP_GUARD) move((index) => index + 1);
      },
      goToPrevStep: () => move((index) => index - 1),
      goToStepAtIndex: (index: number) => move(() => index),
      /** Goes to the first step if the list doesn't contain this one. */
      goToStep: (step: ConnectFormSteps) => move(() => latest.current.indexOf(step)),
    }),
    [move],
  );
  return useMemo(() => ({ currentStep, steps: steps.length, ...moves }), [currentStep, steps.length, moves]);
}

export type WizardState = ReturnType<typeof useWizard>;

/** A wizard that can show an error in place of its step. */
export function useConnectForm(steps: readonly ConnectFormSteps[]) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  const [error, setError] = useState<string>();
  const wizardState = useWizard(steps);
  const shown = error === undefined ? nameOfStep(steps[wizardState.currentStep]) : 'Error';
  useEffect(() => {
    onAnalyticsEvent(buildEventData({ eventAction: `showWizardStep - ${shown}`, eventLabel: error }));
  }, [shown, error, onAnalyticsEvent]);
  return { error, setError, wizardState };
}
