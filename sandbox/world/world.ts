import { hostsFor } from '../../scripts/hosts';
import type { Flavour } from '../../scripts/options';
import { createAccounts } from './accounts';
import { createClock } from './clock';
import { createCodes } from './codes';
import { configurationAtFirst } from './configuration';
import { createConnections } from './connections';
import { createFaults } from './faults';
import { type GameServers, noGameServers } from './gameServers';
import { createJournal } from './journal';
import { createLedger } from './ledger';
import { createLimits } from './limits';
import { createPhones } from './messages';
import { statesBannedAtFirst } from './places';
import { createSessions } from './sessions';
import { createSignedProfiles } from './signedProfiles';

export type World = ReturnType<typeof createWorld>;

/** All that the servers share. What one family alone needs lives beside its endpoints: see `keep`. */
export function createWorld({ port, flavour }: { port: number; flavour: Flavour }) {
  const clock = createClock();
  const accounts = createAccounts(clock);
  const limits = createLimits(clock);
  return {
    flavour,
    hosts: hostsFor(port),
    clock,
    accounts,
    ledger: createLedger(clock),
    sessions: createSessions(accounts),
    limits,
    codes: createCodes(clock, limits),
    signedProfiles: createSignedProfiles(clock),
    journal: createJournal(clock),
    connections: createConnections(),
    faults: createFaults(),
    phones: createPhones(),
    configuration: configurationAtFirst(),
    bannedStates: new Set<string>(statesBannedAtFirst),
    /** The game servers put themselves here when they start. */
    games: noGameServers as GameServers,
  };
}

/**
 * State that belongs to one family of endpoints: made when it is first asked for, one for each
 * world, and gone with it.
 *
 *   const ordersIn = keep(() => new Map<string, Order>());
 *   ordersIn(world).get(orderId);
 */
export function keep<State>(make: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    const known = states.get(world);
    if (known !== undefined) return known;
    const state = make(world);
    states.set(world, state);
    return state;
  };
}
