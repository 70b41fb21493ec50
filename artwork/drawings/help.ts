/*
 * Builds the SVG texts for the help pages, promotions, referrals, player profile and help centre,
 * and collects them in one map by picture name. Small makers such as equation, promotion and
 * tornCard compose markup from drawings laid out in a 100 by 100 box, which put centres on a point
 * and scales to a size. The pictures are built once, when the module loads, so a helper has to
 * stand above the first constant that calls it. Within a picture, later pieces are painted over
 * earlier ones.
 */
import { jesterHead, sorryJester } from '../cards/jester';
import { glyph } from '../glyph';
import { centred, text } from '../lettering';
import { mark } from '../logo';
import {
  blue,
  body,
  champagne,
  cream,
  glow,
  gold,
  green,
  grey,
  ink,
  night,
  plum,
  red,
  white,
} from '../look';
import { courtCard, hand, playingCard } from '../parts/cards';
import { people, podium } from '../parts/festive';
import * as marks from '../parts/marks';
import { coin, coins, gameCashToken, rupee, wallet } from '../parts/money';
import { headset, person, silhouette } from '../parts/people';
import { confetti, gift, trophy } from '../parts/prizes';
import { bell, bubble, clock, phone, rocket, shield } from '../parts/things';
import { suitSign } from '../suits';
import {
  circle,
  clip,
  dashed,
  down,
  faint,
  hoop,
  line,
  out,
  path,
  put,
  rect,
  svg,
  turned,
} from '../svg';
import { type Drawings, icon, inFolder, scene } from './picture';
import { nothing } from './rewards';

/** What makes the app worth trying, on the first screen. */
const sellingPoint = (mark: string) => icon(marks.tile(plum, mark, 74), 48);

/**
 * Each key here becomes a picture name in the img folder of help. These entries are spread in
 * first, so an entry of the same name written further down in that folder would replace one of
 * them.
 */
const selling = {
  unlimitedGames: sellingPoint(hand('As Kh Qc', { size: 78 })),
  fairplayIcon: sellingPoint(shield(marks.tick(white), green)),
  bestBonus: sellingPoint(gift(red)),
  bestRuvaRozo: sellingPoint(gameCashToken),
  supportIcon: sellingPoint(person({ isWoman: true, shirt: blue, wears: headset, ground: cream })),
  callSupport: sellingPoint(phone(glyph('phone'))),
  withdrawalsIcon: sellingPoint(wallet(night)),
  antiFraud: sellingPoint(shield(glyph('fingerprint-pattern'), blue, 52)),
  multiLanguage: sellingPoint(bubble(blue, glyph('languages'), 50)),
};

/** A lively round picture for an invitation to try a kind of game. */
const promotion = (colours: readonly string[], content: string) =>
  scene(
    190,
    190,
    [
      circle(95, 95, 95, out(...(colours as [string, string]))),
      confetti(190, 180, 24, 41),
      content,
    ].join(''),
  );

/**
 * The middle of the fan lies on x, y, in the coordinates of the 190 by 190 promotion.
 */
const cards = (x: number, y: number, size: number) =>
  put(hand('As Kh Qc Jd', { spread: 17, size: 76 }), x, y, size);

/**
 * From row to row the left end moves in by 5 while the length shrinks by 4. The first line runs
 * from x 8 to 42 and the last from 23 to 45, so the right ends stay nearly level beside the cards.
 */
const speedLines = (colour: string) =>
  [0, 1, 2, 3].map((i) => line(`M${8 + i * 5} ${66 + i * 18}h${34 - i * 4}`, colour, 4)).join('');

/** An equation in pictures: what comes in, less the fee, is what is won. */
const equation = (width: number, height: number, terms: readonly string[], size: number) => {
  // Ten units stay free at either end and the terms share the rest equally. With width 328 and
  // nine terms a step is 34.2. At size 42 a thing reaches 21 from its middle and a sign 13, which
  // just fits one step. This works because things and signs alternate; two things side by side
  // would overlap.
  const step = (width - 20) / terms.length;
  // A term that is exactly one of the three signs is drawn as strokes; anything else is taken as
  // finished markup. The pattern is anchored at both ends, so the many "=" and "-" inside markup
  // do not count. A new sign has to go into both the pattern and the table of strokes, otherwise
  // it comes out blank or as a bare character.
  return svg(
    { width, height },
    [
      rect(0, 0, width, height, 10, '#ffffff14'),
      terms
        .map((term, i) =>
          /^[-+=]$/.test(term)
            ? put(
                line(
                  { '-': 'M26 50h48', '+': 'M26 50h48M50 26v48', '=': 'M26 38h48M26 62h48' }[
                    term
                  ] ?? '',
                  cream,
                  11,
                ),
                10 + step * (i + 0.5),
                height / 2,
                size * 0.62,
              )
            : put(term, 10 + step * (i + 0.5), height / 2, size),
        )
        .join(''),
    ].join(''),
  );
};

