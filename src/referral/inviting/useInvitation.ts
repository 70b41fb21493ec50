import { useEffect } from 'react';
import { fillTokens, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { underLoader } from '@/utils/underLoader';
import { sharingReferralLink } from '../referralSharing';

const textKeys = {
  forEverybody: 'Referral.Text.ReferralMessage',
  forTestUsers: 'Referral.Text.ReferralMessageRuvaRozo',
} as const;

/** What the player sends to friends: their code, the link that carries it, and a text with both. */
export function useInvitation() {
  const texts = useResourceController(textKeys);
  const text = useIsTestUser() ? texts.forTestUsers : texts.forEverybody;
  const code = useAppSelector((state) => state.userDetailsReducer.userDetails.referralCode) ?? '';

  // The link takes a while the first time.
  useEffect(() => void sharingReferralLink(code), [code]);

  /** Whoever taps before the link is there waits for it. Nothing when there is none to be had. */
  const findInvitation = () =>
    underLoader(async () => {
      const link = await sharingReferralLink(code);
      return link ? { link, message: fillTokens(text, { CODE: code, LINK: link }) } : undefined;
    });
  return { code, findInvitation };
}
