/*
 * Holds the questions and answers of the help and builds them for one kind of rummy on request.
 * questionsAbout looks the game type up in ABOUT, a table of builder functions, and hands the
 * builder the rapid question or nothing. The builders fetch their texts when they are called, not
 * when the module loads, so the language in use at that moment counts. A question that does not
 * apply leaves undefined in the list, which keeps the places of the others fixed.
 */
import { GAME_TYPE_NAME_MAP, GAME_TYPES_IDENTIFIER, isExpressGamesPresent } from '@gameplay-sdk';
import { POINT_RULES } from '@rummy';
import type { ImageSourcePropType } from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import ResourceController, { formatText } from '@/locale';
import { gameHelpImages } from '@/ui/images/gameHelpImages';
import { GameTabIcons, LobbyIcons } from '@/ui/images/gameImages';

/**
 * The tuple type of the answer demands at least one paragraph, and Question relies on that when it
 * takes the first one out to set it beside a picture.
 */
export interface GameQuestion {
  question: string;
  /** Its paragraphs. */
  answer: readonly [string, ...string[]];
  /** Lines that stand together under the answer. */
  points?: readonly string[];
  /** A wide picture between the question and its answer. */
  image?: ImageSourcePropType;
  imageWithQuestion?: ImageSourcePropType;
  /** Buttons are small; `pointValue` and `entryFee` show a stake. */
  imageWithAnswer?: { source: ImageSourcePropType; isStake?: boolean };
}

interface GameQuestions {
  header: { title: string; image: ImageSourcePropType };
  /** A place without a question keeps its number. */
  questions: readonly (GameQuestion | undefined)[];
}

const { Points, Pool101, Pool201, Deals, Pool61 } = GAME_TYPES_IDENTIFIER;
const { pool61, pool101, pool201 } = POINT_RULES;
/**
 * Its keys double as the type of game that aboutPool accepts, so a further pool game needs its
 * rules here as well as a row in ABOUT.
 */
const POOL_RULES = { [Pool61]: pool61, [Pool101]: pool101, [Pool201]: pool201 };

/** One of the texts writes its apostrophe as a web page would. */
const text = (key: string, ...values: readonly unknown[]) =>
  formatText(ResourceController.get(`Support.HowToPlayRummy.${key}`), ...values).replace(
    '&apos;',
    "'",
  );
/**
 * The arrow passes the key alone. Giving text straight to map would also hand it the index and the
 * array as values to fill in.
 */
const texts = (keys: readonly string[]) => keys.map((key) => text(key));

/**
 * Without isStake the picture is drawn at the size of a button.
 */
const dropButton = { source: gameHelpImages.dropBtn };
const entryFee = { source: gameHelpImages.entryFee, isStake: true };

/**
 * A function rather than a constant, so its texts are fetched anew whenever questionsAbout is
 * asked with rapid games.
 */
const rapidQuestion = (): GameQuestion => ({
  question: text('CommonQuestion.Text.Question2'),
  answer: [text('CommonQuestion.Text.Answer2')],
  points: texts([
    'CommonQuestion.Text.AnswerPoint2.1',
    'CommonQuestion.Text.AnswerPoint2.2',
    'CommonQuestion.Text.AnswerPoint2.3',
    'CommonQuestion.Text.AnswerPoint2.4',
  ]),
  imageWithQuestion: LobbyIcons.VorozEzaraIcon,
});

const expressQuestion = (): GameQuestion => ({
  question: text('DealsQuestions.Text.Question1'),
  answer: [text('DealsQuestions.Text.Answer1')],
  imageWithQuestion: LobbyIcons.ExpressIcon,
});

/**
 * The rapid question goes to the second place. With it the list holds seven questions, without it
 * six and a gap at index 1.
 */
const aboutPoints = (rapid?: GameQuestion): GameQuestions => ({
  header: { title: text('PointsQuestions.Text.Header'), image: GameTabIcons.Points },
  questions: [
    {
      question: text('CommonQuestion.Text.Question1', GAME_TYPE_NAME_MAP[Points]),
      answer: [text('CommonQuestion.Points.Text.Answer1')],
    },
    rapid,
    {
      question: text('PointsQuestions.Text.Question1'),
      answer: [text('PointsQuestions.Text.Answer1')],
      imageWithAnswer: { source: gameHelpImages.pointValue, isStake: true },
    },
    {
      question: text('CommonQuestion.Text.Question4'),
      answer: [text('CommonQuestion.Points.Text.Answer4')],
      points: texts([
        'CommonQuestion.Points.Text.Answer4.1',
        'CommonQuestion.Points.Text.Answer4.2',
        'CommonQuestion.Points.Text.Answer4.3',
        'CommonQuestion.Points.Text.Answer4.4',
      ]),
    },
    {
      question: text('CommonQuestion.Text.Question3'),
      answer: [text('CommonQuestion.Point.Text.Answer3')],
      imageWithAnswer: dropButton,
    },
    {
      question: text('CommonQuestion.Text.Question6'),
      answer: [text('CommonQuestion.Text.Answer6')],
    },
    {
      question: text('CommonQuestion.Text.Question5', GAME_TYPE_NAME_MAP[Points]),
      answer: [text('CommonQuestion.Point.Text.Answer5')],
      image: gameHelpImages.poolPrize,
    },
  ],
});

