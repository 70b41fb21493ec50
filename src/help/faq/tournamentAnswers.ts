import { lookUp } from '@/foundation/lookUp';
import ResourceController from '@/locale';
import type { FAQ } from '@/ui/FAQsComponent';

interface TournamentQuestion extends FAQ {
  /** The tournament's commission stands in for `identifier` in the answer. */
  shouldUpdateAnswer?: boolean;
  identifier?: string;
}

/** By the kind of tournament. */
export type TournamentQuestions = Readonly<Record<string, readonly TournamentQuestion[]>>;

const lowerCaseText = (key: string) => ResourceController.get(key).toLowerCase();

export function tournamentAnswers(
  questions: TournamentQuestions,
  tournamentType: string,
  commission: string,
): readonly FAQ[] {
  const entryFee = lowerCaseText('Tournament.Text.EntryFee');
  const buyIn = lowerCaseText('Tournament.Text.BuyIn');
  const list = lookUp(questions, tournamentType);
  return (list ?? []).map(({ question, answer, shouldUpdateAnswer, identifier = '' }) => {
    // As functions, so that a "$&" in a text means just that.
    const own = shouldUpdateAnswer ? answer.replace(identifier, () => commission) : answer;
    return { question, answer: own.replace(entryFee, () => buyIn) };
  });
}
