import { PREFERRED_PAYMENT_MODES } from '@/constants/paymentModes';
import { readRemoteJson, readRemoteNumber } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import {
  type Downtime,
  type InstalledUpiApp,
  noGroup,
  type PreferredInstrument,
  type PreferredModeGroup,
} from './depositRecords';

const { lastUsed, card, wallet, upiIntent, upiCollect } = PREFERRED_PAYMENT_MODES;

export const packageOf = ({ vpaPackageName, payerAppName }: PreferredInstrument): string =>
  vpaPackageName || payerAppName || '';

export const upiIdOf = ({ vpaId, vpa }: PreferredInstrument): string => vpaId || vpa || '';

/** Under which name the server tells how an instrument stands, by its kind. */
const downtimeKeys: Record<string, (instrument: PreferredInstrument) => string> = {
  [wallet]: (instrument) => instrument.wallet?.toUpperCase() ?? '',
  [card]: ({ cardBrand = '' }) => cardBrand,
  [upiIntent]: packageOf,
  [upiCollect]: (instrument) => upiIdOf(instrument).split('@')[1] ?? '',
};

/** Leaves out what is down or unsteady, and everything of an unknown kind. */
export function filterPaymentModeBasedOnDowntime(
  instruments: readonly PreferredInstrument[],
  downtimes: Readonly<Record<string, Downtime>> = {},
  kind?: string,
): PreferredInstrument[] {
  const keyOf = lookUp(downtimeKeys, kind);
  if (!keyOf) return [];
  return instruments.filter((instrument) => {
    const downtime = lookUp(downtimes, keyOf(instrument));
    return !downtime?.isDisabled && !downtime?.message;
  });
}

/** Keeps the apps that are on this phone, under the names that players know. */
export const filterBasedOnUPIIntentApps = (
  instruments: readonly PreferredInstrument[],
  installedApps: readonly InstalledUpiApp[],
  names: Readonly<Record<string, string>>,
): PreferredInstrument[] =>
  instruments.flatMap((instrument) => {
    const packageName = packageOf(instrument);
    const app = installedApps.find((each) => packageName && each.packageName === packageName);
    return app ? [{ ...instrument, vpaAppName: lookUp(names, packageName) ?? app.appName }] : [];
  });

export const doesPaymentModeDataExist = (group: PreferredModeGroup, mode: string): boolean =>
  group.mode === mode && group.config.isEnabled && group.data.length > 0;

/** A group, and of what kind its instruments are. */
interface Share {
  kind?: string;
  group: PreferredModeGroup;
}

/** Of the reply's group, what can pay now. */
function usableShare(
  groups: readonly PreferredModeGroup[],
  installedApps: readonly InstalledUpiApp[],
  mode: string,
): Share {
  const group = groups.find((each) => doesPaymentModeDataExist(each, mode)) ?? noGroup;
  const kind = mode === lastUsed ? group.config.meta?.mode : mode;
  const steady = filterPaymentModeBasedOnDowntime(group.data, group.downtimes, kind);
  const names = readRemoteJson('upi_app_name_mapping');
  const data =
    kind === upiIntent ? filterBasedOnUPIIntentApps(steady, installedApps, names) : steady;
  return { kind, group: { ...group, data } };
}

const countOf = (shares: readonly Share[], kind?: string): number =>
  shares
    .filter((share) => !kind || share.kind === kind)
    .reduce((count, { group }) => count + group.data.length, 0);

/** Cuts a group to the places that are free, and to those that its kind may still take. */
function cut({ kind, group }: Share, free: number, taken: number): Share {
  const { minItemsToShow = 0, maxItemsToShow = 0 } = group.config;
  const most = Math.min(free, Math.max(minItemsToShow, maxItemsToShow - taken));
  return { kind, group: { ...group, data: group.data.slice(0, most) } };
}

/** Leaves one of several apps on the list, and none of a single one. */
const withFewerApps = (share: Share): Share => {
  const { group } = share;
  const data = group.data.length > 1 ? group.data.slice(0, 1) : [];
  return group.mode === upiIntent ? { ...share, group: { ...group, data } } : share;
};

/**
 * Picks what a deposit recommends: a few of the player's instruments that work now. What paid last
 * comes first; the other groups share the places that it leaves. When apps have taken the last one,
 * they make room for a UPI id.
 */
export function formatPreferredModeData(
  groups: readonly PreferredModeGroup[],
  installedApps: readonly InstalledUpiApp[],
): PreferredModeGroup[] {
  const places = readRemoteNumber('preferred_payment_mode_instrument_count');
  const shares: Share[] = [];
  for (const mode of [lastUsed, wallet, card, upiIntent]) {
    const free = places - countOf(shares);
    if (free <= 0) break;
    const share = usableShare(groups, installedApps, mode);
    shares.push(cut(share, free, countOf(shares, share.kind)));
  }

  const upiIds = usableShare(groups, installedApps, upiCollect);
  const free = places - countOf(shares);
  const isRoomMade =
    free === 0 &&
    upiIds.group.data.length > 0 &&
    countOf(shares, upiIntent) > 1 &&
    shares.some(({ group }) => group.mode === upiIntent);
  return [
    ...(isRoomMade ? shares.map(withFewerApps) : shares),
    cut(upiIds, isRoomMade ? 1 : free, countOf(shares, upiCollect)),
  ]
    .map(({ group }) => group)
    .sort((one, other) => (one.config.order ?? 0) - (other.config.order ?? 0));
}
