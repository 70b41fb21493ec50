/*
 * Gives each fault a name and a function that brings it about and waits for it to pass. Network
 * and gateway faults only swap the rule for each request or event, and the caller puts the usual
 * rules back afterwards. The bank fault undoes itself, and killing the app is left to restart.
 */
import { gatewayManners } from '../../sandbox/api/gatewayManners';
import { releasePayments } from '../../sandbox/api/orders';
import type { World } from '../../sandbox/world/world';
import { between, chance } from '../random';
import { pass, type Sleeper } from '../time';
import type { Gateway } from './gateway';
import type { MobileData, Trip } from './mobileData';

interface Scene {
  world: World;
  gateway: Gateway;
  data: MobileData;
  phone: Sleeper;
  /** Kills the app and starts it again. */
  restart(): Promise<void>;
}

const aWhile = () => pass(between(500, 60_000));

/** Not every request fares badly: what comes through in between makes for the odd cases. */
const mostly =
  (bad: () => Trip) =>
  ({ data }: Scene) => {
    // The dice are thrown for each request, not once per fault: about seven in ten fare badly, the
    // others arrive and return within 150 ms each way.
    data.become(() =>
      chance() < 0.7 ? bad() : { arrivals: [between(20, 150)], answer: between(20, 150) },
    );
    return aWhile();
  };

/** Everything that goes wrong between a player and their money. */
export const moneyFaults = {
  'answers are lost': mostly(() => ({ arrivals: [between(0, 500)], breaks: between(500, 3000) })),

  'answers never come': mostly(() => ({ arrivals: [between(0, 500)] })),

  'requests are lost': mostly(() => ({ arrivals: [], breaks: between(0, 3000) })),

  'everything is late': mostly(() => ({
    arrivals: [between(0, 15_000)],
    answer: between(0, 15_000),
  })),

  'requests come twice': mostly(() => ({
    arrivals: [between(0, 1000), between(0, 20_000)],
    answer: between(0, 3000),
  })),

  'answers overtake each other': mostly(() => ({
    arrivals: [between(0, 3000)],
    answer: between(0, 6000),
  })),

  'the network is gone': ({ data }) => {
    // Goes round mostly, so that no request gets through at all.
    data.become(() => ({ arrivals: [], breaks: between(0, 100) }));
    return aWhile();
  },

  'the gateway says nothing': ({ gateway }) => {
    gateway.behave(() => []);
    return aWhile();
  },

  'the gateway repeats itself': ({ gateway }) => {
    gateway.behave((event) => [
      [0, event],
      [between(0, 10_000), event],
    ]);
    return aWhile();
  },

  'the gateway is late': ({ gateway }) => {
    gateway.behave((event) => [[between(1000, 90_000), event]]);
    return aWhile();
  },

  'the gateway cannot be understood': ({ gateway }) => {
    // At least the last character is cut off, so the JSON object is never complete.
    gateway.behave((event) => [[0, event.slice(0, between(0, event.length - 1))]]);
    return aWhile();
  },

  'the banks take their time': async ({ world }) => {
    gatewayManners(world).holdsPayments = true;
    await pass(between(1000, 300_000));
    // New payments must stop being held before the waiting ones are released, or one made later
    // would stay stuck.
    gatewayManners(world).holdsPayments = false;
    releasePayments(world);
  },

  'the phone sleeps in a pocket': async ({ phone }) => {
    // A fixed moment, so that the phone's waking and the end of this fault fall together.
    const until = Date.now() + between(1000, 300_000);
    phone.awakeFrom = until;
    await pass(until - Date.now());
  },

  'the app is killed': ({ restart }) => restart(),
} satisfies Record<string, (scene: Scene) => Promise<void>>;

export type MoneyFault = keyof typeof moneyFaults;
