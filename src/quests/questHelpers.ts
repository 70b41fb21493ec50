/*
 * Decides which quests count at a game table and which of them come first. For each condition, the
 * named field is turned into a value of the table and compared with the value asked; a quest
 * matches when all its conditions hold, and one without conditions matches too. The lists for the
 * table build on that match and on leaving practice quests out at cash tables. The remaining
 * helpers shorten counts, format times and check whether a quest type is switched on.
 */
import { toPaise, toRupees } from '@money';
import { QUEST_STATUS } from '@/constants/quests';
import { GAME_PLAY_QUEST_CONDITIONS_FIELD, OPERATORS, QUESTS_WIN_TYPE } from '@/constants/rewards';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { formatTimeInAMPM } from '@/utils/time';
import type { Quest, QuestCondition } from './questsRecords';

/** What quests ask about the table that the player sits at. */
export interface CurrentTableDetails {
  currentGameInfo: {
    shortName?: string;
    /**
     * In rupees, as is the entry fee; both are turned into paise before they are added.
     */
    pointValue?: number;
    entryFee?: number;
    tableType?: string;
    playersPerTable?: number;
    /**
     * A table with a tournament id matches no quest, whatever the conditions say.
     */
    tournamentId?: number;
  };
  isPracticeGame: boolean;
}

/**
 * Without a table the win type still reads as cash and the entry fee as 0, so conditions on those
 * two can hold.
 */
export const noTable: CurrentTableDetails = { currentGameInfo: {}, isPracticeGame: false };

/** The games as conditions name them. */
export const QUEST_GAME_TYPE = { Points: 'Points', Pool: 'Pool', Deal: 'Deals' } as const;

type TableValue = string | number | boolean | undefined;

/** Texts are put in order by their letters, and read as numbers when they meet one. */
const comparisons: Record<number, (table: number, asked: number) => boolean> = {
  [OPERATORS.LessThan]: (table, asked) => table < asked,
  [OPERATORS.greaterThan]: (table, asked) => table > asked,
  // Equality is strict, unlike the order comparisons: the text '6' is not equal to the number 6,
  // though '6' >= 6 holds.
  [OPERATORS.equalTo]: (table, asked) => table === asked,
  [OPERATORS.greaterThanEqualTo]: (table, asked) => table >= asked,
  [OPERATORS.lessThanEqualTo]: (table, asked) => table <= asked,
  [OPERATORS.notEqualTo]: (table, asked) => table !== asked,
};

/**
 * An operator without an entry above gives false, so its quest does not match.
 */
export const checkQuestCondition = (
  operator: number,
  tableValue: TableValue,
  conditionValue: TableValue,
): boolean =>
  lookUp(comparisons, operator)?.(tableValue as number, conditionValue as number) ?? false;

/** The most that a player can lose at a Points table, in points. */
const FULL_COUNT = 80;

export function getGametableDetails(
  field: string,
  { shortName, pointValue = 0, entryFee = 0, ...game }: CurrentTableDetails['currentGameInfo'],
  isPracticeGame: boolean,
): TableValue {
  switch (field) {
    case GAME_PLAY_QUEST_CONDITIONS_FIELD.GameVariant:
      // Any name that contains 'Pool' reads as plain 'Pool'; other names must equal the
      // condition's value as they are.
      return shortName?.includes(QUEST_GAME_TYPE.Pool) ? QUEST_GAME_TYPE.Pool : shortName;
    case GAME_PLAY_QUEST_CONDITIONS_FIELD.EntryFee:
      // The stake is the most that can be lost plus the fee, and a missing one of the two counts
      // as 0. At ₹0.05 a point, 5 paise times 80 gives 400 paise, so ₹4. Whole paise keep
      // fractions of a rupee from adding rounding errors.
      return isPracticeGame ? 0 : toRupees(toPaise(pointValue) * FULL_COUNT + toPaise(entryFee));
    case GAME_PLAY_QUEST_CONDITIONS_FIELD.MetadataTableType:
      return game.tableType;
    case GAME_PLAY_QUEST_CONDITIONS_FIELD.MaxPlayers:
      return game.playersPerTable;
    case GAME_PLAY_QUEST_CONDITIONS_FIELD.WinType:
      return isPracticeGame ? QUESTS_WIN_TYPE.Practice : QUESTS_WIN_TYPE.Cash;
    default:
      return true;
  }
}