/**
 * The coin comes second so that it covers the lower right of the figure. Both stay within the 100
 * box that equation expects of a term.
 */
const player = (colour: string) => put(silhouette(colour), 36, 44, 78) + put(coin(), 74, 72, 46);
const fee = body(circle(50, 47, 44), plum, 5) + put(mark, 50, 48, 54);

/** What each card counts: a table with a row for each kind. */
const cardPoints = (() => {
  // Each content is drawn from its own upper left corner and moved into place later. Cards stand
  // at x 34, 68, 102 and 136. The jester's card is built by hand to match the first column: 19
  // plus half of 30 is 34.
  const rows: readonly (readonly [content: string, points: string])[] = [
    [
      ['As', 'Kh', 'Qs', 'Jh']
        .map((card, i) => put(playingCard(card), 34 + i * 34, 34, 46))
        .join(''),
      '10',
    ],
    [
      ['10d', '7c', '4d', '2c']
        .map((card, i) => put(playingCard(card), 34 + i * 34, 34, 46))
        .join(''),
      '10  7  4  2',
    ],
    [
      `${rect(19, 12, 30, 44, 4, white)}<g transform="translate(21.5 28) scale(.25)">${jesterHead}</g>`,
      '0',
    ],
  ];
  // The heading takes 36 units and the rows start at 38, 108 and 178, so the last ends at 248 of
  // 250; a fourth row needs a taller picture. Row 0 gets no dividing line. Points of up to two
  // characters are set at 26, while the longer list of four values drops to 18 to stay clear of
  // the cards.
  return svg(
    { width: 328, height: 250 },
    [
      rect(0, 0, 328, 250, 10, '#ffffff14'),
      rect(0, 0, 328, 36, 10, '#ffffff22'),
      put(glyph('layers-2', { colour: cream }), 24, 18, 20),
      text('CARD', 40, 23, { size: 13, weight: 700, fill: cream }),
      text('POINTS', 308, 23, { size: 13, weight: 700, fill: cream, anchor: 'end' }),
      rows
        .map(
          ([content, points], i) =>
            `<g transform="translate(0 ${38 + i * 70})">${i ? line('M12 0h304', '#ffffff22', 1) : ''}${content}${text(points, 308, 42, { size: points.length > 2 ? 18 : 26, weight: 800, fill: white, anchor: 'end' })}</g>`,
        )
        .join(''),
    ].join(''),
  );
})();

/** A button of the game table, as the help shows it. */
const tableButton = (words: string, colours: readonly [string, string], fill = white) =>
  svg(
    { width: 66, height: 28 },
    rect(0, 1.5, 66, 26.5, 7, '#00000055') +
      rect(0, 0, 66, 26, 7, down(...colours)) +
      centred(words, 33, 17.5, { size: 12.5, weight: 800, fill, spacing: 0.4 }),
  );

/**
 * The content is not scaled: its coordinates are those of the 64 by 52 tile. The ground is nearly
 * white, so the letters on it are set in ink.
 */
const valueTile = (content: string) =>
  svg({ width: 64, height: 52 }, rect(0, 0, 64, 52, 8, down('#FFFFFF', '#EDE9F4')) + content);

/** A card torn in two: something went wrong. */
const tornCard = (content: string) => {
  // The left part of the card, with its jagged edge running down from 50, 0 to 51, 100.
  const tear = 'M0 0H50L44 18 56 32 43 48 55 62 44 78 51 100H0z';
  // The right part follows the same points along the tear, so the halves fit without gap or
  // overlap before they are moved. Change a point in both paths. The whole content is drawn twice,
  // each time clipped to one half.
  const rest = 'M100 0H50L44 18 56 32 43 48 55 62 44 78 51 100H100z';
  return [
    turned(-9, 40, 90, `<g transform="translate(-5 0)">${clip(path(tear), content)}</g>`),
    turned(9, 60, 90, `<g transform="translate(5 2)">${clip(path(rest), content)}</g>`),
  ].join('');
};

