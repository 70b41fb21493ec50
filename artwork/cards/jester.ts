import { circle, down, ellipse, line, path } from '../svg';

const plum = '#8A1280';
const teal = '#0E8F86';
const gold = '#F2B53C';
const skin = '#E6A877';
const ink = '#23161C';

const bell = (x: number, y: number, size = 6) =>
  circle(x, y, size, down('#FFE59A', gold, '#B9771A')) +
  line(`M${x - size * 0.6} ${y + size * 0.35}h${size * 1.2}`, '#8A5512', 1.4);

const grin = [
  line('M32 46.5q6-5 12 0M68 46.5q-6-5-12 0', ink, 2.4),
  path('M35 65q15 7 30 0-2 13-15 13T35 65z', '#8C1F2F'),
  path('M37.5 66.5q12.5 5 25 0-.5 4-2 5.5-10.5 3-21 0-1.5-1.5-2-5.5z', '#fff'),
].join('');

const dismay = [
  line('M32 45l12-4M68 45l-12-4', ink, 2.6),
  line('M40 74q10-9 20 0', '#8C1F2F', 3.4),
].join('');

/** A cap of three points over a face. It hangs in a field as wide as the courts' portraits. */
const head = (mood: string) =>
  [
    path(
      'M50 2C40-24 18-30 2-10-6 2-6 16-2 26 4 12 14 8 20 22l6 22h48l6-22c6-14 16-10 22 4 4-10 4-24-4-36C82-30 60-24 50 2z',
      plum,
    ),
    path('M50 2C40-24 18-30 2-10-6 2-6 16-2 26 4 12 14 8 20 22l6 22h24z', teal),
    path('M50-34C36-16 32 12 34 44h32c2-32-2-60-16-78z', down('#FFD86B', gold)),
    bell(-2, 30),
    bell(102, 30),
    bell(50, -37),
    path('M28 42c0 26 9 41 22 41s22-15 22-41c0-12-44-12-44 0z', down(skin, skin, '#DD9B69')),
    [27, 73].map((x) => ellipse(x, 54, 3.6, 6, skin)).join(''),
    path('M23 46C34 35 66 35 77 46V35C64 25 36 25 23 35z', '#FFF4D6'),
    [33, 42, 50, 58, 67]
      .map((x, i) => path(`M${x} ${[37.5, 34, 33, 34, 37.5][i]}l3 4-3 4-3-4z`, i % 2 ? teal : plum))
      .join(''),
    [39, 61]
      .map(
        (x) =>
          ellipse(x, 53, 4.6, 3.8, '#fff') +
          circle(x, 53, 2.8, ink) +
          circle(x + 1, 52, 0.9, '#fff'),
      )
      .join(''),
    line('M50 54c-1 4-3 6-3 8 1 2 5 2 6 0', '#CC8656', 1.8),
    mood,
    [35, 65].map((x) => circle(x, 63, 4, '#F0605A66')).join(''),
  ].join('');

export const jesterHead = head(grin);

const bust = (mood: string) =>
  [
    path('M-14 150C-14 112 6 95 36 88h28c30 7 50 24 50 62z', plum),
    path('M-14 150C-14 112 6 95 36 88h14v62z', teal),
    path('M41 70h18v22H41z', '#CC8656'),
    // Ruff
    path('M18 96l10 16 9-12 13 16 13-16 9 12 10-16c-12-12-52-12-64 0z', '#FFF4D6'),
    [28, 50, 72].map((x, i) => bell(x, i === 1 ? 119 : 114, 4.6)).join(''),
    head(mood),
  ].join('');

export const jester = bust(grin);
export const sorryJester = bust(dismay);
