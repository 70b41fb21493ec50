import { COLORS } from '../../src/ui/theme/colors';
import { back } from '../cards/faces';
import { addTable, laurels } from '../drawings/gamePlay';
import { identityCard } from '../drawings/identity';
import { wow } from '../drawings/rewards';
import { glyph } from '../glyph';
import { cream, green } from '../look';
import { diya as lamp } from '../parts/festive';
import * as marks from '../parts/marks';
import { coin, star } from '../parts/money';
import { gift } from '../parts/prizes';
import { bank, magnifier } from '../parts/things';
import { put } from '../svg';
import {
  disc,
  type Film,
  fill,
  gradientPen,
  group,
  pen,
  picture,
  polyline,
  shape,
  trim,
} from './lottie';
import { burst, circling, dice, rippling, swaying, written } from './parts';

/** A drawing on a field of 100 by 100, brought to a size. */
const square = (drawing: string, size: number) => ({
  drawing: put(drawing, size / 2, size / 2, size),
  size: [size, size] as const,
});

/** Streaks of light that shoot from behind the winner's sign to both sides. */
const streaks = [...Array(26).keys()].map((i) => {
  const roll = dice(31 + i * 7);
  const side = i % 2 ? 1 : -1;
  const start = Math.round(roll(4, 40));
  const length = roll(90, 230);
  const colours = [
    ['#FFE84C', '#FFAA00'],
    ['#FF8A8F', '#DB192C'],
    ['#9BE84E', '#2FA32B'],
    ['#94CBFF', '#1F7AE8'],
    ['#FFFFFF', '#CDA777'],
  ][i % 5] ?? ['#FFFFFF', '#FFFFFF'];
  return shape(
    [
      polyline([
        [0, 0],
        [length, 0],
      ]),
      trim(
        [
          [start + 12, 0],
          [start + 46, 100],
        ],
        [
          [start, 0],
          [start + 34, 100],
        ],
      ),
      gradientPen(colours[0] ?? '', colours[1] ?? '', length, roll(5, 9)),
    ],
    {
      at: [600 + side * roll(190, 300), 210 + roll(-40, 90)],
      turn: side > 0 ? roll(-40, 14) : 180 - roll(-40, 14),
      from: start,
      to: start + 48,
    },
  );
});

/** The paper falls on both sides of the winner's words; the laurels stay behind them. */
const scoreboardConfetti: Film = {
  name: 'Confetti and medal',
  size: [1200, 400],
  length: 171,
  pictures: { laurels: { drawing: `<g transform="scale(3)">${laurels}</g>`, size: [780, 180] } },
  groups: {
    winner: [
      picture('laurels', {
        at: [390, 90],
        anchor: [390, 90],
        scale: [
          [6, [0, 0], 'spring'],
          [34, [100, 100]],
        ],
        from: 6,
      }),
    ],
  },
  layers: [
    ...streaks,
    ...[230, 970].flatMap((x, i) =>
      burst({
        count: 17,
        from: [x, 230],
        reach: 190,
        start: 14,
        length: 140,
        seed: 12 + i,
        size: 17,
      }),
    ),
    group('winner', [780, 180], { at: [600, 200], anchor: [390, 90] }),
  ],
};

const addTableBtnAnimation: Film = {
  name: 'Add game',
  size: [35, 35],
  length: 97,
  pictures: { button: square(addTable, 140) },
  groups: {
    face: [
      picture('button', {
        at: [70, 70],
        anchor: [70, 70],
        scale: [
          [0, [100, 100]],
          [14, [84, 84], 'spring'],
          [44, [100, 100]],
        ],
      }),
    ],
  },
  layers: [
    shape(
      [
        disc(16.2),
        trim(
          [
            [34, 0],
            [84, 100],
          ],
          [
            [16, 0],
            [64, 100],
          ],
        ),
        pen('#FFFFFF', 2),
      ],
      { at: [17.5, 17.5], turn: -90, from: 16, to: 84 },
    ),
    ...[0, 90].map((turn) =>
      shape(
        [
          polyline([
            [-5, 0],
            [5, 0],
          ]),
          trim(0, [
            [24 + turn / 9, 0],
            [44 + turn / 9, 100],
          ]),
          pen('#FFFFFF', 3.2),
        ],
        {
          at: [17.5, 17.5],
          turn,
          opacity: [
            [66, 100],
            [92, 0],
          ],
          from: 24 + turn / 9,
        },
      ),
    ),
    group('face', [140, 140], { at: [17.5, 17.5], anchor: [70, 70], scale: [25, 25] }),
  ],
};

