/*
 * Draws the lobby's promotion strips, all of one size, and keys them by path. Each entry names a
 * ground and may add a thing and two lines of words; promotion lays the ground first, then the lit
 * thing at the right, then the words at the left.
 */
import { text } from '../lettering';
import { cream, type Ground, glow, grounds, white } from '../look';
import { hand } from '../parts/cards';
import { target } from '../parts/festive';
import { bolt, disc } from '../parts/marks';
import { bonusToken } from '../parts/money';
import { confetti, trophy } from '../parts/prizes';
import { put, rect, slant } from '../svg';
import { type Drawings, inFolder, scene } from './picture';

const width = 328;
const height = 80;

interface Promotion {
  ground: Ground;
  thing?: string;
  /** Most promotions leave the words to the app, which knows how far the player has come. */
  title?: string;
  line?: string;
}

/** The app's words end here. */
const wordsEnd = width - 80;

/**
 * The thing spans 252 to 316, clear of the words' limit at 248. The confetti's last argument is
 * the length of the thing's markup, so editing a drawing can also alter the confetti behind it.
 */
const inLight = (thing: string) =>
  [
    glow('#ffffff', 286, 40, 60),
    `<g transform="translate(${wordsEnd} 0)">${confetti(width - wordsEnd, height, 10, thing.length)}</g>`,
    put(thing, 284, 40, 64),
  ].join('');

/**
 * Without a thing the empty string short-circuits, leaving out the glow and confetti as well.
 */
const promotion = ({ ground, thing = '', title = '', line = '' }: Promotion) =>
  scene(
    width,
    height,
    [
      rect(0, 0, width, height, 0, slant(...grounds[ground])),
      thing && inLight(thing),
      text(title, 16, 36, { size: 20, weight: 800, fill: white }),
      text(line, 16, 55, { size: 12, weight: 600, fill: cream }),
    ].join(''),
  );

const rapidSign = disc({ light: '#FFC46B', base: '#F08A12', dark: '#8A3B00' }, bolt('#fff'), 84);

/** The strips of the lobby that change with the player and the clock. */
export const promotions: Drawings = inFolder('app/promotions', {
  'daily-login.png': promotion({ ground: 'cyan' }),
  'mission.png': promotion({ ground: 'rose', thing: target }),
  'bonus-hour.png': promotion({ ground: 'purple', thing: bonusToken }),
  'leaderboard.png': promotion({ ground: 'indigo', thing: trophy() }),
  'rapid.png': promotion({
    ground: 'orange',
    thing: rapidSign,
    title: 'Rapid tables',
    line: 'Less time for each turn',
  }),
  'pool-61.png': promotion({
    ground: 'green',
    thing: hand('Ah Kh Qh', { spread: 17, size: 76 }),
    title: 'Pool 61 is here',
    line: 'Out at 61 points: short games, quick wins',
  }),
});
