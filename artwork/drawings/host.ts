/*
 * Draws the banners, posters, share pictures, payment plates and event images that the server
 * refers to, and maps each to its path on the static host. Unlike the maps joined in index.ts, the
 * keys here keep their file extension. The makers strip and poster work in two calls: the first
 * fixes a size, the second fills in title, line, thing and ground. That lets depositBonuses take
 * either banner or offer and give both sizes the same words. Everything is drawn when the module
 * loads, with some drawings borrowed from the modules for the game table, help, money and rewards.
 */
import { eventBack } from '../cards/faces';
import { centred, text } from '../lettering';
import { mark } from '../logo';
import {
  bronze,
  cream,
  type Ground,
  glow,
  gold,
  green,
  grounds,
  type Material,
  plum,
  silver,
  white,
} from '../look';
import { hand } from '../parts/cards';
import { podium } from '../parts/festive';
import * as marks from '../parts/marks';
import { bonusToken, coin, coins, gem, rupee, sheet, star } from '../parts/money';
import { confetti, crown, gift, rays, trophy } from '../parts/prizes';
import { shield } from '../parts/things';
import { down, faint, put, rect, slant, svg } from '../svg';
import { selectedTable } from './gamePlay';
import { gameTable, room } from './gameTable';
import { whatsappReminder } from './help';
import { greyNamePlate, namePlate, scratch } from './money';
import { type Drawings, inFolder, scene } from './picture';
import { wow } from './rewards';

/**
 * One fan of four aces serves the welcome banner and several pictures for sharing. It has no place
 * or size of its own; the layout that receives it decides. A banner 80 high draws it at 80 * 0.5 +
 * 36 = 76, while a poster draws it at 148. Changing the spread or the cards here changes all of
 * those pictures together.
 */
const aces = hand('As Ah Ac Ad', { spread: 17, size: 76 });

/** Light that comes from behind a thing at x, y. */
const lit = (width: number, height: number, colours: readonly string[], x: number, y: number) =>
  [
    rect(0, 0, width, height, 0, slant(...colours)),
    faint(
      0.1,
      `<g transform="translate(${x - width} ${y - height})">${rays(width * 2, height * 2, white, 16)}</g>`,
    ),
    glow('#ffffff', x, y, height * 0.75),
  ].join('');

/** Words on the left, a thing on the right. */
const strip = (height: number) => (title: string, line: string, thing: string, ground: Ground) =>
  scene(
    328,
    height,
    [
      lit(328, height, grounds[ground], 268, height / 2),
      `<g transform="translate(190 0)">${confetti(138, height, 16, title.length * 7)}</g>`,
      put(thing, 268, height / 2 + 1, height * 0.5 + 36),
      text(title, 16, height / 2 - 2, {
        size: Math.min(21, 340 / title.length),
        weight: 800,
        fill: white,
      }),
      text(line, 16, height / 2 + 17, { size: 12, weight: 600, fill: cream }),
    ].join(''),
  );

/** For the lobby, 4.1 times as wide as high. */
const banner = strip(80);
/** Over the terms of an offer. */
const offer = strip(120);
/** For what adding cash unlocks, 25 by 6. */
const locked = strip((328 * 6) / 25);

/** Says in large letters what a thing is about. */
const poster =
  (width: number, height: number) => (title: string, line: string, thing: string, ground: Ground) =>
    scene(
      width,
      height,
      [
        lit(width, height, grounds[ground], width / 2, 0.42 * height + 2),
        confetti(width, height - 104, 40, title.length * 5),
        put(thing, width / 2, 0.42 * height, 148),
        centred(title, width / 2, height - 64, { size: 28, weight: 800, fill: white }),
        centred(line, width / 2, height - 41, { size: 14, weight: 600, fill: cream }),
        put(mark, width / 2, height - 19, 22),
      ].join(''),
      2.4,
    );
/** Goes out with a message to a friend. */
const shared = poster(300, 300);
/** Stands over the prizes of a tournament. */
const announcement = poster(390, 280);