/** The medal of the leaderboards' tab swings on its ribbon. */
const leaderboardTab: Film = {
  name: 'Leaderboard',
  size: [300, 300],
  length: 180,
  pictures: { medal: square(glyph('medal'), 300) },
  layers: [
    picture('medal', {
      at: [150, 20],
      anchor: [150, 20],
      turn: [
        [0, 0],
        [18, 16],
        [42, -14],
        [64, 9],
        [84, -5],
        [102, 0],
      ],
    }),
  ],
};

/** A present opens over the login screen. */
const celebration: Film = {
  name: 'A present',
  size: [400, 400],
  length: 150,
  pictures: { gift: square(gift(), 180), coin: square(coin(), 64) },
  layers: [
    ...burst({ count: 36, from: [200, 190], reach: 190, start: 34, length: 110, size: 11 }),
    ...[-1, 0, 1].map((side) =>
      picture('coin', {
        at: [
          [34, [200, 200], 'thrown'],
          [58, [200 + side * 92, 92 + Math.abs(side) * 26]],
          [96, [200 + side * 104, 250]],
        ],
        anchor: [32, 32],
        turn: [
          [34, 0, 'steady'],
          [96, side * 220],
        ],
        opacity: [
          [84, 100],
          [96, 0],
        ],
        from: 34,
        to: 96,
      }),
    ),
    picture('gift', {
      at: [200, 230],
      anchor: [90, 90],
      scale: [
        [0, [0, 0], 'spring'],
        [24, [100, 100]],
        [32, [108, 88]],
        [40, [94, 110], 'spring'],
        [58, [100, 100]],
      ],
    }),
  ],
};

/** Coins jump up below a scratched card or a wheel, where they hide no amount, and are gone before they reach an edge. */
const surprise: Film = {
  name: 'Coins',
  size: [360, 500],
  length: 120,
  pictures: { coin: square(coin(), 72) },
  layers: [
    ...burst({
      count: 40,
      from: [180, 330],
      reach: 170,
      start: 0,
      length: 112,
      seed: 44,
      size: 11,
    }),
    ...[...Array(9).keys()].map((i) => {
      const roll = dice(100 + i * 13);
      const side = (i - 4) * 26;
      const start = i * 3;
      const end = start + 76;
      return picture('coin', {
        at: [
          [start, [180, 380], 'thrown'],
          [start + 30, [180 + side, roll(220, 300)]],
          [end, [180 + side * 1.25, 450]],
        ],
        anchor: [36, 36],
        scale: [60 + (i % 3) * 16, 60 + (i % 3) * 16],
        turn: [
          [start, 0, 'steady'],
          [end, roll(-300, 300)],
        ],
        opacity: [
          [end - 18, 100],
          [end, 0],
        ],
        from: start,
        to: end,
      });
    }),
  ],
};

/** A ring that empties within the minute in which a fast withdrawal arrives. */
const withdrawal: Film = {
  name: 'One minute',
  size: [200, 200],
  rate: 30,
  length: 1800,
  layers: [
    shape(
      [
        disc(84),
        trim(
          [
            [0, 0, 'steady'],
            [1800, 100],
          ],
          100,
        ),
        pen(COLORS.warning2, 12),
      ],
      { at: [100, 100], turn: -90 },
    ),
    shape([disc(84), pen('#FFFFFF', 12)], { at: [100, 100], opacity: 18 }),
  ],
};

