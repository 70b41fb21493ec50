import type { ComponentType } from 'react';

/** A component, or the name of one that the platform draws itself. */
export function getComponentDisplayName<Properties>(
  component?: ComponentType<Properties> | string,
): string {
  if (typeof component === 'string') return component || 'Unknown';
  return component?.displayName || component?.name || 'Unknown';
}

/** Names a wrapped component: "wrapper(component)". */
export function getDisplayName<Properties>(
  wrapperName: string,
  component?: ComponentType<Properties> | string,
): string {
  return `${wrapperName}(${getComponentDisplayName(component)})`;
}
