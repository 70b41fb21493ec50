import { randomBytes } from 'node:crypto';
import type { Account } from '../world/accounts';
import { httpRefusal } from '../world/refusal';
import { keep, type World } from '../world/world';

type Consent = 'allowed' | 'refused';

interface Visit {
  token: string;
  consent?: Consent;
}

/** The last visit of each player. */
const visitsIn = keep(() => new Map<number, Visit>());

/** The link is for one visit, and whoever has it can answer. */
export function beginVisit(world: World, { userId }: Account): string {
  const token = randomBytes(16).toString('hex');
  visitsIn(world).set(userId, { token });
  return `${world.hosts.services}/aadhaar/${token}`;
}

/** What the player has answered there; nothing before. */
export const consentOf = (world: World, { userId }: Account): Consent | undefined =>
  visitsIn(world).get(userId)?.consent;

/** Stands for the government's site, which asks whether the app may learn the address. */
export function answerAadhaarSite(world: World, path: string): string {
  const [, token, answer] = /^\/aadhaar\/(\w+)(?:\/callback\/(allowed|refused))?$/.exec(path) ?? [];
  const visit = [...visitsIn(world).values()].find((each) => each.token === token);
  if (!visit) throw httpRefusal(404, 'This link has expired');
  if (answer) {
    visit.consent ??= answer as Consent;
    return page('<p>Thank you. You can go back to the app.</p>');
  }
  return page(`
    <p>This page stands for the government's site. May Velquaron learn your name and address?</p>
    <a href="${token}/callback/allowed">Allow</a>
    <a href="${token}/callback/refused">Refuse</a>`);
}

/** A frame hides its address, so the page tells it. */
const page = (content: string): string => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Aadhaar</title>
    <style>
      body { margin: 0; padding: 32px 24px; font: 16px/1.5 system-ui, sans-serif; color: #222b45; text-align: center; }
      a { display: block; margin: 16px 0; padding: 12px; border-radius: 8px; background: #26306e; color: #fff; text-decoration: none; }
    </style>
  </head>
  <body>
    <h1>Aadhaar</h1>
    ${content}
    <script>parent.postMessage({ address: location.href }, '*')</script>
  </body>
</html>`;
