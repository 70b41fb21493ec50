/*
 * Takes in feedback, tickets and requests for a call, and writes them to the world's journal.
 * Tickets and calls also become cases that stay open for a while, so that the same request sent
 * again is answered without being taken in twice. Before a case is opened, the transaction or game
 * it names is checked to be the player's own, and its files are stored.
 */
import { type Call, nameOf, signedIn } from '../http/routes';
import { isRecord } from '../records';
import type { Account } from '../world/accounts';
import { keepAttachment } from '../world/attachments';
import { day, minute } from '../world/clock';
import { gamesOf } from '../world/playedGames';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { hasOrdered } from './orders';
import { kindOf } from './uploadedPictures';
import { hasWithdrawn } from './withdrawals';

interface SupportCase {
  kind: 'ticket' | 'call';
  userId: number;
  /** By which it is known again. */
  mark: string;
  /** Until then, the same request again is from somebody who has not got the answer. */
  openUntil: number;
}

const longestText = 5000;
const mostFiles = 4;
const callbackBlocked = '8001';

const casesIn = keep((): SupportCase[] => []);

/** The support desk keeps what it is sent; its calls are seen on the sandbox's page. */
export const supportRoutes = signedIn({
  'POST /Zenvor/v1/sendUserFeedbacks': ({ world, player, input }) => {
    // Only the payload itself is known to be a record; what lies in it can be anything, so each
    // level is tested before it is read.
    const { baseParams } = input.record('payload');
    const feedback = isRecord(baseParams) ? baseParams.feedback : undefined;
    if (typeof feedback !== 'string' || feedback === '' || feedback.length > longestText) {
      throw new Refusal('400', `"feedback" must be a text of at most ${longestText} characters`);
    }
    world.journal.write('support', { what: 'feedback', mobile: player.mobile, feedback });
    return {};
  },

  'POST /_uploads/api/freshdesk/createTicket': (call) => {
    // A ticket is known again by the name of its request, not by its content, and for one day.
    takeIn(call, 'ticket', nameOf(call.request), day);
    return {};
  },

  'POST /ameyo/scheduleCallback': (call) => {
    const { world, player } = call;
    // In the middle of the time that the app promises.
    const callsAfter = ((player.isHighValue ? 5 : 15) * minute) / 2;
    // There is never more than one open call for a player, because another content is refused here
    // and the same content is not taken in again. The last open case is therefore the only one.
    const awaited = openCasesOf(call, 'call').at(-1);
    if (awaited && awaited.mark !== contentOf(call)) {
      throw new Refusal(callbackBlocked, 'You will get a call already. Please wait for it.');
    }
    // Only a request newly taken in sets the clock; a repeated one would bring a second call. The
    // case closes at the moment of the call, after which the player may ask again.
    if (takeIn(call, 'call', contentOf(call), callsAfter)) {
      world.clock.after(callsAfter, () =>
        world.journal.write('support', { what: 'An agent calls', mobile: player.mobile }),
      );
    }
    return {};
  },
});

/**
 * Depends on the order of the fields too, which is the same when a request is simply sent again.
 */
const contentOf = ({ input }: Call<Account>): string => JSON.stringify(input.values);

/**
 * Cases are not removed when their time is over; they just no longer count.
 */
const openCasesOf = ({ world, player }: Call<Account>, kind: SupportCase['kind']) =>
  casesIn(world).filter(
    (each) =>
      each.kind === kind && each.userId === player.userId && each.openUntil > world.clock.now(),
  );

/** False for a request that has been taken in before. */
function takeIn(
  call: Call<Account>,
  kind: SupportCase['kind'],
  mark: string,
  openFor: number,
): boolean {
  const { world, player, input } = call;
  // The order matters. A repeated request ends here, before its files are stored once more.
  // Whatever the next two steps refuse has not become a case yet, so the player can correct it and
  // send it again.
  if (openCasesOf(call, kind).some((each) => each.mark === mark)) return false;
  requireOwn(call);
  const files = attach(call);
  const openUntil = world.clock.now() + openFor;
  casesIn(world).push({ kind, userId: player.userId, mark, openUntil });
  // The player's fields come first, so that none of them can replace the kind, the mobile number
  // or the files set here.
  world.journal.write('support', { ...input.values, what: kind, mobile: player.mobile, files });
  return true;
}

const isOwn: Record<string, (world: World, player: Account, id: string) => boolean> = {
  withdrawals: hasWithdrawn,
  addCash: hasOrdered,
  // The id arrives as text and a game's id is a number, so they are compared as texts.
  recentGames: (world, { userId }, id) =>
    gamesOf(world, userId).some(({ gameId }) => `${gameId}` === id),
};

/** An agent speaks about what a case names: it has to be the player's own. */
function requireOwn({ world, player, input }: Call<Account>) {
  const id = input.optionalText('transactionId') || input.optionalText('gameId');
  const category = input.optionalText('hcCategory');
  // A question that names neither a transaction nor a game has nothing to check.
  if (!id) return;
  // Without the test for an own property, "constructor" would find the function that all objects
  // inherit, and its result would count as a yes. An unknown category with an id is refused.
  if (Object.hasOwn(isOwn, category) && isOwn[category]?.(world, player, id)) return;
  throw new Refusal('404', 'This is not among your transactions and games');
}

function attach({ world, input }: Call<Account>) {
  if (input.files.length > mostFiles) throw new Refusal('413', `Please send ${mostFiles} files`);
  // The kinds of all files are found before the first is stored, so one bad file among four leaves
  // nothing behind. The kind found replaces the type that was sent.
  const files = input.files.map((file) => ({ ...file, type: kindOf(file) }));
  return files.map(({ name, type, size, content }) => {
    const id = keepAttachment(world, { type, content });
    return { id, name, type, size };
  });
}
