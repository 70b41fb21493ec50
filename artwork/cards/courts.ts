import type { Suit } from '../suits';
import { circle, down, ellipse, faint, line, path } from '../svg';

export type Court = 'J' | 'Q' | 'K';

interface Dress {
  robe: string;
  robeDark: string;
  trim: string;
  gem: string;
}

const gold = '#F2B53C';
const goldDark = '#B9771A';
const goldLight = '#FFE59A';
const skin = '#E6A877';
const skinDark = '#CC8656';
const hair = '#23161C';

/** Red suits dress in red, black ones in dark blue and green, so that no two courts look alike. */
const dresses: Record<Suit, Dress> = {
  hearts: { robe: '#D3163A', robeDark: '#8F0A2A', trim: '#FFD9C7', gem: '#FF5B78' },
  diamonds: { robe: '#E4502A', robeDark: '#A52C14', trim: '#FFE3B8', gem: '#FF8A3C' },
  spades: { robe: '#27306E', robeDark: '#151A45', trim: '#C9D4FF', gem: '#6C8CFF' },
  clubs: { robe: '#0E5A52', robeDark: '#063833', trim: '#BFEBDD', gem: '#35C79A' },
};

const eyes = (y: number) =>
  [38, 62]
    .map(
      (x) =>
        ellipse(x, y, 4.6, 3.2, '#fff') +
        circle(x, y, 2.7, hair) +
        circle(x + 0.9, y - 0.9, 0.8, '#fff'),
    )
    .join('');

const brows = (y: number, width: number) =>
  line(`M31 ${y}q7-4 13-.5M69 ${y}q-7-4-13-.5`, hair, width);

const nose = (y: number) => line(`M50 ${y}c-1 5-3 7-3 9 1 2 5 2 6 0`, skinDark, 1.8);

const neck = path('M40 66h20v22l-10 8-10-8z', skinDark);

const face = path(
  'M29 40c0 26 8 41 21 41s21-15 21-41c0-16-42-16-42 0z',
  down(skin, skin, '#DD9B69'),
);

const ears = (ring: string) =>
  [28, 72].map((x) => ellipse(x, 54, 3.6, 6, skin) + circle(x, 63, 3, ring)).join('');

const shoulders = ({ robe, robeDark }: Dress) =>
  path('M-14 150C-14 108 6 92 36 85l14 9 14-9c30 7 50 23 50 65z', down(robe, robeDark));

const beads = (y: number, spread: number, fill: string) =>
  [-2, -1, 0, 1, 2]
    .map((i) => circle(50 + i * spread, y - Math.abs(i) ** 1.6 * 2.6, i === 0 ? 4 : 2.9, fill))
    .join('');

const jewel = (x: number, y: number, size: number, gem: string) =>
  circle(x, y, size, gold) +
  circle(x, y, size * 0.62, gem) +
  circle(x - size * 0.2, y - size * 0.25, size * 0.18, '#fff');

function king(suit: Suit): string {
  const dress = dresses[suit];
  return [
    shoulders(dress),
    path('M31 87l19 46 19-46-19 10z', dress.trim),
    line('M31 87l19 46 19-46', gold, 3.6),
    neck,
    ears(gold),
    face,
    // Beard and moustache
    path('M28 50c0 26 9 40 22 40s22-14 22-40c-2 8-6 11-12 11-5-3-15-3-20 0-6 0-10-3-12-11z', hair),
    path('M43 70.5q7 4 14 0-2 5-7 5t-7-5z', '#C2473F'),
    eyes(49),
    brows(42, 3),
    nose(50),
    path(
      'M50 62c-5-3-14-2-18 2-3 2-7 1-8-3-1 9 7 12 13 9 5-2 9-4 13-4s8 2 13 4c6 3 14 0 13-9-1 4-5 5-8 3-4-4-13-5-18-2z',
      '#3A252B',
    ),
    // Turban
    path('M22 41C14 10 34-4 50-4S86 10 78 41C68 30 32 30 22 41z', down(dress.robe, dress.robeDark)),
    faint(
      0.55,
      line('M26 32C34 12 46 2 62-1M34 31C44 18 58 8 72 8M48 30C58 22 68 18 78 20', dress.trim, 2.4),
    ),
    path('M21 43C32 30 68 30 79 43l-1-8C66 23 34 23 22 35z', gold),
    line('M24 37.5C35 28 65 28 76 37.5', goldLight, 1.4),
    // Plume
    path('M50 18C36 2 42-18 60-27c-4 9 3 15 0 24-1 7-5 14-10 21z', down(goldLight, gold)),
    line('M50 18C46 2 50-12 59-24', goldDark, 1.6),
    jewel(50, 20, 7.5, dress.gem),
  ].join('');
}