/**
 * The transforms apply from right to left: the point 50, 52 of the drawing moves to the origin,
 * everything grows by a tenth, and the result is moved to 50, 50. The point 60, 52, for example,
 * ends at 61, 50. This puts the middle of the emblem on the middle of the 100 box, so that put
 * centres it properly. The growth carries the edges of the box to -5 and 105, so keep a little
 * room around it. The card backs take the plain emblem instead.
 */
const wowBig = `<g transform="translate(50 50) scale(1.1) translate(-50 -52)">${wow}</g>`;

/**
 * The order matters, for ladder derives everything from the position: the first entry stands at
 * the top on the narrowest plate and is the one that gets a crown, while the others get a star.
 * The name is both the words on the plate and the key by which ladder finds the player's own
 * class. Three entries are what the picture holds: a fourth would be 328 wide, the full width, and
 * would begin at y 224 and run past the lower edge at 240.
 */
const ranks: readonly (readonly [name: string, metal: Material])[] = [
  ['Legend', gold],
  ['Megastar', silver],
  ['Superstar', bronze],
];

/** The three classes of leaderboards, the player's own lit up. */
const ladder = (own: string) =>
  scene(
    328,
    240,
    [
      lit(328, 240, ['#4E1A78', '#1B0A3A'], 164, 110),
      ranks
        .map(([name, metal], i) => {
          // Plates widen downwards like steps: 190, 236 and 282. Each is centred on 164, half of
          // the picture's width, so the left edges lie at 69, 46 and 23. The crown or star keeps
          // 32 units from that edge and therefore moves left with it, to 101, 78 and 55. The names
          // do not move: all are centred on 178, a little right of the middle, which leaves room
          // for the sign before them.
          const width = 190 + i * 46;
          // The names are compared letter for letter, capitals included. The parameter is a plain
          // string, so a misspelt class raises no error: the picture is still drawn, but with no
          // plate lit. The flag decides the fill of the plate, the colour of the sign and the
          // colour of the name, and these three have to change together for the plate to stay
          // readable.
          const isOwn = name === own;
          // The plate comes first because it would otherwise cover the sign and the name. Plates
          // are 56 high and 66 apart, which leaves gaps of 10; they begin at y 26, 92 and 158, and
          // the last ends at 214. A lit plate is filled with the metal itself, so its sign needs
          // another tone to be seen: the crown turns plum and a star takes the metal's dark shade.
          // The name likewise goes from white to a dark purple. On the faint plates the sign shows
          // the metal. Note that crown takes a whole material, but star a single colour.
          return [
            rect(
              164 - width / 2,
              26 + i * 66,
              width,
              56,
              12,
              isOwn ? down(metal.light, metal.base) : '#ffffff1c',
            ),
            put(
              i === 0 ? crown(isOwn ? plum : metal) : star(isOwn ? metal.dark : metal.base),
              164 - width / 2 + 32,
              53 + i * 66,
              34,
            ),
            centred(name, 178, 60.5 + i * 66, {
              size: 22,
              weight: 800,
              fill: isOwn ? '#2B0030' : white,
            }),
          ].join('');
        })
        .join(''),
    ].join(''),
    2,
  );

/** Ways to pay and their banks: beside each plate lies the grey one for while it is down. */
const plates = (folder: string, names: Readonly<Record<string, readonly string[]>>): Drawings =>
  inFolder(
    folder,
    Object.fromEntries(
      Object.entries(names).flatMap(([file, words]) => [
        [file, namePlate(words)],
        [`disabled/${file}`, greyNamePlate(words)],
      ]),
    ),
  );

/** The usual bonus, and the larger one during the event. */
const depositBonuses = (draw: typeof banner): Drawings =>
  Object.fromEntries(
    [10, 20].map((percent) => [
      `deposit-bonus-${percent}.png`,
      draw(`${percent}% bonus`, 'on every deposit', coins(), 'ochre'),
    ]),
  );

