import { takeToast } from '../../phone/toast';
import { chance } from '../../random';
import type { Bank } from '../bank';
import type { Books, Claim } from '../books';
import type { App } from '../startApp';

/** What a customer has at hand on an errand. */
export interface Errand extends Bank {
  app: App;
  books: Books;
  /** The screens that have opened by themselves, by name. */
  opened: string[];
  /** Somebody else is signed in on the player's phone. */
  isPhoneLent: boolean;
}

export const rest = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

/** A screen is there a moment after the tap that opens it. */
export async function enter<Screen>(screen: Screen): Promise<Screen> {
  await rest(300);
  return screen;
}

/** Some tap twice. */
export function tap<Result>(action: () => Promise<Result>): Promise<Result> {
  const done = action();
  if (chance() < 0.3) void action();
  return done;
}

/** Listens to what the app says from now on. Where success has a screen of its own, it has no text. */
export function listen({ textOf }: App, success?: string): () => Claim['told'] {
  takeToast();
  return () => {
    const said = takeToast();
    if (success && said === textOf(success)) return 'done';
    return said === textOf('Global.Text.NotDone') ? 'refused' : undefined;
  };
}
