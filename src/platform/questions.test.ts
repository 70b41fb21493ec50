/** @jest-environment jsdom */
import { showAlert } from './alert/index.web';
import { addBackHandler } from './backButton/index.web';
import { checkPermission, requestPermission } from './permissions/index.web';

// The test's page knows the dialog element, but not how to open it.
HTMLDialogElement.prototype.showModal = function showModal() {
  this.open = true;
};

const dialog = () => document.querySelector('dialog') as HTMLDialogElement;
const press = (text: string) =>
  [...dialog().querySelectorAll('button')].find((button) => button.textContent === text)?.click();
const pressEscape = () =>
  document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));

const question = {
  title: 'Leave the table?',
  message: '<img src=x onerror=alert(1)>',
  buttons: [
    { text: 'Stay', key: 'stay' },
    { text: 'Leave', key: 'leave' },
  ],
};

it.each([
  ['its button', () => press('Leave'), 'leave'],
  [
    'a tap beside it',
    () => dialog().dispatchEvent(new MouseEvent('click', { clientX: 9 })),
    'dismissed',
  ],
  ['Escape', () => dialog().dispatchEvent(new Event('close')), 'dismissed'],
])('an alert settles by %s and leaves the page', async (_way, answer, expected) => {
  const settled = showAlert(question);
  expect(dialog().textContent).toContain(question.message);
  answer();
  await expect(settled).resolves.toBe(expected);
  expect(dialog()).toBeNull();
});

it('asks the newest back handler first, and none while a question is open', async () => {
  const asked: string[] = [];
  const handler = (name: string, takes: boolean) => () => {
    asked.push(name);
    return takes;
  };
  const removals = [
    addBackHandler(handler('screen', true)),
    addBackHandler(handler('sheet', false)),
  ];
  addBackHandler(handler('gone', true))();

  pressEscape();
  expect(asked).toEqual(['sheet', 'screen']);

  const settled = showAlert(question);
  pressEscape();
  expect(asked).toHaveLength(2);
  press('Stay');
  await settled;
  for (const remove of removals) remove();
});

it('asks for a permission twice at most, and not again once it is granted', async () => {
  const answer = async (text: string) => {
    const settled = requestPermission('camera');
    press(text);
    return settled;
  };
  expect(await answer("Don't allow")).toBe('denied');
  expect(await answer("Don't allow")).toBe('blocked');
  expect(await requestPermission('camera')).toBe('blocked');
  expect(dialog()).toBeNull();

  const settled = requestPermission('phone');
  press('Allow');
  await settled;
  expect(await checkPermission('phone')).toBe('granted');
});

it('counts what was given in this visit where the browser goes on to say "prompt"', async () => {
  let state = 'granted';
  const getCurrentPosition = (onFound: (position: object) => void) => onFound({ coords: {} });
  Object.assign(navigator, {
    geolocation: { getCurrentPosition },
    permissions: { query: async () => ({ state }) },
  });

  await requestPermission('location');
  state = 'prompt';
  // Taken back, as this browser had told that it was given.
  expect(await checkPermission('location')).toBe('denied');
  await requestPermission('location');
  expect(await checkPermission('location')).toBe('granted');
  state = 'denied';
  expect(await checkPermission('location')).toBe('blocked');
});
