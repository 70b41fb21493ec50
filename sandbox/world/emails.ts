import { randomBytes } from 'node:crypto';
import type { Account } from './accounts';
import { day, hour } from './clock';
import { keep, type World } from './world';

/** A mail shows on the sandbox's page, as there is no letter box to receive it. */
interface Email {
  to: string;
  subject: string;
  text: string;
  /** What the reader is asked to open. */
  link: string;
}

interface VerificationLink {
  token: string;
  email: string;
  until: number;
}

const linkLifetime = day;
const mailsAtMost = { times: 5, withinMs: hour };

/** The last link of each player: a new one ends those before. */
const linksIn = keep(() => new Map<number, VerificationLink>());

/** Asks the owner of an address to prove it. False when they were asked too often. */
export function sendVerificationMail(world: World, userId: number, email: string): boolean {
  const { times, withinMs } = mailsAtMost;
  if (!world.limits.allows(`verification mail ${userId}`, times, withinMs)) return false;
  const token = randomBytes(16).toString('hex');
  linksIn(world).set(userId, { token, email, until: world.clock.now() + linkLifetime });
  const mail: Email = {
    to: email,
    subject: 'Verify your email address',
    text: 'Open this link within a day to verify your email address for Velquaron.',
    link: `${world.hosts.services}/verify-email/${token}`,
  };
  world.journal.write('mail', mail);
  return true;
}

/** The account whose address a link proves. Each link counts once, and for its own address only. */
export function verifyEmail(world: World, token: string): Account | undefined {
  const links = linksIn(world);
  const [userId, link] = [...links].find(([, each]) => each.token === token) ?? [];
  if (!userId || !link) return undefined;
  links.delete(userId);
  const player = world.accounts.find(userId);
  if (!player || player.email !== link.email || link.until < world.clock.now()) return undefined;
  player.emailStatus = 2;
  return player;
}
