import { centred, text } from '../lettering';
import { mark } from '../logo';
import { champagne, plum } from '../look';
import { silhouette } from '../parts/people';
import { greenSeal } from '../parts/prizes';
import { circle, clip, down, frame, line, put, rect, slant, svg, turned } from '../svg';
import type { Drawings } from './picture';

/** Every document that the app shows as an example says so across its whole face. */
const sample = (width: number, height: number, size = Math.min(height / 3.2, width / 5)) =>
  turned(
    -16,
    width / 2,
    height / 2,
    centred('SAMPLE', width / 2, height / 2 + size / 3, {
      size,
      weight: 800,
      fill: '#B0249F38',
      spacing: size / 9,
    }),
  );

interface Page {
  width: number;
  height: number;
  ground: string;
  content: string;
}

/** Documents are drawn in one size and rendered in those that the screens need. */
const document = ({ width, height, ground, content }: Page, shown: number, density = 3) => {
  const scale = shown / width;
  const face = rect(0, 0, width, height, 9);
  return svg(
    { width: shown, height: height * scale, density },
    `<g transform="scale(${scale})">${rect(0, 0, width, height, 9, ground)}${clip(face, content + sample(width, height))}</g>`,
  );
};

const field = (label: string, value: string, x: number, y: number) =>
  text(label, x, y, { size: 8.5, weight: 500, fill: '#6B6285' }) +
  text(value, x, y + 14, { size: 12.5, weight: 700 });

const portrait = (x: number, y: number, width: number) =>
  rect(x, y, width, width * 1.2, 3, '#FFFFFF') +
  clip(
    rect(x, y, width, width * 1.2, 3),
    put(silhouette('#8C82A8'), x + width / 2, y + width * 0.64, width),
  );

const signature = (x: number, y: number) =>
  line(`M${x} ${y}c8-14 12-16 12-6s6-10 10-8 0 10 8 4 10-8 12-2 12 0 20-4`, '#27306E', 1.6);

const pan: Page = {
  width: 328,
  height: 205,
  ground: slant('#D9ECF9', '#F6F0DC', '#CFE6F5'),
  content: [
    rect(0, 0, 328, 38, 0, '#27306E'),
    text('TAX IDENTITY CARD', 16, 25, { size: 14, weight: 700, fill: '#fff', spacing: 0.8 }),
    put(greenSeal, 302, 19, 24),
    field('Name', 'ASHA SAMPLE', 16, 58),
    field('Father\u2019s name', 'RAVI SAMPLE', 16, 92),
    field('Date of birth', '01/01/1990', 16, 126),
    text('ABCPS0000X', 16, 184, { size: 21, weight: 800, spacing: 1.6 }),
    portrait(242, 56, 68),
    signature(240, 172),
    line('M236 180h76', '#8C82A8', 0.8),
  ].join(''),
};

const cheque: Page = {
  width: 328,
  height: 156,
  ground: slant('#E6F3E8', '#F8F6E6', '#DDEFE6'),
  content: [
    text('EXAMPLE BANK', 14, 24, { size: 14, weight: 800, fill: '#0E5A52' }),
    text('IFSC EXMP0000000', 14, 36, { size: 8, weight: 600, fill: '#5A7C75' }),
    text('DATE  01 01 2030', 314, 24, { size: 9, anchor: 'end' }),
    text('Pay', 14, 58, { size: 10 }),
    line('M36 59h278M14 78h210', '#8FB5AB', 0.9),
    rect(236, 66, 78, 20, 3, '#ffffff'),
    text('A/C No.', 14, 102, { size: 9 }),
    rect(50, 90, 130, 18, 3, '#ffffff'),
    text('000011112222', 56, 103.5, { size: 12, weight: 700, spacing: 0.8 }),
    text('ASHA SAMPLE', 314, 112, { size: 9, anchor: 'end' }),
    centred('000000  000000000  00', 164, 144, { size: 10, weight: 500, spacing: 2 }),
    turned(
      -10,
      176,
      62,
      line('M76 46h200M76 76h200', '#DB192C', 1.6) +
        centred('CANCELLED', 176, 70, { size: 26, weight: 800, fill: '#DB192C', spacing: 3 }),
    ),
  ].join(''),
};

const rows = (from: number, count: number, columns: readonly number[], right: number) =>
  [...Array(count).keys()]
    .map((i) => {
      const y = from + i * 15;
      return (
        line(`M12 ${y + 5}H${right}`, '#D8D2E4', 0.7) +
        columns
          .map((x, c) => rect(x, y - 4, c === 1 ? 56 - (i % 3) * 10 : 26, 4.5, 2, '#A79FBD'))
          .join('')
      );
    })
    .join('');

