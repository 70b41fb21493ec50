/*
 * Sends the moves by which a player leaves a deal, and deals with what follows the answer. The
 * next table comes in one of two ways. After `dropAndMove` and `switchTable` the server chooses
 * it, and a delayed refresh of the joined games brings it on screen. After an `autoDrop` without
 * staying, `joinAnother` checks the location and joins a table itself. Each move returns the
 * boolean of `makeMove`: false means that nothing was sent and that its callback won't run.
 */
import { toPaise, toRupees } from '@money';
import { showToast } from '@/platform/toast';
import { type Failure, isAnswerLost } from '../../engine/connection/failures';
import { GamesController } from '../../engine/GamesController';
import { GAME_TYPE, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { SUBMIT_LOCATION_ACTIONS } from '../../foundation/constants/host';
import { REFRESH_JOINED_GAMES_DELAY } from '../../foundation/constants/limits';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import type { RefusalReply } from '../../foundation/refusal';
import { getFormattedMessage, roundFee } from '../../foundation/utils/formats';
import { noop } from '../../foundation/utils/time';
import { validateLocation } from '../../host/location';
import { showFailure } from '../centre/alerts';
import { inCurrency } from '../inCurrency';
import { holdScreen } from '../joining/goToAnotherTable';
import { explainRefusal, reasonOf } from '../modals/notices/explainRefusal';
import { coverTable } from '../modals/notices/notices';
import { refreshJoinedGames } from '../refresh';
import { makeMove } from './makeMove';

/** Says what a drop costs: points, and money where a point is worth some. */
export function dropText(
  { playerMetaData, pointDenom, isPracticeGame, variantType }: TableStateData['common'],
  texts: { points: string; pointsAndAmount: string },
): string {
  const points = playerMetaData.expectedDropPoints;
  // Without a value per point, in practice and in tournaments a drop costs points alone, so no
  // amount is named.
  if (!pointDenom || isPracticeGame || variantType === VARIANT_TYPE.Tournament) {
    return getFormattedMessage(texts.points, [points]);
  }
  // The product is taken in paise to avoid fractions of a rupee: 3 points at 0.1 are 3 × 10 = 30
  // paise, so 0.3 rupees, where 3 × 0.1 would give 0.30000000000000004.
  const amount = roundFee(toRupees(Number(points) * toPaise(pointDenom)));
  // The text brings a rupee sign of its own, which goes because `inCurrency` words the amount.
  // `replace` with a string takes out the first one only.
  const text = texts.pointsAndAmount.replace(UNICODE_SYMBOLS.rupee, '');
  return getFormattedMessage(text, [points, inCurrency(amount)]);
}

/** The table to which the server moves the player comes on screen with the joined games. */
const awaitNextTable = () =>
  setTimeout(() => GamesController.refreshJoinedGamesConnection(), REFRESH_JOINED_GAMES_DELAY);

/**
 * Called without a refusal, or with one for which `reasonOf` has nothing, it falls back to the
 * general text.
 */
const showSwitchError = (refusal: RefusalReply = null) =>
  showToast(
    reasonOf(refusal) ?? sdkLocale.get('Gameplay.Text.Error.SwitchTable'),
    TOAST_DURATIONS.LONG,
  );

// `answered` runs whatever the server says.

export const drop = (tableId: number, answered: () => void) =>
  makeMove({ requestType: 'requestDropPlayer', tableId }, (failure) => {
    answered();
    if (failure !== null) showFailure(tableId, failure);
  });

/**
 * The joined games are refreshed after a failure too, so a table that the server gave although its
 * answer was lost still turns up.
 */
export const dropAndMove = (tableId: number, answered: () => void) =>
  makeMove(
    { requestType: 'requestDropAndMovePlayer', tableId, isTableSwitch: false },
    (failure) => {
      answered();
      if (failure !== null) showFailure(tableId, failure);
      awaitNextTable();
    },
  );

/** For a player who has dropped before. */
export const switchTable = (tableId: number, answered: () => void) =>
  makeMove({ requestType: 'requestDropAndMovePlayer', tableId, isTableSwitch: true }, (failure) => {
    answered();
    // A lost answer leaves open whether the server has moved the player, so it is handled like a
    // success, and the refresh shows how things stand. Only a real refusal brings the error.
    if (failure === null || isAnswerLost(failure)) awaitNextTable();
    else showSwitchError();
  });

/** Has the player dropped when their turn comes. Unless they stay, they play at another table at once. */
export const autoDrop = (
  { common, WSUrl }: Pick<TableStateData, 'common' | 'WSUrl'>,
  stayOnCurrentGame: boolean,
  done: () => void,
) =>
  makeMove(
    { requestType: 'requestAutoDrop', tableId: common.tableId, accept: true, stayOnCurrentGame },
    (failure) => {
      // Unlike `answered` in the other moves, `done` doesn't run after a failure, so a caller
      // can't count on it to end a wait.
      if (failure !== null) return showFailure(common.tableId, failure);
      done();
      if (!stayOnCurrentGame) void joinAnother(common, WSUrl);
    },
  );

/**
 * It shares its request type with `autoDrop`, so at one table neither can be sent while the other
 * still waits for its answer.
 */
export const withdrawAutoDrop = (
  tableId: number,
  answered: (failure: Failure | null) => void = noop,
) =>
  makeMove(
    { requestType: 'requestAutoDrop', tableId, accept: false, stayOnCurrentGame: true },
    answered,
  );

/**
 * Looks for a table of the same variant, through the same `WSUrl` as the one just left.
 */
async function joinAnother({ isPracticeGame, variantId }: TableStateData['common'], WSUrl: string) {
  // The cover is lifted in `finally`, so a check that throws can't leave the table covered.
  const uncover = coverTable(sdkLocale.get('Loader.Message.ValidatingLocation'));
  const gameType = isPracticeGame ? GAME_TYPE.practice : GAME_TYPE.cash;
  const mayPlay = await validateLocation(
    { gameType, action: SUBMIT_LOCATION_ACTIONS.playGame, place: 'Vantor, Controls' },
    // The table that the player has just left still takes their eyes.
    (refusal) => explainRefusal(refusal, !isPracticeGame, TOAST_DURATIONS.EXTRA_LONG),
  ).finally(uncover);
  if (!mayPlay) return;
  // Taken before the join, as the player may go to another table while it runs. In the tests,
  // whoever stays ends up at the new table 3, and whoever has gone to table 1 remains there.
  const stayWhereAwaited = holdScreen();
  GamesController.getinitializedRoom(WSUrl).joinTable({
    variantId,
    joinTableCallback: (...[isSuccess, refusal]) => {
      // The joined games are refreshed after a refusal as well as after a success.
      if (isSuccess) stayWhereAwaited();
      else showSwitchError(refusal);
      void refreshJoinedGames();
    },
  });
}
