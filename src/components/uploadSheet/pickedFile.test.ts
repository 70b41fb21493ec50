/*
 * Checks how a picked document becomes a file ready for upload, and how a photo is found again
 * after the app ended behind the camera. The pickers, the resizer and file deletion are mocked, so
 * the tests see only which file is returned, which error is thrown and how many files are deleted.
 */
import { UserInfo } from '@/core/identity/UserInfo';
import { pickDocument } from '@/platform/filePicker';
import { deleteFile } from '@/platform/files';
import { lostPhoto, takePhoto } from '@/platform/imagePicker';
import { resizeImage } from '@/platform/pictures';
import { chooseDocumentFile, findLostPhoto, photographDocument } from './pickedFile';

jest.mock('@/platform/filePicker');
jest.mock('@/platform/files');
jest.mock('@/platform/imagePicker');
jest.mock('@/platform/pictures');

/**
 * One byte above this a PDF is refused, while a picture passes, because pictures are resized and
 * not measured.
 */
const limit = 5_242_880;
const pick = (file: { name: string; type: string | null; size?: number }) => {
  jest.mocked(pickDocument).mockResolvedValue({ uri: 'file:///picked', size: 900, ...file });
  return chooseDocumentFile();
};

beforeEach(() => {
  jest.mocked(resizeImage).mockResolvedValue('file:///light.jpg');
  // The reset clears earlier calls, as the cases below count deletions.
  jest.mocked(deleteFile).mockReset().mockResolvedValue();
});

it.each([
  [
    'a photo',
    { name: 'pan.png', type: 'image/png', size: limit + 1 },
    'pan.jpg',
    'file:///light.jpg',
    1,
  ],
  ['a PDF without a type', { name: 'pan.pdf', type: null }, 'pan.pdf', 'file:///picked', 0],
])(
  'makes %s ready for the server, and keeps nothing else',
  async (_what, file, name, uri, left) => {
    expect(await pick(file)).toMatchObject({ name, uri });
    // The photo gets a new uri from resizing, so its original is deleted; the PDF keeps its uri
    // and nothing goes.
    expect(deleteFile).toHaveBeenCalledTimes(left);
  },
);

it('refuses at once what can never be sent', async () => {
  const book = { name: 'book.pdf', type: 'application/pdf', size: limit + 1 };
  await expect(pick(book)).rejects.toMatchObject({ objection: 'tooLarge' });
  jest.mocked(resizeImage).mockRejectedValue(new Error('No picture'));
  const broken = { name: 'pan.jpg', type: 'image/jpeg' };
  await expect(pick(broken)).rejects.toMatchObject({ objection: 'unreadable' });
});

it('keeps a photo for the player and the step that it was taken for, when the app ended behind the camera', async () => {
  const photo = { uri: 'file:///shot.jpg', name: 'shot.jpg', type: 'image/jpeg', size: 900 };
  jest.mocked(lostPhoto).mockResolvedValue({ ...photo, width: 4, height: 3 });
  // A camera that never answers stands for the app ending meanwhile: the cleanup after takePhoto
  // does not run, and the stored note stays.
  jest.mocked(takePhoto).mockReturnValue(new Promise(() => {}));
  UserInfo.getInstance().setUserId(7);
  void photographDocument('PAN');
  // A wrong step, like a wrong user below, returns before the note is removed, so the right pair
  // can still find the photo.
  expect(await findLostPhoto('voter id')).toBeUndefined();
  UserInfo.getInstance().setUserId(8);
  expect(await findLostPhoto('PAN')).toBeUndefined();
  UserInfo.getInstance().setUserId(7);
  expect(await findLostPhoto('PAN')).toMatchObject({ name: 'shot.jpg' });
  // The match above removed the note, so a photo is handed out once.
  expect(await findLostPhoto('PAN')).toBeUndefined();

  jest.mocked(takePhoto).mockResolvedValue(null);
  // Choosing nothing rejects, yet the note is removed all the same, so no later search takes up an
  // old photo.
  await expect(photographDocument('PAN')).rejects.toThrow();
  expect(await findLostPhoto('PAN')).toBeUndefined();
});
