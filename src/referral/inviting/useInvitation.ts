import { useCallback, useEffect, useState } from 'react';
import { fillTokens, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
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
  const [link, setLink] = useState('');
  const fetchLink = useCallback(async () => {
    const found = await sharingReferralLink(code);
    if (found) setLink(found);
  }, [code]);
  useEffect(() => void fetchLink(), [fetchLink]);

  /** Without a link the tap fails, and the next one finds it. */
  const checkLink = async (): Promise<boolean> => {
    if (!link) await fetchLink();
    return !!link;
  };
  return { code, link, message: fillTokens(text, { CODE: code, LINK: link }), checkLink };
}
