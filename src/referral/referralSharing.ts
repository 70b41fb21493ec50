/*
 * Finds the player's invitation link and passes invitations and offers on to other apps. A link is
 * read from the phone's storage, or else built through Firebase and stored; one that cannot be had
 * ends as `undefined`, not as a failure. Most of the sharing functions start a function of
 * `shareTargets` without waiting for it, so their callers do not learn how it went.
 * `shareOfferToFriends` joins both halves: it looks the link up first, then writes it into the
 * offer's text. The build flavour settles the link settings and the picture once, when the module
 * loads.
 */
import { AppFlavor } from '@/constants/appIdentity';
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import {
  BuildPracticeReferralShortLinkParams,
  BuildReferralShortLinkParams,
  PracticeReferralShareImage,
  ReferralShareImage,
} from '@/constants/webAddresses';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { firebaseService } from '@/core/services/firebaseService';
import { buildConfig } from '@/platform/build';
import { isAppInstalled } from '@/platform/sharing';
import { imageToBase64 } from './imageToBase64';
import {
  getASPrivateReferralLink,
  getASReferralLink,
  setASPrivateReferralLink,
  setASReferralLink,
} from './referralStorage';
import {
  openFacebook,
  openInstagram,
  openMessenger,
  openShareOptions,
  openTelegram,
  openTwitter,
  openWhatsApp,
} from './shareTargets';

const [linkParams, shareImage] =
  buildConfig.FLAVOR === AppFlavor.cash
    ? [BuildReferralShortLinkParams, ReferralShareImage.WHATSAPP]
    : [BuildPracticeReferralShortLinkParams, PracticeReferralShareImage.WHATSAPP];

interface LinkKind {
  name: string;
  context: string;
  fallbackUrl: string;
  read: () => Promise<string | null>;
  save: (link: string) => Promise<void>;
}

/** The player's link, built once and kept; nothing when there is none to be had. */
function linkOf(kind: LinkKind) {
  // Searches still under way, so that two callers at the same time share one and do not build two
  // links. An entry goes when its search settles; the next call reads storage again, and a failed
  // search can be repeated.
  const searches = new Map<string, Promise<string | undefined>>();
  return (referralCode: string): Promise<string | undefined> => {
    const userId = UserInfo.getInstance().getUserId();
    // The code is part of the key: for user 7 a search without a code runs under "7 " and one with
    // the code AB under "7 AB". The second thus does not join the first, which had nothing to
    // build from.
    const player = `${userId} ${referralCode}`;
    const search =
      searches.get(player) ??
      findLink(kind, userId, referralCode).finally(() => searches.delete(player));
    searches.set(player, search);
    return search;
  };
}

async function findLink(
  { name, context, fallbackUrl, read, save }: LinkKind,
  userId: number,
  referralCode: string,
): Promise<string | undefined> {
  let link: string | null | undefined;
  try {
    link = await read();
    // Before the code is known there is nothing to build, and above all nothing to keep.
    if (link === null && referralCode) {
      // Encoded because the code becomes part of an address: "A&B" goes in as "A%26B".
      const longLink = linkParams.LINK + encodeURIComponent(referralCode);
      const { DOMAIN_URI_PREFIX } = linkParams;
      link = await firebaseService.dynamicLinksBuildShortLink(
        longLink,
        DOMAIN_URI_PREFIX,
        fallbackUrl,
      );
      // Whoever signed in meanwhile must not inherit this link.
      if (userId === UserInfo.getInstance().getUserId()) {
        // Not waited for: the player gets the link even when it cannot be stored, and then it is
        // built anew next time.
        save(link).catch((error) => Logger.write(error, context));
      }
    }
  } catch (error) {
    // A storage that cannot be read also ends here, without an attempt to build.
    Logger.write(error, context);
  }
  Logger.write(`Generated ${name} link for sharing: ${link ?? ''}`, context);
  return link ?? undefined;
}

export const sharingReferralLink = linkOf({
  name: 'Referral',
  context: 'Referral Screen',
  fallbackUrl: linkParams.REFERRAL_FALLBACK_URL,
  read: getASReferralLink,
  save: setASReferralLink,
});

export const sharingPrivateReferralLink = linkOf({
  name: 'Private Referral',
  context: 'Private Referral Screen',
  fallbackUrl: linkParams.PRIVATE_REFERRAL_FALLBACK_URL,
  read: getASPrivateReferralLink,
  save: setASPrivateReferralLink,
});

/**
 * For sharing that nobody waits for: a rejection is logged here instead of going unhandled.
 */
const inBackground = (sharing: Promise<unknown>): void => {
  sharing.catch((error) => Logger.write('Sharing the referral failed', error));
};

/** Fails when the picture cannot be fetched: tell the player. */
export async function shareReferralViaWhatsApp(
  message: string,
  phoneNumber?: string,
  contactMessage?: string,
): Promise<void> {
  // A chat needs both the number and its own message; with one of them missing, the general
  // message goes out with the picture. The picture is awaited outside `inBackground`, which is why
  // its failure reaches the caller while that of `openWhatsApp` is only logged.
  if (phoneNumber && contactMessage) inBackground(openWhatsApp(contactMessage, '', phoneNumber));
  else inBackground(openWhatsApp(message, await imageToBase64(shareImage)));
}

export const shareReferralViaTelegram = (text: string): void => inBackground(openTelegram(text));

export const shareReferralViaFacebook = (text: string): void => inBackground(openFacebook(text));

export const shareReferralViaInstagram = openInstagram;

export const shareReferralViaTwitter = openTwitter;

export const shareReferralViaOtherOptions = (text: string): void =>
  inBackground(openShareOptions(text));

export async function shareReferralViaMessenger(message: string, link: string): Promise<void> {
  // Messenger is given the bare link, the share sheet the whole message.
  if (await isAppInstalled('com.facebook.orca')) openMessenger(link);
  else inBackground(openShareOptions(message));
}

/** Fails like `shareReferralViaWhatsApp` when an offer's picture cannot be fetched. */
export async function shareOfferToFriends(
  offerText: string,
  imageUrl: string,
  medium: number,
  referralCode: string,
): Promise<void> {
  // Without a link the offer still goes out, with nothing in the link's place.
  const link = (await sharingReferralLink(referralCode)) ?? '';
  // The replacements are functions because `replace` gives `$` a meaning in a plain string: a code
  // "A$&B" would otherwise bring the placeholder back into the text.
  const message = offerText
    .replace(/<<ReferralCode>>/gi, () => referralCode)
    .replace(/<<Link>>/gi, () => link);
  if (medium === WIDGET_PROMOTIONS.whatsapp) {
    // Awaited, unlike the sharing above, so that a failure of WhatsApp or of the picture reaches
    // the caller.
    await openWhatsApp(message, imageUrl ? await imageToBase64(imageUrl) : '');
  } else {
    await openShareOptions(message);
  }
}
