/*
 * Turns a table's state into the short texts that describe its game: the title, the shown id, and
 * what is at stake or which round it is. These are plain functions of the table and the locale,
 * with no state of their own. The value comes in two steps: `gameValueKind` picks what to show,
 * possibly nothing, and `gameValueText` formats that kind.
 */
import { getMaskedGameId, getMaskedTournamentId } from '@/foundation/gameNames';
import { VARIANT_NAME_FOR_TYPE, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import {
  SPEED_VARIANT_TYPES,
  TABLE_TYPE,
  TABLE_TYPE_DISPLAY_MAP,
} from '../../foundation/constants/gameTypes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { getFormattedMessage, roundFee } from '../../foundation/utils/formats';
import { hasReached } from '../stages';

type Table = Pick<TableStateData, 'common' | 'currentState'>;
type Common = TableStateData['common'];

/** A Deals game of a single deal. */
const expressTitle = (): string =>
  getFormattedMessage(sdkLocale.get('GameRoomLobbyScreen.Text.Deal1'), [UNICODE_SYMBOLS.bullet]);

/**
 * The order matters: a tournament keeps its own name whatever its speed, and the ultra speed wins
 * over the name for the variant. A type without a name shows as its number, so the title never
 * starts with "undefined".
 */
const nameOf = ({ variantType, speedVariant }: Common): string => {
  if (variantType === VARIANT_TYPE.Tournament) return sdkLocale.get('Tournament.Text.Deals');
  if (speedVariant === SPEED_VARIANT_TYPES.ultra) return expressTitle();
  const names: Readonly<Record<number, string>> = VARIANT_NAME_FOR_TYPE;
  return names[variantType] ?? `${variantType}`;
};

/**
 * Deal 2 of 3 in a tournament gives " - 2/3", and deal 2 of a pool game " - 2". Points games and
 * ultra games outside tournaments give an empty string.
 */
function dealOf({ variantType, speedVariant, dealCount, totalDeals }: Common): string {
  const total = variantType === VARIANT_TYPE.Tournament ? `/${totalDeals}` : '';
  const isCounted =
    variantType !== VARIANT_TYPE.Points && speedVariant !== SPEED_VARIANT_TYPES.ultra;
  return (isCounted ? ` - ${dealCount}` : '') + total;
}

/** Which game is played, and how far it has come: "101 Pool - PT - 2". */
export function gameTitle({ common }: Table): string {
  // The space after the name is there for public tables too, so a title without a deal ends in a
  // space and "101 Pool  - 2" has two in the middle. The tests expect exactly this.
  const isPrivate = common.tableType === TABLE_TYPE.PRIVATE;
  return `${nameOf(common)} ${isPrivate ? TABLE_TYPE_DISPLAY_MAP.PRIVATE : ''}${dealOf(common)}`;
}

/** The number by which players and their helpers know the game. */
export const shownGameId = ({ common: { variantType, tournamentId, gameId } }: Table): number =>
  variantType === VARIANT_TYPE.Tournament
    ? getMaskedTournamentId(tournamentId)
    : getMaskedGameId(gameId);

type GameValue = 'point' | 'round' | 'prize';

/** What the table is about: a point's worth, a tournament's round or, once it is known, the prize. */
export function gameValueKind(table: Table): GameValue | undefined {
  switch (table.common.variantType) {
    case VARIANT_TYPE.Points:
      return 'point';
    case VARIANT_TYPE.Tournament:
      return 'round';
    default:
      // Before the table is running the result is undefined, and the caller has no value to show.
      return hasReached(table, 'running') ? 'prize' : undefined;
  }
}

export function gameValueText({ common }: Table, kind: GameValue): string {
  // The cases cover the whole of `GameValue` and there is no default, so a new kind needs a case
  // of its own here.
  switch (kind) {
    case 'point':
      return roundFee(common.pointDenom);
    case 'prize':
      return roundFee(common.prizePool);
    case 'round':
      return `${sdkLocale.get('Tournament.Text.Round')} - ${common.round}/${common.totalRound}`;
  }
}
