import { jesterHead } from '../cards/jester';
import { glyph } from '../glyph';
import { centred } from '../lettering';
import { logo } from '../logo';
import { body, champagne, cream, gold, ink, red, white } from '../look';
import { cardBack, fan, hand } from '../parts/cards';
import { glint } from '../parts/festive';
import * as marks from '../parts/marks';
import { extraCashToken, freeCashToken, gem } from '../parts/money';
import { portrait } from '../parts/people';
import { confetti, crown, trophy } from '../parts/prizes';
import { padlock } from '../parts/things';
import {
  circle,
  clip,
  dashed,
  down,
  faint,
  frame,
  hoop,
  line,
  path,
  put,
  rect,
  svg,
  turned,
} from '../svg';
import { certificate } from './documents';
import { gameTable, room } from './gameTable';
import { type Drawings, icon, inFolder, scene } from './picture';

const glyphs = (names: Record<string, string>, colour = white): Drawings =>
  Object.fromEntries(
    Object.entries(names).map(([name, it]) => [name, icon(glyph(it, { colour }))]),
  );

const battery = (inside: string) =>
  frame(8, 30, 74, 40, 9, white, 7) + rect(85, 42, 8, 16, 3, white) + inside;

/** Bars that rise with the quality of the connection. */
const signal = (bars: number, colour: string) =>
  [0, 1, 2, 3]
    .map((i) => rect(11 + i * 21, 66 - i * 17, 15, 22 + i * 17, 4, i < bars ? colour : '#ffffff40'))
    .join('');

const wide = (content: string) => svg({ width: 28, height: 20 }, put(content, 14, 10, 25));

const barred = (name: string) => glyph(name, { colour: '#9C94AD' });

const dealerButton = [
  body(circle(50, 47, 45), champagne, 5),
  circle(50, 47, 35, '#FFFFFF'),
  centred('D', 50, 67, { size: 56, weight: 800, fill: '#5C004A' }),
].join('');

export const addTable = [
  circle(50, 50, 48, down('#FBEFD9', '#CDA777')),
  circle(50, 50, 42, down('#78006B', '#3F0039')),
  line('M50 28v44M28 50h44', cream, 11),
].join('');

const branch = [...Array(7).keys()]
  .map((i) => {
    const y = 52 - i * 7;
    const x = 34 - Math.sin((i / 6) * 2.6) * 20;
    const leaf = (angle: number) =>
      `<g transform="translate(${x} ${y}) rotate(${angle})">${path('M0 0C5-5 14-5 19 0 14 5 5 5 0 0z', down('#FFE9A3', '#C98A1E'))}</g>`;
    return leaf(-150 + i * 12) + leaf(-60 + i * 8);
  })
  .join('');

/** What stands behind a winner, 260 by 60: laurels left and right of an open middle. */
export const laurels = `<g transform="translate(16 11) scale(0.86)">${branch}</g><g transform="translate(244 11) scale(-0.86 0.86)">${branch}</g>`;

const ribbonTag = (text: string) =>
  [
    path('M2 3h38l-6 7 6 7H2z', down('#FFE9A3', '#FFB92E', '#E08A0B')),
    centred(text, 17.5, 14, { size: 11, weight: 800, fill: '#5C004A' }),
  ].join('');

/** The light that marks the player's own table in the switcher. */
export const selectedTable = [
  rect(1, 1, 82, 54, 12, down('#FFE84C', '#FFAA00')),
  rect(3, 3, 78, 50, 10, down('#5CCB9B', '#14785A')),
  clip(rect(3, 3, 78, 50, 10), put(fan([cardBack, cardBack], { spread: 16 }), 42, 34, 54)),
].join('');

const share = (fill: string, content: string) => icon(circle(50, 50, 48, fill) + content, 32);

