/*
 * Holds the named faults the soak can bring about between a phone and the servers. Some change how
 * the network delivers, some hold the phone, and the seat faults are left with the sandbox's world
 * for a later join. A fault that lasts is over when its promise resolves, so a caller has to wait
 * for it before counting on an orderly network.
 */
import { setAppState } from '../phone/appState';
import { between, chance } from '../random';
import { pass, type Sleeper } from '../time';
import type { Servers } from './servers';

interface Scene extends Pick<Servers, 'world' | 'network'> {
  phone: Sleeper;
  /** Kills the app and starts it again. */
  restart(): Promise<void>;
}

/**
 * After the disturbance it also waits until the time `clearUp` gives, when the delayed messages
 * are in. A time already past counts as no wait.
 */
const forAWhile = async ({ network }: Scene) => {
  await pass(between(500, 6000));
  const arrived = network.clearUp();
  await pass(Math.max(0, arrived - Date.now()));
};

/**
 * Meets one join and is then used up. The faults that spread it return at once, before any join
 * has met them.
 */
const nextSeat = { path: '/table/joinTable', times: 1 };

/** Everything that goes wrong between a phone and a game server. Each ends with the network in order. */
export const faults = {
  'the connection is cut': async ({ network }) => network.cut(),

  'a slow connection is cut': async ({ network }) => {
    network.become(() => [between(300, 2000)]);
    await pass(between(500, 5000));
    network.cut();
    network.clearUp();
  },

  'the network is gone': async ({ network }) => {
    // Down before the cut, so that an attempt to connect again at once meets no network.
    network.setDown(true);
    network.cut();
    await pass(between(500, 20_000));
    network.setDown(false);
  },

  'the connection breaks again and again': async ({ network }) => {
    for (let times = between(2, 5); times > 0; times--) {
      network.cut();
      await pass(between(200, 3500));
    }
  },

  'everything is late': (scene) => {
    // Drawn once outside the function, so all messages are equally late; the stutter below draws
    // anew at each call.
    const delay = between(200, 4000);
    scene.network.become(() => [delay]);
    return forAWhile(scene);
  },

  'the line stutters': (scene) => {
    scene.network.become(() => [chance() < 0.3 ? between(100, 2500) : 0]);
    return forAWhile(scene);
  },

  'messages come twice': (scene) => {
    // Two delays stand for two copies: [0, 700] delivers at once and again 700 ms later.
    scene.network.become(() => (chance() < 0.5 ? [0, between(0, 1500)] : [0]), { inOrder: false });
    return forAWhile(scene);
  },

  'messages overtake each other': (scene) => {
    scene.network.become(() => [between(0, 2500)], { inOrder: false });
    return forAWhile(scene);
  },

  'the phone sleeps in a pocket': async ({ network, phone }) => {
    const until = Date.now() + between(1000, 60_000);
    setAppState('background');
    // Phone and network are held until the same moment. Unlike in a stall, the app is told that it
    // went to the background.
    phone.awakeFrom = until;
    network.holdPhoneUntil(until);
    await pass(until - Date.now());
    setAppState('active');
  },

  'the phone stalls': async ({ network, phone }) => {
    const until = Date.now() + between(500, 8000);
    phone.awakeFrom = until;
    network.holdPhoneUntil(until);
    await pass(until - Date.now());
  },

  'the next seat is told late': ({ world }) =>
    world.faults.add({ ...nextSeat, holdMs: between(8000, 60_000) }),

  'the next seat is taken late': ({ world }) =>
    world.faults.add({ ...nextSeat, delayMs: between(8000, 60_000) }),

  'the line breaks before the next seat is told': ({ world }) =>
    world.faults.add({ ...nextSeat, drop: true }),

  'the app is killed': ({ restart }) => restart(),
} satisfies Record<string, (scene: Scene) => Promise<void> | void>;

export type FaultName = keyof typeof faults;
