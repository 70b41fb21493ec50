/** A component, or the name of one that the platform draws itself. */
type Named = string | { displayName?: string; name?: string };

export function getComponentDisplayName(component?: Named): string {
  const names =
    typeof component === 'string' ? [component] : [component?.displayName, component?.name];
  return names.find(Boolean) ?? 'Unknown';
}

/** Names a wrapped component: "wrapper(component)". */
export function getDisplayName(
  wrapperName: string,
  component?: Named,
  onNamed?: (componentName: string, wrapperName: string) => void,
): string {
  const componentName = getComponentDisplayName(component);
  onNamed?.(componentName, wrapperName);
  return `${wrapperName}(${componentName})`;
}
