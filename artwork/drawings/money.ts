/*
 * Builds the pictures for payments, wallets, scratch cards and withdrawals as strings of SVG and
 * gathers them in one record keyed by file path. Small builders set the size, ground and layout,
 * and the things placed on them come mainly from the parts modules. Content for icon is laid out
 * in a field of 100 by 100 and content for scratch in one of 160 by 160, whatever the size of the
 * finished picture. Shapes are joined from back to front, so moving a piece within a string
 * changes what covers it. The record is built once, when the module loads; rewards.ts also borrows
 * paleFace from here.
 */
import { glyph } from '../glyph';
import { centred, text } from '../lettering';
import { appIcon, mark } from '../logo';
import { blue, champagne, cream, glow, gold, green, grey, night, plum, red, white } from '../look';
import { glint, shining } from '../parts/festive';
import * as marks from '../parts/marks';
import {
  bonusToken,
  coin,
  coins,
  extraCashToken,
  gem,
  note,
  paymentCard,
  sheet,
  star,
  ticket,
  wallet,
} from '../parts/money';
import { person } from '../parts/people';
import { confetti, gift, rays } from '../parts/prizes';
import { bank, calendar, clock, hourglass, padlock, phone, shield } from '../parts/things';
import { circle, clip, cutOut, down, faint, frame, hoop, out, path, put, rect, svg } from '../svg';
import { type Drawings, icon, inFolder, scene } from './picture';

/**
 * The stroke lies half outside the rectangle, so the plate reaches from 1.75 to 98.25 and its
 * border stays inside the 100 unit field. Widening the stroke beyond 6 would push the border over
 * the edge.
 */
const plate = (ground: string) =>
  `<rect x="3" y="3" width="94" height="94" rx="24" fill="${ground}" stroke="#D5D2E0" stroke-width="2.5"/>`;

/**
 * Returns the lettering without a plate, so that namePlate can lay it on one and cutNamePlate can
 * cut it out of one. The longest word sets one size for all the words, capped at 40: five letters
 * give 145 / 5 = 29, while three would give 48.3 and are held at 40. The lines are spread evenly
 * about the middle, with 0.34 of the size added because y is a baseline. One word of size 29 sits
 * at 59.86; two lines, five letters the longest, sit at about 44.6 and 75.1. An empty list gives
 * an empty string.
 */
function plateName(words: readonly string[], ink: string): string {
  const longest = Math.max(...words.map((word) => word.length));
  const size = Math.min(40, 145 / longest);
  const baseline = (i: number) => 50 + size * 0.34 + (i - (words.length - 1) / 2) * size * 1.05;
  return words
    .map((word, i) => centred(word, 50, baseline(i), { size, weight: 700, fill: ink }))
    .join('');
}

/** Another company's service: its name in plain type on a plain plate. */
export const namePlate = (words: readonly string[], size = 40, ink = '#222B45', ground = white) =>
  icon(plate(ground) + plateName(words, ink), size);

/**
 * The look of a plate that can't be chosen at the moment. The size of 40 is repeated here only
 * because it comes before the colours in namePlate's parameters; change both together, or the grey
 * plate will no longer match the coloured one.
 */
export const greyNamePlate = (words: readonly string[]) =>
  namePlate(words, 40, '#9A9AA8', '#E4E4EA');

/** The name is cut out of the plate, so that it can still be read in a silhouette. */
const cutNamePlate = (words: readonly string[]) =>
  icon(cutOut(plateName(words, '#000000'), plate(white)), 40);

/** A scratch card 160 or 260 units wide: the silver cover that the finger rubs away. */
const cover = (content: string, ground = ['#F4F4FA', '#BFC3D6', '#9CA1B9']) =>
  [
    rect(0, 0, 160, 160, 16, down(...ground)),
    clip(
      rect(0, 0, 160, 160, 16),
      [...Array(5).keys()]
        .flatMap((row) =>
          [...Array(5).keys()].map((column) =>
            put(
              faint(0.2, put(mark, 50, 50, 100)),
              16 + column * 34 + (row % 2) * 17,
              14 + row * 34,
              17,
            ),
          ),
        )
        .join(''),
    ),
    content,
  ].join('');

/**
 * Content is placed in units of 160 whatever the size, and the group scales it together with the
 * cover. At 260 the factor is 1.625, so a padlock put at 80, 70 lands at 130, 113.75. When no
 * ground is given, undefined is passed on and cover falls back to its silver default. The content
 * is drawn after the pattern of marks and so stays on top. In that pattern every second row is
 * shifted by 17, half a column; its last mark is centred at 16 + 136 + 17 = 169, beyond the card,
 * which is why the pattern is clipped.
 */
