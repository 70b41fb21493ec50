/*
 * Withdraws money through the app's form, with a code by text message when the app asks for one.
 * Each wish is noted in the books before it is asked for, and its told stays undefined until the
 * app gives a clear answer. The form, the code screen and whatIsTold share the errand's list of
 * opened screens, which is emptied before each request.
 */
import { toPaise, toRupees } from '@money';
import { minute } from '../../../sandbox/world/clock';
import { documentStatus } from '../../../sandbox/world/kyc';
import type { TextMessage } from '../../../sandbox/world/messages';
import { savePayoutAccount } from '../../../sandbox/world/payoutAccounts';
import { payoutsIn, roadNames } from '../../../sandbox/world/payouts';
import { ROUTES } from '../../../src/constants/routes';
import { between, chance, oneOf } from '../../random';
import type { Withdrawal } from '../books';
import { type Errand, enter, rest, tap } from './errand';

/** By its amount a withdrawal is known. */
let lastAmount = toPaise(100);

export async function withdraw(errand: Errand) {
  const { world } = errand;
  payoutsIn(world).road = oneOf(roadNames);
  // Raised by at least 1 before payee uses it, so neither an amount nor a new account number comes
  // back in a later errand. With lastAmount at 10037 the account is asha10037@okaxis.
  lastAmount += between(1, 99);
  const amount = toRupees(lastAmount);
  const account = payee(errand);
  let form = await openForm(errand, account);
  // Some want another like the one that they have.
  for (let wishes = chance() < 0.2 ? 2 : 1; wishes > 0; wishes--) {
    // A second wish gets a record of its own with the same amount, so the books expect two
    // withdrawals. It is reached only if the first was told 'done'.
    const withdrawal: Withdrawal = { amount, told: undefined };
    errand.books.note.withdrawal(withdrawal);
    for (let tries = 0; tries < 3 && !withdrawal.told; tries++) {
      // Some retries start from a fresh form, others press the button again on the old one.
      if (tries > 0 && chance() < 0.3) {
        form.close();
        form = await openForm(errand, account);
      }
      await ask(errand, form, withdrawal);
      if (!withdrawal.told) await rest(between(1000, minute));
    }
    if (withdrawal.told !== 'done') break;
  }
  form.close();
}

type Form = ReturnType<Errand['app']['openWithdrawal']>;

async function openForm({ app }: Errand, account: string): Promise<Form> {
  const form = await enter(app.openWithdrawal());
  await rest(5000);
  form.now.chooseAccount(account);
  return form;
}

async function ask(errand: Errand, form: Form, withdrawal: Withdrawal) {
  const { opened } = errand;
  form.now.typeAmount(`${withdrawal.amount}`);
  await rest(200);
  // Emptied before the tap, so that a code screen left from an earlier try is not taken for this
  // one's.
  opened.length = 0;
  await tap(() => form.now.withdraw());
  await rest(200);
  if (opened.includes(ROUTES.WithdrawOTP)) await confirm(errand, withdrawal);
  else withdrawal.told = whatIsTold(errand, form.now.note);
}

/** An account that was paid before needs no code. */
function payee({ player }: Errand): string {
  // The other half save a new account, which has to happen before openForm so that it can be
  // chosen there.
  if (chance() < 0.5) return '123456789012';
  const accountNumber = `asha${lastAmount}@okaxis`;
  savePayoutAccount(player, {
    accountNumber,
    ifsc: '',
    name: 'Asha Rao',
    kycStatus: documentStatus.verified,
  });
  return accountNumber;
}

const lastCode = ({ world }: Errand): string => {
  const messages = world.journal.read('sms').map(({ content }) => content as TextMessage);
  return messages.findLast(({ code }) => code)?.code ?? '';
};

async function confirm(errand: Errand, withdrawal: Withdrawal) {
  const screen = await enter(errand.app.openWithdrawalCode());
  // If three codes leave the outcome unknown, withdraw may ask again, so one wish can see up to
  // nine codes typed.
  for (let tries = 0; tries < 3 && !withdrawal.told; tries++) {
    await rest(between(1000, 20_000));
    screen.now.typeCode(lastCode(errand));
    await rest(200);
    await tap(() => screen.now.verify());
    await rest(200);
    withdrawal.told = whatIsTold(errand, screen.now.note);
  }
  screen.close();
}

/** With these the player is told that it may still come. */
const openEnds = ['WithdrawScreen.Text.MayBePlaced', 'WithdrawScreen.Text.NotPlacedYet'];

function whatIsTold(
  { app, opened }: Errand,
  note?: { text: string; isError: boolean },
): Withdrawal['told'] {
  // The details screen outweighs any note. After it, a missing or open-ended note means unknown,
  // and isError decides the rest.
  if (opened.includes(ROUTES.WithdrawalTxnDetails)) return 'done';
  if (!note || openEnds.some((key) => note.text === app.textOf(key))) return undefined;
  return note.isError ? 'refused' : 'done';
}