/**
 * Two places may be empty here: index 1 without rapid games and index 2 without express games. The
 * caller settles the first, while the SDK is asked about the second at each call, so the list
 * holds from five to seven questions.
 */
const aboutDeals = (rapid?: GameQuestion): GameQuestions => ({
  header: { title: text('DealsQuestions.Text.Header'), image: GameTabIcons.Deals },
  questions: [
    {
      question: text('CommonQuestion.Text.Question1', GAME_TYPE_NAME_MAP[Deals]),
      answer: [text('CommonQuestion.Deals.Text.Answer1')],
    },
    rapid,
    isExpressGamesPresent() ? expressQuestion() : undefined,
    {
      question: text('CommonQuestion.Text.Question4'),
      answer: [text('CommonQuestion.Deals.Text.Answer4')],
      imageWithAnswer: entryFee,
    },
    {
      question: text('CommonQuestion.Text.Question3'),
      answer: [text('CommonQuestion.Deals.Text.Answer3')],
    },
    {
      question: text('CommonQuestion.Text.Question6'),
      answer: [text('DealsQuestion.Text.Answer6')],
    },
    {
      question: text('CommonQuestion.Text.Question5', GAME_TYPE_NAME_MAP[Deals]),
      answer: [
        text('CommonQuestion.Deals.Text.Answer5.1'),
        text('CommonQuestion.Deals.Text.Answer5.2'),
      ],
      image: gameHelpImages.poolPrize,
    },
  ],
});

/**
 * Works in two steps: the first call, made when ABOUT is set up, fixes the pool game and its
 * picture, and the second builds the texts. The answer about drops takes its numbers from
 * POOL_RULES, so Pool101 speaks of 20 points for a first drop and 40 for a later one, and Pool201
 * of 25 and 50. Pool61 alone fills the third value with a further text.
 */
const aboutPool =
  (gameType: keyof typeof POOL_RULES, image: ImageSourcePropType) =>
  (rapid?: GameQuestion): GameQuestions => ({
    header: { title: text('Pool101Questions.Text.Header'), image },
    questions: [
      {
        question: text('CommonQuestion.Text.Question1', text('Pool.Text')),
        answer: [text('CommonQuestion.Pool.Text.Answer1.1')],
        points: [text('CommonQuestion.Pool.Text.Answer1.2')],
      },
      rapid,
      {
        question: text('CommonQuestion.Text.Question4'),
        answer: [text('CommonQuestion.Pool.Text.Answer4')],
        imageWithAnswer: entryFee,
      },
      {
        question: text('CommonQuestion.Text.Question3'),
        answer: [
          text(
            'CommonQuestion.Pool.Text.Answer3',
            POOL_RULES[gameType].firstDrop,
            POOL_RULES[gameType].laterDrop,
            gameType === Pool61 ? text('CommonQuestion.Pool61.Text.Answer3.1') : '',
          ),
        ],
        imageWithAnswer: dropButton,
      },
      {
        question: text('PoolQuestions.Text.Question1'),
        answer: [text('PoolQuestions.Text.Answer1')],
        points: texts([
          'PoolQuestions.Text.AnswerPoint1.1',
          'PoolQuestions.Text.AnswerPoint1.2',
          'PoolQuestions.Text.AnswerPoint1.3',
          'PoolQuestions.Text.AnswerPoint1.4',
        ]),
        imageWithAnswer: { source: gameHelpImages.splitBtn },
      },
      {
        question: text('CommonQuestion.Text.Question6'),
        answer: [text('CommonQuestion.Text.Answer6')],
      },
      {
        question: text('CommonQuestion.Text.Question5', GAME_TYPE_NAME_MAP[gameType]),
        answer: [text('CommonQuestion.Pool.Text.Answer5')],
        points: texts(['CommonQuestion.Pool.Text.Answer5.1', 'CommonQuestion.Pool.Text.Answer5.2']),
        image: gameHelpImages.pointsPrize,
      },
    ],
  });

/**
 * No text is fetched here: the rows hold functions, and aboutPool returns one too. The three pool
 * games share one set of questions and differ in picture, drop costs and the name in the last
 * question.
 */
const ABOUT = {
  [Points]: aboutPoints,
  [Pool101]: aboutPool(Pool101, GameTabIcons.Pool101),
  [Pool201]: aboutPool(Pool201, GameTabIcons.Pool201),
  [Deals]: aboutDeals,
  [Pool61]: aboutPool(Pool61, GameTabIcons.Pool61),
};

/** What players ask about one kind of rummy, answered in the app's language. */
export const questionsAbout = (gameType: number, hasRapidGames: boolean) =>
  lookUp(ABOUT, gameType)?.(hasRapidGames ? rapidQuestion() : undefined);
