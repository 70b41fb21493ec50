import { askOnPage, buttonRow, dialogButton } from '../browser/dialog';
import { element } from '../browser/element';
import { browserStore } from '../storage/browserStore';
import type { BrowserPermissionName } from './browserPermissions';
import type { PermissionName, PermissionState } from './types';

type Switch = Exclude<PermissionName, BrowserPermissionName>;

const storageKey = 'velquaron-permissions';

// As on a phone, a permission refused twice is not asked for again.
const refusalsUntilBlocked = 2;

const descriptions: Record<Switch, { label: string; question: string }> = {
  storage: { label: 'Files and media', question: 'access photos and media on your device' },
  camera: { label: 'Camera', question: 'take pictures' },
  phone: { label: 'Phone', question: 'make and manage phone calls' },
  contacts: { label: 'Contacts', question: 'access your contacts' },
  calendarRead: { label: 'Calendar: read', question: 'read your calendar' },
  calendarWrite: { label: 'Calendar: add events', question: 'add events to your calendar' },
};

interface Answer {
  granted: boolean;
  refusals: number;
}

function readAnswers(): Partial<Record<Switch, Answer>> {
  try {
    return JSON.parse(browserStore().getItem(storageKey) ?? '{}');
  } catch {
    return {};
  }
}

const keepAnswer = (name: Switch, answer: Answer): void =>
  browserStore().setItem(storageKey, JSON.stringify({ ...readAnswers(), [name]: answer }));

export function readSwitch(name: Switch): PermissionState {
  const { granted = false, refusals = 0 } = readAnswers()[name] ?? {};
  if (granted) return 'granted';
  return refusals >= refusalsUntilBlocked ? 'blocked' : 'denied';
}

export async function askForSwitch(name: Switch): Promise<PermissionState> {
  const state = readSwitch(name);
  if (state !== 'denied') return state;
  const answer = await askOnPage<boolean | null>({
    title: `Allow Velquaron to ${descriptions[name].question}?`,
    dismissal: null,
    content: (settle) => [
      buttonRow(
        dialogButton("Don't allow", () => settle(false)),
        dialogButton('Allow', () => settle(true), true),
      ),
    ],
  });
  if (answer !== null) {
    const refusals = (readAnswers()[name]?.refusals ?? 0) + (answer ? 0 : 1);
    keepAnswer(name, { granted: answer, refusals });
  }
  return readSwitch(name);
}

/** The settings page that a phone has for each app; done when the player closes it. */
export async function openSwitches(ofBrowser: Record<string, PermissionState>): Promise<void> {
  await askOnPage<void>({
    title: 'App permissions',
    dismissal: undefined,
    sheet: true,
    content: (close) => [
      ...Object.entries(ofBrowser).map(([label, state]) => browserRow(label, state)),
      ...(Object.keys(descriptions) as Switch[]).map(switchRow),
      buttonRow(dialogButton('Done', () => close(), true)),
    ],
  });
}

const browserRow = (label: string, state: PermissionState) =>
  element(
    'div',
    { className: 'vq-row' },
    label,
    element('small', {}, state === 'granted' ? 'Allowed' : 'Allow it beside the address bar'),
  );

function switchRow(name: Switch) {
  const granted = element('input', {
    type: 'checkbox',
    className: 'vq-switch',
    checked: readSwitch(name) === 'granted',
  });
  // Switched off here it may be asked for again, as on a phone.
  granted.onchange = () => keepAnswer(name, { granted: granted.checked, refusals: 0 });
  return element('label', { className: 'vq-row' }, descriptions[name].label, granted);
}
