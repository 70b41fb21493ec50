import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { Logger } from '../logger';
import { firebaseService } from '../services/firebaseService';
import { gressoClient, gressoFeatures } from '../services/gressoClient';
import { booleanDefaults, jsonDefaults, numberDefaults } from './defaults';

export { REMOTE_CONFIG_VARIABLES } from './variables';

/** What the service is given to start with; it holds a table as JSON text. */
export const REMOTE_CONFIG_DEFAULTS: Record<string, string | number | boolean> = {
  ...numberDefaults,
  ...booleanDefaults,
  ...Object.fromEntries(
    Object.entries(jsonDefaults).map(([key, table]) => [key, JSON.stringify(table)]),
  ),
};

// The service is not asked to know these; without a remote value they read as nothing.
const builtIn = {
  numbers: numberDefaults,
  booleans: { ...booleanDefaults, show_miss_move_drop_options: false },
  tables: {
    ...jsonDefaults,
    wallet_icon_mapping: {} as Record<string, string>,
    netbanking_icon_mapping: {} as Record<string, string>,
  },
};

/** The service's own value, or nothing while it knows none, as before its first start. */
function readKnown(key: string) {
  const value = firebaseService.remoteConfigGetValue(key);
  return value.source === 'static' ? undefined : value;
}

export const readRemoteBoolean = (key: keyof typeof builtIn.booleans): boolean =>
  readKnown(key)?.boolean ?? builtIn.booleans[key];

/** A text that is no number gives the built-in one. */
export function readRemoteNumber(key: keyof typeof builtIn.numbers): number {
  const value = readKnown(key);
  return value && !Number.isNaN(Number(value.text)) ? value.number : builtIn.numbers[key];
}

/** A text that doesn't hold a table of the expected kind gives the built-in one. */
export function readRemoteJson<Key extends keyof typeof builtIn.tables>(
  key: Key,
): (typeof builtIn.tables)[Key] {
  const expected = builtIn.tables[key];
  const text = readKnown(key)?.text;
  if (!text) return expected;
  try {
    const table: unknown = JSON.parse(text);
    if (table && typeof table === 'object' && Array.isArray(table) === Array.isArray(expected)) {
      return table as typeof expected;
    }
    throw new Error('Not a table of the expected kind');
  } catch (error) {
    Logger.write('remoteConfig', key, error);
    return expected;
  }
}

/** For tables with fixed fields: one that is left out reads as built in. */
export const readRemoteFields = <
  Key extends 'referral_leader_board_texts' | 'referral_leader_board_conditions',
>(
  key: Key,
): (typeof builtIn.tables)[Key] => ({ ...builtIn.tables[key], ...readRemoteJson(key) });

type BundleThreshold = Extract<keyof typeof numberDefaults, `${string}_threshold_bundle_version`>;

/** Features behind a threshold are on from the bundle that it names. */
export const isBundleAtLeast = (key: BundleThreshold): boolean =>
  readRemoteNumber(key) <= Number(BUNDLE_VERSION);

let arrive: () => void;
const arrival = new Promise<void>((resolve) => {
  arrive = resolve;
});

/**
 * For a question whose answer is kept: done once the service has told its values, or failed to. Only the
 * first run of the app has to wait for them.
 */
export const untilKnown = async (key: BundleThreshold): Promise<void> => {
  if (firebaseService.remoteConfigGetValue(key).source !== 'remote') await arrival;
};

/** Installs the defaults and fetches what the service holds now. Nobody has to wait; never fails. */
export async function startRemoteConfig(): Promise<void> {
  await fetchValues();
  arrive();
}

async function fetchValues(): Promise<void> {
  const startedAt = Date.now();
  try {
    await firebaseService.remoteConfigSetDefaults(REMOTE_CONFIG_DEFAULTS);
    const elapsed = Date.now() - startedAt;
    Logger.writeToELK('performance', `Time taken for remoteConfigSetDefaults: ${elapsed}`);
    gressoClient.trackFirebaseRemoteConfigTime(gressoFeatures.firebaseRCSetDefaultsTime, elapsed);
  } catch (error) {
    Logger.write('remoteConfig', 'Defaults not set', error);
  }
  try {
    const isActivated = await firebaseService.remoteConfigFetchAndActivate();
    const elapsed = Date.now() - startedAt;
    Logger.writeToELK(
      'performance',
      'Firebase: Remote Config',
      isActivated
        ? 'Defaults set, fetched & activated!'
        : 'Defaults set, however activation failed.',
      `Time taken: ${elapsed}`,
    );
    gressoClient.trackFirebaseRemoteConfigTime(gressoFeatures.firebaseRCFetchActivateTime, elapsed);
  } catch (error) {
    Logger.write('remoteConfig', 'Values not fetched', error);
  }
}
