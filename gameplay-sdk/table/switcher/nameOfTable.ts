import {
  PRACTICE_GAME_TYPES,
  PRIVATE_PRACTICE_GAME_TYPES,
} from '../../foundation/constants/gameTypes';
import { roundFee } from '../../foundation/utils/formats';
import type { JoinedGameEntry } from '../../lobby/gameLists';
import { inCurrency } from '../inCurrency';

const practiceGames: readonly number[] = [...PRACTICE_GAME_TYPES, ...PRIVATE_PRACTICE_GAME_TYPES];

export const isPracticeTable = ({ gameId }: JoinedGameEntry): boolean =>
  practiceGames.includes(Number(gameId));

/** The entry fee, or what a point is worth. */
export const priceOf = ({ entryFee, pointValue }: JoinedGameEntry): string =>
  roundFee(entryFee > 0 ? entryFee : pointValue);

/** Tells the player's tables apart for who can't see them: "Points ₹1". Tournaments have names of their own. */
export const nameOfTable = (game: JoinedGameEntry): string =>
  game.tournamentId
    ? game.shortName
    : `${game.shortName} ${inCurrency(priceOf(game), isPracticeTable(game))}`;
