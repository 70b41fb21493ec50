import { Logger } from '@/core/logger';
import { type DynamicLink, firebaseService } from '@/core/services/firebaseService';
import { setASReferralCode } from '@/referral/referralStorage';

/** Keeps the last link that came before the player was in. */
export class DeepLinkController {
  private static instance?: DeepLinkController;

  static getInstance(): DeepLinkController {
    DeepLinkController.instance ??= new DeepLinkController();
    return DeepLinkController.instance;
  }

  private link: DynamicLink | null = null;

  setLink(link: DynamicLink): void {
    this.link = link;
  }

  getLink(): DynamicLink | null {
    return this.link;
  }

  clearLink(): void {
    this.link = null;
  }
}

export interface ParsedLink {
  path: string;
  /** A key that the address holds twice has a list. */
  query: Record<string, string | string[]>;
}

export function parseLink(url: string): ParsedLink | null {
  let address: URL;
  try {
    address = new URL(url);
  } catch {
    return null;
  }
  const keys = [...new Set(address.searchParams.keys())];
  const query = keys.map((key) => {
    const [first = '', ...more] = address.searchParams.getAll(key);
    return [key, more.length ? [first, ...more] : first];
  });
  return { path: address.pathname, query: Object.fromEntries(query) };
}

const parseDynamicLink = (link: DynamicLink | null | undefined): ParsedLink | null =>
  link?.url ? parseLink(link.url) : null;

/** The referral code of a link; of several, the first. */
export function referralCodeOf(link: DynamicLink | null | undefined): string | undefined {
  const code = parseDynamicLink(link)?.query.code;
  return (Array.isArray(code) ? code[0] : code) || undefined;
}

/** Remembers a link for the moment when the player is in, and its referral code for the login. */
export function handleDynamicLink(link: DynamicLink | null | undefined): void {
  if (!link) return;
  const code = referralCodeOf(link);
  if (code) {
    setASReferralCode(code).catch((error) => Logger.write('handleDynamicLink', error));
  }
  DeepLinkController.getInstance().setLink(link);
}

export const getCurrentDynamicLink = (): ParsedLink | null =>
  parseDynamicLink(DeepLinkController.getInstance().getLink());

/** The link that opened the app. */
export const getDeepLinkDetails = async (): Promise<ParsedLink | null> =>
  parseDynamicLink(await firebaseService.dynamicLinksGetInitialLink());