function queen(suit: Suit): string {
  const dress = dresses[suit];
  return [
    // Veil and hair
    path(
      'M50-2C12-2 10 40 12 66c1 24-8 50-16 84h108C96 116 87 90 88 66 90 40 88-2 50-2z',
      down(dress.robe, dress.robeDark),
    ),
    path('M50 4C20 4 18 38 20 66c1 16-1 30-4 44h68c-3-14-5-28-4-44C82 38 80 4 50 4z', hair),
    path(
      'M2 150c2-34 12-56 36-65l12 9 12-9c24 9 34 31 36 65z',
      down(dress.trim, dress.trim, dress.gem),
    ),
    path('M30 90c4 16 12 24 20 24s16-8 20-24l-8-5-12 9-12-9z', skin),
    neck,
    beads(104, 7.5, gold),
    ears(gold),
    face,
    eyes(51),
    line('M32.5 49.5q5-4 10 0M67.5 49.5q-5-4-10 0', hair, 1.8),
    brows(43, 2.2),
    nose(51),
    path('M43 70.5q3.5-3 7-1 3.5-2 7 1-3 5-7 5t-7-5z', '#C3203C'),
    circle(35, 63, 4, '#F0805A55'),
    circle(65, 63, 4, '#F0805A55'),
    // Parted hair
    path('M50 14C33 14 25 30 26 50c6-6 17-14 24-24 7 10 18 18 24 24 1-20-7-36-24-36z', hair),
    // Crown
    path(
      'M20 24L14-4l16 12L38-14 50 4 62-14l8 22L86-4l-6 28C64 12 36 12 20 24z',
      down(goldLight, gold, goldDark),
    ),
    line('M21 23C37 12 63 12 79 23', goldLight, 1.8),
    [14, 86].map((x) => circle(x, -5, 3.4, dress.gem)).join(''),
    [38, 62].map((x) => circle(x, -15, 3.4, dress.gem)).join(''),
    jewel(50, 7, 5.5, dress.gem),
    line('M50 17v12', gold, 1.6),
    jewel(50, 33, 4, dress.gem),
  ].join('');
}

function jack(suit: Suit): string {
  const dress = dresses[suit];
  return [
    shoulders(dress),
    path('M33 86l17 24 17-24 6 3-18 61H45L27 89z', dress.trim),
    [118, 130, 142].map((y) => circle(50, y, 2.8, gold)).join(''),
    line('M33 86l17 24 17-24', gold, 3),
    neck,
    path('M27 36c-3 12-3 22 0 30l5-2V36zM73 36c3 12 3 22 0 30l-5-2V36z', hair),
    ears(gold),
    face,
    eyes(51),
    brows(43, 2.6),
    nose(51),
    line('M42 70q8 6 16 0', '#A8433B', 2.4),
    line('M50 65.5q-5-2-9 1.5M50 65.5q5-2 9 1.5', hair, 2.6),
    // Cap with a feather
    path('M62 14C90 6 100-14 92-30 84-18 60-14 56 10z', down(goldLight, gold)),
    line('M61 12C78 2 88-12 91-25', goldDark, 1.6),
    path('M24 40C16 14 30 2 50 2s36 10 27 38C66 31 34 31 24 40z', down(dress.robe, dress.robeDark)),
    path('M21 43C32 32 68 32 79 43V33C66 21 34 21 21 33z', dress.trim),
    line('M22 38C35 27 65 27 78 38', gold, 2),
    jewel(62, 14, 6, dress.gem),
  ].join('');
}

const draw: Record<Court, (suit: Suit) => string> = { J: jack, Q: queen, K: king };

/** A half-length portrait in a field 100 wide; the shoulders end at 128. */
export const portrait = (court: Court, suit: Suit) => draw[court](suit);
