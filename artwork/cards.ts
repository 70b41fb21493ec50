import { type Suit, suitColour, suitSign } from './suits';
import { svg } from './svg';

/** Layout units of a whole card; its corners are a twentieth of its height. */
const width = 49;
const height = 70;
const radius = height / 20;

const sheet = `<rect x=".4" y=".4" width="${width - 0.8}" height="${height - 0.8}" rx="${radius}" fill="#fff" stroke="#b9bcc6" stroke-width=".8"/>`;

const rankText = (rank: string, x: number, y: number, size: number, colour: string) => {
  // Two digits are narrowed, so that every index takes about the same room.
  const squeeze = rank.length > 1 ? 0.78 : 1;
  return `<text transform="translate(${x} ${y}) scale(${squeeze} 1)" font-family="Barlow" font-weight="700" font-size="${size}" fill="${colour}" text-anchor="middle">${rank}</text>`;
};

/** Only the left edge shows of most cards in a hand, so rank and suit stand there, large. */
function wholeFace(rank: string, suit: Suit): string {
  return [
    sheet,
    rankText(rank, 10.5, 20, 22, suitColour[suit]),
    suitSign(suit, 10.5, 30, 13),
    suitSign(suit, 31, 50, 28),
  ].join('');
}

/** Small cards carry nothing but a rank and a suit. */
function smallFace(rank: string, suit: Suit): string {
  return [
    sheet,
    rankText(rank, width / 2, 34, 38, suitColour[suit]),
    suitSign(suit, width / 2, 52, 26),
  ].join('');
}

const star = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size / 2})" fill="#9f041b" d="M0-1 .24-.33.95-.31.39.13.59.81 0 .42-.59.81-.39.13-.95-.31-.24-.33z"/>`;

function joker(): string {
  const letters = [...'JOKER'].map(
    (letter, i) =>
      `<text x="9" y="${15 + i * 11}" font-family="Barlow" font-weight="700" font-size="12" fill="#9f041b" text-anchor="middle">${letter}</text>`,
  );
  return [sheet, ...letters, star(31, 38, 26)].join('');
}

function back(): string {
  const inner = `x="3.5" y="3.5" width="${width - 7}" height="${height - 7}" rx="${radius / 2}"`;
  return [
    sheet,
    '<defs><pattern id="weave" width="7" height="7" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><path d="M0 0h7M0 0v7" stroke="#cda777" stroke-width="1.2"/></pattern></defs>',
    `<rect ${inner} fill="#78006b"/><rect ${inner} fill="url(#weave)"/>`,
  ].join('');
}

/** The card that a file shows, or nothing when the file is no card. */
export function drawCard(file: string): string | undefined {
  const [, folder = '', set = '', rank = ''] =
    /^sdk\/images\/cards\/(\w+)\/(\w+)\/(\w+?)(?:-\w+)?\.png$/.exec(file) ?? [];
  if (!folder) return undefined;

  const density = set.endsWith('5x') ? 5 : 3;
  const content = () => {
    if (folder === 'joker') return joker();
    if (folder === 'backface') return back();
    const draw = set.startsWith('minified') ? smallFace : wholeFace;
    return draw(rank, folder as Suit);
  };
  return svg({ width, height, density }, content());
}
