import type { ComponentType } from 'react';
import { asWrapperOf } from './asWrapperOf';

/** Builds a higher-order component that injects the props which the hook returns. */
export const injectProps =
  <Injected extends object, Needed extends object = object>(name: string, useInjected: (props: Needed) => Injected) =>
  <Props extends Partial<Injected> & Needed>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, name, function WithInjected(props: Omit<Props, keyof Injected>) {
      return <Component {...(props as Props)} {...useInjected(props as Props)} />;
    });
