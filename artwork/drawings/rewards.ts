/*
 * Builds the pictures for quests, leaderboards, the fortune wheel, empty reward lists and the
 * event's lettering, and gathers them by path under two folders. Builders such as questTile,
 * nothing, place and wheelTile hold a layout that several entries share and take the colours or
 * the thing that differ. Pieces used as they stand, such as the stamp, the hub and the dots, are
 * made first as constants, since the record reads them while the module loads. For the same reason
 * money.ts, which supplies paleFace, must not import from here.
 */
import { glyph } from '../glyph';
import { centred, text } from '../lettering';
import { mark } from '../logo';
import {
  body,
  bronze,
  champagne,
  cream,
  glow,
  gold,
  green,
  type Material,
  night,
  plum,
  red,
  silver,
  white,
} from '../look';
import {
  cloud,
  diya,
  firework,
  flag,
  glint,
  ledger,
  people,
  percent,
  podium,
  priceTag,
  rangoli,
  shining,
  target,
} from '../parts/festive';
import * as marks from '../parts/marks';
import {
  bonusToken,
  coin,
  coins,
  extraCashToken,
  freeCashToken,
  gameCashToken,
  rupee,
  star,
  ticket,
  wallet,
} from '../parts/money';
import { silhouette } from '../parts/people';
import {
  confetti,
  crown,
  firstMedal,
  gift,
  scratchCard,
  secondMedal,
  thirdMedal,
  trophy,
  wheel,
} from '../parts/prizes';
import { clock, padlock } from '../parts/things';
import {
  across,
  blurred,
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
  slant,
  svg,
  turned,
} from '../svg';
import { paleFace } from './money';
import { type Drawings, icon, inFolder, scene } from './picture';

/** The tile of a quest's reward: the amount is set over its lowest third. */
const questTile = (ground: readonly string[], thing: string) =>
  svg(
    { width: 60, height: 72 },
    rect(0, 0, 60, 72, 8, down(...ground)) + glow('#ffffff', 30, 26, 30) + put(thing, 30, 27, 40),
  );

/** Nothing here yet: the thing that is missing, pale, in a soft light. */
export const nothing = (thing: string, size = 96) =>
  icon(
    glow() +
      faint(0.75, put(thing, 50, 50, 62)) +
      dashed('5 5', hoop(50, 50, 41, `${cream}80`, 1.6)) +
      glint(18, 24, 10) +
      glint(82, 78, 8),
    size,
  );

