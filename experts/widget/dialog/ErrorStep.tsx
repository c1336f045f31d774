/*
 * Provides the two failure screens of the dialog. `DialogErrorContent` replaces content that
 * crashed while rendering and offers no retry, whereas `ErrorStep` belongs to a wizard that is
 * still running, reports the failure to analytics and lets the user try again.
 */
import { useEffect, useRef } from 'react';
import Svg, { Path } from 'react-native-svg';
import { buildErrorData, useAnalyticsContext } from '../analytics';
import { useTranslation } from '../text';
import { Button, useTheme } from '../theme';
import { FormStep, FormStepHero } from './FormStep';

function ErrorIcon({ size = 84 }: { size?: number }) {
  // Hidden from screen readers, since the title beside it already tells of the error.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path
        fill={useTheme().palette.red.main}
        d="M11 15h2v2h-2zm0-8h2v6h-2zM12 2a10 10 0 1 0 0 20a10 10 0 0 0 0-20zm0 18a8 8 0 1 1 0-16a8 8 0 0 1 0 16z"
      />
    </Svg>
  );
}

/** Shown in place of a dialog's content that failed to render. */
export function DialogErrorContent() {
  const { t } = useTranslation();
  return (
    <FormStep>
      <FormStepHero title={t('oopsErrorText', { defaultValue: 'Oops, something went wrong' })} icon={<ErrorIcon />} />
    </FormStep>
  );
}

type Props = {
  onRetry: () => void;
  errorMessage?: string;
  /** The failure itself, which is reported once. */
  detailError?: unknown;
  metadata?: Record<string, unknown>;
};

/** The step that a wizard shows while it has an error. */
export function ErrorStep({ onRetry, errorMessage, detailError, metadata }: Props) {
  const { t } = useTranslation();
  const { onAnalyticsEvent } = useAnalyticsContext();
  // A ref, because the effect runs again whenever a caller passes a new `metadata` object, and the
  // same failure would be reported each time. A later error in the same mounted step is not
  // reported either.
  const isReported = useRef(false);
  useEffect(() => {
    if (!detailError || isReported.current) return;
    isReported.current = true;
    onAnalyticsEvent(buildErrorData({ error: detailError, message: errorMessage, metadata }));
  }, [detailError, errorMessage, metadata, onAnalyticsEvent]);
  // An empty message also falls back to the general text.
  return (
    <FormStep>
      <FormStepHero
        title={errorMessage || t('somethingWentWrong', { defaultValue: 'Oops, something went wrong' })}
        icon={<ErrorIcon />}
        subTitle={<Button fullWidth title={t('retry', { defaultValue: 'Retry' })} onPress={onRetry} />}
      />
    </FormStep>
  );
}
