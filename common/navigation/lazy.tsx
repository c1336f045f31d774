import { type FC, useEffect, useState } from 'react';
import { ActivityIndicatorView } from '@/common/loading/ActivityIndicatorView';
import { LoadFailure } from '@/common/states/LoadFailure';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { restartIfOutdated } from '@/platform/startup/restart';

type Load<Props> = () => Promise<{ default: FC<Props> }>;
type FailureProps = { error: unknown; onRetry: () => void };

/** A screen whose code is fetched when it first opens, or earlier by its `preload()`. */
export const lazyScreen = <Props extends object>(load: Load<Props>, Placeholder: FC<Props> = Loading) =>
  lazyComponent(load, Placeholder, LoadFailure);

/** The same for a heavy component within a screen, such as a video player. */
export const lazyPart = <Props extends object>(load: Load<Props>, Placeholder: FC<Props>) =>
  lazyComponent(load, Placeholder, FailedPart);

const Loading = () => <ActivityIndicatorView message={t('Loading')} />;

const FailedPart = ({ onRetry }: FailureProps) => <LoadFailure isPart onRetry={onRetry} />;

/** `React.lazy` won't do: Suspense holds its fallback for 300 ms, and a load that has failed stays failed. */
function lazyComponent<Props extends object>(load: Load<Props>, Placeholder: FC<Props>, Failure: FC<FailureProps>) {
  type Outcome = { Component: FC<Props> } | { error: unknown };
  let loaded: Outcome | undefined;
  let request: Promise<Outcome> | undefined;

  /** Never rejects: after a failed preload the next render loads again, and shows a second failure. */
  function preload() {
    request ??= load().then(
      (module) => {
        loaded = { Component: module.default };
        return loaded;
      },
      (error: unknown) => {
        request = undefined;
        errorClient.notify(error);
        return { error };
      },
    );
    return request;
  }

  function Lazy(props: Props) {
    const [outcome, setOutcome] = useState(loaded);
    useEffect(() => {
      if (!outcome) void preload().then(setOutcome);
    }, [outcome]);

    function retry() {
      setOutcome(undefined);
      restartIfOutdated().catch(errorClient.notify);
    }

    if (!outcome) return <Placeholder {...props} />;
    if ('error' in outcome) return <Failure error={outcome.error} onRetry={retry} />;
    return <outcome.Component {...props} />;
  }

  return Object.assign(Lazy, { preload });
}
