import { askOnPage, buttonRow } from '../browser/dialog';
import { element } from '../browser/element';

const pageSchemes = ['http:', 'https:'];
const deviceSchemes = ['tel:', 'sms:', 'mailto:'];

const schemeOf = (url: string) => /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';

export async function openUrl(url: string): Promise<void> {
  const scheme = schemeOf(url);
  if (deviceSchemes.includes(scheme)) {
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

/** Browsers open a page only as the outcome of a tap, so the player taps once more. */
const offerLink = (url: string): Promise<void> =>
  askOnPage<void>({
    title: new URL(url).hostname,
    dismissal: undefined,
    content: (answer) => {
      const link = { className: 'vq-button vq-main', href: url, target: '_blank', rel: 'noopener' };
      return [buttonRow(element('a', { ...link, onclick: () => answer() }, 'Open'))];
    },
  });
