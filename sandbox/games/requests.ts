/*
 * Routes a player's request to its handler and wraps the reply for sending. Moves go to the
 * running table, which changes its state and tells the news; questions are answered from the table
 * once the player's seat is found; everything else goes to `atTheDoor`. Replies on all three paths
 * pass through `say`, which adds the time and, if the reply names a table, a sequence number.
 */
import type {
  GameAnswer,
  RequestFields,
  RequestName,
  RequestReply,
} from '../../gameplay-sdk/engine/connection/messages';
import type { Account } from '../world/accounts';
import { requirePermission } from '../world/permissions';
import { requirePermissionHere } from '../world/positions';
import { findVariant, type Variant } from '../world/variants';
import type { World } from '../world/world';
import type { ReadRequest } from './connection/fields';
import type { Links } from './connection/links';
import type { Floor } from './floor';
import { answerQuestion, isQuestion, type QuestionName } from './questions';
import { missedLimit, settingsIn } from './settings';
import { isMove, type MoveName } from './table/play';
import { NotAllowed } from './table/step';
import { seatOf } from './table/table';

/** What can be asked without sitting at a table. */
type DoorRequest = Exclude<RequestName, MoveName | QuestionName>;

/** What brings new money to a table; the app tells no new position then. */
const newStakes: readonly RequestName[] = ['rebuy', 'rejoin'];

/** Does what a player asks for; says no by throwing. The answer goes out before any news. */
export function answerRequests(world: World, floor: Floor, links: Links) {
  const settings = settingsIn(world);

  // Does nothing for currencies other than cash.
  const requirePlace = (player: Account, { currency }: Variant) => {
    if (currency === 'cash') requirePermissionHere(world, player, 'playGame');
  };

  type Request<Name extends RequestName> = (
    player: Account,
    fields: RequestFields<Name>,
    answer: (reply: RequestReply<Name>) => void,
  ) => void;

  const atTheDoor: { [Name in DoorRequest]: Request<Name> } = {
    joinTable(player, { variantId }, answer) {
      const variant = findVariant(variantId);
      // A private variant is refused like an unknown one; its tables are entered through
      // `takeSeat` with a token.
      if (!variant || variant.isPrivate)
        throw new NotAllowed('badRequest', 'There is no such game');
      requirePlace(player, variant);
      floor.join(player, variant, answer);
    },
    takeSeat(player, { tableId, tableToken }, answer) {
      const { table } = floor.findRunning(tableId);
      // Someone who already has a seat is coming back, so the check for newcomers is skipped and
      // cannot keep them from their game.
      if (!seatOf(table, player.userId)) requirePlace(player, table.variant);
      floor.joinPrivate(player, tableId, tableToken, answer);
    },
    viewTable() {
      throw new NotAllowed('badRequest', 'Watching a table is not possible');
    },
    getRoundStartWaitTime({ userId }, { tableId }, answer) {
      if (!seatOf(floor.findRunning(tableId).table, userId)) throw notSeated();
      answer(floor.waitForRound(tableId));
    },
    getMySettings({ userId }, _fields, answer) {
      answer({ type: 'sync_user_preferences', ...settings.of(userId) });
    },
    updateMySettings({ userId }, changes, answer) {
      const changed = settings.change(userId, changes);
      answer({ type: 'update_settings', ...changed });
      // Seated players carry their own limit for missed turns, so each of their tables must be
      // told. The limit is worked out per variant: the same change may give 0 at a Points table
      // and 3 at a Pool table.
      for (const { id, variant } of floor.tablesOf(userId)) {
        floor.findRunning(id).note(userId, { missedLimit: missedLimit(changed, variant) });
      }
    },
  };

  return (player: Account, { name, fields }: ReadRequest, answer: (answer: GameAnswer) => void) => {
    const { userId } = player;
    // The sequence is read when the reply goes out. A running table answers before it tells the
    // news of a move, so the number is taken before that news is sent.
    const say = (reply: RequestReply<RequestName>) => {
      const tableId = 'tableId' in reply ? reply.tableId : undefined;
      answer({
        reply,
        sentAt: world.clock.now(),
        ...(tableId !== undefined && { sequence: links.lastSequence(userId, tableId) }),
      });
    };
    // Both guards must fail before the lookup, because `atTheDoor` has no entries for moves or
    // questions.
    if (!isMove(name) && !isQuestion(name)) return atTheDoor[name](player, fields as never, say);

    const running = floor.findRunning((fields as { tableId: number }).tableId);
    // Checked before the move reaches the table, so a refused cash rebuy or rejoin changes nothing
    // there.
    if (newStakes.includes(name) && running.table.variant.currency === 'cash') {
      requirePermission(world, player, 'playGame');
    }
    if (isMove(name)) return running.play(userId, name, fields as never, say);
    const seat = seatOf(running.table, userId);
    if (!seat) throw notSeated();
    say(answerQuestion(name, running.table, seat, fields as never));
  };
}

const notSeated = () => new NotAllowed('notAtTable', 'You do not sit at this table');
