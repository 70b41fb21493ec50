import { useMemo, useSyncExternalStore } from 'react';
import { ResourceController } from './instance';
import type { ResourceControllerClass } from './ResourceControllerClass';

const sources = new Map<string, ResourceControllerClass>();

/** For a part of the app that speaks a language of its own, as the help center does. */
export function addTextSource(name: string, controller: ResourceControllerClass): void {
  sources.set(name, controller);
}

/**
 * Turns a record of locale keys into the same record of texts, and again when the language changes.
 * Pass a record that is made once, not one made anew with each render.
 */
export function useResourceController<Field extends string>(
  keys: Readonly<Record<Field, string>>,
  source = '',
): Record<Field, string> {
  const controller = sources.get(source) ?? ResourceController;
  const table = useSyncExternalStore(controller.onChange, () => controller.rss);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the controller reads the table that is in use.
  return useMemo(() => {
    const texts = Object.entries<string>(keys).map(([field, key]) => [field, controller.get(key)]);
    return Object.fromEntries(texts) as Record<Field, string>;
  }, [keys, controller, table]);
}
