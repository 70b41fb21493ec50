import { useState } from 'react';
import { KYC_STATUS } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { getUserKYC } from '@/kyc/kycApi';
import { findVerdict } from '@/location/checkLocation';
import { explainVerdict } from '@/location/explainVerdict';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { claimReward } from '@/rewards/claimReward';
import { claimUserGift, getUserGift } from '@/rewards/rewardsApi';
import type { UserGift } from '@/rewards/rewardsRecords';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { tellReason } from '@/utils/tellReason';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { removeCheckRegistrationGiftLater } from './giftPostponement';
import { reportGift } from './reportGift';
import { isExpired } from './useGiftOffer';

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

  const claimHere = async (gift: UserGift) => {
    reportGift('Gift Claim clicked');
    const { giftType, rewardCode, ecAmount } = gift;
    const isPaid = await claimReward({
      request: async () => {
        const { panStatus, bankStatus } = (await dispatch(getUserKYC())).data;
        // A UPI address, with which `isKycVerified` is content, doesn't count for a gift.
        const isKycVerified = [panStatus, bankStatus].every((each) => each === KYC_STATUS.verified);
        return dispatch(claimUserGift(giftType, rewardCode, ecAmount, isKycVerified));
      },
      isDone: async () => {
        const { data } = await dispatch(getUserGift());
        // One that has expired is listed no more either.
        return isExpired(gift) ? undefined : data.length === 0;
      },
      explain: (errors) => {
        if (firstError(errors)?.code !== DUPLICATE_ACCOUNT) return tellReason(errors);
        reportGift('Kyc required popup');
        onDuplicateAccount();
      },
    });
    if (!isPaid) return;
    setIsClaimed(true);
    reportGift('Gift Rewarded');
    removeCheckRegistrationGiftLater().catch(noop);
  };

  const claim = useOneAtATime(async (gift: UserGift) => {
    setIsClaiming(true);
    // No loader covers the lobby: whoever goes on to a deposit meanwhile must not find it shut.
    const verdict = await findVerdict(occasion);
    if (verdict.answer === 'allowed') await claimHere(gift);
    if (verdict.answer === 'barred') {
      reportGift('Banned state');
      onBarred();
    }
    await explainVerdict(occasion, verdict);
    setIsClaiming(false);
  });
  return { claim, isClaiming, isClaimed };
}
