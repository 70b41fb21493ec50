import { addFileToForm } from '.';

jest.mock('expo-file-system', () => ({
  Paths: { document: { uri: '' }, cache: { uri: '' } },
}));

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
