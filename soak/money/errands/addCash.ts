/*
 * Sends the player to add cash: a pack is read, paid for on the payment screen, and its end told
 * to the books. The deposit is noted before paying and then changed in place, so the books see its
 * order and outcome as they come.
 */
import { minute } from '../../../sandbox/world/clock';
import { between, chance } from '../../random';
import type { Deposit } from '../books';
import { type Errand, enter, rest, tap } from './errand';

/** Whoever still waits then has left the screen. */
const longestStay = 20 * minute;

const notPaid = ['failed', 'notOrdered', 'refused'];

/** By its amount a deposit is known. */
let lastAmount = 100;

export async function addCash({ app, books }: Errand) {
  // Raised before anything can fail, so that no later errand asks for this amount again.
  lastAmount += between(1, 30);
  const [pack] = await app.readPacks(lastAmount);
  if (!pack || !(await app.mayDeposit())) return;
  const deposit: Deposit = { ...pack, told: undefined };
  books.note.deposit(deposit);
  const modes = await enter(app.openPaymentModes());
  const paying = tap(() =>
    modes.now({
      amount: pack.amount,
      promotionCode: pack.promoCode,
      mode: 'upiCollect',
      requestFor(order) {
        deposit.orderId ??= order.orderId;
        return app.requestFor(order);
      },
    }),
  );
  const stay = chance() < 0.1 ? between(100, minute) : longestStay;
  const end = await Promise.race([paying, rest(stay)]);
  modes.close();
  if (end?.how === 'paid') deposit.told = 'done';
  // Whoever left early keeps undefined, which a later toast can still settle.
  if (end && notPaid.includes(end.how)) deposit.told = 'refused';
  if (end?.how !== 'paid') return;
  const success = await enter(app.openSuccess());
  await rest(5000);
  success.close();
}
