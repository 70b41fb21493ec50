/*
 * Keeps the files sent to support in the memory of a world, where they are found again by a random
 * id. Older ones make way for new ones.
 */
import { randomUUID } from 'node:crypto';
import { keep, type World } from './world';

interface Attachment {
  type: string;
  content: Buffer;
}

const keptAtMost = 20;

/** What players have sent to support, under names of the server's own. */
const attachmentsIn = keep(() => new Map<string, Attachment>());

export function keepAttachment(world: World, attachment: Attachment): string {
  const attachments = attachmentsIn(world);
  const id = randomUUID();
  attachments.set(id, attachment);
  const [oldest = ''] = attachments.keys();
  // A Map lists its keys as they were added, so the 21st attachment pushes out the first.
  if (attachments.size > keptAtMost) attachments.delete(oldest);
  return id;
}

export const attachmentOf = (world: World, id: string): Attachment | undefined =>
  attachmentsIn(world).get(id);
