import { type Material, plum } from '../look';
import { circle, clip, down, ellipse, line, path, rect } from '../svg';

const skin = '#E6A877';
const shade = '#CC8656';
const hair = '#23161C';

interface Person {
  shirt?: Material;
  /** Drawn over the head, such as a headset. */
  wears?: string;
  isWoman?: boolean;
  ground?: string;
}

/** Head and shoulders. With a ground they stand in a round frame. */
export function person({ shirt = plum, wears = '', isWoman = false, ground }: Person = {}): string {
  const figure = [
    isWoman ? path('M24 44C22 14 78 14 76 44c0 16 4 26 8 36H16c4-10 8-20 8-36z', hair) : '',
    path('M4 106c0-22 14-32 32-35h28c18 3 32 13 32 35z', down(shirt.light, shirt.base)),
    path('M40 58h20v16c0 8-20 8-20 0z', shade),
    path('M38 71l12 13 12-13 6 2-13 22-5-6-5 6-13-22z', '#ffffffcc'),
    path('M30 36c0 20 8 31 20 31s20-11 20-31c0-16-40-16-40 0z', skin),
    [29, 71].map((x) => ellipse(x, 43, 3.2, 5, skin)).join(''),
    [41, 59].map((x) => circle(x, 42, 2.6, hair)).join(''),
    line('M36 36q5-3 9 0M64 36q-5-3-9 0', hair, 2),
    line('M43 54q7 6 14 0', '#A8433B', 2.6),
    isWoman
      ? path('M50 14C32 14 26 28 27 44c8-6 16-12 22-22 6 9 16 16 24 22 1-16-5-30-23-30z', hair)
      : path(
          'M28 38c-4-20 8-28 24-27 16 0 24 10 20 27-2-6-4-9-7-12-12 3-24 1-31-3-2 5-4 9-6 15z',
          hair,
        ),
    wears,
  ].join('');
  if (!ground) return figure;
  return circle(50, 50, 49, ground) + clip(circle(50, 50, 49), figure);
}

export const headset = [
  line('M27 42C24 6 76 6 73 42', '#2A2140', 5),
  rect(21, 36, 10, 17, 4.5, '#2A2140'),
  rect(69, 36, 10, 17, 4.5, '#2A2140'),
  line('M27 52c2 10 8 13 16 13', '#2A2140', 3),
  ellipse(45, 65, 4, 2.6, '#2A2140'),
].join('');

/** Somebody whose face the app does not know. */
export const silhouette = (colour: string) =>
  circle(50, 34, 19, colour) + path('M14 92c0-24 16-34 36-34s36 10 36 34z', colour);

/** Goes on below the shoulders, for a round frame to cut off. */
export const portrait = (colour: string) => silhouette(colour) + rect(14, 91, 72, 20, 0, colour);
