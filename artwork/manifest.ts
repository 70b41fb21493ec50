/*
 * Maps the path of a picture to a function that draws it as a plate of a given size. sized fixes
 * the measures first and takes the file name later, so building the table draws nothing; plate
 * runs when an entry is called. A path that is not listed gives undefined when looked up, although
 * the value type is Drawing, so a lookup needs a fallback such as ordinary. Keys hold folder and
 * extension and match exactly: the certificate under img ends in .jpeg, the one under sdk in .png,
 * and they have separate entries.
 */
import { plate } from './plate';

/** Gives the drawing, an SVG text, of the picture with this file name. */
export type Drawing = (file: string) => string;

/**
 * sized(360, 640, 2) keeps these three numbers in its closure; calling the result passes them to
 * plate as one object, with the file name as second argument. Where density is left out, plate
 * receives undefined for it, so no default is set here. Width and height may be fractions, such as
 * 86.4 by 15.
 */
const sized =
  (width: number, height: number, density?: number): Drawing =>
  (file) =>
    plate({ width, height, density }, file);

/**
 * The drawing for pictures without a line in the manifest. It has the same type as the entries
 * there, so a caller can use either in the same way.
 */
export const ordinary = sized(48, 48);

/**
 * One line for each picture that is not an ordinary square one: here its size in layout units. Where
 * there is a file drawings/FOLDER/NAME.svg, that is drawn instead, in its own size.
 */
export const manifest: Readonly<Record<string, Drawing>> = {
  'img/logo.png': sized(171, 32),
  'img/logo_with_icon.png': sized(171, 48),
  'img/bg-patterns.png': sized(360, 640, 2),
  'img/Bg-Confeti.png': sized(360, 320, 2),
  'img/confetti.png': sized(360, 320, 2),
  'img/modal-ray-background.png': sized(320, 320, 2),
  'img/rings-bg.png': sized(320, 200, 2),
  'img/total-rewards-background.png': sized(328, 160, 2),
  'img/user-top-rank-card-bg.png': sized(328, 160, 2),
  'img/wow-diwali-pattern.png': sized(360, 360, 2),
  'img/wow-cloud.png': sized(200, 80),
  'img/quest-widget-shadow.png': sized(120, 24),
  'img/bonus-hour-bubble.png': sized(62, 75),
  'img/bonus-hour-bubble-bg.png': sized(62, 75),
  'img/bonus-hour-bubble-cover.png': sized(62, 75),
  'img/ruva-rozo-hour-bubble.png': sized(62, 75),
  'img/game-cash-hour.png': sized(62, 75),
  'img/game_help_entry_fee.png': sized(64, 52),
  'img/game_help_point_value.png': sized(64, 52),
  'img/game-help-points-prize-calculation.png': sized(328, 120),
  'img/game-help-pool-prize-calculation.png': sized(328, 120),
  'img/game-help-table-form.png': sized(328, 160),
  'img/referral-milestone.png': sized(24, 64),
  'img/RNG-Certificate.jpeg': sized(413.5, 584.75, 2),
  'img/sample-account-statement.png': sized(120, 160),
  'img/sample-cancelled-cheque.png': sized(160, 76),
  'img/sample-cancelled-cheque-large.png': sized(328, 156),
  'img/sample-pan.png': sized(160, 100),
  'img/sample-pan-large.png': sized(328, 205),
  'img/sample-passbook.png': sized(160, 110),
  'img/sample-voterId-front.png': sized(100, 160),
  'img/sample-voterId-back.png': sized(100, 160),
  'img/scratch-card.png': sized(160, 160),
  'img/scratchcard-you-missed.png': sized(260, 260, 2),
  'img/pool-61-promotions.png': sized(300, 300, 2),
  'img/voroz-ezara-promotions.png': sized(300, 300, 2),
  'img/express-promotion.png': sized(300, 300, 2),
  'help-center/hc-header-bg.png': sized(360, 160, 2),
  'lobby/tournament_coming_soon.png': sized(179, 150),
  'player-profile/games-won-confetti.png': sized(328, 160, 2),
  'wow/wow.png': sized(160, 80),
  'wow/hof.png': sized(160, 80),
  'wow/animation-line.png': sized(48, 96),
  'sdk/images/gamePlay/gameTable.jpg': sized(640, 360, 2),
  'sdk/images/gamePlay/selectedTableBackground.png': sized(84, 56),
  'sdk/images/gamePlay/won-bg.png': sized(210, 60),
  'sdk/images/gamePlay/rng-hyperlink.png': sized(86.4, 15),
  'sdk/images/gamePlay/deckHistory.png': sized(18, 30),
  'sdk/images/gamePlay/gameHistory.png': sized(40, 36),
  'sdk/images/gamePlay/RNG-Certificate.png': sized(413.5, 584.75, 1),
  'sdk/images/lobby/badge-new-variant.png': sized(70, 14),
  'sdk/images/lobby/badge-pan-only.png': sized(70, 14),
  'sdk/images/lobby/badge-max-deals.png': sized(70, 14),
  'sdk/images/lobby/badge-practice.png': sized(92, 14.33),
  'sdk/images/lobby/badge-unlimited-play.png': sized(100, 15),
  'sdk/images/lobby/badge-bonus-hour.png': sized(90, 14),
  'sdk/images/lobby/badge-extra-free-variant.png': sized(120, 14),
  'sdk/images/lobby/tick.png': sized(15.6, 12),
  'sdk/images/lobby/confetti_tournament_card.png': sized(328, 66.4),
  'sdk/images/lobby/stars_tournament_card.png': sized(328, 66.4),
  'sdk/images/lobby/tournamentComingSoon.png': sized(179, 150),
  'sdk/images/lobby/tournament_winning_sharing_card_header.png': sized(328, 80),
};
