import { createContext, use } from 'react';
import { sdkLocale } from './sdkLocale';

export type ReadText = (key: string) => string;

/** Around what the SDK draws on a host's own screens: the host's texts, by the SDK's keys, as far as it has them. */
export const HostTexts = createContext<(key: string) => string | undefined>(() => undefined);

/** Reads texts for what is also drawn on a host's screens. Where the host has none, the SDK's own stand. */
export function useTexts(): ReadText {
  const ofHost = use(HostTexts);
  return (key) => ofHost(key) ?? sdkLocale.get(key);
}
