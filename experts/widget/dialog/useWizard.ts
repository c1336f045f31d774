import { useEffect, useMemo, useRef, useState } from 'react';
import { tapTime } from '@/common/helpers/debounce';
import { buildEventData, useAnalyticsContext } from '../analytics';
import { type ConnectFormSteps, nameOfStep } from './steps';

/** In milliseconds. The second of two quick taps must not confirm a step that the user hasn't seen yet. */
const TAP_GUARD = 500;

/** The step that the user was at, by itself and by its index, and how far to go from there. */
type Position = { step?: ConnectFormSteps; index: number; offset: number };

/**
 * The list of steps can change under the user, who then stays at the same step. If that one has gone, the next one takes
 * its place, but never the last: it books as soon as it is shown.
 */
function indexIn(steps: readonly ConnectFormSteps[], { step, index, offset }: Position) {
  const last = steps.length - 1;
  const found = step === undefined ? index : steps.indexOf(step);
  const [target, highest] = found < 0 ? [index + Math.min(offset, 0), last - 1] : [found + offset, last];
  return Math.max(0, Math.min(target, highest));
}

/** The current step, and stable functions that change it. */
function useWizard(steps: readonly ConnectFormSteps[]) {
  const [position, setPosition] = useState<Position>({ index: 0, offset: 0 });
  const currentStep = indexIn(steps, position);
  const step = steps[currentStep];
  // A move takes effect here, because what the user has chosen may change the list in the same event.
  if (position.offset !== 0 || position.index !== currentStep || position.step !== step)
    setPosition({ step, index: currentStep, offset: 0 });

  const lastMove = useRef(Number.NEGATIVE_INFINITY);
  const moves = useMemo(() => {
    function move(next: (previous: Position) => Position) {
      lastMove.current = performance.now();
      setPosition(next);
    }
    const moveBy = (distance: number) => move((previous) => ({ ...previous, offset: previous.offset + distance }));
    return {
      goToNextStep(tap?: unknown) {
        if (tapTime(tap) - lastMove.current >= TAP_GUARD) moveBy(1);
      },
      goToPrevStep: () => moveBy(-1),
      goToStepAtIndex: (index: number) => move(() => ({ index, offset: 0 })),
      /** Goes to the first step if the list doesn't contain this one. */
      goToStep: (target: ConnectFormSteps) => move(() => ({ step: target, index: 0, offset: 0 })),
    };
  }, []);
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
