/** @jest-environment jsdom */
import { isHasty } from '../hastyTaps';
import './press.web';

it.each([
  ['the second tap on a question of the browser', 100, 900, true],
  ['a tap that had time to read it', 100, 1000, false],
  ['a tap elsewhere', 130, 200, false],
])('what lay beneath: %s', (_which, x, pauseMs, isIgnored) => {
  document.body.innerHTML = '<dialog><button>Deny</button></dialog>';
  const touch = new MouseEvent('pointerdown', { bubbles: true });
  Object.assign(touch, { pageX: 100, pageY: 300 });
  document.querySelector('button')?.dispatchEvent(touch);
  const tap = { x, y: 300, at: touch.timeStamp + pauseMs };
  expect(isHasty(tap, { instance: 'Join', pays: true })).toBe(isIgnored);
});
