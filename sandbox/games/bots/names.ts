import type { Newcomer } from '../table/seats';

/** No player can take one of them. The initials leave the plain first names to players. */
const names = `
  Aarav M, Aditi P, Anil K, Anjali S, Arjun V, Deepa R, Divya T, Farhan B, Gauri N,
  Harish A, Imran H, Isha D, Jaya G, Karthik R, Kavya N, Lakshmi S, Manoj J, Meera P,
  Mohan C, Nandini R, Nikhil I, Pooja K, Prakash L, Priya B, Rahul M, Rekha R, Rohan G,
  Sameer S, Shreya T, Sunita K, Suresh V, Tanvi D, Uday N, Varun S, Vidya P, Vijay R,
  Yamini B, Zoya K
`
  .trim()
  .split(/,\s+/);

/** Far from the ids of accounts. */
const firstId = 500_000_000;
let count = 0;

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** After each round the first names get the next initial, so that nobody meets two of one name. */
function nameAt(place: number): string {
  const [first, initial = ''] = (names[place % names.length] as string).split(' ');
  const round = Math.floor(place / names.length);
  return `${first} ${letters[(letters.indexOf(initial) + round) % letters.length]}`;
}

export function newBot(): Newcomer {
  count++;
  return { id: firstId + count, name: nameAt(count), missedLimit: 3 };
}

/** Nothing for an id that no bot has. */
export function nameOfBot(id: number): string | undefined {
  const place = id - firstId;
  return place > 0 && place <= count ? nameAt(place) : undefined;
}

export const isNameOfBot = (name: string): boolean =>
  names.some((each) => new RegExp(`^${each.slice(0, -1)}[a-z]$`, 'i').test(name));