export const scratch = (content: string, size = 160, density = 3, ground?: string[]) =>
  svg(
    { width: size, height: size, density },
    `<g transform="scale(${size / 160})">${cover(content, ground)}</g>`,
  );

/** The face under the cover: pale, since words and amounts are set over it. */
export const paleFace = (colour: string, thing: string) =>
  scene(
    160,
    160,
    [
      rect(0, 0, 160, 160, 16, down('#FFFFFF', colour)),
      clip(
        rect(0, 0, 160, 160, 16),
        faint(0.5, rays(160, 160, `${colour}88`, 14)) +
          faint(0.28, put(thing, 132, 36, 66, 14) + put(thing, 20, 132, 44, -16)),
      ),
    ].join(''),
    2,
  );

/** What has been won, large, on white. The amount stands over the uppermost part. */
const won = (thing: string, glow: string) =>
  icon(
    [
      circle(50, 50, 50, out(`${glow}88`, `${glow}00`)),
      `<g transform="translate(0 18)">${confetti(100, 74, 14, 9, ['#FFB92E', '#FB5263', '#2FA32B', '#42AAFF', '#B0249F'])}</g>`,
      put(thing, 50, 50, 70),
    ].join(''),
    140,
  );

/** A step of a payment app, as a phone would show it, with the place to touch marked. */
const appStep = (name: string, rows: readonly string[], marked: number) =>
  svg(
    { width: 120, height: 150, density: 2 },
    [
      rect(0, 0, 120, 150, 10, white),
      clip(rect(0, 0, 120, 150, 10), rect(0, 0, 120, 26, 0, '#222B45')),
      text(name, 10, 17.5, { size: 11, weight: 700, fill: white }),
      rows
        .map((row, i) => {
          // The rows start below the 26 unit title bar, each 21 high with a gap of 6. Four rows
          // begin at 36, 63, 90 and 117, and the last ends at 138 of 150. A fifth would run to
          // 165, past the bottom, so four is the limit at this spacing.
          const y = 36 + i * 27;
          // The index counts from 0. The pointer is placed outside this loop from the same number,
          // at 60 + marked * 27, so it stays 24 below the top of its row; a change to the row step
          // of 27 has to be made in both places. An index with no row would highlight nothing, yet
          // the pointer would still be drawn.
          const isMarked = i === marked;
          // The background comes first, or it would hide the border, dot and words. The dot is
          // centred at half the row's height, 10.5, while the text's 14 is a baseline and
          // therefore lies lower. An unmarked row puts an empty string in place of the border,
          // which adds nothing when joined.
          return [
            rect(8, y, 104, 21, 5, isMarked ? '#FFF1C9' : '#F1EFF7'),
            isMarked ? frame(8, y, 104, 21, 5, '#FFAA00', 1.8) : '',
            circle(19, y + 10.5, 5, isMarked ? '#FFAA00' : '#C9C3DA'),
            text(row, 29, y + 14, { size: 9, weight: isMarked ? 700 : 500 }),
          ].join('');
        })
        .join(''),
      put(glyph('pointer', { colour: '#222B45', fill: white }), 103, 60 + marked * 27, 20),
    ].join(''),
  );

/**
 * The keys are file names without their ending, and inFolder puts 'img/' before them, so renaming
 * a key changes the path of the picture. The first part of the record in rewards.ts uses the same
 * folder, so a name must not occur in both. Colours handed to won and paleFace need the six-digit
 * form, because two more digits for opacity are appended: '#FFE08A' becomes '#FFE08A88'. The last
 * number given to appStep is the row to touch: 2 marks the third row, which starts at y = 90, with
 * the pointer at 114.
 */
