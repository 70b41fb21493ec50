import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { addFileToForm } from '.';

jest.mock('expo-file-system', () => ({
  File: jest.fn(() => ({ bytes: async () => new TextEncoder().encode('its pixels') })),
  Paths: { document: { uri: '' }, cache: { uri: '' } },
}));

/** A phone's own keeps what it is given; the one of Node turns it into text. */
function createPhoneForm(): FormData {
  const parts: [string, unknown][] = [];
  const append = (field: string, value: unknown) => parts.push([field, value]);
  return { append, entries: () => parts } as unknown as FormData;
}

it('puts a file into a form as a phone can send it', async () => {
  const form = createPhoneForm();
  await addFileToForm(form, 'file', { uri: 'file:///cache/pan.png', name: 'pan.png', type: null });
  const { body } = await convertFormDataAsync(form);
  expect(new TextDecoder().decode(body)).toMatch(
    /name="file"; filename="pan.png"\r\ncontent-type: image\/png\r\n\r\nits pixels\r\n/,
  );
});
