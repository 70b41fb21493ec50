import { setIsInGameplay } from '@/core/actions/sessionActions';
import { openFile } from '@/platform/files';
import { store } from '@/store';
import { openPdf } from './savePdf';

jest.mock('@/platform/files');

it('a PDF that comes late calls nobody away from a table', async () => {
  await openPdf('invoice.pdf');
  expect(openFile).toHaveBeenCalledTimes(1);
  await store.dispatch(setIsInGameplay(true));
  await openPdf('invoice.pdf');
  expect(openFile).toHaveBeenCalledTimes(1);
});
