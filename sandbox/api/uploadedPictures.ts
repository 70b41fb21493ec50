import type { UploadedFile } from '../http/input';
import type { Call } from '../http/routes';
import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

const largest = 5 * 1024 * 1024;

/** By their first bytes, whatever the phone calls them. */
const kinds = ['\x89PNG', '\xff\xd8\xff', '%PDF'];

/** The names of the files that a player has sent, by kind of document. */
const filesIn = keep(() => new Map<string, string>());
const keyOf = ({ userId }: Account, kind: string) => `${userId} ${kind}`;

export function receivePicture({ world, player, input }: Call<Account>) {
  const [file] = input.files;
  if (!file || file.size === 0) throw new Refusal('400', 'No file has arrived');
  for (const each of input.files) requireReadable(each);
  filesIn(world).set(keyOf(player, input.text('docType')), file.name);
  return {};
}

export const pictureOf = (world: World, player: Account, kind: string): string | undefined =>
  filesIn(world).get(keyOf(player, kind));

function requireReadable({ content, size }: UploadedFile) {
  if (size > largest) throw new Refusal('413', 'The file is larger than 5 MB');
  const text = content.toString('latin1');
  if (!kinds.some((start) => text.startsWith(start))) {
    throw new Refusal('415', 'Only PNG, JPG and PDF files can be read');
  }
  if (text.startsWith('%PDF') && text.includes('/Encrypt')) {
    throw new Refusal('423', 'Password protected file not allowed.');
  }
}
