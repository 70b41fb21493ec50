/*
 * Builds the list of payment choices for a player, in four groups: wallets, cards, UPI apps and
 * UPI IDs. The entry used last is taken out of its group and put in front as a group of its own.
 * Each group carries the downtimes that gatewayManners gives for its kind; cards have none.
 */
import type { Account } from '../world/accounts';
import {
  type Instrument,
  instrumentsOf,
  linkedWallets,
  type SavedCard,
} from '../world/instruments';
import type { World } from '../world/world';
import { type Downtimes, gatewayManners } from './gatewayManners';

/** Orders of these apps have a mode of their own. */
const appModes: Record<string, number> = {
  'net.one97.paytm': 4,
  'in.amazon.mShop.android.shopping': 10,
};
/**
 * The mode for an app that the table above does not name.
 */
const anyUpiApp = 9;

/**
 * A card's token is left out of the type and removed below, so it does not reach the app.
 */
type Kept =
  | Omit<SavedCard, 'token'>
  | ReturnType<typeof linkedWallets>[number]
  | { id: string; vpaPackageName: string; vpaMode: number }
  | { id: string; vpaId: string };

interface Group {
  mode: string;
  data: readonly Kept[];
  downtimes: Downtimes;
}

/** What a player is offered first: what has paid last, then all that is kept for them. */
export function preferredModes(world: World, player: Account) {
  const { cards, used } = instrumentsOf(world, player);
  const { upi, wallets } = gatewayManners(world).downtimes;
  const named = (kind: Instrument['kind']) =>
    used.filter((each) => each.kind === kind).map(({ name }) => name);
  const groups: Group[] = [
    { mode: 'wallets', data: linkedWallets(world, player), downtimes: wallets },
    { mode: 'cards', data: cards.map(({ token: _token, ...card }) => card), downtimes: {} },
    {
      mode: 'upiIntent',
      data: named('upiApp').map((name) => ({
        id: name,
        vpaPackageName: name,
        vpaMode: appModes[name] ?? anyUpiApp,
      })),
      downtimes: upi,
    },
    {
      mode: 'upiCollect',
      data: named('upiId').map((name) => ({ id: name, vpaId: name })),
      downtimes: upi,
    },
  ];
  // Relies on used having the latest first. If nothing has been used, isLatest is false throughout
  // and there is no lastUsed group.
  const [latest] = used;
  // The groups keep the name under different keys, so every value of an entry is compared.
  const isLatest = (each: object) => !!latest && Object.values(each).includes(latest.name);
  const last = groups.find(({ data }) => data.some(isLatest));
  // The spread replaces the outer mode with lastUsed, while meta.mode inside config keeps the real
  // one, such as cards. The others follow with orders 1 to 4, even when left empty.
  return [
    ...(last
      ? [{ ...describe({ ...last, data: last.data.filter(isLatest) }, 0), mode: 'lastUsed' }]
      : []),
    ...groups.map((group, index) =>
      describe({ ...group, data: group.data.filter((each) => !isLatest(each)) }, index + 1),
    ),
  ];
}

const describe = ({ mode, data, downtimes }: Group, order: number) => ({
  mode,
  config: { isEnabled: true, minItemsToShow: 0, maxItemsToShow: 2, order, meta: { mode } },
  data,
  downtimes,
});
