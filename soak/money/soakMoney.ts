import { clearNetworkLog, logOf, writeLog } from '../networkLog';
import type { SoakOptions } from '../options';
import { between, oneOf, seedWith } from '../random';
import { belongingTo, pass } from '../time';
import { type Bank, openBank } from './bank';
import { type Books, openBooks } from './books';
import { createCustomer } from './customer';
import { type MoneyFault, moneyFaults } from './faults';
import { type Gateway, openGateway } from './gateway';
import { startMobileData } from './mobileData';
import { startApp } from './startApp';

/** So long after a fault nobody waits for anything any more. */
const doneWithin = 30 * 60_000;
/** By then the last late answer has come. */
const lastArrival = 60_000;

/** Lets one player add, withdraw and claim money through so many faults. Returns how many left something wrong. */
export async function soakMoney({ faults: count, seed, log }: SoakOptions): Promise<number> {
  seedWith(seed);
  const bank = await openBank();
  const gateway = openGateway(bank.world);
  const books = openBooks(bank, gateway);
  const data = startMobileData(bank.world.hosts.api);
  const visit = createVisit(bank, gateway, books);
  const scene = {
    world: bank.world,
    gateway,
    data,
    get phone() {
      return visit.phone();
    },
    restart: visit.restart,
  };

  let wrong = 0;
  for (let number = 1; number <= count; number++) {
    const name = oneOf(Object.keys(moneyFaults) as MoneyFault[]);
    clearNetworkLog();
    visit.begin();
    await pass(between(0, 10_000));
    writeLog(`--- fault ${number}: ${name}`);
    await moneyFaults[name](scene);
    writeLog('--- over');
    data.clearUp();
    gateway.behave();
    const problems = [...(await visit.finish()), ...books.problems()];
    if (problems.length > 0) {
      wrong++;
      console.log(`money fault ${number} of seed ${seed}: ${name}\n  ${problems.join('\n  ')}`);
    }
    if (number === log) console.log(logOf('', 200).join('\n'));
  }
  await pass(doneWithin);
  const unheard = books.unheard();
  if (unheard.length > 0) console.log(unheard.join('\n'));
  console.log(books.summary());
  bank.close();
  return wrong + unheard.length;
}

/** The player with the app on their phone, which may be killed and started again. */
function createVisit(bank: Bank, gateway: Gateway, books: Books) {
  let isBusy = false;
  const arrive = () => {
    isBusy = false;
    bank.signIn();
    const { app, phone, kill } = startApp(gateway);
    return { phone, kill, customer: belongingTo(phone, () => createCustomer(app, bank, books)) };
  };
  let now = arrive();

  const begin = () => {
    if (isBusy) return;
    isBusy = true;
    void belongingTo(now.phone, () => now.customer.runErrand()).then(() => {
      isBusy = false;
    });
  };
  const restart = async () => {
    now.kill();
    await pass(between(500, 120_000));
    now = arrive();
    begin();
  };

  return {
    phone: () => now.phone,
    begin,
    restart,
    /** Lets the player come to an end. Returns what is wrong on the phone. */
    async finish(): Promise<string[]> {
      const latest = Date.now() + doneWithin;
      while (isBusy && Date.now() < latest) await pass(1000);
      await pass(lastArrival);
      if (!isBusy) return now.customer.problems();
      await restart();
      return ['the player waits for ever'];
    },
  };
}
