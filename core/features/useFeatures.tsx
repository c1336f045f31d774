/*
 * Brings the flags into React. The hook keeps the values in state and renews them through an
 * observer for as long as the component is mounted, and `withFeatures` passes the hook's result on
 * as props.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getHOCDisplayName } from '@/core/hocs/hocs';
import type { Feature } from './featureNames';
import { addFeaturesObserver, type FlagsOf, queryFeatures } from './queries';

export function useFeatures<Name extends Feature>(...features: Name[]): FlagsOf<Name> {
  const [flags, setFlags] = useState(() => queryFeatures(...features));
  // A string compares by content, so the effect subscribes again when the names change but not on
  // each render.
  const names = features.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: `features` is a new array on every render
  useEffect(() => {
    // The observer is called at once when added, which catches a change made between the first
    // render and this effect.
    const observer = addFeaturesObserver(
      (latest) => setFlags((current) => (shallowEqual(current, latest) ? current : latest)),
      ...features,
    );
    return observer.removeObserver;
  }, [names]);
  return flags;
}

/** Injects the flags as props. They override props of the same name. */
export const withFeatures =
  <Name extends Feature>(...features: Name[]) =>
  <Props extends FlagsOf<Name>>(Component: ComponentType<Props>) => {
    const Wrapper = (props: Omit<Props, Name>) => <Component {...(props as Props)} {...useFeatures(...features)} />;
    Wrapper.displayName = getHOCDisplayName(Component, 'WithFeatures');
    return Wrapper;
  };
