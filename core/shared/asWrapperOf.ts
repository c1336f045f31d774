/*
 * Makes a higher-order component's result look like the component it wraps.
 */
import type { ComponentType, FunctionComponent } from 'react';
import { getHOCDisplayName } from './displayName';

/**
 * Copying these would overwrite what React reads from the wrapper itself.
 */
const reactOwned = new Set([
  '$$typeof',
  'type',
  'render',
  'compare',
  'displayName',
  'prototype',
  'defaultProps',
  'propTypes',
]);

/** Sets the wrapper's `displayName` and hoists the component's statics, such as a screen's options. */
export function asWrapperOf<Inner, Outer>(
  component: ComponentType<Inner>,
  name: string,
  wrapper: FunctionComponent<Outer>,
) {
  // Copies descriptors, not values, so getters stay getters. Statics that the wrapper already has
  // are kept.
  for (const [key, member] of Object.entries(Object.getOwnPropertyDescriptors(component)))
    if (!reactOwned.has(key) && !Object.hasOwn(wrapper, key)) Object.defineProperty(wrapper, key, member);
  wrapper.displayName = getHOCDisplayName(component, name);
  return wrapper;
}
