import { box, disc, fill, pen, polyline, shape, trim } from './lottie';

const papers = ['#FFE84C', '#FB5263', '#78D621', '#42AAFF', '#E8D3AF', '#FFFFFF'] as const;

/** The same numbers at each rendering. */
export function dice(seed: number) {
  let state = seed;
  return (from: number, to: number) => {
    state = (state * 16_807) % 2_147_483_647;
    return from + ((to - from) * state) / 2_147_483_647;
  };
}

const round = (value: number) => Math.round(value * 10) / 10;

interface Burst {
  count: number;
  /** Where it starts and how far it reaches. */
  from: readonly [number, number];
  reach: number;
  start: number;
  length: number;
  seed?: number;
  size?: number;
}

/** Bits of paper that fly out in all directions, turn, sink and fade. */
export function burst({ count, from: [x, y], reach, start, length, seed = 5, size = 8 }: Burst) {
  const roll = dice(seed);
  return [...Array(count).keys()].map((i) => {
    const angle = roll(-Math.PI, 0) * 1.15 + 0.24;
    const distance = reach * roll(0.45, 1);
    const width = size * roll(0.7, 1.2);
    const peak = [
      round(x + Math.cos(angle) * distance),
      round(y + Math.sin(angle) * distance),
    ] as const;
    const end = start + length * roll(0.8, 1);
    const half = start + length * 0.35;
    return shape(
      [
        i % 3 ? box(width, width * 0.6, 1) : disc(width / 2.4),
        fill(papers[i % papers.length] ?? '#FFFFFF'),
      ],
      {
        at: [
          [start, [x, y], 'thrown'],
          [half, peak],
          [end, [peak[0] + roll(-10, 10), round(peak[1] + reach * 0.7)]],
        ],
        turn: [
          [start, 0, 'steady'],
          [end, Math.round(roll(-540, 540))],
        ],
        opacity: [
          [start + length * 0.6, 100],
          [end, 0],
        ],
        from: start,
        to: Math.ceil(end),
      },
    );
  });
}

/** A tick that is written. */
export const written = (
  at: readonly [number, number],
  start: number,
  colour: string,
  scale = 100,
) =>
  shape(
    [
      polyline([
        [-26, 2],
        [-8, 20],
        [28, -18],
      ]),
      trim(0, [
        [start, 0],
        [start + 16, 100],
      ]),
      pen(colour, 11),
    ],
    { at, scale: [scale, scale], from: start },
  );

/** Circles that widen and fade, one after the other, without end. */
export const rippling = (
  at: readonly [number, number],
  from: number,
  to: number,
  length: number,
  colour: string,
  count = 3,
) =>
  [...Array(count * 2).keys()].map((i) => {
    const start = ((i - count) * length) / count;
    return shape([disc(to), pen(colour, 3)], {
      at,
      scale: [
        [start, [(from / to) * 100, (from / to) * 100], 'steady'],
        [start + length, [100, 100]],
      ],
      opacity: [
        [start, 70, 'steady'],
        [start + length, 0],
      ],
      from: Math.max(0, start),
      to: Math.min(length, start + length),
    });
  });

/** An arc that runs round. */
export const circling = (
  at: readonly [number, number],
  radius: number,
  length: number,
  colour: string,
) =>
  shape([disc(radius), trim(0, 26), pen(colour, 7)], {
    at,
    turn: [
      [0, 0, 'steady'],
      [length, 360],
    ],
  });

/** Up and down, or any other way and back, within one loop. */
export const swaying = (from: readonly number[], to: readonly number[], length: number) =>
  [
    [0, from],
    [length / 2, to],
    [length, from],
  ] as const;
