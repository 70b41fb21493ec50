import { useMemo, useSyncExternalStore } from 'react';
import { ResourceController } from './instance';
import type { ResourceControllerClass } from './ResourceControllerClass';

const sources = new Map<string, ResourceControllerClass>();

/** For a part of the app that speaks a language of its own, as the help center does. */
export function addTextSource(name: string, controller: ResourceControllerClass): void {
  sources.set(name, controller);
}

/**
 * Turns a record of locale keys into the same record of texts, and again when one of them changes.
 * Pass a record that is made once, not one made anew with each render.
 */
export function useResourceController<Field extends string>(
  keys: Readonly<Record<Field, string>>,
  source = '',
): Record<Field, string> {
  const controller = sources.get(source) ?? ResourceController;
  const read = () => {
    const texts = Object.entries<string>(keys).map(([field, key]) => [field, controller.get(key)]);
    return JSON.stringify(Object.fromEntries(texts));
  };
  // Compared as a whole: a downloaded table mostly says what the built-in one did, and draws nothing anew.
  const texts = useSyncExternalStore(controller.onChange, read);
  return useMemo(() => JSON.parse(texts), [texts]);
}