const statement: Page = {
  width: 180,
  height: 240,
  ground: '#FFFFFF',
  content: [
    rect(0, 0, 180, 34, 0, '#0E5A52'),
    text('EXAMPLE BANK', 12, 22, { size: 13, weight: 800, fill: '#fff' }),
    text('Account statement', 12, 50, { size: 10.5, weight: 700 }),
    text('ASHA SAMPLE', 12, 63, { size: 8.5 }),
    text('A/C 000011112222', 12, 74, { size: 8.5 }),
    rect(12, 84, 156, 13, 2, '#E3DEEE'),
    rows(110, 9, [14, 48, 138], 168),
  ].join(''),
};

const passbook: Page = {
  width: 240,
  height: 165,
  ground: '#FFFDF5',
  content: [
    rect(0, 0, 240, 32, 0, '#A52C14'),
    text('EXAMPLE BANK  PASSBOOK', 12, 21, { size: 12, weight: 800, fill: '#fff' }),
    portrait(186, 44, 42),
    field('Name', 'ASHA SAMPLE', 12, 50),
    field('Account number', '000011112222', 12, 82),
    field('IFSC', 'EXMP0000000', 12, 114),
    field('Branch', 'SAMPLE ROAD', 118, 114),
    line('M12 148h216', '#D9C9B8', 1),
  ].join(''),
};

const voter = (content: string): Page => ({
  width: 150,
  height: 240,
  ground: slant('#F4F0FF', '#FDF7E8', '#E8F2FF'),
  content: [
    rect(0, 0, 150, 34, 0, '#5A3C99'),
    centred('VOTER CARD', 75, 22, { size: 13, weight: 800, fill: '#fff', spacing: 0.8 }),
    content,
  ].join(''),
});

const voterFront = voter(
  [
    portrait(43, 62, 64),
    centred('XYZ0000000', 75, 53, { size: 12, weight: 800 }),
    field('Name', 'ASHA SAMPLE', 14, 158),
    field('Father\u2019s name', 'RAVI SAMPLE', 14, 192),
  ].join(''),
);
const voterBack = voter(
  [
    field('Sex', 'FEMALE', 14, 52),
    field('Date of birth', '01/01/1990', 70, 52),
    field('Address', '1 SAMPLE ROAD', 14, 88),
    text('EXAMPLE NAGAR 000000', 14, 117, { size: 10.5, weight: 700 }),
    line('M14 130h122', '#B9AFD3', 0.8),
    [0, 1, 2].map((i) => rect(14, 142 + i * 11, 118 - i * 22, 4.5, 2, '#B9AFD3')).join(''),
    signature(72, 208),
    text('Signature', 136, 222, { size: 8, anchor: 'end', weight: 500 }),
  ].join(''),
);

/** A page of 413.5 by 584.75, as wide as a phone's text. */
export function certificate(density: number): string {
  const [width, height] = [413.5, 584.75];
  const centre = width / 2;
  const paragraph = [
    'This page stands where the operator shows the report of an',
    'independent laboratory. The report confirms that cards are',
    'shuffled by a random number generator whose results',
    'nobody can foresee or change.',
  ];
  return svg(
    { width, height, density },
    [
      rect(0, 0, width, height, 0, '#FFFDF8'),
      frame(16, 16, width - 32, height - 32, 8, '#CDA777', 3),
      frame(23, 23, width - 46, height - 46, 5, '#CDA777', 0.8),
      circle(centre, 92, 36, down(plum.light, plum.dark)),
      put(mark, centre, 92, 46),
      centred('CERTIFICATE', centre, 176, { size: 34, weight: 800, fill: '#5C004A', spacing: 4 }),
      centred('Random number generator', centre, 202, { size: 17, weight: 600, fill: '#8F6536' }),
      line(`M${centre - 60} 222h120`, champagne.base, 1.6),
      paragraph
        .map((words, i) => centred(words, centre, 262 + i * 21, { size: 13.5, weight: 500 }))
        .join(''),
      [
        ['Product', 'Velquaron Rummy'],
        ['Testing lab', '[Name]'],
        ['Certificate number', '[Number]'],
        ['Valid until', '[Date]'],
      ]
        .map(([label = '', value = ''], i) => {
          const y = 376 + i * 28;
          return `${text(label, 70, y, { size: 13, weight: 500, fill: '#6B6285' })}${text(value, width - 70, y, { size: 13, weight: 700, anchor: 'end' })}${line(`M70 ${y + 9}H${width - 70}`, '#E6DCCB', 1)}`;
        })
        .join(''),
      sample(width, height, 84),
    ].join(''),
  );
}

export const documents: Drawings = {
  'img/sample-pan': document(pan, 96),
  'img/sample-pan-large': document(pan, 328),
  'img/sample-cancelled-cheque': document(cheque, 96),
  'img/sample-cancelled-cheque-large': document(cheque, 328),
  'img/sample-account-statement': document(statement, 180),
  'img/sample-passbook': document(passbook, 240),
  'img/sample-voterId-front': document(voterFront, 150),
  'img/sample-voterId-back': document(voterBack, 150),
  'img/RNG-Certificate': certificate(2),
};
