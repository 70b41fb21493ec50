/*
 * Joins, leaves and lists tournaments through the engine's GamesController. Loading it first hands
 * the engine the app's store and hosts. Joining and leaving share one path, which turns the
 * controller's callback into a promise of what the player was told.
 */
import { buildConfig } from '@/platform/build';
import { store } from '@/store';
import { GamesController } from '../../gameplay-sdk/engine/GamesController';
import { ConfigController } from '../../gameplay-sdk/foundation/config/ConfigController';
import { GamePlayReduxStore } from '../../gameplay-sdk/store/storeHolder';

const { api, static: content } = buildConfig.hosts;
GamePlayReduxStore.setInstance(store as never);
ConfigController.init({
  additionalParams: { isCashApp: true, customEndpoint: { REST_API: api, STATIC_API: content } },
});

const registrationOpen = 3;

/** What the player is told: that they are in, that they are out, or neither. */
type Told = 'in' | 'out' | undefined;

const change = (
  ask: typeof GamesController.joinTournament,
  id: number,
  [done, refused]: readonly [Told, Told],
) =>
  new Promise<Told>((resolve) => {
    void ask(id, (isDone, refusal) => {
      if (isDone) return resolve(done);
      // Such an answer settles nothing, so it must count neither as in nor as out.
      resolve((refusal as { name?: string }).name === 'NOT_KNOWN_YET' ? undefined : refused);
    });
  });

export const joinTournament = (id: number) =>
  change(GamesController.joinTournament, id, ['in', 'out']);
/**
 * The pair is swapped: whoever is refused here is still in.
 */
export const leaveTournament = (id: number) =>
  change(GamesController.withdrawTournament, id, ['out', 'in']);

/** Those that can be entered now, or left. */
export async function readOpenTournaments(): Promise<{ id: number; isIn: boolean }[]> {
  // Without an answer the list is empty. A waitlist position of 0 counts as being in.
  const { tournaments = {} } = (await GamesController.getTournaments())?.data ?? {};
  return Object.entries(tournaments)
    .filter(([, { status }]) => status === registrationOpen)
    .map(([id, { userStatus }]) => ({
      id: Number(id),
      isIn: !!userStatus && userStatus.waitlistPosition >= 0,
    }));
}
