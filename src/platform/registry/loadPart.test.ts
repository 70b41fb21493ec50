/** @jest-environment jsdom */
import { loadPart } from './loadPart';

const requests = () => [...document.head.querySelectorAll('script')];

beforeEach(() => {
  jest.useFakeTimers();
  document.head.replaceChildren();
});

it('asks once for a part that is on its way or there', async () => {
  const parts = [loadPart('/once.js'), loadPart('/once.js')];
  requests()[0]?.dispatchEvent(new Event('load'));
  await Promise.all(parts);
  jest.advanceTimersByTime(60_000);
  await loadPart('/once.js');
  expect(requests()).toHaveLength(1);
});

it('asks anew after a failure', async () => {
  const failed = loadPart('/failing.js');
  requests()[0]?.dispatchEvent(new Event('error'));
  await expect(failed).rejects.toThrow('/failing.js');
  void loadPart('/failing.js');
  expect(requests()).toHaveLength(1);
});

it('asks anew, and apart from the first request, when nothing has come for long', () => {
  void loadPart('/stuck.js');
  jest.advanceTimersByTime(10_000);
  void loadPart('/stuck.js');
  const [first, second] = requests().map(({ src }) => src);
  expect(second).toContain('/stuck.js');
  expect(second).not.toBe(first);
});