export const gamePlay = inFolder('sdk/images/gamePlay', {
  gameTable: svg({ ...room, density: 2.5 }, gameTable),
  selectedTableBackground: svg({ width: 84, height: 56 }, selectedTable),
  dealer: icon(dealerButton),
  addTable: icon(addTable, 40),
  host: icon(crown()),
  inviteIcon: icon(
    circle(50, 50, 45, '#ffffff1f') +
      dashed('11 7', hoop(50, 50, 45, cream, 5)) +
      line('M50 32v36M32 50h36', cream, 9),
    40,
  ),
  joker: icon(`<g transform="translate(18 30) scale(.64)">${jesterHead}</g>`),
  // No larger than a letter on the screen.
  deckHistory: scene(18, 30, rect(6, 3, 11, 18, 2.5, '#ffffff80') + rect(1, 9, 11, 18, 2.5, white)),
  gameHistory: scene(
    40,
    36,
    put(hand('Ks Ah', { spread: 18, size: 78 }), 18, 17, 36) +
      put(marks.disc(champagne, line('M50 26v26l17 10', ink, 11), 84), 30, 26, 17),
  ),
  ...glyphs({
    home: 'house',
    info: 'info',
    settings: 'settings',
    hamburger: 'menu',
    copyTextIcon: 'copy',
    'video-on': 'video',
    'audio-on': 'mic',
    arrowUp: 'arrow-up',
  }),
  // Fills the pale circle of a seat.
  profile: icon(put(portrait('#7A4A8C'), 50, 58, 100)),
  // The menu shows this one turned half round.
  leave: icon(turned(180, 50, 50, glyph('log-out'))),
  'video-off': icon(glyph('video-off', { colour: '#FF6B74' })),
  'audio-off': icon(glyph('mic-off', { colour: '#FF6B74' })),
  'video-disabled': icon(barred('video-off')),
  'audio-disabled': icon(barred('mic-off')),
  swap: icon(glyph('arrow-left-right', { colour: '#2B1400', weight: 2.4 })),
  close: icon(marks.cross(white)),
  CloseBlack: icon(marks.cross('#222B45')),
  modalClose: icon(marks.cross(white), 36),
  settingsTick: icon(marks.tick('#2FA32B', 15)),
  settingsCross: icon(marks.cross('#DB192C', 15)),
  greenTick: icon(marks.yes),
  bigGreenTick: icon(marks.yes, 48),
  redCross: icon(marks.no),
  correct: icon(marks.yes),
  incorrect: icon(marks.no),
  tips: icon(marks.disc(gold, glyph('lightbulb', { colour: '#3D2400', weight: 2.3 }), 66)),
  sparkles: icon(
    glint(40, 58, 84, gold.base) + glint(80, 24, 42, gold.base) + glint(14, 16, 26, gold.base),
  ),
  informationTransparent: icon(marks.ring(white, marks.letterI(white))),
  rejoin_info_icon: icon(marks.ring(cream, marks.letterI(cream))),
  batteryCharging: wide(
    battery(rect(16, 38, 58, 24, 3, '#78D621') + put(marks.bolt(white), 45, 50, 34)),
  ),
  batteryLow: wide(battery(rect(16, 38, 16, 24, 3, red.base))),
  batteryChargingTooltip: icon(glyph('battery-charging', { colour: '#222B45' })),
  batteryLowTooltip: icon(glyph('battery-low', { colour: '#222B45' })),
  internetHigh: wide(signal(4, '#78D621')),
  internetMedium: wide(signal(3, '#FFB92E')),
  internetLow: wide(signal(1, '#FB5263')),
  prize: icon(trophy()),
  tournamentPrizeIcon: icon(trophy(), 40),
  coins: icon(extraCashToken, 32),
  coinsFC: icon(freeCashToken, 32),
  dezuvOved: icon(gem, 32),
  lockYellow: icon(padlock()),
  'add-cash-icon': icon(marks.disc('#3A1648', line('M50 18v64M18 50h64', cream, 15), 72)),
  logo: svg({ width: 171, height: 32 }, logo),
  'won-bg': scene(260, 60, faint(0.9, confetti(260, 60, 34, 11)) + laurels),
  'won-tag': svg({ width: 42, height: 20 }, ribbonTag('WON')),
  'rng-hyperlink': svg(
    { width: 86.4, height: 15 },
    frame(0.5, 0.5, 85.4, 14, 7, cream, 0.8) +
      put(marks.yes, 8, 7.5, 9.5) +
      centred('RNG CERTIFIED', 48, 10.6, { size: 8.6, weight: 600, fill: cream }),
  ),
  'RNG-Certificate': certificate(1.5),
  'socialIcons/instagram': share('#D62976', put(glyph('camera'), 50, 50, 56)),
  'socialIcons/share': share('#5C2A66', put(glyph('share-2'), 48, 50, 54)),
  'socialIcons/telegram': share('#26A5E4', put(glyph('send'), 47, 52, 54)),
  'socialIcons/whatsapp': share('#25C15A', put(glyph('message-circle'), 50, 50, 58)),
});
