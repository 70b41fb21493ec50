import type { Paise } from '@money';
import { POINT_RULES, type PointRules } from '@rummy';
import { VARIANT_TYPE, type VariantType } from '../../../gameplay-sdk/engine/connection/messages';
import { type Variant, variantTypes } from '../../world/variants';

export interface Rules extends PointRules {
  variantType: VariantType;
  /** With so many players the countdown starts. */
  minPlayers: number;
  canDrop: boolean;
  times: Times;
}

/** In milliseconds. */
export interface Times {
  toss: number;
  /** The first turn of the player who won the toss. */
  firstTurn: number;
  turn: number;
  /** What a player gets on top once in every turn; none at rapid tables. */
  extra: number;
  declare: number;
}

const normal: Times = {
  toss: 4000,
  firstTurn: 30_000,
  turn: 30_000,
  extra: 15_000,
  declare: 45_000,
};
const rapid: Times = { toss: 4000, firstTurn: 25_000, turn: 15_000, extra: 0, declare: 30_000 };

/** Between the results of a deal and the next one; longer while players have something to decide. */
export const countdownMs = {
  usual: 10_000,
  withOffers: 15_000,
  /** A tournament begins whether its players are at the table or not. */
  beforeRound: 20_000,
};
/** How long the results stand alone before the countdown to the next deal. */
export const resultsMs = 3000;
/** How long a finished game stays open, for a rematch or a last look. */
export const farewellMs = 12_000;
/** Shortly before the start nobody leaves any more. */
export const noLeavingMs = 3000;
/** A player who wished to be dropped is dropped after this much of the turn. */
export const wishedDropMs = 1000;

/** A deal that nobody has won by then is settled by the hands. */
export const movesInDeal = 25;

export function rulesOf({ game, players, isPrivate, isRapid, tournament }: Variant): Rules {
  return {
    ...POINT_RULES[game],
    variantType: tournament ? VARIANT_TYPE.Tournament : variantTypes[game],
    minPlayers: game === 'points' || isPrivate || tournament ? 2 : players,
    canDrop: game !== 'deals' || players > 2,
    times: isRapid ? rapid : normal,
  };
}

export const feePercent = 10;

/** The house's share of what is won. */
export const feeOn = (amount: Paise): Paise => Math.floor((amount * feePercent) / 100);
