/*
 * Offers example documents and account numbers that testers can feed to the app, and paints the
 * card pictures among them. The list and the painter share the card table, so a card added there
 * is both listed and paintable. A picture is drawn as SVG and turned into PNG on each request.
 * Bank entries are listed with seven digits appended, so a key ABCD shows as ABCD0000001.
 */
import { bankSpecimens, payoutSpecimens } from '../world/bankSpecimens';
import { type PanCard, panCards } from '../world/panCards';

/**
 * Not a key of the card table: the list adds it by hand, and the painter handles it separately.
 */
const blurred = 'pan-blurred';

/**
 * Passes on only the key and its description; a table's other fields stay out of the list.
 */
const whatOf = (table: Record<string, { what: string }>) =>
  Object.entries(table).map(([name, { what }]) => ({ name, what }));

/** What testers can send to see every answer to a document. */
export const specimens = {
  cards: [
    ...whatOf(panCards),
    { name: blurred, what: 'A card that cannot be read, like any other picture' },
  ].map(({ name, what }) => ({ file: `${name}.png`, what })),
  accounts: whatOf(payoutSpecimens),
  banks: whatOf(bankSpecimens).map(({ name, what }) => ({ name: `${name}0000001`, what })),
};

/** The picture of a card, for whoever asks for it by its file name. */
export async function paintSpecimen(fileName: string): Promise<Buffer | undefined> {
  const name = fileName.replace(/\.png$/, '');
  const card = Object.hasOwn(panCards, name) ? panCards[name] : undefined;
  // An unknown name gives undefined, which the caller turns into a 404.
  if (!card && name !== blurred) return undefined;
  // Loaded on first use, so the image library costs nothing until a picture is asked for.
  const { default: sharp } = await import('sharp');
  // The blurred specimen has no data of its own and borrows the card "pan-asha", which the next
  // step blurs beyond reading.
  const picture = sharp(Buffer.from(drawCard(card ?? panCards['pan-asha'])));
  return (card ? picture : picture.blur(14)).png().toBuffer();
}

/**
 * Builds the card as SVG text. The birth date is split at its hyphens and reversed, so
 * year-month-day prints as day/month/year.
 */
const drawCard = ({ name = '', dob = '', panNumber = '' }: Partial<PanCard> = {}): string => `
  <svg xmlns="http://www.w3.org/2000/svg" width="960" height="600" font-family="sans-serif">
    <rect width="960" height="600" rx="36" fill="#e8eef7"/>
    <rect width="960" height="120" rx="36" fill="#26306e"/>
    <text x="48" y="78" font-size="40" fill="#fff">TAX IDENTITY CARD · SPECIMEN</text>
    <rect x="700" y="180" width="200" height="240" rx="12" fill="#fff"/>
    <circle cx="800" cy="270" r="46" fill="#8b80a8"/>
    <path d="M720 420c0-110 160-110 160 0z" fill="#8b80a8"/>
    <g fill="#2b2140" font-size="44" font-weight="bold">
      <text x="48" y="220">${name.toUpperCase()}</text>
      <text x="48" y="320">${dob.split('-').reverse().join('/')}</text>
      <text x="48" y="520" font-size="64">${panNumber}</text>
    </g>
  </svg>`;
