/*
 * Draws the lobby's game tiles, badges, tournament cups, strips and small icons. The results go
 * into two maps with different folders, so a name such as bonus can stand in both, at different
 * sizes. Tiles are layered from the back: ground, rays, glow, then the content, which has to stay
 * in the upper two thirds. Everything is built at load, so the helpers have to precede the maps.
 */
import { glyph } from '../glyph';
import { text } from '../lettering';
import {
  blue,
  body,
  bronze,
  champagne,
  glow,
  gold,
  green,
  type Material,
  plum,
  red,
  silver,
} from '../look';
import { cardBack, fan, hand } from '../parts/cards';
import * as marks from '../parts/marks';
import { bonusToken, chip, coin, gameCashToken, star, ticket } from '../parts/money';
import { silhouette } from '../parts/people';
import { confetti, rays, trophy } from '../parts/prizes';
import { bell, calendar, clock } from '../parts/things';
import { circle, down, faint, line, path, put, rect, svg, turned } from '../svg';
import { type Drawings, icon, inFolder, scene } from './picture';

/** The tile of a kind of game. Its name is set over the lowest third, so the drawing stays above. */
const gameTab = (ground: readonly [string, string], content: string) =>
  scene(
    60,
    60,
    rect(0, 0, 60, 60, 0, down(...ground)) +
      faint(0.16, put(rays(100, 100, '#FFFFFF', 10), 30, 24, 120)) +
      glow('#ffffff', 30, 22, 30) +
      content,
  );

/**
 * A round counter over the lower right of the cards. Three digits, as in 101, are set at 13 and
 * two, as in 61, at 15, so that they fit the disc. The number is placed in units of the tile, not
 * of the disc, so move both together.
 */
const count = (number: string, colour: Material) =>
  put(
    body(circle(50, 47, 45), champagne, 5) + circle(50, 47, 37, down(colour.base, colour.dark)),
    39,
    27,
    30,
  ) +
  text(number, 39, 31, {
    size: number.length > 2 ? 13 : 15,
    weight: 800,
    fill: '#fff',
    anchor: 'middle',
    spacing: -0.2,
  });

/**
 * The suit letter completes both cards: "h" gives "Kh Qh". The counter is painted after them
 * because it overlaps the fan.
 */
const pool = (
  number: string,
  colour: Material,
  ground: readonly [string, string],
  suit: 's' | 'h' | 'c',
) =>
  gameTab(
    ground,
    put(hand(`K${suit} Q${suit}`, { spread: 22, size: 84 }), 22, 22, 44) + count(number, colour),
  );

/** Hangs from the upper edge of a row of games, behind a few words in capitals. */
const badge = (width: number, height: number, { base, dark }: Material) =>
  svg(
    { width, height },
    path(
      `M0 0h${width}c-4 0-5 3-6 6l-1.5 ${height - 9.5}a3.5 3.5 0 0 1-3.5 3H11a3.5 3.5 0 0 1-3.5-3L6 6C5 3 4 0 0 0z`,
      down(base, dark),
    ),
  );

const cup = (metal: Material, mark?: string) => icon(trophy(metal, mark), 64);

/**
 * Just the content is faded; the mark is laid on top at full strength so that it stays clear.
 */
const cancelled = (content: string) => icon(faint(0.55, content) + put(marks.no, 78, 76, 38), 64);

/**
 * A metal drained of colour, for tournaments that are cancelled or absent.
 */
const ashen: Material = { light: '#E3E3EA', base: '#A5A7B5', dark: '#6D6F80' };
const quick = marks.bolt;

/**
 * The shift of the rays in confettiStrip depends on this height: they are 328 square, so moving
 * them up by 131 brings their middle to 33, about half of 66.4. Change the two together.
 */
const strip = { width: 328, height: 66.4 };
/**
 * Confetti falls on the outer 54 units at either end, which leaves the 220 between them free.
 */
const confettiStrip = scene(
  strip.width,
  strip.height,
  [
    rect(0, 0, strip.width, strip.height, 0, down('#8E0F80', '#4A0050')),
    faint(0.14, `<g transform="translate(0 -131)">${rays(328, 328, '#FFFFFF', 14)}</g>`),
    confetti(54, 66, 18, 5),
    `<g transform="translate(274 0)">${confetti(54, 66, 18, 17)}</g>`,
  ].join(''),
);

/** Three stars that grow towards the words beside them. */
const stars = svg(
  { width: 60, height: 16 },
  [8, 24, 45].map((x, i) => put(star('#A9702B'), x, 8, 8 + i * 3.5)).join(''),
);

/**
 * The rays are 328 square with their middle at 164; lifted by 113 it lies at 51, half the height.
 * The trophy comes last, in front of its glow.
 */
const sharingHeader = scene(
  328,
  102,
  [
    rect(0, 0, 328, 102, 0, down('#9A1289', '#3F0046')),
    faint(0.13, `<g transform="translate(0 -113)">${rays(328, 328, '#FFFFFF', 18)}</g>`),
    confetti(328, 84, 46, 3),
    glow('#FFE9A3', 164, 40, 52),
    put(trophy(), 164, 38, 66),
  ].join(''),
);

/**
 * Positions follow the width and height, but the trophy, clock and glow keep fixed sizes, so a
 * much smaller picture would cut them off. Both maps use it at 179 by 150.
 */
const comingSoon = (width: number, height: number) =>
  scene(
    width,
    height,
    [
      glow('#B0249F', width / 2, height / 2, 74),
      confetti(width, height * 0.7, 26, 23),
      put(trophy(), width / 2, height * 0.44, 100),
      put(clock(), width / 2 + 42, height * 0.74, 50),
    ].join(''),
  );

