import { askServices } from '../services/servicesHost';
import { storage } from '../storage';

export interface RemoteValue {
  boolean: boolean;
  number: number;
  text: string;
  /** "static" when there is neither a default nor a fetched value. */
  source: 'remote' | 'default' | 'static';
}

type Texts = Record<string, string>;

const storageKey = 'velquaron-remote-config';
const truths = ['true', '1', 'yes', 'on'];

let defaults = new Map<string, string>();
let active = new Map<string, string>();

const toText = (value: unknown): string =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

const toTexts = (values: Record<string, unknown>) =>
  new Map(Object.entries(values).map(([key, value]) => [key, toText(value)]));

/** Values from an earlier run count until this one has fetched its own. */
export async function setRemoteDefaults(values: Record<string, unknown>): Promise<void> {
  defaults = toTexts(values);
  const kept = await storage.getItem(storageKey);
  if (kept && active.size === 0) active = toTexts(JSON.parse(kept) as Texts);
}

/** Tells whether the fetched values differ from those in use before. */
export async function fetchAndActivate(): Promise<boolean> {
  const fetched = toTexts(await askServices<Record<string, unknown>>('/remote-config'));
  const isNew =
    fetched.size !== active.size || [...fetched].some(([key, text]) => active.get(key) !== text);
  active = fetched;
  if (isNew) await storage.setItem(storageKey, JSON.stringify(Object.fromEntries(fetched)));
  return isNew;
}

export function readRemoteValue(key: string): RemoteValue {
  const remote = active.get(key);
  const text = remote ?? defaults.get(key);
  return {
    boolean: truths.includes(text?.toLowerCase() ?? ''),
    number: Number(text) || 0,
    text: text ?? '',
    source: remote !== undefined ? 'remote' : text !== undefined ? 'default' : 'static',
  };
}
