/*
 * Turns a tap on a sharing button into an invitation sent through the chosen app. `share` waits
 * for the invitation, reports the medium, then calls the matching entry of `ways`; a missing
 * invitation or a failed send ends in askToRetry.
 */
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { ReferralMediums } from '../referralConstants';
import * as sharing from '../referralSharing';
import { useInvitation } from './useInvitation';

export type ReferralMedium = (typeof ReferralMediums)[keyof typeof ReferralMediums];

/**
 * The Record type demands an entry for each medium, so a new one in ReferralMediums does not
 * compile until it has a way here.
 */
const ways: Record<ReferralMedium, (message: string, link: string) => unknown> = {
  // This way gets no separate link, so the link can reach WhatsApp only inside the message.
  [ReferralMediums.WHATSAPP]: (message) => sharing.shareReferralViaWhatsApp(message),
  [ReferralMediums.TELEGRAM]: sharing.shareReferralViaTelegram,
  [ReferralMediums.FACEBOOK]: sharing.shareReferralViaFacebook,
  [ReferralMediums.INSTAGRAM]: sharing.shareReferralViaInstagram,
  [ReferralMediums.MESSENGER]: sharing.shareReferralViaMessenger,
  [ReferralMediums.TWITTER]: sharing.shareReferralViaTwitter,
  [ReferralMediums.SHARE]: sharing.shareReferralViaOtherOptions,
};

export const askToRetry = (): void =>
  ToastMessage({ message: ResourceController.get('Referral.Text.ErrorRetryMessage') });

/** Sends the player's invitation through an app. `report` runs once it is on its way there. */
export function useSharing(report: (medium: ReferralMedium) => void) {
  const { code, findInvitation } = useInvitation();
  const share = useOneAtATime(async (medium: ReferralMedium) => {
    const invitation = await findInvitation();
    if (!invitation) {
      askToRetry();
      return;
    }
    report(medium);
    try {
      // Without the await, a rejected promise would slip past the catch below.
      await ways[medium](invitation.message, invitation.link);
    } catch (error) {
      Logger.write('Sharing the referral failed', error);
      askToRetry();
    }
  });
  return { code, findInvitation, share };
}
