import { element } from './element';
import { dressPage } from './look';

interface DialogOptions<Answer> {
  title: string;
  text?: string;
  /** The answer of Escape and of a tap beside the dialog. */
  dismissal: Answer;
  /** False leaves the content as the only way to an answer. */
  dismissable?: boolean;
  /** A sheet rises from the lower edge. */
  sheet?: boolean;
  content: (answer: (value: Answer) => void) => (Node | null)[];
}

/** Nobody has read a question sooner: a tap until then is the second one on what has opened it. */
const DOUBLE_TAP_MS = 500;

/** Shows above everything on the page and always comes to an answer. */
export function askOnPage<Answer>(options: DialogOptions<Answer>): Promise<Answer> {
  const { title, text, dismissal, dismissable = true, sheet = false, content } = options;
  dressPage();
  return new Promise((resolve) => {
    const answer = (value: Answer) => {
      dialog.remove();
      resolve(value);
    };
    const dialog = element(
      'dialog',
      {
        className: `vq-layer vq-dialog${sheet ? ' vq-sheet' : ''}`,
        ariaLabel: title,
        tabIndex: -1,
      },
      element('h2', { className: 'vq-title' }, title),
      text ? element('p', { className: 'vq-text' }, text) : null,
      ...content(answer),
    );
    dialog.addEventListener('cancel', (event) => {
      if (!dismissable) event.preventDefault();
    });
    dialog.addEventListener('close', () => answer(dismissal));
    dialog.addEventListener('click', (event) => {
      if (dismissable && event.target === dialog && isOutside(event, dialog)) answer(dismissal);
    });
    document.body.append(dialog);
    dialog.showModal();
    dialog.style.pointerEvents = 'none';
    setTimeout(() => dialog.style.removeProperty('pointer-events'), DOUBLE_TAP_MS);
    // An input may have the keys at once; a button would look as if it were chosen already.
    if (document.activeElement instanceof HTMLButtonElement) dialog.focus();
  });
}

export const dialogButton = (text: string, onclick: () => void, main = false) =>
  element(
    'button',
    { type: 'button', className: `vq-button${main ? ' vq-main' : ''}`, onclick },
    text,
  );

export const buttonRow = (...buttons: HTMLElement[]) =>
  element('div', { className: 'vq-buttons' }, ...buttons);

function isOutside({ clientX: x, clientY: y }: MouseEvent, dialog: HTMLElement): boolean {
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  return x < left || x > right || y < top || y > bottom;
}
