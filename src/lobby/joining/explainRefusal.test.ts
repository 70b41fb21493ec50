/*
 * Checks which way of telling explainRefusal picks: the deposit prompt, a toast or an alert. The
 * store is the real one, while requests, alerts and toasts are mocked.
 */
import { TARQUEL_ERROR_CODES } from '@gameplay-sdk';
import { httpRequest } from '@/core/http/httpRequest';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { explainRefusal } from './explainRefusal';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 'okay') }));
jest.mock('@/platform/toast');

beforeAll(addGameSlices);
// Forgets the recorded calls but keeps the mocked answers, so each test sees its own calls alone.
beforeEach(() => jest.clearAllMocks());

it('offers a deposit and reads the balance anew when there is too little money', () => {
  // Telling of too little money also requests the user summary, and that request needs an answer
  // here.
  jest.mocked(httpRequest).mockResolvedValue({ data: {} });
  const message = 'Too little money for this table';
  explainRefusal({ code: TARQUEL_ERROR_CODES.insufficientBalance, message });
  expect(store.getState().insufficientBalanceLobbyReducer).toMatchObject({
    isVisible: true,
    message,
    balanceType: 'cash',
  });
  expect(httpRequest).toHaveBeenCalledWith(expect.objectContaining({ url: '/user/summary' }));
});

it.each([
  ['the phone finds no position', { code: 'LOCATION_NOT_FOUND', name: 'TRY_AGAIN' }, 'location'],
  ['nobody knows of the seat', { name: 'SEAT_NOT_KNOWN_YET' }, "don't know yet"],
])('does not blame the line when %s', (_what, refusal, words) => {
  explainRefusal(refusal);
  // Comparing the whole list of calls also proves that just one toast appeared, for the long 3000
  // milliseconds.
  expect(jest.mocked(showToast).mock.calls).toEqual([[expect.stringContaining(words), 3000]]);
});

it('blames the line only when no server has decided', () => {
  const message = 'Your account is on hold. Please contact support.';
  // A code together with a message counts as decided, so the server's own words go into an alert.
  // The later refusal has a message but no code and gets the hint to try again.
  explainRefusal({ code: 2040, message });
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message }));
  expect(showToast).not.toHaveBeenCalled();
  explainRefusal({ name: 'REQUEST_TIMEOUT', message: 'The game server did not answer.' });
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('trying to connect'), 2000);
});
