/*
 * Turns the outcome of a withdrawal request into a note and runs the note's follow-up once it has
 * been rendered. Calling tell works out the text and stores the note; an effect then calls
 * whenShown, which for a placed withdrawal is the outcome's close.
 */
import { useEffect, useState } from 'react';
import { dateFormats } from '@/constants/dates';
import { firstError } from '@/core/api/firstError';
import { formatText, useResourceController } from '@/locale';
import { modifyToFormat } from '@/utils/time';
import type { Outcome } from './placeWithdrawal';

export interface Note {
  text: string;
  isError: boolean;
  /** What follows once it stands on the screen. */
  whenShown?: () => unknown;
}

const textKeys = {
  failure: 'Global.Text.GenericError',
  isPlaced: 'WithdrawScreen.Text.IsPlaced',
  placedOnce: 'WithdrawScreen.Text.PlacedOnce',
  notPlaced: 'WithdrawScreen.Text.NotPlacedYet',
  mayBePlaced: 'WithdrawScreen.Text.MayBePlaced',
} as const;

/** Says how a request went that does not lead on to the status of its withdrawal. */
export function useOutcomeNote() {
  const texts = useResourceController(textKeys);
  const [note, setNote] = useState<Note>();
  // Each tell stores a new object, so the follow-up runs again even for the same text. void drops
  // its result, which React would otherwise take for a cleanup.
  useEffect(() => void note?.whenShown?.(), [note]);

  const textOn = (outcome: Outcome): string => {
    if (outcome.is === 'refused') return firstError(outcome.errors)?.message || texts.failure;
    if (outcome.is === 'notPlaced') return texts.notPlaced;
    if (outcome.is === 'unknown') return texts.mayBePlaced;
    const { withdrawal, askedAt } = outcome;
    if (!askedAt) return texts.isPlaced;
    // The withdrawal's own time comes first; askedAt steps in when there is none.
    const placedAt = modifyToFormat(withdrawal?.createdAt ?? askedAt, dateFormats.LT);
    return formatText(texts.placedOnce, placedAt);
  };
  return {
    note,
    setNote,
    tell: (outcome: Outcome) =>
      setNote({
        text: textOn(outcome),
        isError: outcome.is === 'refused',
        whenShown: outcome.is === 'placed' ? outcome.close : undefined,
      }),
  };
}
