import { type ComponentType, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getHOCDisplayName } from '@/core/hocs/hocs';
import type { Feature } from './featureNames';
import { addFeaturesObserver, type FeatureAnswers, queryFeatures } from './queries';

export function useFeatures<Name extends Feature>(...features: Name[]): FeatureAnswers<Name> {
  const [answers, setAnswers] = useState(() => queryFeatures(...features));
  const names = features.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: `features` is a new array on every render
  useEffect(() => {
    const observer = addFeaturesObserver(
      (latest) => setAnswers((held) => (shallowEqual(held, latest) ? held : latest)),
      ...features,
    );
    return observer.removeObserver;
  }, [names]);
  return answers;
}

/** Injects the flags as props. They override props of the same name. */
export const withFeatures =
  <Name extends Feature>(...features: Name[]) =>
  <Props extends FeatureAnswers<Name>>(Component: ComponentType<Props>) => {
    const Wrapper = (props: Omit<Props, Name>) => <Component {...(props as Props)} {...useFeatures(...features)} />;
    Wrapper.displayName = getHOCDisplayName(Component, 'WithFeatures');
    return Wrapper;
  };