const wowSign: Film = {
  name: 'WOW',
  size: [400, 200],
  length: 120,
  pictures: {
    sign: {
      drawing: `<g transform="translate(200 100) scale(3.7) translate(-50 -52)">${wow}</g>`,
      size: [400, 200],
    },
  },
  layers: [
    ...burst({
      count: 26,
      from: [200, 110],
      reach: 104,
      start: 16,
      length: 100,
      seed: 21,
      size: 10,
    }),
    picture('sign', {
      at: [200, 100],
      anchor: [200, 100],
      scale: [
        [0, [20, 20], 'spring'],
        [28, [100, 100]],
        [62, [100, 100]],
        [72, [107, 107]],
        [84, [100, 100]],
      ],
      turn: [
        [0, -14, 'spring'],
        [30, 0],
      ],
      opacity: [
        [0, 0],
        [8, 100],
      ],
    }),
  ],
};

const sparks = (
  at: readonly [number, number],
  start: number,
  colours: readonly string[],
  reach: number,
) =>
  [...Array(12).keys()].map((i) =>
    shape(
      [
        polyline([
          [reach * 0.2, 0],
          [i % 2 ? reach : reach * 0.78, 0],
        ]),
        trim(
          [
            [start + 10, 0],
            [start + 44, 100],
          ],
          [
            [start, 0, 'thrown'],
            [start + 26, 100],
          ],
        ),
        pen(colours[i % colours.length] ?? '#FFFFFF', 3.6),
      ],
      { at, turn: i * 30, from: start, to: start + 46 },
    ),
  );

const cracker: Film = {
  name: 'Fireworks',
  size: [200, 200],
  length: 150,
  layers: [
    ...sparks([84, 78], 0, ['#FFE84C', '#FB5263'], 70),
    ...sparks([140, 130], 40, ['#42AAFF', '#FFFFFF'], 50),
    ...sparks([70, 140], 84, ['#78D621', '#FFE84C'], 56),
  ],
};

const diya: Film = {
  name: 'Oil lamp',
  size: [120, 120],
  length: 90,
  pictures: { lamp: square(lamp, 120) },
  layers: [
    shape([disc(15), fill('#FFF7D0')], {
      at: [60, 48],
      scale: [
        [0, [50, 100]],
        [22, [42, 118]],
        [46, [54, 94]],
        [68, [44, 112]],
        [90, [50, 100]],
      ],
      opacity: 70,
    }),
    picture('lamp', { at: [60, 60], anchor: [60, 60] }),
    shape([disc(46), fill('#FFC64A')], {
      at: [60, 44],
      scale: swaying([80, 80], [104, 104], 90),
      opacity: 20,
    }),
  ],
};

/** Glints around the golden button; they stay when it has played. */
const earnMoney: Film = {
  name: 'Something to earn',
  size: [120, 160],
  length: 110,
  pictures: { star: square(star('#FFC93C'), 26) },
  layers: [
    ...[
      [22, 34, 8, 60],
      [97, 28, 0, 85],
      [113, 53, 16, 42],
    ].map(([x = 0, y = 0, start = 0, size = 100]) =>
      picture('star', {
        at: [x, y],
        anchor: [13, 13],
        scale: [
          [start, [0, 0], 'spring'],
          [start + 24, [size * 1.2, size * 1.2]],
          [start + 52, [size * 0.7, size * 0.7]],
          [start + 78, [size, size]],
        ],
        turn: [
          [start, -120],
          [start + 40, 0],
        ],
        from: start,
      }),
    ),
    ...[0, 20].map((start) =>
      shape([disc(58), pen('#FFC93C', 5)], {
        at: [60, 80],
        scale: [
          [start, [86, 86]],
          [start + 50, [112, 112]],
        ],
        opacity: [
          [start, 90],
          [start + 50, 0],
        ],
        from: start,
        to: start + 50,
      }),
    ),
  ],
};

const panCard = square(identityCard('#27306E', 'PAN CARD'), 200);
const centre = [120, 120] as const;
const card = picture('card', { at: centre, anchor: [100, 100], scale: [78, 78] });

const panUploading: Film = {
  name: 'The card is on its way',
  size: [240, 240],
  length: 90,
  pictures: { card: panCard, arrow: square(marks.disc(green, marks.line24('arrow-up')), 64) },
  layers: [
    picture('arrow', {
      at: swaying([184, 186], [184, 166], 90),
      anchor: [32, 32],
    }),
    card,
    circling(centre, 108, 90, cream),
  ],
};

