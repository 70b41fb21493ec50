import { randomInt } from 'node:crypto';

interface Question {
  id: number;
  question: string;
  answers: Record<string, string>;
  correctAnswer: string;
}

const question = (
  id: number,
  text: string,
  [a, b, c]: readonly [string, string, string],
  correctAnswer: 'a' | 'b' | 'c',
): Question => ({ id, question: text, answers: { a, b, c }, correctAnswer });

export const questions: readonly Question[] = [
  question(1, 'How many cards does each player hold in rummy?', ['10', '13', '21'], 'b'),
  question(2, 'How many sequences does a valid declaration need?', ['2', '1', '4'], 'a'),
  question(3, 'How many points is a king worth?', ['5', '13', '10'], 'c'),
  question(4, 'Which of these is a pure sequence?', ['5♥ 6♥ 7♥', '5♥ 6♠ 7♥', '5♥ 5♠ 5♦'], 'a'),
  question(5, 'Which of these is a set?', ['8♣ 9♣ 10♣', '9♥ 9♠ 9♦', '9♥ 10♥ J♥'], 'b'),
  question(6, 'How many points is a joker worth?', ['20', '10', '0'], 'c'),
  question(7, 'How many cards can a set have at most?', ['3', '4', '5'], 'b'),
  question(
    8,
    'Where do you lay your last card to declare?',
    ['Finish slot', 'Open deck', 'Closed deck'],
    'a',
  ),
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
