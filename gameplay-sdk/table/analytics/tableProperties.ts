/*
 * Builds the flat record of table facts that goes with an analytics event. The exported function
 * reads the table it is given, then adds what the store, the device and the server settings know
 * beyond it. Small helpers turn raw states into words. The event's name is handed down to them
 * because at some events the event itself, or the value it carries, decides the word in place of
 * what is stored. Nothing here writes to the store or sends anything; the caller does the sending.
 */
import { toPaise, toRupees } from '@money';
import { currentBattery } from '@/platform/battery';
import {
  type GameTableStateName,
  USER_STATUS,
  VARIANT_NAME_FOR_TYPE,
  VARIANT_TYPE,
} from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { MIXPANEL_EVENTS_VALUE_CONSTANTS as VALUES } from '../../foundation/analytics/names';
import { ConfigController } from '../../foundation/config/ConfigController';
import { BATTERY_PERCENTAGE_BOUNDS } from '../../foundation/constants/uiTimes';
import { HidingInfoBeforeTossController } from '../../host/hidingInfoBeforeToss';
import { getJoinedGamesList, getUserSummaryReducer } from '../../store/selectors/lobby';
import {
  getGamePlaySystemSettings,
  getNetworkStrengthReducer,
  getPlayerMeAndRestPlayersOfCurrentTableFromState,
} from '../../store/selectors/tables';
import { getVariantDetails } from '../../store/selectors/variants';
import { familyOf, settingsAt } from '../header/settings/serverSettings';
import type { EventDetails, GameEvent } from './gameplayAnalytics';

/**
 * Nine states fold into four words, so 'finish' still counts as Started and 'complete' as Settled.
 * The Record type makes the compiler ask for a label whenever a state is added.
 */
const STATUS_LABELS: Readonly<Record<GameTableStateName, string>> = {
  new: 'Waiting',
  ready: 'Waiting',
  timerRunning: 'Waiting',
  toss: 'Started',
  running: 'Started',
  finish: 'Started',
  declare: 'Declared',
  settlement: 'Settled',
  complete: 'Settled',
};

/**
 * Events are looked at before the state. A valid declare confirmed while the table is still
 * 'running' gives 'Declared', where the state alone would give 'Started'.
 */
function statusOf(table: TableStateData, eventName: GameEvent, extra: EventDetails): string {
  if (eventName === 'DeclareButtonClickConfirmed' && extra.isDeclareValid) {
    return STATUS_LABELS.declare;
  }
  if (eventName === 'GameTableSettled') return STATUS_LABELS.settlement;
  // By its type the lookup cannot miss; the fallback is for a state that arrives at run time
  // without a label.
  return STATUS_LABELS[table.currentState] ?? VALUES.na;
}

/**
 * Tournament is answered before the lookup, so its word does not depend on the names table. A type
 * without a name gives undefined.
 */
const typeOf = ({ variantType }: TableStateData['common']): string | undefined => {
  if (variantType === VARIANT_TYPE.Tournament) return 'Tournament';
  const names: Readonly<Record<number, string>> = VARIANT_NAME_FOR_TYPE;
  return names[variantType];
};

