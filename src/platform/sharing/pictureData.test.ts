import { readPicture } from './pictureData';

it('gives up a server that is silent', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_url, options) =>
      new Promise((_resolve, reject) => {
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const picture = expect(readPicture('https://files/offer.png')).rejects.toThrow('Aborted');
  await jest.runAllTimersAsync();
  await picture;
});
