import { httpRequest } from '@/core/http/httpRequest';
import { saveProfile } from './saveProfile';

jest.mock('@/core/http/httpRequest');

it('finds in the record what was typed with a blank, when the answer was lost', async () => {
  const saved = { displayName: 'Asha', email: 'asha@example.com' };
  jest.mocked(httpRequest).mockImplementation(async ({ method }) => {
    if (method === 'POST') throw new Error('Network Error');
    return { data: saved } as never;
  });
  expect(await saveProfile('Asha ', 'asha@example.com ')).toEqual({ is: 'done' });
});
