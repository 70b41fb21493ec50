/*
 * Gives all switches one shape, a form to show and an action to run, and finds the player that an
 * input names.
 */
import type { Input } from '../../http/input';
import { httpRefusal } from '../../world/refusal';
import type { World } from '../../world/world';

export interface Switch {
  title: string;
  what: string;
  /** What can be sent with it, with an example for each. */
  fields: Record<string, unknown>;
  turn(world: World, input: Input): unknown;
}

export type Switches = Readonly<Record<string, Switch>>;

/**
 * Never returns undefined: without an account it throws a 404.
 */
export function accountOf({ accounts }: World, input: Input) {
  const account = accounts.findByMobile(input.text('mobile'));
  if (account) return account;
  throw httpRefusal(404, 'This number has no account');
}
