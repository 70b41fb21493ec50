/*
 * Checks that `openPdf` waits for the end of a game and then opens the file once.
 */
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { openFile } from '@/platform/files';
import { store } from '@/store';
import { openPdf } from './savePdf';

jest.mock('@/platform/files');

it('a PDF that comes late calls nobody away from a table, and is there when they leave', async () => {
  await store.dispatch(setIsInGameplay(true));
  const shown = openPdf('invoice.pdf');
  // An unrelated action wakes the store's listeners during play; the file must still stay closed.
  await store.dispatch({ type: 'RESET_LOADING' } as never);
  expect(openFile).not.toHaveBeenCalled();
  await store.dispatch(setIsInGameplay(false));
  await shown;
  expect(openFile).toHaveBeenCalledTimes(1);
});
