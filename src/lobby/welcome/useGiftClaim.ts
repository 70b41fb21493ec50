import { useState } from 'react';
import { KYC_STATUS } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { getUserKYC } from '@/kyc/kycApi';
import { findVerdict, oneAtATime } from '@/location/checkLocation';
import { explainVerdict } from '@/location/explainVerdict';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { claimUserGift } from '@/rewards/rewardsApi';
import type { UserGift } from '@/rewards/rewardsRecords';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { removeCheckRegistrationGiftLater } from './giftPostponement';
import { reportGift } from './reportGift';

const DUPLICATE_ACCOUNT = '6001';
const occasion = LOCATION_OCCASIONS.registrationGift;

interface GiftClaimOptions {
  /** The player may not have it where they are. */
  onBarred: () => void;
  onDuplicateAccount: () => void;
}

/** Claims the gift once, wherever the player may have it. */
export function useGiftClaim({ onBarred, onDuplicateAccount }: GiftClaimOptions) {
  const dispatch = useAppDispatch();
  const [isClaiming, setIsClaiming] = useState(false);
  const [isClaimed, setIsClaimed] = useState(false);

  const claimHere = async ({ giftType, rewardCode, ecAmount }: UserGift) => {
    reportGift('Gift Claim clicked');
    try {
      const { panStatus, bankStatus } = (await dispatch(getUserKYC())).data;
      // A UPI address, with which `isKycVerified` is content, doesn't count for a gift.
      const isKycVerified = [panStatus, bankStatus].every((each) => each === KYC_STATUS.verified);
      await dispatch(claimUserGift(giftType, rewardCode, ecAmount, isKycVerified));
    } catch (failure) {
      if (firstError(failure)?.code !== DUPLICATE_ACCOUNT) return;
      reportGift('Kyc required popup');
      onDuplicateAccount();
      return;
    }
    setIsClaimed(true);
    reportGift('Gift Rewarded');
    removeCheckRegistrationGiftLater().catch(noop);
    void dispatch(getUserSummary());
  };

  const claim = useOneAtATime(async (gift: UserGift) => {
    setIsClaiming(true);
    const verdict = await oneAtATime(async () => {
      const found = await findVerdict(occasion);
      if (found.answer === 'allowed') await claimHere(gift);
      return found;
    });
    if (verdict.answer === 'barred') {
      reportGift('Banned state');
      onBarred();
    }
    await explainVerdict(occasion, verdict);
    setIsClaiming(false);
  });
  return { claim, isClaiming, isClaimed };
}
