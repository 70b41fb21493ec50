/*
 * Turns the state of a table into the records that the app receives. Most builders take a viewer,
 * and what they reveal depends on that viewer: other hands, strangers' names, the finishing card
 * and unfinished results are held back. snapshot is the fullest view, made of tableData plus the
 * cards, results and winnings that suit the phase. Amounts are kept in paise at the table and
 * become rupees here. Nothing in here changes the table, so a record can be built at any moment,
 * but it shows only what has been written by then.
 */
import { type Paise, toRupees } from '@money';
import {
  HISTORICAL_DECLARE_STATUS as DECLARED,
  type DropRecord,
  GAME_TYPE,
  type HandRecord,
  type HistoricalDeclareStatus,
  type ScoreRow,
  type Seat,
  type ServerTableState,
  type SettlementRecord,
  SERVER_TABLE_STATES as STATE,
  type TableData,
  type TableSnapshot,
  type TableTimer,
  type TurnRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import type { Variant } from '../../world/variants';
import { feeOn, rulesOf } from './rules';
import { isSplitOffered } from './split';
import {
  dealt,
  isInPlay,
  openCard,
  type Phase,
  type Player,
  present,
  type ResultRow,
  type Table,
} from './table';

/**
 * Typed by Phase, so a new phase does not compile until it has a state here. The app sees no
 * difference between 'toss' and 'turn', nor between 'over' and 'closed'.
 */
const states: Record<Phase, ServerTableState> = {
  waiting: STATE.READY,
  countdown: STATE.TIMER,
  toss: STATE.RUNNING,
  turn: STATE.RUNNING,
  finish: STATE.FINISH,
  declare: STATE.DECLARE,
  settled: STATE.SETTLEMENT,
  over: STATE.COMPLETED,
  closed: STATE.COMPLETED,
};

/**
 * Within a turn, the picked card decides: before it the state is RUNNING, after it PICK.
 */
const stateOf = ({ phase, turn }: Table): ServerTableState =>
  phase === 'turn' && turn.picked ? STATE.PICK : states[phase];

/**
 * The app gets the time left, not a moment in time. A timer of 30000 ms that ends 12000 ms from
 * now gives baseTime 12000 and fullTime 30000; one that is overdue gives 0, never a negative time.
 */
const timerOf = ({ timer }: Table, now: number): TableTimer =>
  timer
    ? { baseTime: Math.max(0, timer.endsAt - now), fullTime: timer.ms, timerType: timer.type }
    : { baseTime: 0, timerType: '' };

/** What everybody at the table may know, and the viewer's own wish to drop. */
export function tableData<Type extends TableData['type']>(
  table: Table,
  type: Type,
  now: number,
  viewer?: Player,
): TableData & { type: Type } {
  const { variant } = table;
  // The stake has two meanings: the worth of a point at Points tables, and the entry fee
  // elsewhere. Only one of joiningFee and pointDenom is filled, the other stays 0.
  const isPoints = variant.game === 'points';
  const stake = toRupees(variant.stake);
  const rules = rulesOf(variant);
  // During play the list keeps players who have left, since they still belong to the deal;
  // otherwise it holds only those present. dealId joins two numbers: game 42 and deal 3 give 4203,
  // which stays unique as long as a game has fewer than 100 deals.
  return {
    type,
    tableId: table.id,
    state: stateOf(table),
    currentTimer: timerOf(table, now),
    playerList: (isInPlay(table) ? table.players : present(table)).map((player) =>
      seat(table, player, viewer),
    ),
    observers: [],
    viewers: [],
    winType: variant.tournament ? GAME_TYPE.tournament : GAME_TYPE[variant.currency],
    variantId: variant.variantId,
    variantType: rules.variantType,
    speedVariant: speedOf(table),
    tableType: variant.isPrivate ? 'PRIVATE' : '',
    host: table.host ?? 0,
    // At private tables the app counts the players whom the host needs besides.
    minPlayers: variant.isPrivate ? rules.minPlayers - 1 : rules.minPlayers,
    maxPlayers: variant.players,
    gameId: table.gameId,
    dealId: table.gameId * 100 + table.deals,
    dealCount: table.deals,
    totalDeals: variant.deals,
    dealer: table.dealer,
    joker: table.joker,
    // Whoever is out only looks on.
    isTieBreaker: table.isTieBreaker && viewer?.status !== 'eliminated',
    joiningFee: isPoints ? 0 : stake,
    pointDenom: isPoints ? stake : 0,
    prizePool: toRupees(prizeOf(table)),
    winRule: variant.game,
    fullDropPoints: rules.limit,
    askSplit: isSplitOffered(table, viewer) ? 1 : 0,
    autoDropEnabled: viewer?.dropsNext ?? false,
    canDropBeforeTurn: false,
    message: '',
    actions: [],
    wlMembers: [],
    wlCount: 0,
    wlPos: 0,
    waitlistSize: 0,
    ...roundOf(variant),
  };
}

/** Zeros outside of tournaments. */
export const roundOf = ({ tournament }: Variant) => ({
  round: tournament?.round ?? 0,
  totalRound: tournament?.rounds ?? 0,
  tournamentId: tournament?.tournamentId ?? 0,
});

export function speedOf({ variant }: Table): TableData['speedVariant'] {
  // Checked first, so a single-deal game is 'ultra' even if it is rapid too.
  if (variant.game === 'deals' && variant.deals === 1) return 'ultra';
  return variant.isRapid ? 'turbo' : 'normal';
}

function seat(table: Table, player: Player, viewer?: Player): Seat {
  const { id, name, status, position } = player;
  // Without a viewer no seat is anybody's own, so names may be hidden for all and given is left
  // out.
  const isOwn = id === viewer?.id;
  const displayName = isOwn || areNamesKnown(table) ? name : '';
  // Only the player concerned sees how much of the money came from the house, and only while some
  // of it is left.
  const given = isOwn && player.given > 0 ? toRupees(player.given) : undefined;
  return { id, displayName, state: status, amount: balanceOf(table, player), given, position };
}

/** Strangers learn who plays against them when the game has begun, too late to choose their opponents. */
const areNamesKnown = (table: Table): boolean =>
  table.variant.isPrivate || table.deals > 0 || isInPlay(table);

/** What a seat shows beside the name: money at Points tables, the score at all others. */
export const balanceOf = ({ variant }: Table, { money, score }: Player): number =>
  variant.game === 'points' ? toRupees(money) : score;

/** What is left for the winners once the house has had its share. */
function prizeOf({ variant, pot, deals }: Table): Paise {
  // Points games have no pot; bring leaves it untouched there.
  if (variant.game === 'points') return 0;
  // Before the first deal the pot may still be filling, so the prize is that of a full table: a
  // stake of 100 with 6 seats counts as 600, less the fee. From then on the real pot counts, which
  // also grows with rejoins.
  const paid = deals > 0 ? pot : variant.stake * variant.players;
  return paid - feeOn(paid);
}

/** The cards on the table and, of the hands, the viewer's own. */
export const cardsFor = (table: Table, viewer?: Player) => ({
  playerCards: viewer?.hand ?? [],
  toss: table.toss,
  closedDeckSize: table.closed.length,
  openDeckCard: openCard(table),
  currentPlayer: table.turn.player,
});

const snapshotTypeOf = ({ variant }: Table): TableSnapshot['type'] =>
  variant.tournament ? 'table_data_tournament_response' : 'table_data_response';

export function snapshot(table: Table, now: number, viewer?: Player): TableSnapshot {
  const { phase, finish } = table;
  // While the finisher's cards are being checked, only the finisher sees the finishing card.
  // Everybody else gets an empty string until the phase changes.
  const maySeeCard = phase !== 'finish' || finish?.player === viewer?.id;
  const finished = {
    finisher: finish?.player ?? 0,
    finishCard: (maySeeCard && finish?.card) || '',
  };
  const hasResults = phase === 'declare' || phase === 'settled' || phase === 'over';
  // A condition that is false spreads nothing, so those fields are absent, not empty. Outside play
  // there are no cards, and won is sent only once the game is over.
  return {
    ...tableData(table, snapshotTypeOf(table), now, viewer),
    isLastGame: viewer?.isLastGame,
    ...(isInPlay(table) && { ...cardsFor(table, viewer), ...finished }),
    ...(hasResults && results(table, viewer)),
    ...(phase === 'over' && { amount: toRupees(viewer?.won ?? 0) }),
  };
}

export function turnRecord(table: Table, now: number): TurnRecord {
  // Without a timer the type would be an empty string, so the record falls back to 'PLAYER_MOVE'
  // with a baseTime of 0.
  const { baseTime, timerType } = timerOf(table, now);
  return {
    tableId: table.id,
    currentPlayer: table.turn.player,
    baseTime,
    timerType: timerType || 'PLAYER_MOVE',
  };
}

/**
 * Shows the turn as it is at the call. goOut passes the turn first, so currentPlayer is then the
 * next player while userId is the one who dropped.
 */
export const dropRecord = (table: Table, now: number, player: Player): DropRecord => ({
  ...turnRecord(table, now),
  type: 'dropb_response',
  userId: player.id,
  openDeckCard: openCard(table),
});

export const handRecord = (table: Table, player: Player): HandRecord => ({
  type: 'sync_cards_response',
  tableId: table.id,
  joker: table.joker,
  openDeckCard: openCard(table),
  myCards: player.hand,
});

/** The deal before, unless the viewer has just come to these players. */
export const lastDealFor = (table: Table, viewer?: Player): Table['lastDeal'] =>
  areNamesKnown(table) || table.lastDeal?.rows.some(({ player }) => player === viewer?.id)
    ? table.lastDeal
    : undefined;

/**
 * The results of the deal as far as they are known. Players who still arrange their hand see none,
 * and before the first declaration nobody does.
 */
export function results(
  table: Table,
  viewer?: Player,
): Omit<SettlementRecord, 'type' | 'tableId' | 'state'> {
  const isShowdown = table.phase === 'declare';
  // Whoever has finished may watch the hands come in; a player still arranging cards could
  // otherwise learn from them.
  const mayLook = !isShowdown || viewer?.status !== 'playing';
  const soFar = { rows: isShowdown ? rowsSoFar(table) : [], fee: 0, notes: [] };
  // During the showdown the stored deal is left out on purpose, since it would be the one before.
  // In the other phases it is used if this viewer may see it, and otherwise the result has no rows
  // and no fee.
  const { rows, fee, notes } = (!isShowdown && lastDealFor(table, viewer)) || soFar;
  const own = rows.find(({ player }) => player === viewer?.id);
  const reason = own?.droppedAfter ? [whyDropped(own)] : [];
  // The message has room for two texts. The reason for being dropped goes first, so with two notes
  // besides it the second note is lost.
  const [first = '', second = ''] = [...reason, ...notes];
  // data packs five parts with colons: game 42, deal 3 and no texts give 'deal:42:3::'. The score
  // list may be empty for a player who is still arranging, but the rest is filled all the same.
  return {
    orderedScoreList: mayLook ? rows.map((row) => scoreRow(table, row)) : [],
    serviceFee: String(toRupees(fee)),
    tds: 0,
    showTipsToDeclare: own && own.couldSave > 0 ? '1' : '0',
    data: ['deal', table.gameId, table.deals, first, second].join(':'),
  };
}

export function settlementRecord<Type extends SettlementRecord['type']>(
  table: Table,
  type: Type,
  viewer: Player,
): SettlementRecord & { type: Type } {
  // The state is always SETTLEMENT, whatever the phase; the rows still follow the phase through
  // results.
  return { type, tableId: table.id, state: STATE.SETTLEMENT, ...results(table, viewer) };
}

/** A hand is shown once its player has laid it down. */
export function rowsSoFar(table: Table): ResultRow[] {
  // Only players who were dealt cards get a row. While one is still playing, the hand is left
  // empty and the result reads 'Waiting'. Amounts stay 0, as these rows come before the money is
  // settled.
  return dealt(table).map((player) => {
    const isWaiting = player.status === 'playing';
    return {
      player: player.id,
      name: player.name,
      cards: isWaiting ? [] : player.hand,
      result: isWaiting ? 'Waiting' : player.status,
      points: player.lost ?? 0,
      total: player.score,
      amount: 0,
      declareStatus: declareStatusOf(player),
      couldSave: player.couldSave,
      droppedAfter: isDroppedByServer(player) ? player.missed : 0,
    };
  });
}

/**
 * A missedLimit of 0 means no limit; without that check 0 >= 0 would count any drop as one by the
 * server. With a limit of 3, a player dropped at 3 missed turns qualifies, while one who drops
 * after missing 1 does not.
 */
const isDroppedByServer = ({ status, missed, missedLimit }: Player): boolean =>
  status === 'Dropped' && missedLimit > 0 && missed >= missedLimit;

const whyDropped = ({ droppedAfter }: ResultRow): string =>
  `You were dropped after ${droppedAfter} missed turn${droppedAfter === 1 ? '' : 's'}`;

function declareStatusOf({ status, couldSave }: Player): HistoricalDeclareStatus {
  // Only a player who lost by laying down a hand is judged; winners, dropped and waiting players
  // get the neutral value. For the others, couldSave above 0 means that a better grouping existed.
  if (status !== 'Lost') return DECLARED.neitherBestDeclareNeitherBestHandPresent;
  return couldSave > 0
    ? DECLARED.bestDeclareNotProvidedBestHandPresent
    : DECLARED.bestDeclareProvided;
}

/**
 * Only Points rows carry money, so only their amount is converted from paise; in other games it is
 * passed on unchanged.
 */
export const scoreRow = ({ variant }: Table, row: ResultRow): ScoreRow => ({
  userId: row.player,
  displayName: row.name,
  cards: row.cards,
  result: row.result,
  score: row.points,
  totalScore: row.total,
  amount: variant.game === 'points' ? toRupees(row.amount) : row.amount,
  declareStatus: row.declareStatus,
});
