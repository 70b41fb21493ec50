/*
 * Shows tournament cards from announcement to end, with different parts for the player. A card
 * receives only an id, so the sample tournaments are dispatched to the store under the ids that
 * the cards ask for. Loading the module also initializes the SDK's configuration and assets, ahead
 * of any render. The dispatch goes to the app's own store and is not undone when the section
 * unmounts.
 */
import { useEffect } from 'react';
import { AppFlavor } from '@/constants/appIdentity';
import { MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { TournamentCard } from '@/lobby/tournaments/card/TournamentCard';
import { buildConfig } from '@/platform/build';
import { getAssetBaseLocation } from '@/sdk-host/assetBase';
import { store } from '@/store';
// biome-ignore-start lint/style/noRestrictedImports: only a player's login starts the SDK, which this does without.
import { AssetController } from '../../../gameplay-sdk/foundation/assets';
import { ConfigController } from '../../../gameplay-sdk/foundation/config/ConfigController';
// biome-ignore-end lint/style/noRestrictedImports: as above.
import { Section } from './Section';

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;
// Runs once, on import, and hands the SDK the app flavor and the place of its assets. It stands
// before the asset controller's init, which is given no arguments of its own.
ConfigController.init({ additionalParams: { isCashApp, assetBaseUri: getAssetBaseLocation() } });
AssetController.init();

/**
 * Returns milliseconds as a number, fixed when the module loads.
 */
const hoursAhead = (hours: number) => Date.now() + hours * MILLISEC_IN_AN_HOUR;

/**
 * The common base: registration opened an hour ago, closes in 26 hours, and play starts an hour
 * after that. The player has no place yet, marked by a waitlistPosition of -1.
 */
const tournament = {
  displayName: 'Sunday_Cup',
  status: 3,
  prize: 1500,
  prizeString: '',
  prizeType: 1,
  entryFee: 25,
  entryFeeString: 'SUNDAY',
  entryFeeType: 1,
  maxDealsPerRound: 2,
  totalPlayers: 36,
  registeredPlayers: 20,
  waitlistedPlayers: 4,
  registrationStartsAt: hoursAhead(-1),
  registrationEndsAt: hoursAhead(26),
  startsAt: hoursAhead(27),
  isSitAndGo: false,
  filters: ['ALL'],
  userStatus: { waitlistPosition: -1, isEliminated: false },
  metadata: { winnerCount: 3 },
};

/**
 * Returns a fragment to spread into a sample. It supplies both fields because the merge is shallow
 * and replaces userStatus whole.
 */
const withPlace = (waitlistPosition: number, isEliminated = false) => ({
  userStatus: { waitlistPosition, isEliminated },
});
const won = { userWinnerDetails: { prizeType: 3, amount: 500, amountString: 'SUNDAY' } };

/**
 * The index is the tournament's id, in the store as well as on the card, so the eleven entries get
 * the ids 0 to 10. Later spreads win over the base: the third sample raises registeredPlayers to
 * 36, equal to totalPlayers, and so shows a full tournament. The type object[] means the compiler
 * does not check the field names.
 */
const inTurn: object[] = [
  { status: 2, registrationStartsAt: hoursAhead(1), tagDetails: { type: 'default', text: 'New' } },
  { entryFeeType: 3, ticketPresent: true },
  { registeredPlayers: 36, isSitAndGo: true },
  { ...withPlace(3), tagDetails: { type: 'exclusive', text: 'For you' } },
  { status: 4, ...withPlace(0) },
  { status: 5 },
  { status: 5, ...withPlace(0) },
  { status: 5, ...withPlace(0, true) },
  { status: 6, ...withPlace(0, true), ...won },
  { status: 6 },
  { status: 7 },
];

/** Tournaments from their announcement to their end, as the player's part in them may be. */
function Tournaments() {
  // Runs after the first render, so the cards are first drawn before these samples are in the
  // store, and again once they arrive. The empty dependency list keeps it to mounting; dispatching
  // during render would update the store in the middle of drawing.
  useEffect(() => {
    const tournaments = Object.fromEntries(
      inTurn.map((changes, id) => [id, { ...tournament, ...changes }]),
    );
    store.dispatch({ type: 'GET_TOURNAMENTS_SUCCEEDED', payload: { tournaments } });
  }, []);
  return (
    <Section title="Tournaments">
      {inTurn.map((_changes, id) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the place is the tournament's id
        <TournamentCard key={id} id={id} />
      ))}
    </Section>
  );
}

export const tournamentSections = [Tournaments];
