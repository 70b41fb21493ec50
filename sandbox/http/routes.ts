import type { IncomingMessage } from 'node:http';
import type { Account } from '../world/accounts';
import type { World } from '../world/world';
import type { Input } from './input';

export interface Call<Player> {
  world: World;
  player: Player;
  input: Input;
  /** The parts of the path that a route leaves open: "/table/info/:tableId". */
  part: (name: string) => string;
  request: IncomingMessage;
  /** Without a value the cookie goes. */
  setCookie: (name: string, value: string | undefined) => void;
}

/** The name that a request keeps when it is sent again. The table has a header of its own for it. */
export const nameOf = ({ headers }: IncomingMessage): string =>
  `${headers['zp-request-id'] ?? headers['x-request-id'] ?? ''}`;

/** The phone that asks, if it says so. */
export const deviceOf = ({ headers }: IncomingMessage): string =>
  `${headers['zp-device-id'] ?? ''}`;

/** Returns what goes into the reply's `data`; throws a `Refusal` to say no. */
type Endpoint<Player = Account> = (call: Call<Player>) => unknown;

type Address = `${'GET' | 'POST'} /${string}`;

export interface Route {
  address: string;
  needsSession: boolean;
  answer: Endpoint<Account | undefined>;
}

/** Routes that still know what each of their endpoints replies. */
type RoutesOf<Endpoints> = Route[] & { endpoints?: Endpoints };

/** All endpoints of some routes, by their addresses. */
export type EndpointsOf<Routes extends RoutesOf<unknown>> = (
  Routes extends RoutesOf<infer Endpoints>
    ? (each: Endpoints) => void
    : never
) extends (all: infer All) => void
  ? All
  : never;

/** Endpoints for players who are signed in. */
export function signedIn<Endpoints extends Record<Address, Endpoint>>(
  endpoints: Endpoints,
): RoutesOf<Endpoints> {
  return Object.entries(endpoints).map(([address, answer]) => ({
    address,
    needsSession: true,
    answer: answer as Endpoint<Account | undefined>,
  }));
}

/** Endpoints that anybody may ask; the player is there when a session is. */
export function forEverybody<Endpoints extends Record<Address, Endpoint<Account | undefined>>>(
  endpoints: Endpoints,
): RoutesOf<Endpoints> {
  return Object.entries(endpoints).map(([address, answer]) => ({
    address,
    needsSession: false,
    answer,
  }));
}

interface Match {
  route: Route;
  parts: Record<string, string>;
}

export function createRouter(routes: readonly Route[]) {
  const exact = new Map<string, Route>();
  const withParts: { route: Route; pattern: RegExp }[] = [];
  for (const route of routes) {
    if (exact.has(route.address)) throw new Error(`${route.address} is answered twice`);
    exact.set(route.address, route);
    if (route.address.includes('/:')) {
      const pattern = route.address.replace(/:(\w+)/g, '(?<$1>[^/]+)');
      withParts.push({ route, pattern: new RegExp(`^${pattern}$`) });
    }
  }

  return (method: string, path: string): Match | undefined => {
    const address = `${method} ${path}`;
    const route = exact.get(address);
    if (route) return { route, parts: {} };
    for (const { route, pattern } of withParts) {
      const found = pattern.exec(address);
      if (found) return { route, parts: { ...found.groups } };
    }
    return undefined;
  };
}