/** Whether playing at this table counts for the task. */
export const showPlayingButtonOnQuestCard = (
  { conditions }: { conditions?: readonly QuestCondition[] },
  { currentGameInfo, isPracticeGame }: CurrentTableDetails,
): boolean =>
  !currentGameInfo.tournamentId &&
  (conditions ?? []).every(({ field, operator, value }) =>
    checkQuestCondition(
      operator,
      getGametableDetails(field, currentGameInfo, isPracticeGame),
      value,
    ),
  );

export const showPlayingButtonOnDLCDetails = showPlayingButtonOnQuestCard;

/**
 * One such condition is enough, and its operator is not looked at.
 */
export const checkIfPracticeGameQuest = ({ conditions }: Pick<Quest, 'conditions'>): boolean =>
  (conditions ?? []).some(
    ({ field, value }) =>
      field === GAME_PLAY_QUEST_CONDITIONS_FIELD.WinType && value === QUESTS_WIN_TYPE.Practice,
  );

/**
 * A cash table leaves practice quests out, while a practice table keeps both kinds.
 */
const questsFor = (quests: readonly Quest[], { isPracticeGame }: CurrentTableDetails): Quest[] =>
  quests.filter((quest) => isPracticeGame || !checkIfPracticeGameQuest(quest));

/** What the player works on at this table comes first. */
export function getVisibleQuests(quests: readonly Quest[], table: CurrentTableDetails): Quest[] {
  const isPlayed = (quest: Quest) =>
    quest.status === QUEST_STATUS.INPROGRESS && showPlayingButtonOnQuestCard(quest, table);
  const visible = questsFor(quests, table);
  // Filtering twice keeps the given order within each group: if B and D of A, B, C, D are played
  // here, the result is B, D, A, C.
  return [...visible.filter(isPlayed), ...visible.filter((quest) => !isPlayed(quest))];
}

/**
 * Gives the whole list of matches in the order held, and the widget takes the first. Status plays
 * no part, so a quest that waits to be activated or claimed can lead.
 */
export const getTopMostQuest = (quests: readonly Quest[], table: CurrentTableDetails): Quest[] =>
  questsFor(quests, table).filter((quest) => showPlayingButtonOnQuestCard(quest, table));

export function getGamePlayQuestsCountMap(quests: readonly Quest[]) {
  // Whatever has no practice condition counts as cash, so the two counts add up to the length of
  // the list.
  const practiceQuestCount = quests.filter(checkIfPracticeGameQuest).length;
  return { cashQuestCount: quests.length - practiceQuestCount, practiceQuestCount };
}

export const getQuestNumber = (count: number): string => (count < 10 ? `${count}` : '9+');

/**
 * An absent or empty time becomes the epoch, so the formatter gets a valid date.
 */
const clockTime = (moment?: string): string => formatTimeInAMPM(new Date(moment || 0));

export const getFormattedTimesForBonusHour = ({
  activationTime,
  expiryTime,
  claimTime,
}: Pick<Quest, 'activationTime' | 'expiryTime' | 'claimTime'>) => ({
  activationTimeFormatted: clockTime(activationTime),
  expiryTimeFormatted: clockTime(expiryTime),
  claimTimeFormatted: clockTime(claimTime),
});

/** Whether the time at a table with this stake earns a bonus. */
export const isBonusHourGame = ({ metadata }: Quest, variantId: number): boolean =>
  !!lookUp(metadata?.applicableOnGameVariants ?? {}, variantId);

export function getIsIplQuestEnabled(): boolean {
  // Without a threshold no bundle reaches infinity and the quest stays off. With a threshold of
  // 120, bundle 119 is off and 120 is on.
  const { ipl_threshold_bundle_version: threshold = Number.POSITIVE_INFINITY } = readRemoteJson(
    'quest_type_threshold_bundle_version_map',
  );
  return threshold <= Number(BUNDLE_VERSION);
}
