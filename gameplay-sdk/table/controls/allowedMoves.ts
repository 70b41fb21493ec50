import {
  GAME_TABLE_RUNNING_STATES,
  type GameTableStateName,
  USER_STATUS,
  VARIANT_TYPE,
} from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { ConfigController } from '../../foundation/config/ConfigController';
import type { GamePlayFeature } from '../../foundation/config/gamePlayConfig';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { UserInfo } from '../../foundation/UserInfo';
import type { SdkState } from '../../store/gameReducers';
import { getVariantDetails } from '../../store/selectors/variants';
import { getPlayerStatus, isOutOfDeal } from '../players/playerStatus';
import { hasReached, isInPlay, isMyTurn, waitsForHost } from '../stages';

const { pick, discard } = GAME_TABLE_RUNNING_STATES;

const isSwitchedOn = (feature: GamePlayFeature): boolean =>
  ConfigController.getGamePlayConfig().gamePlayFeaturesEnablementConfig[feature]?.isEnabled ??
  false;

/** In some games a player who drops before their turn stays at the table; in others they move on. */
export const staysAfterAutoDrop = ({ common }: TableStateData): boolean =>
  common.variantType === VARIANT_TYPE.Deals &&
  common.maxPlayers === 6 &&
  getVariantDetails(common.variantId)?.maxDealsAllowed === 3 &&
  Boolean(ConfigController.getShowAutoDropInDeals());

/** On the player's turn; where the server allows it, on that of any other as well. */
export const isTimeToDrop = (table: TableStateData): boolean =>
  table.currentState === 'running' &&
  (isMyTurn(table) || table.common.canDropBeforeTurn) &&
  !isOutOfDeal(getPlayerStatus(UserInfo.getInstance().userId, table));

interface Situation {
  table: TableStateData;
  /** The player's own status in the deal; nothing for who only watches. */
  status: string | undefined;
  groupCount: number;
  selectedCount: number;
  /** A move of the player's turn waits for its answer. */
  isTurnUnderWay: boolean;
}

type Rule = (situation: Situation) => boolean;

const canPartWithCard: Rule = ({ table, selectedCount, isTurnUnderWay }) =>
  !isTurnUnderWay &&
  isMyTurn(table) &&
  table.running.runningSubState === discard &&
  table.currentState === 'running' &&
  selectedCount === 1;

/** What a player who is in the game can do with the hand. */
const whilePlaying = {
  finish: canPartWithCard,

  declare: ({ table: { currentState, finish } }) =>
    currentState === 'declare' ||
    (currentState === 'finish' && finish.userId === UserInfo.getInstance().userId),

  drop: ({ table, isTurnUnderWay }) => {
    const { variantType, maxPlayers, isTieBreaker } = table.common;
    const isDueToPlay = variantType === VARIANT_TYPE.Deals && (maxPlayers === 2 || isTieBreaker);
    return (
      !isTurnUnderWay &&
      isTimeToDrop(table) &&
      table.running.runningSubState === pick &&
      !isDueToPlay &&
      isSwitchedOn('drop')
    );
  },

  autoDrop: ({ table }) => {
    const { variantType, tableType, playerMetaData } = table.common;
    const movesOn =
      variantType === VARIANT_TYPE.Points &&
      Boolean(ConfigController.getShowAutoDrop()) &&
      playerMetaData.showDropAndMove;
    return (
      !isMyTurn(table) &&
      table.currentState === 'running' &&
      Boolean(playerMetaData.isAutoDropEnabled) &&
      tableType !== TABLE_TYPE.PRIVATE &&
      (movesOn || staysAfterAutoDrop(table)) &&
      isSwitchedOn('autoDrop')
    );
  },

  discard: canPartWithCard,
  group: ({ selectedCount }) => selectedCount > 1,
  sort: ({ groupCount }) => groupCount === 1,
} satisfies Record<string, Rule>;

/** What is offered besides. */
const atAnyTime = {
  switchTable: ({ table, status }) => {
    const { variantType, playerList, playerMetaData } = table.common;
    const states: readonly GameTableStateName[] = ['running', 'finish'];
    return (
      variantType === VARIANT_TYPE.Points &&
      playerList.length > 2 &&
      status === USER_STATUS.Dropped &&
      playerMetaData.showDropAndMove &&
      states.includes(table.currentState) &&
      isSwitchedOn('switchTable')
    );
  },

  startGame: ({ table }) =>
    waitsForHost(table) && table.common.host === UserInfo.getInstance().userId,

  invite: ({ table }) =>
    table.common.tableType === TABLE_TYPE.PRIVATE &&
    !hasReached(table, 'toss') &&
    table.common.minPlayers + 1 < table.common.maxPlayers,
} satisfies Record<string, Rule>;

export type Move = keyof typeof whilePlaying | keyof typeof atAnyTime;

const allowedBy = <Name extends string>(rules: Record<Name, Rule>, situation: Situation) =>
  (Object.keys(rules) as Name[]).filter((move) => rules[move](situation));

/** The moves that the table offers the player now. */
export function allowedMoves(
  state: SdkState,
  tableId: number,
  selectedCount: number,
  isTurnUnderWay: boolean,
): Move[] {
  const table = state.gamePlayReducer.tables[tableId];
  if (!table || state.uiGamePlayReducer.tables[tableId]?.scoreWindowVisibility) return [];

  const me = state.uiPlayerReducer.tables[tableId]?.playerMeAndRestPlayers[0];
  const status = me?.id === UserInfo.getInstance().userId ? me.state : undefined;
  const groupCount = state.uiHandDeckReducer.tables[tableId]?.myCards.length ?? 0;
  const situation = { table, status, groupCount, selectedCount, isTurnUnderWay };
  const isPlaying =
    isInPlay(table) &&
    !table.common.autoDropEnabled &&
    (status === USER_STATUS.Playing || status === USER_STATUS.Finish);
  return [
    ...(isPlaying ? allowedBy(whilePlaying, situation) : []),
    ...allowedBy(atAnyTime, situation),
  ];
}