/**
 * The jester is painted last, in front of the torn cards. The clip lies outside his transform and
 * so counts in units of the icon: it rounds the lower corners and cuts off what reaches below y
 * 96.
 */
const lostJester = [
  glow(),
  put(tornCard(playingCard('Ah')), 20, 62, 34, -12),
  put(tornCard(playingCard('Kc')), 80, 62, 34, 12),
  clip(
    path('M0 0h100v82a24 24 0 0 1-24 14H24A24 24 0 0 1 0 82z'),
    `<g transform="translate(24 32) scale(.52)">${sorryJester}</g>`,
  ),
].join('');

const shareButton = (colour: string, name: string) => icon(marks.disc(colour, glyph(name), 54), 40);

/**
 * Exported because the same picture is also offered by the static host, so a change here shows in
 * both places. The bell follows the gift since the two overlap, and it should lie in front.
 */
export const whatsappReminder = scene(
  300,
  160,
  [
    rect(0, 0, 300, 160, 0, down('#8E0F80', '#3F0046')),
    confetti(300, 150, 36, 8),
    put(gift(), 232, 84, 108, 8),
    put(bell(), 262, 36, 44, 14),
  ].join(''),
  2,
);

/**
 * Names carry no extension, because drawingOf strips it before looking here. In index.ts this map
 * is spread last, so a name that it shares with an earlier map, such as one in the img folder of
 * identity, resolves to the drawing given here.
 */
