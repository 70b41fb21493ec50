import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ResourceController } from './instance';
import type { ResourceControllerClass } from './ResourceControllerClass';

interface LanguageState {
  langReducer: { appLanguage: string; helpCenterLanguage: string | null };
}

interface TextSource {
  controller: ResourceControllerClass;
  language: (state: LanguageState) => string | null;
}

const app: TextSource = {
  controller: ResourceController,
  language: (state) => state.langReducer.appLanguage,
};
const sources = new Map<string, TextSource>();

/** For a part of the app that speaks a language of its own, as the help center does. */
export function addTextSource(name: string, source: TextSource): void {
  sources.set(name, source);
}

/**
 * Turns a record of locale keys into the same record of texts, and again when the language changes.
 * Pass a record that is made once, not one made anew with each render.
 */
export function useResourceController<Field extends string>(
  keys: Readonly<Record<Field, string>>,
  source = '',
): Record<Field, string> {
  const { controller, language } = sources.get(source) ?? app;
  const current = useSelector(language);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the controller reads other tables once the language is another.
  return useMemo(() => {
    const texts = Object.entries<string>(keys).map(([field, key]) => [field, controller.get(key)]);
    return Object.fromEntries(texts) as Record<Field, string>;
  }, [keys, controller, current]);
}
