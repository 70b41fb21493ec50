import { askOnPage, buttonRow } from '../browser/dialog';
import { element } from '../browser/element';

const pageSchemes = ['http:', 'https:'];
const deviceSchemes = ['tel:', 'sms:', 'mailto:'];

const schemeOf = (url: string) => /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';

export async function openUrl(url: string): Promise<void> {
  const scheme = schemeOf(url);
  if (scheme === 'tel:') {
    await offerCall(url);
  } else if (deviceSchemes.includes(scheme)) {
    window.location.assign(url);
  } else if (pageSchemes.includes(scheme)) {
    const page = window.open(url, '_blank');
    if (page) page.opener = null;
    else await offerLink(url);
  } else {
    throw new Error(`No app opens "${scheme || url}" addresses`);
  }
}

/** Other apps stay out of reach: a browser does not tell whether they are there. */
export const canOpenUrl = async (url: string): Promise<boolean> =>
  [...pageSchemes, ...deviceSchemes].includes(schemeOf(url));

export const initialUrl = async (): Promise<string | null> => window.location.href;

/** A page gets its address once, when it opens. */
export const onUrl =
  (_listener: (url: string) => void): (() => void) =>
  () => {};

/** Most computers call nobody, so the number shows, too. */
const offerCall = (url: string): Promise<void> =>
  offer(url.slice('tel:'.length), 'Call', { href: url });

/** Browsers open a page only as the outcome of a tap, so the player taps once more. */
const offerLink = (url: string): Promise<void> =>
  offer(new URL(url).hostname, 'Open', { href: url, target: '_blank', rel: 'noopener' });

const offer = (title: string, text: string, link: Partial<HTMLAnchorElement>): Promise<void> =>
  askOnPage<void>({
    title,
    dismissal: undefined,
    content: (answer) => {
      const look = { className: 'vq-button vq-main', onclick: () => answer() };
      return [buttonRow(element('a', { ...link, ...look }, text))];
    },
  });