/** A letter cut from a comic: the event's name. */
const event = (word: string, size: number, colours = ['#FFF7C8', '#FFC93C', '#FF8A1E']) => {
  // Draws one layer of the word; dy moves it down from the baseline at 65. The stroke is a
  // ready-made piece of attributes, and leaving it out gives a plain fill. The word goes into the
  // markup unchanged, so it has to be valid as XML text.
  const lettering = (dy: number, fill: string, stroke = '') =>
    `<text x="48" y="${65 + dy}" font-family="Barlow" font-weight="900" font-style="italic" font-size="${size}" text-anchor="middle" letter-spacing="-1" fill="${fill}"${stroke}>${word}</text>`;
  // The leading space is needed because this is appended straight after the closing quote of the
  // fill. Half of a stroke falls outside the letter, so a width of 11 adds 5.5 all round. Round
  // joins keep sharp corners, as in a W, from growing long spikes.
  const edge = (colour: string, width: number) =>
    ` stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;
  // The layers run from back to front and from wide to narrow, so each leaves a rim of the one
  // behind it. White reaches 2 beyond the letters and purple 5.5, which leaves 3.5 of purple
  // showing. The dark layer reaches 6.5 but is moved down by 4: it ends 10.5 below the letters,
  // where it shows as a shadow, and only 2.5 above them, where the purple hides it. The gradient
  // goes last, without a stroke, to keep the letters' full shape.
  return (
    lettering(4, '#3F0046', edge('#3F0046', 13)) +
    lettering(0, '#8E0F80', edge('#8E0F80', 11)) +
    lettering(0, white, edge(white, 4)) +
    lettering(0, down(...colours))
  );
};

/**
 * A fragment in the 100 unit field, not a finished picture: it needs banner, put or a transform of
 * its own inside an svg.
 */
export const wow = event('WOW', 39);
/**
 * The transforms apply from right to left: the point 50, 52 moves to the origin, is enlarged 1.85
 * times and lands in the middle of the picture. The baseline at 65 thus comes to 50 + 13 * 1.85 =
 * 74.05. Only about 25 to 79 of the content's height fits into the 100 units, so this suits a
 * wide, low word. The small text icon uses the same pivot with a scale of 0.4.
 */
const banner = (content: string) =>
  svg(
    { width: 200, height: 100 },
    `<g transform="translate(100 50) scale(1.85) translate(-50 -52)">${content}</g>`,
  );

/** The place of a leader: the name and the winnings are set over the plinth. */
const place = (metal: Material, medal: string, height: number) =>
  svg(
    { width: 98, height: 122.5 },
    [
      body(rect(6, 122.5 - height, 86, height + 6, 8), plum, 0),
      rect(6, 122.5 - height, 86, 5, 2.5, down(metal.light, metal.base)),
      circle(49, 122.5 - height - 20, 27, down(metal.light, metal.dark)),
      circle(49, 122.5 - height - 20, 24, night.base),
      clip(
        circle(49, 122.5 - height - 20, 24),
        put(silhouette(cream), 49, 122.5 - height - 16, 50),
      ),
      put(medal, 74, 122.5 - height - 4, 30),
      metal === gold ? put(crown(), 49, 122.5 - height - 52, 26) : '',
    ].join(''),
  );

/**
 * The wheel spans 15 to 133 in height and the button starts at 126, so the button must follow it
 * to cover the wheel's lower rim. The 142.5 is the baseline that sets the words in the middle of
 * the button, which is centred at 138.
 */
const wheelTile = (ground: readonly string[]) =>
  svg(
    { width: 160, height: 160 },
    [
      rect(0, 0, 160, 160, 16, down(...ground)),
      glow('#ffffff', 80, 74, 78),
      put(wheel(), 80, 74, 118),
      rect(28, 126, 104, 24, 12, down('#FBEFD9', '#CDA777')),
      centred('SPIN NOW', 80, 142.5, { size: 13, weight: 800, fill: '#3A1648', spacing: 0.6 }),
    ].join(''),
  );

/**
 * The band is drawn after the two rings so that it breaks them, and the word after the band. The
 * stars sit above and below the band, which runs from 38 to 62. The whole is tilted as one about
 * its centre, so the parts can be placed as if it were upright.
 */
const claimedStamp = turned(
  -14,
  50,
  50,
  [
    hoop(50, 50, 45, '#01932A', 4),
    hoop(50, 50, 38, '#01932A', 1.5),
    rect(0, 38, 100, 24, 4, '#01932A'),
    centred('CLAIMED', 50, 56, { size: 18, weight: 800, fill: white, spacing: 0.8 }),
    put(star('#01932A'), 50, 25, 14) + put(star('#01932A'), 50, 76, 14),
  ].join(''),
);

/**
 * Drawn for a picture of 144 by 144, hence the centre at 72, and put there without scaling. The
 * first circle is a translucent shadow, set 2 lower and 1 wider, so it shows beneath the gold. The
 * purple disc leaves a gold rim of 5.
 */
const hub = [
  circle(72, 72, 30, '#00000055'),
  circle(72, 70, 29, down(gold.light, gold.dark)),
  circle(72, 70, 24, down('#8E0F80', '#3F0046')),
].join('');

/**
 * The outline is a half circle of radius 14 over the top, drawn in to a point at 18, 30. It fills
 * the height of its 36 by 30 picture exactly, so any outline or shift downwards would be cut off.
 */
const knob = [
  path('M4 14a14 14 0 0 1 28 0c0 9-8 13-14 16C12 27 4 23 4 14z', down('#FF8A8F', '#DB192C')),
  circle(18, 13, 6, down('#FFFFFF', '#FFD3D6')),
].join('');

/**
 * Four rows of seven dots, 8 apart, fade towards the lower right. The opacity is written as two
 * hex digits: 70 gives '46' at the upper left, and 70 - 36 - 24 = 10 gives '0a' at the lower
 * right. Without the padding that last one would be a single digit and the colour invalid. The
 * number must not fall below 0 either, as it would in the bottom row with a ninth column.
 */
const dots = [...Array(4).keys()]
  .flatMap((row) =>
    [...Array(7).keys()].map((column) =>
      circle(
        4 + column * 8,
        4 + row * 8,
        1.5,
        `#ffffff${(70 - column * 6 - row * 8).toString(16).padStart(2, '0')}`,
      ),
    ),
  )
  .join('');