export const money: Drawings = inFolder('img', {
  'thumbs-up': icon(glyph('thumbs-up', { colour: cream })),
  'thumbs-up-white': icon(glyph('thumbs-up')),
  'thumbs-up-blue': icon(glyph('thumbs-up', { colour: '#1F7AE8' })),
  wallet: icon(wallet(), 32),
  support: icon(glyph('headphones', { colour: cream }), 32),
  'scratch-now': scratch(
    rect(22, 58, 116, 44, 22, down('#A3219A', '#5C004A')) +
      text('SCRATCH NOW', 80, 85.5, {
        size: 14.5,
        weight: 800,
        fill: white,
        anchor: 'middle',
        spacing: 0.3,
      }) +
      glint(136, 30, 26) +
      glint(24, 128, 18),
    160,
    3,
    ['#FFF4D6', '#F2C667', '#C98A1E'],
  ),
  'scratch-card': scratch(put(padlock(), 80, 70, 62), 260, 2),
  'scratchcard-you-missed': scratch(
    put(hourglass(0.98), 80, 62, 56) +
      text('You missed it', 80, 118, { size: 16, weight: 700, fill: '#3A3F57', anchor: 'middle' }),
    260,
    2,
    ['#E9E9EF', '#C9CBD6', '#AEB1C0'],
  ),
  'scratch-card-lock': svg({ width: 30, height: 40 }, put(padlock(), 15, 20, 38)),
  'illustration-bonus': paleFace('#EBD4FF', bonusToken),
  'illustration-ec': paleFace('#FFE9BE', extraCashToken),
  'illustration-ticket': paleFace('#D5F3DC', ticket(green)),
  'illustration-bonus-big': won(gift(), '#E9B8FF'),
  'illustration-ec-big': won(coins(), '#FFE08A'),
  'illustration-ticket-big': won(ticket(), '#BDF0C8'),
  'illustration-error-big': icon(
    circle(50, 50, 48, out('#FFD3D6', '#FFD3D600')) + put(marks.triangle(gold), 50, 48, 62),
    140,
  ),
  'illustration-no-reward-big': icon(
    circle(50, 50, 48, out('#DDE1F0', '#DDE1F000')) +
      put(
        path('M14 40l36-14 36 14v34L50 90 14 74z', down('#C9B8E0', '#8E7DB0')) +
          path('M14 40l36 14 36-14-36-14z', '#5B4A77') +
          path('M50 54v36l36-16V40z', '#6F5C92'),
        50,
        50,
        74,
      ) +
      glint(28, 22, 10, '#B9AFD3') +
      glint(72, 18, 14, '#B9AFD3'),
    140,
  ),
  'unlock-daily-reward-pack': icon(calendar(put(star(gold.base), 50, 63, 36)), 32),
  'card-tokenization': icon(
    put(paymentCard(), 46, 50, 84) + put(shield(marks.tick(white), green), 76, 70, 48),
    64,
  ),
  addCashDropOffer: icon(shining(gift(plum)), 96),
  'hour-glass-partial': icon(hourglass(), 32),
  'confetti-small': scene(60, 24, confetti(60, 24, 18, 13)),
  'payment-offer': icon(marks.disc(green, marks.line24('badge-percent'), 68)),
  'empty-card-list': icon(
    glow() +
      put(faint(0.9, paymentCard(grey)), 50, 50, 74) +
      put(marks.disc(plum, marks.line24('plus')), 78, 72, 28),
    120,
  ),
  card: icon(paymentCard(), 32),
  'cvv-help': scene(
    160,
    100,
    rect(0, 0, 160, 100, 10, down(champagne.light, champagne.base)) +
      rect(0, 16, 160, 20, 0, '#2B1B33') +
      rect(12, 50, 96, 18, 3, white) +
      text('123', 122, 65, { size: 17, weight: 700, fill: '#222B45' }) +
      `<ellipse cx="136" cy="59" rx="21" ry="14" fill="none" stroke="${red.base}" stroke-width="3"/>`,
  ),
  'card-default': icon(paymentCard(plum), 32),
  shield: icon(shield(marks.tick(white)), 40),
  'cyber-fraud-user': icon(
    put(person({ shirt: blue, ground: '#E8D3AF' }), 46, 48, 88) +
      put(shield(marks.exclamation(white), red), 80, 76, 44),
    110,
  ),
  'doc-bank': icon(bank(), 56),
  'doc-verified': icon(sheet() + put(marks.yes, 72, 74, 40), 56),
  'doc-select': icon(sheet() + put(marks.goldTick, 72, 74, 40), 56),
  'doc-paytm-1': appStep('Paytm', ['My Paytm', 'Balance & History', 'Offers', 'Settings'], 1),
  'doc-paytm-2': appStep(
    'Paytm',
    ['Electricity bill', 'Grocery shop', 'Velquaron', 'Mobile bill'],
    2,
  ),
  'doc-paytm-3': appStep('E-mail', ['Your message', 'Screenshot 1', 'Screenshot 2', 'Send'], 3),
  'doc-phonepe-1': appStep('PhonePe', ['Home', 'Stores', 'Insurance', 'History'], 3),
  'doc-phonepe-2': appStep(
    'PhonePe',
    ['Grocery shop', 'Velquaron', 'Mobile bill', 'Electricity bill'],
    1,
  ),
  'doc-phonepe-3': appStep('E-mail', ['Your message', 'Screenshot 1', 'Screenshot 2', 'Send'], 3),
  'arrow-down-yellow': icon(glyph('arrow-down', { colour: '#FFB92E', weight: 2.6 })),
  'edit-icon-white': icon(glyph('pencil')),
  'save-card-icon-white': icon(glyph('credit-card')),
  'shield-icon-white': icon(glyph('shield-check')),
  'wallet-paytm': namePlate(['Paytm']),
  'wallet-paytm-disabled': greyNamePlate(['Paytm']),
  'paytm-wallet': cutNamePlate(['Paytm']),
  phonepe: namePlate(['Phone', 'Pe']),
  'bhim-upi': namePlate(['UPI']),
  png: icon(
    marks.tile(
      blue,
      text('UPI', 50, 68, { size: 50, weight: 800, fill: white, anchor: 'middle' }),
      76,
    ),
    32,
  ),
  IMPS: icon(marks.tile(champagne, glyph('landmark', { colour: '#3A1648' })), 32),
  'downtime-icon': icon(
    put(
      phone(text('UPI', 50, 64, { size: 44, weight: 800, fill: white, anchor: 'middle' })),
      44,
      50,
      94,
    ) + put(clock(), 72, 72, 48),
    72,
  ),
  'blue-empty-circle': icon(hoop(50, 50, 43, '#1F7AE8', 9)),
  'blue-selected-circle': icon(
    `<circle cx="50" cy="50" r="43" fill="none" stroke="#1F7AE8" stroke-width="9"/>${circle(50, 50, 24, '#1F7AE8')}`,
  ),
  'right-arrow-rounded-white': icon(marks.disc('#ffffff2b', marks.chevron(white, 13), 54)),
  'withdrawal-wallet-coins': icon(
    wallet(plum, put(coin(), 30, 24, 40) + put(coin(), 60, 20, 40)),
    48,
  ),
  Calander: icon(glyph('calendar-days', { colour: cream })),
  Path: icon(glyph('chevron-down')),
  leftArrow: icon(glyph('arrow-left')),
  'right-arrow-grey': icon(glyph('chevron-right', { colour: '#7D84A0' })),
  'up-arrow': icon(glyph('chevron-up')),
  downArrow: icon(glyph('chevron-down')),
  'vq-app-icon': icon(appIcon, 48),
  AlertForYellowBG: icon(glyph('circle-alert', { colour: '#3D2400' })),
  forwardIconForYellowBG: icon(glyph('chevron-right', { colour: '#3D2400' })),
  'duveraredu-wallet': icon(wallet(night, put(gem, 34, 22, 40) + put(gem, 62, 20, 34)), 48),
  timer: icon(glyph('clock')),
  'timer-grey': icon(glyph('clock', { colour: '#7D84A0' })),
  'withdrawal-balance': icon(
    put(wallet(plum, put(note(), 50, 26, 74, -6)), 48, 54, 88) +
      put(marks.disc(green, marks.line24('arrow-up')), 80, 24, 32),
    80,
  ),
  'zero-withdrawals': icon(
    glow() +
      put(wallet(grey, ''), 50, 48, 74) +
      put(marks.disc(plum, marks.line24('arrow-up-right')), 80, 74, 30),
    120,
  ),
  'zero-addcash': icon(
    glow() +
      put(wallet(grey, ''), 50, 48, 74) +
      put(marks.disc(plum, marks.line24('plus')), 80, 74, 30),
    120,
  ),
  'withdrawal-inprogress': icon(
    marks.disc(
      { light: '#FFD34D', base: '#FFAA00', dark: '' },
      glyph('clock', { colour: '#3D2400' }),
      64,
    ),
    32,
  ),
  'inprogress-spinner': icon(glyph('loader-circle', { colour: '#FFB92E', weight: 2.6 }), 32),
  'in-progress': icon(glyph('hourglass', { colour: '#FFB92E' })),
  'withdrawal-gold': icon(glyph('banknote-arrow-up', { colour: cream }), 32),
  'lightening-black': icon(marks.bolt('#1A1022')),
  'lightening-purple': icon(marks.bolt('#78006B')),
  'lightening-yellow': icon(marks.bolt('#FFD23C')),
  'question-mark-gold-hollow': icon(marks.ring(cream, marks.question(cream))),
  'question-mark-gold': icon(marks.disc(champagne, marks.question('#3A1648')), 32),
  'cross-red-bg': icon(marks.no, 32),
});
