import { fetch } from 'expo/fetch';
import { openStream } from './openStream';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

it('opens the stream anew when its line has gone dead without a word', async () => {
  jest.useFakeTimers();
  const words = ['first', 'second'];
  jest.mocked(fetch).mockImplementation(async () => {
    const value = new TextEncoder().encode(`data:${words.shift()}\n\n`);
    const read = jest.fn(() => new Promise(() => {})).mockResolvedValueOnce({ value });
    return { body: { getReader: () => ({ read }) } } as never;
  });
  const heard: string[] = [];
  void openStream('/live', (text) => heard.push(text));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(heard).toEqual(['first']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(heard).toEqual(['first', 'second']);
  jest.useRealTimers();
});
