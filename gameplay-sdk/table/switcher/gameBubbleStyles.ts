/*
 * Maps each display state to the look of a bubble: its text key, gradient, timer and player dots.
 * getDisplayStateData starts from the base look and lays the changes for private tables over it.
 * The text stays a short key until bubbleText turns it into a locale key and reads it, so the
 * tables here hold no translated words.
 */
import { DISPLAY_STATES, type DisplayState } from '../../engine/protocol/enums';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import type { ReadText } from '../../foundation/locale/hostTexts';
import { sdkLocale } from '../../foundation/locale/sdkLocale';

export const styleTypes = { playersView: 'playersView', text: 'text' } as const;

export const GAME_BUBBLE_GREEN_BG_COLOR = ['#00AE31', '#00AE31', '#01932A', '#026202'] as const;
export const GAME_BUBBLE_PURPLE_BG_COLOR = ['#C857C4', '#C857C4', '#31082F'] as const;
/**
 * Marks the states that press the player or tell of a loss. It is also the reason why some states
 * have no private override.
 */
const RED_BG_COLOR = ['#F14C5C', '#F14C5C', '#A50219'] as const;

export interface GameBubbleStyle {
  /** What `bubbleText` takes; empty for none. */
  textToShow: string;
  /**
   * The type demands at least two colours, the fewest a gradient can run between. Repeating the
   * first colour, as the constants above do, holds it flat for the first stretch when stops are
   * evenly spaced.
   */
  bgColor: readonly [string, string, ...string[]];
  style: keyof typeof styleTypes;
  showTimer: boolean;
  showPlayersView: boolean;
  /** While a table hides its players before the toss, a progress bar with this label stands here. */
  showProgressBarIfApplicableForHidingInfoBeforeToss?: true;
  progressBarTextToShow?: string;
}

/**
 * Shared by several states. The empty text makes Label draw nothing, so only the dots remain.
 */
const players: GameBubbleStyle = {
  textToShow: '',
  bgColor: GAME_BUBBLE_GREEN_BG_COLOR,
  style: styleTypes.playersView,
  showTimer: false,
  showPlayersView: true,
};

/**
 * Takes only bgColor and showTimer from the options and ignores other fields passed in. That is
 * why startingBar is spread over the result instead of being handed in here.
 */
const label = (
  textToShow: string,
  { bgColor = GAME_BUBBLE_GREEN_BG_COLOR, showTimer = false }: Partial<GameBubbleStyle> = {},
): GameBubbleStyle => ({
  textToShow,
  bgColor,
  style: styleTypes.text,
  showTimer,
  showPlayersView: false,
});

/**
 * Added to waiting and startsIn alone. Status checks this flag together with the table's own bar
 * state, so the flag by itself changes nothing.
 */
const startingBar = {
  showProgressBarIfApplicableForHidingInfoBeforeToss: true,
  progressBarTextToShow: 'Starting',
} as const;

/**
 * The Record type requires an entry for each display state, so a new state doesn't compile until
 * it has a look.
 */
export const gameBubbleStyles: Readonly<Record<DisplayState, GameBubbleStyle>> = {
  [DISPLAY_STATES.loading]: players,
  [DISPLAY_STATES.waiting]: { ...label('Waiting'), ...startingBar },
  [DISPLAY_STATES.startsIn]: { ...label('StartsIn', { showTimer: true }), ...startingBar },
  [DISPLAY_STATES.nextDealIn]: label('NextDealIn', { showTimer: true }),
  [DISPLAY_STATES.toss]: label('Toss'),
  [DISPLAY_STATES.yourTurnPlayerMoveTimer]: label('YourTurn', {
    bgColor: RED_BG_COLOR,
    showTimer: true,
  }),
  [DISPLAY_STATES.yourTurnGraceTimer]: label('ExtraTime', {
    bgColor: RED_BG_COLOR,
    showTimer: true,
  }),
  [DISPLAY_STATES.running]: players,
  [DISPLAY_STATES.finish]: players,
  [DISPLAY_STATES.declareIn]: label('DeclareIn', { bgColor: RED_BG_COLOR, showTimer: true }),
  [DISPLAY_STATES.results]: label('Results'),
  [DISPLAY_STATES.won]: label('Won'),
  [DISPLAY_STATES.lost]: label('Lost', { bgColor: RED_BG_COLOR }),
  [DISPLAY_STATES.dropped]: label('Dropped'),
  [DISPLAY_STATES.toBeDetermined]: players,
  [DISPLAY_STATES.autoDrop]: label('AutoDrop'),
  [DISPLAY_STATES.markedAsLastGame]: players,
  [DISPLAY_STATES.rejoinIn]: label('RejoinIn', { bgColor: RED_BG_COLOR, showTimer: true }),
  [DISPLAY_STATES.rebuyIn]: label('Rebuy', { bgColor: RED_BG_COLOR, showTimer: true }),
  [DISPLAY_STATES.splitIn]: label('SplitIn', { bgColor: RED_BG_COLOR, showTimer: true }),
};

/**
 * Holds nothing but the colour, so an override keeps the text, timer and dots of the base look.
 */
const purple = { bgColor: GAME_BUBBLE_PURPLE_BG_COLOR } as const;

/**
 * States with a red base look are left out on purpose of the warning: a private table whose player
 * must move stays red. Adding one of them here would turn it purple.
 */
export const PRIVATE_TABLE_SPECIFIC_DISPLAY_STATE_CHANGES: Readonly<
  Partial<Record<DisplayState, Partial<GameBubbleStyle>>>
> = {
  [DISPLAY_STATES.loading]: purple,
  [DISPLAY_STATES.waiting]: purple,
  [DISPLAY_STATES.startsIn]: purple,
  [DISPLAY_STATES.nextDealIn]: purple,
  [DISPLAY_STATES.toss]: purple,
  [DISPLAY_STATES.running]: purple,
  [DISPLAY_STATES.finish]: purple,
  [DISPLAY_STATES.results]: purple,
  [DISPLAY_STATES.won]: purple,
  [DISPLAY_STATES.dropped]: purple,
  [DISPLAY_STATES.toBeDetermined]: purple,
  [DISPLAY_STATES.autoDrop]: purple,
};

/**
 * Lists the keys that don't follow the common pattern. Won becomes
 * GameBubble.Text.DisplayState.Won, while Rebuy is looked up here and becomes
 * Gameplay.ScoreWindow.rebuy.
 */
const LOCALE_KEYS: Readonly<Record<string, string>> = {
  YourTurn: 'GameBubble.Text.DisplayState.YourTurnPlayerMoveTimer',
  ExtraTime: 'GameBubble.Text.DisplayState.YourTurnGraceTimer',
  Rebuy: 'Gameplay.ScoreWindow.rebuy',
};

/** What a bubble says, in the player's language. */
export const bubbleText = (textKey: string, read: ReadText = sdkLocale.get): string =>
  read(LOCALE_KEYS[textKey] ?? `GameBubble.Text.DisplayState.${textKey}`);

/**
 * Spreading false or undefined adds nothing, so other table types and states without an override
 * keep the base look. For won on a PRIVATE table the text Won stays and the green turns purple.
 * The result is a new object, and the shared tables stay as they are.
 */
export const getDisplayStateData = (
  displayState: DisplayState,
  tableType?: string,
): GameBubbleStyle => ({
  ...gameBubbleStyles[displayState],
  ...(tableType === TABLE_TYPE.PRIVATE &&
    PRIVATE_TABLE_SPECIFIC_DISPLAY_STATE_CHANGES[displayState]),
});
