import type { UploadedFile } from '../http/input';
import type { Call } from '../http/routes';
import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

const largest = 5 * 1024 * 1024;

/** By their first bytes, whatever the phone calls them. */
const kinds = {
  'image/png': '\x89PNG',
  'image/jpeg': '\xff\xd8\xff',
  'application/pdf': '%PDF',
};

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

function requireReadable(file: UploadedFile) {
  if (kindOf(file) === 'application/pdf' && file.content.includes('/Encrypt')) {
    throw new Refusal('423', 'Password protected file not allowed.');
  }
}

/** What a file really is; throws if it is nothing that a player may send. */
export function kindOf({ content, size }: UploadedFile): string {
  if (size > largest) throw new Refusal('413', 'The file is larger than 5 MB');
  const start = content.toString('latin1', 0, 4);
  const [kind] = Object.entries(kinds).find(([, sign]) => start.startsWith(sign)) ?? [];
  if (!kind) throw new Refusal('415', 'Only PNG, JPG and PDF files can be read');
  return kind;
}
