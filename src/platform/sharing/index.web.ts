import { askOnPage, buttonRow, dialogButton } from '../browser/dialog';
import { element } from '../browser/element';
import { copyText } from '../clipboard/index.web';
import { showToast } from '../toast/index.web';
import type { ShareContent, ShareOutcome, ShareTarget } from './types';

const copiedToastMs = 2000;

export async function share(content: ShareContent): Promise<ShareOutcome> {
  const { title, message: text, url } = content;
  try {
    const files = content.image ? [await toFile(content.image)] : undefined;
    const data = { title, text, url, files };
    if (!navigator.canShare?.(data)) return shareByHand(content);
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    const isDismissal = error instanceof DOMException && error.name === 'AbortError';
    return isDismissal ? 'dismissed' : shareByHand(content);
  }
}

/** Other apps are out of a page's reach, so the player chooses one from the usual sheet. */
export const shareToApp = (_target: ShareTarget, content: ShareContent): Promise<ShareOutcome> =>
  share(content);

export const isAppInstalled = async (_packageName: string): Promise<boolean> => false;

async function toFile(address: string): Promise<File> {
  const picture = await (await fetch(address)).blob();
  return new File([picture], 'velquaron.png', { type: picture.type });
}

/** For browsers that share nothing: the player copies the text and pastes it where they like. */
function shareByHand({ title, message, url, image }: ShareContent): Promise<ShareOutcome> {
  const text = [message, url].filter(Boolean).join('\n');
  return askOnPage<ShareOutcome>({
    title: title || 'Share',
    dismissal: 'dismissed',
    sheet: true,
    content: (answer) => [
      image ? element('img', { className: 'vq-picture', src: image, alt: '' }) : null,
      element('p', { className: 'vq-quote' }, text),
      buttonRow(
        dialogButton('Close', () => answer('dismissed')),
        dialogButton(
          'Copy text',
          () => {
            answer('shared');
            copyText(text).then(
              () => showToast('Copied', copiedToastMs),
              () => showToast('The text could not be copied', copiedToastMs),
            );
          },
          true,
        ),
      ),
    ],
  });
}
