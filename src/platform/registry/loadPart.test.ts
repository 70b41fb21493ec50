/** @jest-environment jsdom */
import { loadPart } from './loadPart';

const requests = () => [...document.head.querySelectorAll('script')];

beforeEach(() => {
  jest.useFakeTimers();
  document.head.replaceChildren();
});

it('asks once for a part that is on its way or there, however late it came', async () => {
  const parts = [loadPart('/once.js'), loadPart('/once.js')];
  jest.advanceTimersByTime(10_000);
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

it('asks anew when nothing has come for long, and takes whichever copy comes first', async () => {
  void loadPart('/stuck.js');
  jest.advanceTimersByTime(10_000);
  const again = loadPart('/stuck.js');
  const [first, second] = requests();
  expect(second?.src).toContain('/stuck.js');
  expect(second?.src).not.toBe(first?.src);
  first?.dispatchEvent(new Event('load'));
  await again;
  second?.dispatchEvent(new Event('error'));
  await loadPart('/stuck.js');
});

it('still gets a part from the second request when the first one fails late', async () => {
  const stuck = loadPart('/failing-late.js');
  jest.advanceTimersByTime(10_000);
  const again = loadPart('/failing-late.js');
  const [first, second] = requests();
  first?.dispatchEvent(new Event('error'));
  await expect(stuck).rejects.toThrow('/failing-late.js');
  expect(loadPart('/failing-late.js')).toBe(again);
  second?.dispatchEvent(new Event('load'));
  await again;
});
