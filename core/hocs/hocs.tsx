import type { ComponentType, FunctionComponent } from 'react';

export function getDisplayName<Props>(component: ComponentType<Props> | string): string {
  if (typeof component === 'string') return component || 'Unknown';
  return component.displayName || component.name || 'Unknown';
}

/** The name that React DevTools shows for a higher-order component. */
export function getHOCDisplayName<Props>(component: ComponentType<Props> | string, wrapper = 'WithHOC') {
  return `${wrapper}(${getDisplayName(component)})`;
}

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
  for (const [key, member] of Object.entries(Object.getOwnPropertyDescriptors(component)))
    if (!reactOwned.has(key) && !Object.hasOwn(wrapper, key)) Object.defineProperty(wrapper, key, member);
  wrapper.displayName = getHOCDisplayName(component, name);
  return wrapper;
}

/** Builds a higher-order component that injects the props which the hook returns. */
export const injectProps =
  <Injected extends object, Needed extends object = object>(name: string, useInjected: (props: Needed) => Injected) =>
  <Props extends Partial<Injected> & Needed>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, name, function WithInjected(props: Omit<Props, keyof Injected>) {
      return <Component {...(props as Props)} {...useInjected(props as Props)} />;
    });

type Hoc<Inner, Outer> = (component: ComponentType<Inner>) => ComponentType<Outer>;

/** Composes higher-order components from right to left. */
export function composeHocs<A, B>(hoc: Hoc<A, B>): Hoc<A, B>;
export function composeHocs<A, B, C>(second: Hoc<B, C>, first: Hoc<A, B>): Hoc<A, C>;
export function composeHocs<A, B, C, D>(third: Hoc<C, D>, second: Hoc<B, C>, first: Hoc<A, B>): Hoc<A, D>;
export function composeHocs(...hocs: Hoc<object, object>[]): Hoc<object, object> {
  return (component) => hocs.reduceRight((wrapped, hoc) => hoc(wrapped), component);
}