/**
 * A slash within a key adds a folder below this one, as with the game tiles in gameTabs.
 */
export const lobby = inFolder('sdk/images/lobby', {
  'gameTabs/points': gameTab(
    ['#C4369E', '#5C004A'],
    put(hand('As Ah Ac', { spread: 20, size: 74 }), 28, 22, 46) + put(coin(), 45, 30, 22),
  ),
  'gameTabs/pool101': pool('101', blue, ['#4E8BEA', '#173A86'], 'h'),
  'gameTabs/pool201': pool('201', plum, ['#8C5BE0', '#3A1A78'], 's'),
  'gameTabs/pool61': pool('61', red, ['#F08A4E', '#8E2C1E'], 'c'),
  'gameTabs/deals': gameTab(
    ['#2FB58C', '#0B4F4C'],
    put(fan([cardBack, cardBack, cardBack], { spread: 8, size: 78 }), 19, 22, 44) +
      turned(16, 41, 24, put(hand('2h', { size: 100 }), 42, 25, 34)) +
      line('M27 41q9 5 16 1', '#ffffffaa', 1.6),
  ),
  online_user: icon(silhouette('#9AA1BC')),
  bonus: icon(bonusToken, 32),
  game_cash: icon(gameCashToken, 32),
  chips: icon(chip(), 32),
  tournamentComingSoon: comingSoon(179, 150),
  sort_games_value_ascending: icon(glyph('arrow-up-narrow-wide')),
  sort_games_value_descending: icon(glyph('arrow-down-wide-narrow')),
  information_button: icon(marks.disc(blue, marks.letterI('#fff'))),
  question_mark_blue: icon(marks.ring('#1F7AE8', marks.question('#1F7AE8'))),
  share_icon: icon(marks.disc('#FFFFFF', glyph('share-2', { colour: '#5C004A', weight: 2.3 }), 54)),
  selectedItem: icon(marks.goldTick),
  rapid_rummy_icon: icon(
    marks.disc({ light: '#FFC64A', base: '#F0700A', dark: '' }, quick('#fff'), 60),
  ),
  express_indicator: icon(
    marks.disc(
      { light: '#2FD0BC', base: '#195084', dark: '' },
      line('M16 22l28 28-28 28M50 22l28 28-28 28', '#fff', 13),
      56,
    ),
  ),
  free_ticket_tag: svg(
    { width: 75, height: 20 },
    path(
      'M3 0h69a3 3 0 0 1 3 3v4a3 3 0 0 0 0 6v4a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3v-4a3 3 0 0 0 0-6V3a3 3 0 0 1 3-3z',
      down('#FFE9A3', '#FFB92E'),
    ),
  ),
  'badge-new-variant': badge(70, 14, green),
  'badge-pan-only': badge(70, 14, red),
  'badge-practice': badge(92, 14.33, blue),
  'badge-max-deals': badge(70, 14, bronze),
  'badge-unlimited-play': badge(100, 15, green),
  'badge-bonus-hour': badge(71, 14, plum),
  'badge-extra-free-variant': badge(120, 14, {
    light: '#7DE0D0',
    base: '#12907F',
    dark: '#0A5A55',
  }),
  tournament_cup: cup(gold),
  tournament_sit_and_go_cup: cup(silver, marks.bolt('#3A4470')),
  tournament_winner_cup: icon(trophy(), 32),
  tournament_cancelled_cup: cancelled(trophy(ashen)),
  tournament_sit_and_go_cancelled_cup: cancelled(trophy(ashen, marks.bolt(ashen.dark))),
  tournament_timer: icon(clock(), 32),
  upcoming_tournaments_icon: icon(calendar(), 32),
  tick: svg({ width: 15.6, height: 12 }, line('M2 6.4l4 3.8 7.6-8', '#222B45', 2.4)),
  empty_tournaments: scene(
    160,
    130,
    [
      glow('#B0249F', 80, 66, 64),
      put(faint(0.9, trophy(ashen)), 80, 62, 96),
      put(marks.disc(plum, marks.question('#fff')), 116, 98, 36),
    ].join(''),
  ),
  back_icon: icon(glyph('arrow-left')),
  confetti_tournament_card: confettiStrip,
  stars_tournament_card: stars,
  tournament_ticket_icon: icon(ticket(), 32),
  tournament_remind_me_icon: icon(bell(), 32),
  tournament_reminder_set_icon: icon(bell() + put(marks.yes, 76, 76, 42), 32),
  tournament_winning_sharing_card_header: sharingHeader,
});

/**
 * White, the default, is the look of a tab that is not selected.
 */
const tabIcon = (name: string, colour = '#FFFFFF') => icon(glyph(name, { colour }), 20);

/**
 * Each tab has two pictures with the same glyph, told apart by colour alone. The lobby folder also
 * receives a picture from help, so names must not clash with that one.
 */
export const appLobby: Drawings = inFolder('lobby', {
  'games_tabs/games_selected': tabIcon('spade', '#FFE84C'),
  'games_tabs/games_unselected': tabIcon('spade'),
  'games_tabs/tournament_selected': tabIcon('trophy', '#FFE84C'),
  'games_tabs/tournament_unselected': tabIcon('trophy'),
  'games_tabs/private_tables_selected': tabIcon('lock-keyhole', '#FFE84C'),
  'games_tabs/private_tables_unselected': tabIcon('lock-keyhole'),
  'games_tabs/leaderboard_selected': tabIcon('medal', '#FFE84C'),
  'games_tabs/leaderboard_unselected': tabIcon('medal'),
  bonus: icon(bonusToken, 40),
  'ruva-rozo': icon(gameCashToken, 40),
  tournament_coming_soon: comingSoon(179, 150),
  whatsapp: icon(glyph('message-circle', { weight: 2.4 })),
});
