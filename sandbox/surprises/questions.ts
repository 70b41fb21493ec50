import { randomInt } from 'node:crypto';

interface Question {
  id: number;
  question: string;
  answers: Record<string, string>;
  correctAnswer: string;
}

/**
 * Players read them in six languages, so they are asked without words. Suits are small on a phone: the numbers
 * alone tell the right answer.
 */
const question = (
  id: number,
  text: string,
  [a, b, c]: readonly [string, string, string],
  correctAnswer: 'a' | 'b' | 'c',
): Question => ({ id, question: text, answers: { a, b, c }, correctAnswer });

export const questions: readonly Question[] = [
  question(1, '5♥ 6♥ ? 8♥', ['4♥', '7♥', '9♥'], 'b'),
  question(2, '9♠ 9♦ ?', ['9♣', '10♣', '8♣'], 'a'),
  question(3, 'J♦ Q♦ K♦ ?', ['2♦', '3♦', 'A♦'], 'c'),
  question(4, '10♣ J♣ ? K♣', ['Q♣', '9♣', '2♣'], 'a'),
  question(5, 'A♠ 2♠ 3♠ ?', ['5♠', '4♠', '6♠'], 'b'),
  question(6, '4♥ 4♣ 4♠ ?', ['5♦', '3♦', '4♦'], 'c'),
  question(7, '7♣ + 5♦ = ?', ['12', '35', '2'], 'a'),
  question(8, '2♦ + 3♥ + 4♠ = ?', ['24', '9', '7'], 'b'),
];

/** Different ones, in any order. */
export function pickQuestions(count: number): Question[] {
  const left = [...questions];
  const picked: Question[] = [];
  while (picked.length < count && left.length > 0) {
    picked.push(...left.splice(randomInt(left.length), 1));
  }
  return picked;
}
