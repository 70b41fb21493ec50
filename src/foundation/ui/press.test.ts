/** @jest-environment jsdom */
import { isHasty } from '../hastyTaps';
import './press.web';

function touch(selector: string) {
  const event = new MouseEvent('pointerdown', { bubbles: true });
  Object.assign(event, { pageX: 100, pageY: 300 });
  document.querySelector(selector)?.dispatchEvent(event);
  return event.timeStamp;
}

it.each([
  ['the second tap on a question of the browser', 100, 900, true],
  ['a tap that had time to read it', 100, 1000, false],
  ['a tap elsewhere', 130, 200, false],
])('what lay beneath: %s', (_which, x, pauseMs, isIgnored) => {
  document.body.innerHTML = '<dialog><button>Deny</button></dialog>';
  const tap = { x, y: 300, at: touch('button') + pauseMs };
  expect(isHasty(tap, { instance: 'Join', pays: true })).toBe(isIgnored);
});

it.each([
  ['a field of the question hears', 'dialog input', true],
  ['a field that lay beneath does not hear', 'body > input', false],
])('%s the second of two quick clicks', (_which, field, isHeard) => {
  document.body.innerHTML = '<dialog tabindex="-1"><input></dialog><input>';
  touch('dialog input');
  touch(field);
  const click = new MouseEvent('mousedown', { bubbles: true, cancelable: true });
  expect(document.querySelector(field)?.dispatchEvent(click)).toBe(isHeard);
});
