import { type ComponentType, createElement, type PropsWithChildren, type ReactNode } from 'react';

export type ProviderEntry = { component: ComponentType<PropsWithChildren>; props?: object };

/** Builds an entry of a provider list. `props` is type-checked here, so that the list can mix different providers. */
export function buildProviderPropsMap<Props extends object>(
  component: ComponentType<Props & { children: ReactNode }>,
  props: Props,
): ProviderEntry {
  return { component: component as ComponentType<PropsWithChildren>, props };
}

/** Nests the providers around the children, the first one outermost. */
export function ProvidersList({ providers, children }: { providers: ProviderEntry[]; children: ReactNode }) {
  return providers.reduceRight((content, { component, props }) => createElement(component, props, content), children);
}
