/*
 * Holds the state of the consent screen: the current form, its checkbox and whether an acceptance
 * is under way. Accepting moves to the next form or, after the last, reports the result and closes
 * the screen; declining or dismissing ends the sequence at any step. The three actions share a ref
 * that the first final decision sets, which turns later ones into no-ops.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import type { RequireConsentParams } from '../routes';
import { ConsentResult, consentTitle } from './consentForm';

/** Takes the user through the forms. The caller gets exactly one result, even if actions overlap. */
export function useConsentSteps(
  { forms = [], onCompleted, onCancel }: Partial<RequireConsentParams>,
  closeScreen: () => void,
) {
  const [index, setIndex] = useState(0);
  const [isTicked, setIsTicked] = useState(false);
  const [isAccepting, setIsAccepting] = useState(false);
  // Refs change at once, whereas state changes only with the next render, so a quick second tap
  // already sees them.
  const acceptance = useRef<Promise<unknown>>(undefined);
  const isDecided = useRef(false);

  const entry = forms[index];
  const form = entry ? consentTitle(entry.form) : '';
  const isToBeRead = !entry?.onAccept;

  useEffect(() => {
    void Analytics.track(isToBeRead ? Events.consent.reviewed : Events.consent.viewed, { form });
  }, [form, isToBeRead]);

  async function accept() {
    // The form that is sliding out still has its button, which must not accept the next form.
    if (!isTicked || acceptance.current || isDecided.current) return;
    setIsAccepting(true);
    try {
      // Wrapping the result lets onAccept be synchronous or not, and gives decline a promise to
      // wait for.
      acceptance.current = Promise.resolve(entry?.onAccept?.());
      await acceptance.current;
      void Analytics.track(Events.consent.accepted, { form });
      // The user may have declined or dismissed during the wait, and the steps must then not
      // advance.
      if (isDecided.current) return;
      // With two forms, index 0 moves on to 1, and index 1 completes the sequence.
      if (index + 1 < forms.length) {
        setIndex(index + 1);
        setIsTicked(false);
      } else {
        isDecided.current = true;
        onCompleted?.(ConsentResult.Accepted);
        closeScreen();
        return;
      }
    } catch (failure) {
      void presentKWError(errors.CONSENT_ERROR(failure));
    } finally {
      // Also runs after a failure. The form stays ticked, so the user can try again.
      acceptance.current = undefined;
    }
    setIsAccepting(false);
  }

  const decline = useCallback(async () => {
    if (isDecided.current) return;
    isDecided.current = true;
    closeScreen();
    try {
      if (entry?.onDecline) {
        // Wait for a pending acceptance, so that the server receives the refusal last.
        await Promise.allSettled([acceptance.current]);
        await entry.onDecline();
        void Analytics.track(Events.consent.declined, { form });
      }
    } catch (failure) {
      void presentKWError(errors.CONSENT_ERROR(failure));
    }
    // Reported even if onDecline failed, so the caller still learns of the refusal.
    onCompleted?.(ConsentResult.Declined);
  }, [entry, form, onCompleted, closeScreen]);

  const dismiss = useCallback(() => {
    if (isDecided.current) return;
    isDecided.current = true;
    onCancel?.();
    closeScreen();
  }, [onCancel, closeScreen]);

  return { index, isTicked, isAccepting, toggle: () => setIsTicked(!isTicked), accept, decline, dismiss };
}
