/*
 * Draws small icons, bubbles and badges as SVG and gathers them in one record by picture name,
 * which inFolder receives with the folder img. Marks of a single colour go through lines, which
 * takes a name and a colour as a pair and falls back to white; the rest are composed from the
 * parts modules and handed to icon, svg or scene. Everything is drawn while the module loads, so a
 * glyph name that the icon set lacks throws on import. Pieces are joined in painting order, with
 * what lies behind first.
 */
import { glyph } from '../glyph';
import { text } from '../lettering';
import { logo, standingLogo } from '../logo';
import { blue, cream, glow, gold, grey, grounds, plum, red, slate, white } from '../look';
import { glint, podium, shining, target } from '../parts/festive';
import * as marks from '../parts/marks';
import { bonusToken, coin, coins, gameCashToken, rupee, star, ticket } from '../parts/money';
import { portrait } from '../parts/people';
import { confetti, gift, rays, scratchCard, trophy } from '../parts/prizes';
import { rocket } from '../parts/things';
import { circle, clip, down, faint, path, put, rect, svg } from '../svg';
import { type Drawings, icon, inFolder, scene } from './picture';

/** Marks that stand in lines of text or on buttons, each in one colour. */
const lines = (marksByFile: Record<string, readonly [glyph: string, colour?: string]>): Drawings =>
  Object.fromEntries(
    Object.entries(marksByFile).map(([file, [name, colour = white]]) => [
      file,
      icon(glyph(name, { colour })),
    ]),
  );

/**
 * A colour given as a string passes through disc as it is, so the plate has no gradient, unlike
 * one made from a Material. The plate is 96 wide on the field of 100, and size is the width of the
 * mark on that same field: 56 leaves 20 on either side.
 */
export const flat = (colour: string, mark: string, size = 56) =>
  icon(marks.disc(colour, mark, size), 32);

/**
 * The group of rays is moved by height * 0.3 - height / 2, which for 328 by 400 is 120 - 200 =
 * -80. What stood at mid-height, 200, thus comes to 120, where the glow has its centre too. The
 * ground must come first, as it fills the whole scene.
 */
const rayed = (width: number, height: number, ground: readonly string[]) =>
  scene(
    width,
    height,
    [
      rect(0, 0, width, height, 0, down(...ground)),
      faint(
        0.12,
        `<g transform="translate(0 ${height * 0.3 - height / 2})">${rays(width, height, '#FFFFFF', 18)}</g>`,
      ),
      glow('#FFD9F4', width / 2, height * 0.3, width * 0.46),
    ].join(''),
    2,
  );

/** The bubble that hangs over the lobby while an hour of extra rewards runs: a ring with a tail. */
const bubble = (light: string, dark: string, inside = '') =>
  svg(
    { width: 62, height: 75 },
    [
      path('M20 56h22l-11 17z', dark),
      circle(31, 31, 30.5, down(light, dark)),
      circle(31, 31, 27, down(dark, light)),
      circle(31, 31, 26, '#3A0B35'),
      inside,
    ].join(''),
  );

/**
 * Token and word go in as the inside of bubble, which paints it last, over the dark inner disc.
 * That disc runs from y 5 to 57: the token, 30 wide around y 27, ends at 42, and the word stands
 * on 52.
 */
const hour = (light: string, dark: string, token: string) =>
  bubble(
    light,
    dark,
    put(token, 31, 27, 30) +
      text('HOUR', 31, 52, { size: 8.5, weight: 800, fill: white, anchor: 'middle', spacing: 0.6 }),
  );

/**
 * The glow has to stay first, since SVG paints in document order and it would otherwise veil the
 * rocket.
 */
const update = [glow(), put(rocket, 50, 48, 86, 28), glint(18, 24, 18), glint(86, 70, 14)].join('');

/**
 * The plate is inset by half a unit, from 0.5 to 109.5. The shield, 22 wide around x 17, ends at
 * 28, which leaves 5 before both lines of words at 33. Of a material, disc reads light and base,
 * so dark has no effect here.
 */
const trust = svg(
  { width: 110, height: 32 },
  [
    rect(0.5, 0.5, 109, 31, 8, '#ffffff14'),
    put(
      marks.disc({ light: '#5CCB3A', base: '#01932A', dark: '' }, glyph('shield-check'), 60),
      17,
      16,
      22,
    ),
    text('100% SAFE', 33, 14.5, { size: 10.5, weight: 800, fill: white, spacing: 0.3 }),
    text('and secure payments', 33, 25, { size: 7.6, weight: 500, fill: cream }),
  ].join(''),
);

/**
 * The spread of lines stands first, so a later entry with the same key would silently replace its
 * drawing. disc does not clip its mark, which is why profileIcon cuts the portrait to a circle of
 * radius 50 beforehand: at size 96 that becomes 48, the radius of the plate. A tick or cross put
 * at 80, 80 with size 40 covers 60 to 100, so a larger one there would pass the edge of the field.
 */
