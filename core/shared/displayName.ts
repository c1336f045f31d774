import type { ComponentType } from 'react';

export function getDisplayName<Props>(component: ComponentType<Props> | string): string {
  if (typeof component === 'string') return component || 'Unknown';
  return component.displayName || component.name || 'Unknown';
}

/** The name that React DevTools shows for a higher-order component. */
export const getHOCDisplayName = <Props>(component: ComponentType<Props> | string, wrapper = 'WithHOC') =>
  `${wrapper}(${getDisplayName(component)})`;
