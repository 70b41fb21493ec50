import { createNotifier } from '../createNotifier';

interface Toast {
  text: string;
}

const { subscribe, tell } = createNotifier();
let shown: Toast | undefined;

function change(toast?: Toast): void {
  shown = toast;
  tell();
}

export const currentToast = (): Toast | undefined => shown;
export const onToast = subscribe;

export function setToast(text: string, durationMs: number): void {
  const toast = { text };
  change(toast);
  setTimeout(() => {
    if (shown === toast) change();
  }, durationMs);
}
