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
  const { app, books, world, opened } = errand;
  payoutsIn(world).road = oneOf(roadNames);
  lastAmount += between(1, 99);
  const withdrawal: Withdrawal = { amount: toRupees(lastAmount), told: undefined };
  books.note.withdrawal(withdrawal);
  const form = await enter(app.openWithdrawal());
  await rest(5000);
  form.now.chooseAccount(payee(errand));
  for (let tries = 0; tries < 3; tries++) {
    form.now.typeAmount(`${withdrawal.amount}`);
    await rest(200);
    opened.length = 0;
    await tap(() => form.now.withdraw());
    await rest(200);
    if (opened.includes(ROUTES.WithdrawOTP)) await confirm(errand, withdrawal);
    else withdrawal.told = whatIsTold(errand, form.now.note);
    if (withdrawal.told) break;
    await rest(between(1000, minute));
  }
  form.close();
}

/** An account that was paid before needs no code. */
function payee({ player }: Errand): string {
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

function whatIsTold(
  { app, opened }: Errand,
  note?: { text: string; isError: boolean },
): Withdrawal['told'] {
  if (opened.includes(ROUTES.WithdrawalTxnDetails)) return 'done';
  if (!note || note.text === app.textOf('WithdrawScreen.Text.MayBePlaced')) return undefined;
  return note.isError ? 'refused' : 'done';
}
