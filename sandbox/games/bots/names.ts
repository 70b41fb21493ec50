import type { Newcomer } from '../table/seats';

const names = `
  Aarav Aditi Anil Anjali Arjun Deepa Divya Farhan Gauri Harish Imran Isha Jaya Karthik
  Kavya Lakshmi Manoj Meera Mohan Nandini Nikhil Pooja Prakash Priya Rahul Rekha Rohan
  Sameer Shreya Sunita Suresh Tanvi Uday Varun Vidya Vijay Yamini Zoya
`
  .trim()
  .split(/\s+/);

/** Far from the ids of accounts. */
const firstId = 500_000_000;
let count = 0;

const nameAt = (place: number) => names[place % names.length] as string;

export function newBot(): Newcomer {
  count++;
  return { id: firstId + count, name: nameAt(count), missedLimit: 3 };
}

/** Nothing for an id that no bot has. */
export function nameOfBot(id: number): string | undefined {
  const place = id - firstId;
  return place > 0 && place <= count ? nameAt(place) : undefined;
}