/** Pictures that the server offers, by their path on the static host. */
export const host: Drawings = {
  ...inFolder('app/banners', {
    'welcome.png': banner('Welcome to Velquaron', 'Real tables, day and night', aces, 'plum'),
    'bring-a-friend.png': banner('Bring a friend', 'You both get a reward', gift(), 'blue'),
    ...depositBonuses(banner),
    'tournaments.png': banner('Tournaments', 'One ticket, many prizes', trophy(), 'teal'),
  }),
  ...inFolder('app/offers', {
    ...depositBonuses(offer),
    'bring-a-friend.png': offer('Bring a friend', 'You both get a reward', gift(), 'blue'),
    'tournaments.png': offer('Tournaments', 'One ticket, many prizes', trophy(), 'teal'),
    'bonus-hour.png': offer('Bonus hour', 'A rupee for every minute', bonusToken, 'purple'),
  }),
  ...inFolder('app/promotions', {
    'unlock-rewards.png': locked('Daily rewards', 'Up to 750 rupees in five days', coins(), 'rose'),
    'unlock-scratch-card.png': locked(
      'A scratch card',
      'With 500 rupees or more',
      gift(),
      'indigo',
    ),
  }),
  'app/practice/practice-app-dezuvoved-banner.png': banner(
    'Play and win',
    'Collect gems at free tables',
    gem,
    'blue',
  ),
  ...inFolder('app/gifts', {
    'welcome.png': scene(
      200,
      200,
      glow('#FFE9A3', 100, 100, 98) + confetti(200, 170, 26, 15) + put(gift(), 100, 104, 140),
      2.5,
    ),
    'welcome-claimed.png': scene(
      200,
      200,
      glow('#FFE9A3', 100, 100, 98) + confetti(200, 170, 26, 15) + put(coins(), 100, 104, 140),
      2.5,
    ),
  }),
  ...inFolder('tournaments', {
    'evening-cup.png': announcement(
      'Evening Cup',
      'Win a seat at the Sunday Cup',
      trophy(),
      'blue',
    ),
    'sunday-cup.png': announcement(
      'Sunday Cup',
      'The largest tournament of the week',
      trophy(),
      'ochre',
    ),
  }),
  'app/tournaments/cup.png': scene(64, 64, put(trophy(), 32, 32, 62)),
  ...inFolder('app/wow', {
    'wow-header-bg.png': scene(
      360,
      300,
      [
        rect(0, 0, 360, 300, 0, down('#7A1178', '#51065D', '#51065D00')),
        faint(0.1, `<g transform="translate(-180 -190)">${rays(720, 600, white, 20)}</g>`),
        glow('#FFC93C', 180, 110, 150),
        confetti(360, 200, 30, 63),
      ].join(''),
      2,
    ),
    'images/share/wow-share-prelive.jpg': shared(
      'Starts soon',
      'Offers every day of the event',
      wowBig,
      'pink',
    ),
    'images/share/wow-share-live.jpg': shared(
      'Now live',
      'Offers every day of the event',
      wowBig,
      'magenta',
    ),
    'images/share/wow-share-postlive.jpg': shared(
      'Hall of fame',
      'See who won the most',
      trophy(),
      'violet',
    ),
  }),
  ...inFolder('app/wow/images', {
    'cards/backface/3x/backFace.png': eventBack(3, wow),
    'cards/backface/5x/backFace.png': eventBack(5, wow),
    'gamePlay/gameTable.jpg': svg(
      { ...room, density: 2.5 },
      gameTable + faint(0.5, confetti(room.width, 110, 90)),
    ),
    'gamePlay/selectedTableBackground.png': svg({ width: 84, height: 56 }, selectedTable),
  }),
  'app/hof/images/hofStaticBanner.png': banner(
    'Every weekend',
    'Exciting offers, bigger rewards',
    wowBig,
    'violet',
  ),
  'app/hof/images/hofSupportScreenBanner.png': banner(
    'Hall of fame',
    'Your name could stand here',
    podium(),
    'violet',
  ),
  ...inFolder('app/surprises', {
    'scratchcard-img.png': scratch(put(star('#C98A1E'), 80, 80, 70), 260, 2, [
      '#FFF4D6',
      '#F2C667',
      '#C98A1E',
    ]),
    'wow-scratchcard-img.png': scratch(put(wowBig, 80, 80, 120), 260, 2, [
      '#F7C9E8',
      '#C4369E',
      '#78006B',
    ]),
  }),
  ...inFolder('app/gameplayLeaderboard', {
    'superstar.png': ladder('Superstar'),
    'megastar.png': ladder('Megastar'),
    'legend.png': ladder('Legend'),
  }),
  'app/referral/refer-image.png': shared('Play with me', 'Rewards for both of us', aces, 'plum'),
  'app/referral/practice-refer-image.png': shared(
    'Play with me',
    'Free tables, day and night',
    aces,
    'blue',
  ),
  'app/referral/whatsappReminderImage.png': whatsappReminder,
  'app/private-tables/private-tables-invite-image.png': shared(
    'Join my table',
    'Your seat is free',
    aces,
    'teal',
  ),
  'app/dlc/dlc-share-image.png': shared(
    'Daily rewards',
    'Cash for each day you play',
    gift(),
    'ochre',
  ),
  'promotions/DLC-tnc-details-image-2x.png': shared(
    'Daily rewards',
    'Five days, five rewards',
    gift(),
    'plum',
  ),
  'quest/images/KycVerificationRewardsRs50.png': scene(
    140,
    140,
    glow('#FFE9A3', 70, 52, 60) +
      put(shield(marks.tick(white), green), 60, 48, 80) +
      put(coin(), 96, 74, 44) +
      // Ends the sentence that stands above the picture.
      text('earn', 16, 128, { size: 28, weight: 700, fill: cream }) +
      put(rupee(cream, 3.4), 86, 119, 26) +
      text('50', 97, 128, { size: 28, weight: 700, fill: cream }),
  ),
  'app/kyc/file-upload-pan.png': scene(
    160,
    160,
    put(sheet(66, 84, 2), 80, 80, 140) +
      rect(46, 92, 68, 28, 6, '#DB192C') +
      centred('PDF', 80, 113, { size: 22, weight: 800, fill: white }),
    2,
  ),
  ...plates('app/card-icons', {
    'card-amex.png': ['Amex'],
    'card-dinersclub.png': ['Diners'],
    'card-discover.png': ['Discover'],
    'card-jcb.png': ['JCB'],
    'card-maestro.png': ['Maestro'],
    'card-mastercard.png': ['Master', 'card'],
    'card-rupay.png': ['RuPay'],
    'card-visa.png': ['Visa'],
  }),
  ...plates('app/upi-icons', {
    'googlepay.png': ['Google', 'Pay'],
    'paytm-upi.png': ['Paytm'],
    'bhim-upi.png': ['BHIM'],
    'phonepe.png': ['Phone', 'Pe'],
    'yono-sbi.png': ['YONO'],
    'yono-lite-sbi.png': ['YONO', 'Lite'],
    'icici-upi.png': ['ICICI'],
    'hdfc-payzapp.png': ['PayZapp'],
    'amazon-pay-upi.png': ['Amazon', 'Pay'],
  }),
  ...plates('app/wallet-icons', {
    'paytm.png': ['Paytm', 'Wallet'],
  }),
  ...plates('app/withdrawal-bank-upi-icons', {
    'ANDB.png': ['Andhra'],
    'AUBL.png': ['AU'],
    'BARB.png': ['BoB'],
    'BKID.png': ['BoI'],
    'CBIN.png': ['Central'],
    'CITI.png': ['Citi'],
    'CNRB.png': ['Canara'],
    'HDFC.png': ['HDFC'],
    'HSBC.png': ['HSBC'],
    'ICIC.png': ['ICICI'],
    'KKBK.png': ['Kotak'],
    'LAVB.png': ['LVB'],
    'PUNB.png': ['PNB'],
    'SBIN.png': ['SBI'],
    'SCBL.png': ['SCB'],
    'UBIN.png': ['Union'],
    'UTIB.png': ['Axis'],
    'YESB.png': ['Yes'],
    'ybl.png': ['Phone', 'Pe'],
    'paytm.png': ['Paytm'],
    'okhdfc.png': ['HDFC'],
    'okhdfcbank.png': ['HDFC'],
    'okaxis.png': ['Axis'],
    'oksbi.png': ['SBI'],
    'okicici.png': ['ICICI'],
  }),
};
