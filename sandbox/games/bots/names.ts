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

export function newBot(): Newcomer {
  count++;
  return { id: firstId + count, name: names[count % names.length] as string, missedLimit: 3 };
}