export const help: Drawings = {
  ...inFolder('img', {
    ...Object.fromEntries(Object.entries(selling)),
    'Bg-Confeti': scene(360, 320, confetti(360, 320, 90, 77), 2),
    'game-help-table-form': cardPoints,
    'game-help-points-prize-calculation': equation(
      328,
      98,
      [player('#94CBFF'), '+', player('#F7905E'), '+', player('#78D621'), '-', fee, '=', trophy()],
      42,
    ),
    'game-help-pool-prize-calculation': equation(328, 84, [coins(), '-', fee, '=', trophy()], 54),
    game_help_split_small: tableButton('SPLIT', ['#B4EC51', '#429321']),
    'game_help_drop-button': tableButton('DROP', ['#F5515F', '#9F041B']),
    game_help_entry_fee: valueTile(
      put(coin(), 20, 26, 26) + text('5', 37, 35, { size: 25, weight: 800, fill: ink }),
    ),
    game_help_point_value: valueTile(
      put(rupee(ink, 3), 13, 26.5, 17) + text('0.05', 21, 33, { size: 19, weight: 800, fill: ink }),
    ),
    'pool-61-promotions': promotion(
      ['#F7905EAA', '#F7905E00'],
      cards(95, 92, 132) +
        put(
          body(circle(50, 47, 45), champagne, 5) +
            circle(50, 47, 37, down(red.base, red.dark)) +
            centred('61', 50, 63, { size: 46, weight: 800, fill: white }),
          138,
          140,
          64,
        ),
    ),
    'voroz-ezara-promotions': promotion(
      ['#FFC64AAA', '#FFC64A00'],
      speedLines('#FFE9A3') +
        cards(104, 88, 126) +
        put(body(path('M58 4L18 56h26l-6 40 42-54H52z'), gold, 4), 132, 138, 74),
    ),
    'express-promotion': promotion(
      ['#2FD0BCAA', '#2FD0BC00'],
      speedLines('#BFF5EC') + cards(88, 98, 118) + put(rocket, 138, 88, 112, 32),
    ),
    'error-card': icon(glow() + put(tornCard(courtCard('Q', 'hearts')), 50, 50, 72), 120),
    'broken-king': icon(glow() + put(tornCard(courtCard('K', 'spades')), 50, 50, 72), 120),
    error_joker: icon(lostJester, 288),
    'zero-games': nothing(hand('As Kh Qc', { size: 78 })),
    'cancelled-game': icon(
      glow() + put(hand('As Kh Qc', { size: 78 }), 50, 48, 76) + put(marks.no, 76, 76, 30),
      120,
    ),
    'cards-recent-games': icon(
      put(hand('As Kh', { size: 84 }), 46, 48, 90) + put(clock(), 78, 76, 44),
      48,
    ),
    // Referral
    LeaderBoardUpcoming: icon(glow() + put(podium(), 50, 50, 74) + confetti(100, 40, 10, 6), 140),
    LbDefault: icon(glow() + faint(0.85, put(podium(champagne), 50, 50, 70)), 120),
    // The left belongs to the sum that stands on it; small phones cut both ends off.
    'total-rewards-background': scene(
      412,
      72,
      [
        glow('#B0249F', 330, 20, 80),
        `<g transform="translate(250)">${confetti(162, 72, 14, 19)}</g>`,
        put(gift(), 330, 38, 58, 10),
      ].join(''),
      2,
    ),
    'referral-milestone': svg(
      { width: 24, height: 64 },
      dashed('3 5', line('M12 8v48', '#8E0F80', 2.4)) +
        circle(12, 8, 6, '#2FA32B') +
        circle(12, 32, 5, '#CDA777') +
        put(marks.disc(plum, marks.line24('gift'), 60), 12, 55, 17),
    ),
    'share-reminder': icon(marks.disc(plum, glyph('bell-ring'), 62)),
    'referral-pending': icon(
      marks.disc(
        { light: '#FFD34D', base: '#FFAA00', dark: '' },
        glyph('clock', { colour: '#3D2400' }),
        64,
      ),
    ),
    'referral-locked': icon(marks.disc(grey, glyph('lock'), 58)),
    'whatsapp-reminder-image': whatsappReminder,
    'whatsapp-button': shareButton('#25C15A', 'message-circle'),
    'facebook-button': shareButton('#1F6FE0', 'thumbs-up'),
    'telegram-button': shareButton('#26A5E4', 'send'),
    // Profile and help
    'bg-patterns': scene(
      360,
      150,
      [
        rect(0, 0, 360, 150, 0, down('#6A0C66', '#3A0745')),
        [...Array(6).keys()]
          .flatMap((row) =>
            [...Array(11).keys()].map((column) =>
              suitSign(
                (['spades', 'hearts', 'clubs', 'diamonds'] as const)[(column + row) % 4] ??
                  'spades',
                column * 36 + (row % 2) * 18,
                row * 30 + 4,
                16,
                '#ffffff12',
              ),
            ),
          )
          .join(''),
      ].join(''),
      2,
    ),
    forward_icon: icon(glyph('chevron-right')),
    logout_Icon: icon(glyph('log-out', { colour: cream })),
    edit_icon: icon(glyph('pencil', { colour: cream })),
    camera_icon: icon(marks.disc(champagne, glyph('camera', { colour: '#3A1648' }), 58)),
    FAQ_icon: icon(glyph('message-circle-question-mark', { colour: cream })),
    search_icon: icon(glyph('search')),
    'rng-icon': icon(glyph('dices', { colour: cream })),
    'how-to-play-icon': icon(glyph('book-open', { colour: cream })),
    'faq-fair-play-icon': icon(glyph('scale', { colour: cream })),
    'black-right-arrow': icon(marks.disc('#1A1022', marks.chevron(white, 13), 54)),
    calendar_icon: icon(glyph('calendar-check', { colour: cream })),
    'preference-card': icon(glyph('credit-card', { colour: cream })),
    'language-select': icon(glyph('languages', { colour: cream })),
  }),
  ...inFolder('lobby', {
    referral: svg(
      { width: 110, height: 90 },
      glow('#B0249F', 55, 48, 46) +
        put(people(['#94CBFF', '#F7905E', white]), 55, 40, 84) +
        put(gift(), 55, 66, 46),
    ),
  }),
  ...inFolder('player-profile', {
    'player-profile': icon(
      marks.disc(champagne, glyph('user-round', { colour: '#5C004A', weight: 2.4 }), 62),
    ),
    trophy: icon(trophy(), 40),
    'celebration-icon': icon(glyph('party-popper', { colour: '#E8D3AF' }), 32),
    'games-won-confetti': scene(328, 120, confetti(328, 120, 46, 55), 2),
  }),
  ...inFolder('help-center', {
    'customer-support': icon(
      glow() +
        put(person({ isWoman: true, shirt: blue, wears: headset, ground: cream }), 50, 52, 78) +
        put(bubble(plum, marks.question(white)), 82, 22, 34),
      110,
    ),
    'call-incoming': icon(glyph('phone-incoming', { colour: '#3A1648' })),
    'call-outgoing': icon(glyph('phone-outgoing', { colour: '#3A1648' })),
    'hc-header-bg': scene(
      360,
      320,
      [
        rect(0, 0, 360, 320, 0, down('#78106E', '#52055D', '#3A0745')),
        [40, 90, 140, 190, 240].map((r) => hoop(180, 96, r, '#ffffff12', 1.6)).join(''),
      ].join(''),
      2,
    ),
  }),
};
