import { toPaise } from '@money';
import { creditDeposit } from '../api/orders';
import { claimSurprise, decideSurprise, surprisesOf } from '../surprises/surprises';
import type { Account } from '../world/accounts';
import { hour } from '../world/clock';
import type { World } from '../world/world';
import { eventAt, nextStart } from './calendar';
import { giveEventSpin } from './eventSurprises';

const saturdayNoon = 17 * hour;
const upi = 9;

/** Moves the clock on to the Saturday of the next event. */
export function goToEvent({ clock }: World) {
  clock.move(nextStart(clock.now()) + saturdayNoon - clock.now());
}

/** Lets players take part in the next event, and moves the clock on until it is over. */
export function playEvent(world: World, players: readonly Account[]) {
  goToEvent(world);
  for (const [index, player] of players.entries()) {
    const rupees = 500 * (index + 1);
    for (const time of [1, 2]) {
      creditDeposit(world, player, {
        orderId: `weekend ${time} of ${player.userId}`,
        amount: toPaise(rupees),
        mode: upi,
        promotionCode: `WEEKEND${rupees}`,
        createdAt: world.clock.now(),
      });
    }
    openSurprises(world, player);
  }
  const { endsAt } = eventAt(world.clock.now());
  world.clock.move(endsAt + hour - world.clock.now());
}

function openSurprises(world: World, player: Account) {
  giveEventSpin(world, player);
  for (const surprise of surprisesOf(world, player).filter(({ isOfEvent }) => isOfEvent)) {
    claimSurprise(world, player, surprise);
    decideSurprise(world, player, surprise, {
      claimId: surprise.claim?.id ?? '',
      isWanted: true,
    });
  }
}
