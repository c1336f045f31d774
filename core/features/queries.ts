/*
 * Answers questions about the current flags outside of React, and tells observers when to ask
 * again. A notification carries no flags: each observer queries its own names anew, so the store
 * must be updated before `notifyFeaturesObservers` is called. A dispatch alone reaches no
 * observer.
 */
import { createListeners } from '@/core/async';
import { store } from '@/core/store';
import type { Feature } from './featureNames';
import { featuresSelector, sortedFeaturesSelector } from './featuresSlice';

export type FlagsOf<Name extends Feature> = { [name in Name]: boolean };

/**
 * True if all the given flags are on. A flag without a value counts as off.
 */
export const hasFeatures = (...features: Feature[]) => {
  const values = featuresSelector(store.getState());
  return features.every((feature) => values[feature]);
};

/**
 * Asks for each flag separately, so an unknown one becomes false instead of missing from the
 * result.
 */
export const queryFeatures = <Name extends Feature>(...features: Name[]) =>
  Object.fromEntries(features.map((feature) => [feature, hasFeatures(feature)])) as FlagsOf<Name>;

export const allAppFeatures = () => sortedFeaturesSelector(store.getState());

const { subscribe, notify } = createListeners();

/** Calls back immediately, and then whenever the flags may have changed. */
export function addFeaturesObserver<Name extends Feature>(
  callback: (flags: FlagsOf<Name>) => void,
  ...features: Name[]
) {
  const observer = () => callback(queryFeatures(...features));
  const removeObserver = subscribe(observer);
  observer();
  return { removeObserver };
}

export const notifyFeaturesObservers = notify;