export const shared = inFolder('img', {
  ...lines({
    back_icon: ['arrow-left'],
    'white-forward-arrow': ['chevron-right'],
    'grey-forward-arrow': ['chevron-right', slate],
    'chevron-right-white': ['chevron-right'],
    'chevron-right': ['chevron-right', cream],
    clock: ['clock', cream],
    share: ['share-2'],
    refresh: ['refresh-cw', '#94CBFF'],
    DownloadUserStatement: ['file-down'],
    'toggle-right': ['toggle-right', '#78D621'],
    key: ['key-round', cream],
    settings: ['settings', cream],
  }),
  profileIcon: icon(
    marks.disc(plum, clip(circle(50, 50, 50), put(portrait(cream), 50, 56, 100)), 96),
    40,
  ),
  expand_icon: icon(marks.line24('plus')),
  'shrink-icon': svg({ width: 18, height: 3 }, rect(0.5, 0.3, 17, 2.4, 1.2, white)),
  'close-circle': icon(marks.disc('#5B6078', marks.cross(white, 13), 54)),
  'close-transparent-circle': icon(marks.ring(white, marks.cross(white, 13), 54)),
  'close-icon-black-bg': icon(marks.disc('#1A1022', marks.cross(white, 13), 54)),
  'white-tick-green-bg': icon(marks.yes, 32),
  'modal-ray-background': rayed(328, 400, grounds.plum),
  confetti: scene(328, 160, confetti(328, 160, 60, 31), 2),
  'referral-alert': icon(marks.warning),
  'reward-scratch-card': icon(scratchCard(coin()), 48),
  'scratchcard-checked': icon(scratchCard(coin()) + put(marks.yes, 80, 80, 40), 56),
  'scratchcard-missed': icon(
    scratchCard(marks.cross(grey.dark), false) + put(marks.no, 80, 80, 40),
    56,
  ),
  'scratchcard-ticket': icon(ticket(plum, star(cream)), 20),
  tournament_ticket_icon_with_shine: icon(shining(ticket()), 40),
  'cash-balance': icon(coins(), 40),
  warning_exclamation: icon(marks.triangle(gold), 64),
  'bonus-icon-no-shine': flat('#A33DE0', star(white)),
  'game-cash-no-shine': flat('#E0388F', glyph('gem', { fill: '#ffffff44' }), 62),
  'free-cash-no-shine': flat('#2FA32B', rupee(white), 62),
  'extra-cash': flat('#F2A81D', rupee('#5A3000'), 62),
  'processing-yellow-bg': icon(
    marks.disc(
      { light: '#FFD34D', base: '#FFAA00', dark: '' },
      glyph('hourglass', { colour: '#3D2400' }),
      58,
    ),
  ),
  'info-red-bg': icon(marks.danger),
  'info-blue-bg': icon(marks.disc(blue, marks.letterI(white))),
  'blue-info-icon': icon(marks.ring('#94CBFF', marks.letterI('#94CBFF'))),
  info: icon(marks.ring(white, marks.letterI(white)), 28),
  'info-icon': icon(marks.ring(cream, marks.letterI(cream))),
  alert: icon(marks.danger),
  'alert-rounded': icon(marks.warning),
  'alert-golden-icon-big': icon(marks.warning, 64),
  'wow-missions': icon(target, 48),
  'wow-leaderboard': icon(podium(), 48),
  redDot: icon(circle(50, 50, 46, down('#FF6B74', red.base)), 12),
  logo: svg({ width: 171, height: 32 }, logo),
  logo_with_icon: svg({ width: 171, height: 80 }, standingLogo),
  updateAppModal: icon(update, 72),
  updateModalFeatureBullet: icon(marks.goldTick),
  update_app: icon(glyph('cloud-download', { colour: cream })),
  trust,
  'white-star': icon(star(white), 20),
  'bonus-hour-bubble': hour('#E9B8FF', '#7A22B5', bonusToken),
  'ruva-rozo-hour-bubble': hour('#FFC2E4', '#B01E6B', gameCashToken),
  'bonus-hour-bubble-cover': bubble('#E9B8FF', '#7A22B5'),
  'game-cash-hour': bubble('#FFC2E4', '#B01E6B'),
  'bonus-hour-bubble-bg': svg(
    { width: 52, height: 52 },
    circle(26, 26, 26, down('#B0249F', '#78006B')),
  ),
  arrowGamesBubble: icon(marks.line24('chevron-left', white, 2.6)),
  'add-cash-trophy': icon(
    put(trophy(), 50, 46, 88) +
      put(coin(), 18, 80, 34) +
      put(coin(), 82, 82, 30) +
      glint(84, 14, 22) +
      glint(12, 30, 14),
    96,
  ),
  'card-icon': icon(glyph('club', { colour: cream })),
  'new-badge': svg(
    { width: 34, height: 16 },
    rect(0, 0, 34, 16, 8, down('#FF6B74', red.base)) +
      text('NEW', 17, 11.6, { size: 10, weight: 800, fill: white, anchor: 'middle', spacing: 0.4 }),
  ),
  'dlc-gift-image-small': icon(gift(), 40),
});
