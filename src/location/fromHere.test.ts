/*
 * Checks what becomes of a request that the server refuses, by its error code and by the verdict
 * that follows. Each row queues the server's answers in order and names the very object that must
 * come out, be it a reply or a refusal.
 */
import type { ApiError } from '@/core/api/types';
import { findVerdict, type LocationVerdict } from './checkLocation';
import { fromHere } from './fromHere';
import { LOCATION_OCCASIONS } from './occasions';

jest.mock('./checkLocation');

const tooOld: ApiError[] = [{ code: '2050', message: 'Where are you?' }];
const barred: ApiError[] = [{ code: '2047', message: 'Not in Assam' }];
const paid = { data: 'paid' };

async function claim(verdict: LocationVerdict['answer'], ...answers: object[]) {
  jest.mocked(findVerdict).mockResolvedValue({ answer: verdict } as LocationVerdict);
  const request = async () => {
    const answer = answers.shift();
    // An array stands for a refusal and is thrown. Once the queue is empty the request gives
    // undefined, so a row fails if it sends once too often.
    if (Array.isArray(answer)) throw answer;
    return answer;
  };
  return fromHere(LOCATION_OCCASIONS.scratchCards, request)(jest.fn()).catch((errors) => errors);
}

it.each<[string, LocationVerdict['answer'], object[], object]>([
  ['is told anew, and the claim goes out again', 'allowed', [tooOld, paid], paid],
  ['is told anew, and the server says why not there', 'barred', [tooOld, barred], barred],
  ['stays unknown, which the server has said', 'noPermission', [tooOld], tooOld],
  ['is not to blame for another refusal', 'allowed', [barred], barred],
])('an old position %s', async (_what, verdict, answers, outcome) => {
  expect(await claim(verdict, ...answers)).toBe(outcome);
});