/** What the product analytics know of a table at each of its events. */
export function getGametablePropertiesForMixpanelEvents(
  table: TableStateData,
  eventName: GameEvent,
  extra: EventDetails,
): Record<string, unknown> {
  const { common } = table;
  const variant = getVariantDetails(common.variantId);
  const [, others = []] = getPlayerMeAndRestPlayersOfCurrentTableFromState();
  const balance = getUserSummaryReducer().userSummary.effectiveBalance ?? 0;
  // At a Points table buyIn is text with two decimals, so a pointDenom of 0.5 goes out as "0.50";
  // elsewhere it is the joining fee as it stands. Without variant details the deal total and the
  // variant are 0. The last spread adds its key at 'GametableLaunched' alone, since spreading
  // false adds nothing.
  return {
    parallelGameCount: getJoinedGamesList().length,
    gameType: typeOf(common),
    maxPlayers: common.maxPlayers,
    tableId: common.tableId,
    gameId: common.gameId,
    buyIn:
      common.variantType === VARIANT_TYPE.Points ? common.pointDenom.toFixed(2) : common.joiningFee,
    gameStatus: statusOf(table, eventName, extra),
    currentPlayersInGame: common.playerList.length,
    currentDealCount: common.dealCount,
    totalDealCount: variant?.maxDealsAllowed ?? 0,
    gameVariant: variant?.variantId ?? 0,
    winType: variant?.cashGame ? VALUES.cash : VALUES.practice,
    globalGameTableSettings: settingsText(table, eventName, extra),
    dealId: common.dealId || 0,
    countOfPlayersNotDropped: others.filter(({ state }) => state !== USER_STATUS.Dropped).length,
    walletCashBalance: toRupees(toPaise(balance)),
    ...(eventName === 'GametableLaunched' && {
      isHiddenExperienceShown: isHidingBeforeToss(table),
    }),
  };
}

const isHidingBeforeToss = ({ common, currentState, timerRunning }: TableStateData): boolean =>
  HidingInfoBeforeTossController.getTableSpecificHidingInfoBeforeTossConfig(
    common.tableId,
    currentState,
    timerRunning.currentTimerExpiry,
  ).isEnabledForThisTable;

/** Six words about how the player plays: "SoundOn|VibrationOff|FineInternet|…". */
function settingsText(table: TableStateData, eventName: GameEvent, { value }: EventDetails) {
  const { soundEnabled, vibrateEnabledByUser } = getGamePlaySystemSettings();
  // At the toggle's own event the new value from the details is used instead of the stored one. It
  // must be exactly true: a missing value reads as off.
  const isSoundOn = eventName === 'SoundToggleOnGameTableClicked' ? value === true : soundEnabled;
  const isVibrationOn =
    eventName === 'VibrationToggleOnGameTableClicked' ? value === true : vibrateEnabledByUser;
  // The level is a fraction, and the part below a whole percent is cut off: 0.209 counts as 20.
  // The bound itself is still low.
  const isBatteryLow =
    Math.floor(currentBattery().level * 100) <= BATTERY_PERCENTAGE_BOUNDS.LOW_UPPER_BOUND;
  // The words have no keys, so their order is what tells them apart; a new one in the middle would
  // shift those behind it.
  return [
    isSoundOn ? 'SoundOn' : 'SoundOff',
    isVibrationOn ? 'VibrationOn' : 'VibrationOff',
    getNetworkStrengthReducer().strengthClass === 'LOW' ? 'LowInternet' : 'FineInternet',
    isBatteryLow ? 'LowBattery' : 'FineBattery',
    eventName === 'MissedMovesToggleOnGameTableClicked'
      ? missedMovesOf(value)
      : missedMovesOf(missedMovesSetting(table)),
    table.settlement.tds > 0 ? 'tdsdeducted' : 'notds',
  ].join('|');
}

/** The number of moves after which the player is dropped or, where it is fixed, whether they never are. */
function missedMovesSetting({ common, WSUrl }: TableStateData): unknown {
  const family = familyOf(common.variantType);
  const settings = settingsAt(WSUrl);
  // A variant type without a family gives undefined here and ends as the "na" value, while in the
  // fixed case below it gives false.
  if (ConfigController.getShowMissMoveDropOptions()) return family && settings[family.missMoves];
  return !!family && settings[family.autoPlay];
}

/**
 * The comparison is strict: the texts '1' and '3' pass through, but the number 3 would end in the
 * default. True comes from the autoPlay setting and therefore reads as missed moves off.
 */
function missedMovesOf(setting: unknown): string {
  switch (setting) {
    case '1':
    case '3':
      return setting;
    case true:
      return 'MissedMovesOff';
    case false:
      return 'MissedMovesOn';
    default:
      return VALUES.na;
  }
}
