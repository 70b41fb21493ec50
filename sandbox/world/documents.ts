import { randomBytes } from 'node:crypto';
import { minute } from './clock';
import { keep, type World } from './world';

const validMs = 10 * minute;

const documentsIn = keep(() => new Map<string, { content: Buffer; until: number }>());

/** Whoever holds the link gets the document, for some minutes. */
export function linkToDocument(world: World, content: Buffer): string {
  const token = randomBytes(16).toString('hex');
  documentsIn(world).set(token, { content, until: world.clock.now() + validMs });
  return `${world.hosts.services}/documents/${token}`;
}

export function documentOf(world: World, token: string): Buffer | undefined {
  const document = documentsIn(world).get(token);
  return document && document.until > world.clock.now() ? document.content : undefined;
}
