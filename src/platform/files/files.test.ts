import { createHash, randomBytes } from 'node:crypto';
import { File } from 'expo-file-system';
import { addFileToForm, forgetDocuments, newFilesIn, sha256OfFile } from '.';

const mockPackage = randomBytes(9_000_000);
const mockFolder: File[] = [];

jest.mock('expo-file-system', () => ({
  Paths: { document: { uri: '' }, cache: { uri: '' } },
  FileMode: {},
  Directory: class {
    exists = true;
    list = () => mockFolder;
  },
  File: class {
    size = mockPackage.length;
    offset = 0;
    open = () => this;
    close() {}
    readBytes(length: number) {
      this.offset += length;
      return mockPackage.subarray(this.offset - length, this.offset);
    }
  },
}));

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  digest: (name: string, bytes: BufferSource) => crypto.subtle.digest(name, bytes),
}));

it('finds the photo that a camera has left since it was opened', () => {
  const entries = [
    { name: 'older.jpg', size: 900, lastModified: 4 },
    { name: 'not taken.jpg', size: 0, lastModified: 6 },
    { name: 'taken.jpg', size: 900, lastModified: 7 },
  ];
  mockFolder.push(...entries.map((entry) => Object.assign(new File(''), entry)));
  expect(newFilesIn('ImagePicker', 5)).toEqual([expect.objectContaining({ name: 'taken.jpg' })]);
});

it('deletes the copies of documents and the statements, and nothing that the app itself keeps', async () => {
  const names = ['ImagePicker', 'ImageManipulator', 'DocumentPicker', 'http-cache', 'Week.pdf'];
  const deleted: string[] = [];
  const entries = names.map((name) => ({ name, delete: () => deleted.push(name) }));
  mockFolder.splice(0, mockFolder.length, ...(entries as unknown as File[]));
  await forgetDocuments();
  expect(deleted).toEqual(names.filter((name) => name !== 'http-cache'));
});

it('finds the checksum of a package that is read in parts', async () => {
  const checksum = createHash('sha256').update(mockPackage).digest('hex');
  expect(await sha256OfFile('update.apk')).toBe(checksum);
});

const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');

it('puts a file into a form as a phone can send it', async () => {
  const form = new PhoneForm();
  await addFileToForm(form, 'file', { uri: 'file:///cache/pan.png', name: 'pan.png', type: null });
  expect(form.getParts()).toEqual([
    expect.objectContaining({
      uri: 'file:///cache/pan.png',
      headers: {
        'content-disposition': 'form-data; name="file"; filename="pan.png"',
        'content-type': 'image/png',
      },
    }),
  ]);
});