/**
 * The two folders keep equal names apart, since each key gets its folder's prefix before the
 * spreads are merged. The three places at the end share one picture height, so their plinths stand
 * on the same line and the last argument alone sets the rank: 56 puts the top at 66.5, 53 at 69.5
 * and 50 at 72.5. The crown is chosen by comparing the metal with the gold object itself, so a
 * copy of gold would go without one. With height 56 it spans 1.5 to 27.5, leaving little room for
 * a taller plinth.
 */
export const rewards: Drawings = {
  ...inFolder('img', {
    'white-tick': icon(glyph('check', { weight: 3 })),
    lock: icon(glyph('lock')),
    'grey-lock': icon(glyph('lock', { colour: '#7D84A0' })),
    'earn-extra': icon(shining(coins()), 56),
    'winning-prize': icon(
      glow('#FFE9A3') + confetti(100, 96, 18, 21) + put(trophy(), 50, 52, 72),
      140,
    ),
    'winning-prize-without-bg': icon(trophy(), 96),
    'quest-bonus-icon': questTile(['#8C5BE0', '#3A1A78'], bonusToken),
    'quest-gc-icon': questTile(['#E0519B', '#7A1248'], gameCashToken),
    'quest-ic-icon': questTile(['#E89A2B', '#7A3D0E'], extraCashToken),
    'quest-fc-icon': questTile(['#43B454', '#0C4F2C'], freeCashToken),
    'quest-tickets-icon': questTile(['#4E8BEA', '#173A86'], ticket()),
    'quest-widget-shadow': svg(
      { width: 132, height: 48 },
      blurred(4, frame(9, 9, 114, 30, 15, '#FFE84C', 7)),
    ),
    'share-arrow': icon(glyph('forward')),
    'zero-state-dlc-reward': icon(shining(gift()), 80),
    missions: icon(target, 32),
    firstPrize: icon(firstMedal, 64),
    secondPrize: icon(secondMedal, 48),
    thirdPrize: icon(thirdMedal, 48),
    'gold-medal': icon(firstMedal, 32),
    gameplay_Leaderboard_Blue: icon(podium(), 96),
    gameplay_Leaderboard_Locked: icon(
      put(podium(champagne), 48, 46, 88) + put(padlock(), 80, 74, 42),
      96,
    ),
    leaderboard_rank_grow: icon(glyph('trending-up', { colour: '#2FA32B', weight: 2.4 })),
    'gameplay-leaderboard-header-icon': icon(glyph('trophy', { colour: cream })),
    'gameplay-leaderboard-header-icon-blue': icon(glyph('trophy', { colour: '#42AAFF' })),
    'wow-spin-the-wheel': icon(wheel(), 48),
    'wow-scratch-card': icon(scratchCard(coin()), 48),
    'wow-offers': icon(priceTag(green, percent(white)), 48),
    'wow-add-cash': icon(wallet(), 48),
    'wow-sparkle': icon(glint(42, 56, 72, '#FFE9A3') + glint(82, 20, 34, white), 24),
    'wow-dots': svg({ width: 56, height: 32 }, dots),
    'wow-challenge': icon(flag(), 48),
    'wow-gc-hour': icon(put(gameCashToken, 44, 46, 84) + put(clock(), 76, 74, 46), 48),
    'wow-referral': icon(
      people([champagne.base, champagne.base, white]) +
        put(marks.disc(green, marks.line24('plus'), 66), 82, 24, 34),
      48,
    ),
    'wow-cloud': svg({ width: 100, height: 62 }, put(cloud('#ffffff30'), 50, 30, 100)),
    'user-group': icon(people([champagne.base, champagne.base, white]), 32),
    'user-top-rank-card-bg': scene(
      328,
      160,
      [
        rect(0, 0, 328, 160, 0, slant('#5B1161', '#2B1552', '#0F0231')),
        glow('#EB5EF7', 300, 10, 90),
        glow('#4E51F5', 20, 150, 90),
        faint(0.12, put(trophy(), 286, 96, 110)),
      ].join(''),
      2,
    ),
    'ladger-icon': icon(ledger, 56),
    'wow-diwali-pattern': icon(rangoli, 130),
    'wow-diwali-cracker': icon(firework, 80),
    'wow-diwali-diya': icon(diya, 56),
    'reward-claimed': icon(claimedStamp, 70),
    'zero-bonus': nothing(bonusToken),
    'zero-ruva-rozo': nothing(gameCashToken),
    'zero-extra-cash': nothing(extraCashToken),
    'zero-rara-zara': nothing(freeCashToken),
    'zero-tickets': nothing(ticket()),
    'zero-reward-scratch-card': nothing(scratchCard(star('#5C004A'), false)),
    'surprise-widget-icon': icon(gift()),
    'surprises-scratch-cards': icon(
      put(scratchCard(star('#5C004A'), false), 40, 50, 70, -10) +
        put(scratchCard(coin()), 62, 54, 70, 8),
      72,
    ),
    'fortune-wheel-knob': svg({ width: 36, height: 30 }, knob),
    'fortune-wheel-logo': icon(mark, 26),
    'fortune-wheel-logo-bg': svg({ width: 144, height: 144 }, hub),
    'fortune-wheel-active': wheelTile(['#8E0F80', '#3F0046']),
    'fortune-wheel-active-new': wheelTile(['#4E51C5', '#1B1552']),
    'fortune-wheel-claimed': paleFace('#F3DDF0', wheel()),
    'fortune-wheel-claimed-new': paleFace('#DDE2FF', wheel()),
    'fortune-wheel-icon': icon(wheel(), 40),
    'fortune-wheel-no-rewards': nothing(wheel()),
    'fortune-wheel-no-rewards-new': nothing(
      wheel(['#4E51F5', '#EB5EF7', '#42AAFF', '#4E51F5', '#EB5EF7', '#42AAFF']),
    ),
  }),
  ...inFolder('wow', {
    wow: banner(wow),
    hof: svg(
      { width: 200, height: 100 },
      put(trophy(), 100, 26, 50) +
        centred('HALL OF FAME', 100, 78, {
          size: 25,
          weight: 800,
          fill: down('#FFF7C8', '#FFC93C', '#FF9A2E'),
          spacing: 1.5,
        }) +
        line('M30 88h140', '#FFC93C88', 1),
    ),
    'wow-logo-icon': icon(put(wow, 50, 50, 90), 72),
    'wow-sm-icon': icon(
      `${circle(50, 50, 46, down('#C4369E', '#4A0050'))}<circle cx="50" cy="50" r="45" fill="none" stroke="#FFC93C" stroke-width="4"/>${put(wow, 50, 48, 84)}`,
      72,
    ),
    'wow-text-icon': svg(
      { width: 44, height: 20 },
      `<g transform="translate(22 10) scale(.4) translate(-50 -52)">${wow}</g>`,
    ),
    'wow-live': svg(
      { width: 36, height: 18 },
      rect(0, 0, 36, 18, 9, down('#FF6B74', red.base)) +
        circle(7, 9, 2.4, white) +
        text('LIVE', 11.6, 12.6, { size: 10, weight: 800, fill: white }),
    ),
    'wow-coin': icon(coin(gold, star), 40),
    'animation-line': svg(
      { width: 48, height: 96 },
      path('M20 0h18L22 96H4z', across('#ffffff00', '#ffffff66', '#ffffff00')),
    ),
    'unlimited-games': icon(glyph('infinity', { colour: cream })),
    'rng-certified': icon(glyph('shield-check', { colour: cream })),
    'call-support': icon(glyph('headset', { colour: cream })),
    withdraw: icon(glyph('banknote-arrow-up', { colour: cream })),
    rupee: icon(rupee(cream, 2.2)),
    'play-trn': icon(glyph('trophy', { colour: cream })),
    calender: icon(glyph('calendar-days', { colour: cream })),
    offers: icon(glyph('badge-percent', { colour: cream })),
    reminder: icon(glyph('bell-ring')),
    one: place(gold, firstMedal, 56),
    two: place(silver, secondMedal, 53),
    three: place(bronze, thirdMedal, 50),
  }),
};
