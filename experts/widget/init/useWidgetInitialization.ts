/*
 * Loads a widget's starting data through a function that the host supplies, puts it into the
 * widget's state and reports the outcome to analytics and to the host. The first load, a reload of
 * outdated data and a retry after an error all run through the same `initialize`. Each run
 * registers as the latest request, and a run that has been overtaken ends without any effect.
 */
import { type Dispatch, useEffect, useState } from 'react';
import { useBusy, useLatestRequest, useStableCallback } from '@/common/helpers';
import { buildErrorData, buildEventData, useAnalyticsContext } from '../analytics';
import { type Api, useApi } from '../api';
import { type InitializationData, setWidgetInitializationData, type WidgetAction } from '../state';

export type InitializationOutcome = InitializationData | { error: Error };

type Props<Options> = {
  onWidgetInitialized: (outcome: InitializationOutcome) => void;
  dispatch: Dispatch<WidgetAction>;
  initializeWithApi: (api: Api, options: Options) => Promise<InitializationData>;
  /** With `deferInit`, the widget loads nothing until the option is cleared. */
  initializationOptions: Options & { deferInit: boolean };
  /** Loads the data again when this turns true. */
  isOutdated: boolean;
};

const notLoaded = { loaded: false, error: null };
/**
 * Gives a failure the same `error` field that loaded data has, so one check covers both. A
 * rejected value that is no `Error` is turned into the message of a new one.
 */
const failed = (failure: unknown) => ({ error: failure instanceof Error ? failure : new Error(String(failure)) });

/** Loads the widget's data. When other options change, the host remounts the widget. */
export function useWidgetInitialization<Options>(props: Props<Options>) {
  const { deferInit } = props.initializationOptions;
  const api = useApi();
  const { onAnalyticsEvent } = useAnalyticsContext();
  const startRequest = useLatestRequest();
  const [state, setState] = useState<{ loaded: boolean; error: Error | null }>(notLoaded);

  const initialize = useStableCallback(async () => {
    // The effect below checks this too, but `reload` and `clearError` call in here directly.
    if (deferInit) return;
    const isLatest = startRequest();
    const outcome = await props.initializeWithApi(api, props.initializationOptions).catch(failed);
    // Must come before the events, the dispatch and the callback, or an overtaken run would report
    // and store old data.
    if (!isLatest()) return;
    // Loaded data has `error: false`, so this tells the two outcomes apart.
    if (outcome.error) {
      const { error } = outcome;
      onAnalyticsEvent(buildErrorData({ error, message: 'Widget initialization failed' }));
      onAnalyticsEvent(
        buildEventData({ eventAction: 'initializeError', nonInteraction: true, eventLabel: error.message }),
      );
    } else {
      onAnalyticsEvent(buildEventData({ eventAction: 'initialize', nonInteraction: true }));
      props.dispatch(setWidgetInitializationData(outcome));
    }
    // `loaded` also turns true after a failure; a host has to look at `error` before it shows the
    // data.
    setState({ loaded: true, error: outcome.error || null });
    props.onWidgetInitialized(outcome);
  });

  useEffect(() => {
    if (!deferInit) void initialize();
  }, [deferInit, initialize]);

  const [isReloading, whileReloading] = useBusy();
  // Leaves `state` alone while it runs, so the widget can go on showing its present data, with
  // `isReloading` as the sign of the work.
  const reload = useStableCallback(() => void whileReloading(async () => initialize()));
  useEffect(() => {
    if (props.isOutdated) reload();
  }, [props.isOutdated, reload]);

  // Goes back to the unloaded state first, so the error disappears while the new attempt runs. The
  // retry event is sent before the outcome of that attempt.
  const clearError = useStableCallback(() => {
    setState(notLoaded);
    onAnalyticsEvent(buildEventData({ eventAction: 'initializeRetry' }));
    void initialize();
  });

  return { ...state, isReloading, reload, clearError };
}
