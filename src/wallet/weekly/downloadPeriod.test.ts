/*
 * Tests downloadPeriod against the real store, with the network, the file system and the toast
 * mocked. Success or failure is read from the last toast, and from whether a file was opened.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { downloadFile, openFile, readTextFile } from '@/platform/files';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { downloadPeriod } from './downloadPeriod';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/files');
jest.mock('@/platform/toast');
// Lets the minute of waiting below pass at once.
jest.useFakeTimers();

const week = { fileName: 'week-6', from: '05 Feb 2024', to: '11 Feb 2024' };
/**
 * The first argument of the latest toast, or undefined if there was none.
 */
const lastWord = () => jest.mocked(showToast).mock.lastCall?.[0];

it('a statement is asked for once while the player goes on, and again after a failure', async () => {
  jest.mocked(httpRequest).mockResolvedValue({ data: 'https://files/week-6.pdf' } as never);
  // This promise never settles, so the first download can end only by running out of time.
  jest.mocked(downloadFile).mockReturnValueOnce(new Promise(() => {}));
  const download = downloadPeriod(week);
  // Asked for while the first is still under way; one request is expected for both.
  await downloadPeriod(week);
  expect(httpRequest).toHaveBeenCalledTimes(1);
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  await download;
  expect(lastWord()).toBe('Download Fail');

  jest.mocked(downloadFile).mockResolvedValueOnce(200);
  jest.mocked(readTextFile).mockResolvedValueOnce('%PDF-1.4');
  await downloadPeriod(week);
  expect(lastWord()).toBe('Download Completed');
  expect(openFile).toHaveBeenCalledWith(
    expect.stringMatching(/Velquaron-Statement-05-Feb-2024-to-11-Feb-2024\.pdf$/),
    'application/pdf',
  );
});

// The second case answers with status 200, so only the content tells that it is no PDF.
it.each([
  ['came without encryption', 'http://files/week-6.pdf', '%PDF-1.4'],
  ['is a page that explains a failure', 'https://files/week-6.pdf', '<html>'],
])('what %s is not shown', async (_what, link, content) => {
  // Drops the call that the first test left behind, which would break the last expectation.
  jest.mocked(openFile).mockClear();
  jest.mocked(httpRequest).mockResolvedValue({ data: link } as never);
  jest.mocked(downloadFile).mockResolvedValue(200);
  jest.mocked(readTextFile).mockResolvedValue(content);
  await downloadPeriod(week);
  expect(lastWord()).toBe('Download Fail');
  expect(openFile).not.toHaveBeenCalled();
});