const panUploaded: Film = {
  name: 'The card has arrived',
  size: [240, 240],
  length: 75,
  pictures: { card: panCard },
  layers: [
    written([184, 176], 22, '#FFFFFF', 72),
    shape([disc(34), fill(COLORS.success1)], {
      at: [184, 176],
      scale: [
        [8, [0, 0], 'spring'],
        [28, [100, 100]],
      ],
      from: 8,
    }),
    card,
    shape(
      [
        disc(108),
        pen(COLORS.success3, 7),
        trim(0, [
          [0, 26],
          [24, 100],
        ]),
      ].sort(() => 0),
      { at: centre, turn: -90 },
    ),
  ],
};

const inspected = (name: string, thing: string): Film => ({
  name,
  size: [240, 240],
  length: 120,
  pictures: { card: square(thing, 200), lens: square(magnifier, 96) },
  layers: [
    picture('lens', {
      at: [
        [0, [88, 104]],
        [34, [164, 100]],
        [66, [158, 150]],
        [94, [92, 148]],
        [120, [88, 104]],
      ],
      anchor: [42, 42],
    }),
    card,
  ],
});

const verificationInProgress: Film = {
  name: 'In progress',
  size: [80, 80],
  length: 120,
  layers: [
    ...[
      [0, -17, 360],
      [0, -12, 60],
    ].map(([x = 0, y = 0, degrees = 0], i) =>
      shape(
        [
          polyline([
            [0, 0],
            [x, y],
          ]),
          pen('#3D2400', i ? 6 : 5),
        ],
        {
          at: [40, 40],
          turn: [
            [0, i ? 120 : 0, 'steady'],
            [120, i ? 120 + degrees * 6 : degrees],
          ],
        },
      ),
    ),
    shape([disc(34), fill(COLORS.warning2)], { at: [40, 40] }),
    shape([disc(38), fill('#FFFFFF')], { at: [40, 40] }),
  ],
};

const rings: Film = {
  name: 'Rings',
  size: [300, 300],
  length: 180,
  layers: rippling([150, 150], 50, 146, 180, '#FFFFFF'),
};

/** Shown on the cloth while the seats fill. */
const gameStarts: Film = {
  name: 'The cards are shuffled',
  size: [320, 100],
  length: 120,
  pictures: { card: { drawing: `<g transform="scale(2)">${back()}</g>`, size: [98, 140] } },
  layers: [...Array(5).keys()].map((i) =>
    picture('card', {
      anchor: [49, 70],
      scale: [35, 35],
      at: [
        [i * 6, [160, 54]],
        [i * 6 + 30, [160 + (i - 2) * 46, 52]],
        [70 + i * 3, [160 + (i - 2) * 46, 52]],
        [100 + i * 3, [160, 54]],
      ],
      turn: [
        [i * 6, 0],
        [i * 6 + 30, (i - 2) * 9],
        [70 + i * 3, (i - 2) * 9],
        [100 + i * 3, 0],
      ],
    }),
  ),
};

/** Handed to the game table by the app. */
export const packaged = { scoreboardConfetti, addTableBtnAnimation, leaderboardTab };

/** Served by the static host, each under a member "data": one document or a set of them. */
export const served: Readonly<Record<string, Film | Readonly<Record<string, Film>>>> = {
  'app/lotties/celebration.json': celebration,
  'app/lotties/surprise.json': surprise,
  'app/lotties/withdrawal.json': withdrawal,
  'app/lotties/earn-money.json': earnMoney,
  'app/lotties/wow.json': wowSign,
  'app/lotties/wow-diwali.json': { cracker, diya },
  'app/kyc/lotties/lotties.json': {
    panUploading,
    panUploaded,
    panVerification: inspected('The card is read', identityCard('#27306E', 'PAN CARD')),
    bankVerification: inspected('The bank is asked', bank()),
    verificationInProgress,
    rings,
  },
};

/** Served as it is, without a member around it. */
export const bare = { 'app/lotties/game-starts.json': gameStarts };
