/*
 * Opens a sandbox world with an API host and one verified player, and hands back the means to sign
 * that player in and to shut it all down. It also writes the hosts into the environment, so the
 * app must be loaded after it has resolved.
 */
import { toPaise } from '@money';
import { routes } from '../../sandbox/api';
import { answerFrom } from '../../sandbox/http/api';
import { sessionCookie } from '../../sandbox/http/cookies';
import { situations } from '../../sandbox/situations';
import type { Account } from '../../sandbox/world/accounts';
import type { GameServers } from '../../sandbox/world/gameServers';
import { purseOf } from '../../sandbox/world/ledger';
import { createWorld } from '../../sandbox/world/world';
import { openHost } from '../openHost';
import { setCookie } from '../phone/cookies';

/** Nobody plays here. */
const endAtOnce: GameServers['playRound'] = (_variant, seats, { onEnd }) =>
  onEnd({ tableId: 0, ranking: seats.map(({ id }) => id), qualified: [] });

/** The sandbox's servers with one player who may add cash and has much to withdraw. */
export async function openBank() {
  const world = createWorld({ port: 0, flavour: 'cash' });
  // A round ends within the call, ranked by the order of the seats and with nobody qualified.
  world.games = { ...world.games, playRound: endAtOnce };
  const api = await openHost(world, 'api', answerFrom(routes));
  situations['verified-player'](world);
  const player = world.accounts.all()[0] as Account;
  // Ten million rupees, or 1,000,000,000 paise, go to the winnings, which the books compare as
  // withdrawable.
  world.ledger.book({
    reference: 'much to withdraw',
    reason: 'Opening balance',
    moves: [
      {
        from: 'outside/opening',
        to: purseOf(player.userId, 'winnings'),
        amount: toPaise(10_000_000),
      },
    ],
  });
  const session = world.sessions.begin(player);
  // The app learns its hosts as it starts.
  process.env.EXPO_PUBLIC_BUILD = JSON.stringify({ hosts: world.hosts });
  return {
    world,
    player,
    /** The phone is the player's own again. */
    signIn: () => setCookie(sessionCookie, session),
    // Closing the host alone would wait for connections that are still in use.
    close() {
      world.clock.stop();
      api.close();
      api.closeAllConnections();
    },
  };
}

export type Bank = Awaited<ReturnType<typeof openBank>>;
