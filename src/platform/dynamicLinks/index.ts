import { initialUrl, onUrl } from '../links';
import { onLiveMessage } from '../services/liveMessages';
import { askServices } from '../services/servicesHost';

/** A website address that leads to a place in the app. */
export interface DynamicLink {
  url: string;
}

interface ShortLinkOrder {
  link: string;
  domainUriPrefix: string;
  packageName: string;
  fallbackUrl: string;
}

/** Links lead to a place in the app, or bring only the code of a friend. */
const isDynamicLink = (url: string) => /^https?:\/\/[^/]+\/(dl\/|\?(.*&)?code=)/.test(url);

export async function buildShortLink(order: ShortLinkOrder): Promise<string> {
  const { shortLink } = await askServices<{ shortLink: string }>('/links', order);
  return shortLink;
}

/** The link that opened the app, if one did. */
export async function initialDynamicLink(): Promise<DynamicLink | null> {
  const url = await initialUrl();
  return url && isDynamicLink(url) ? { url } : null;
}

/** Links that arrive while the app runs. */
export function onDynamicLink(listener: (link: DynamicLink) => void): () => void {
  const stops = [
    onUrl((url) => {
      if (isDynamicLink(url)) listener({ url });
    }),
    onLiveMessage('link', listener),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
