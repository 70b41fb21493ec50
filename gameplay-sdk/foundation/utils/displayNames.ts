import {
  PLAYER_DISPLAY_NAME_REGEX,
  PLAYERS_DISPLAY_NAME_IN_MESSAGE_REGEX,
} from '../constants/display';

// Players who chose no name are called by their telephone number with its middle crossed out by
// X. On screen, and in the log, stars stand there.

type Named = { displayName: string };

const withStars = (name: string) => name.replaceAll('X', '*');

export const getMaskedDisplayName = (name: string): string =>
  name?.length === 10 && PLAYER_DISPLAY_NAME_REGEX.test(name) ? withStars(name) : name;

/** Masks the names in the records themselves, so that whatever is logged of them later is masked. */
export function maskPlayerDisplayName<List extends readonly Named[] | null | undefined>(
  list: List,
): List {
  for (const record of list ?? []) record.displayName = getMaskedDisplayName(record.displayName);
  return list;
}

export function maskPlayerDisplayNameInScoreBoard<
  List extends readonly { scores: readonly Named[] }[] | null | undefined,
>(records: List): List {
  for (const { scores } of records ?? []) maskPlayerDisplayName(scores);
  return records;
}

export const maskPlayersDisplayNameInMessage = (text?: string | null): string =>
  (text ?? '').replace(PLAYERS_DISPLAY_NAME_IN_MESSAGE_REGEX, withStars);

export const getPlayerName = (
  userId: number,
  players: readonly (Named & { id: number })[],
): string => players.find(({ id }) => id === userId)?.displayName ?? '';
