import { firstError } from '@/core/api/firstError';
import { useResourceController } from '@/locale';
import type { Outcome } from './placeWithdrawal';

export interface Note {
  text: string;
  isError: boolean;
}

const textKeys = {
  failure: 'Global.Text.GenericError',
  isPlaced: 'WithdrawScreen.Text.IsPlaced',
  mayBePlaced: 'WithdrawScreen.Text.MayBePlaced',
} as const;

/** Says how a request went that does not lead on to the status of its withdrawal. */
export function useOutcomeNote(): (outcome: Outcome) => Note {
  const texts = useResourceController(textKeys);
  return (outcome) => {
    if (outcome.is === 'refused') {
      return { text: firstError(outcome.errors)?.message || texts.failure, isError: true };
    }
    return { text: outcome.is === 'placed' ? texts.isPlaced : texts.mayBePlaced, isError: false };
  };
}
