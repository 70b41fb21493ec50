/*
 * Joins the gift offer, its claim and a turn on the screen into two overlays: the gift sheet and
 * the modal for a duplicate account. The sheet follows a flag in the store, the modal a local one,
 * and a claim refused as a duplicate lowers the first and raises the second. Both share a single
 * turn, so the modal can follow the sheet without asking for the screen anew.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { USER_GIFTS_VARIANTS } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { REGISTRATION_GIFT } from '@/constants/tooltips';
import { lookUp } from '@/foundation/lookUp';
import { useTurn } from '@/overlays/useTurn';
import { DuplicateAccountModal } from './DuplicateAccountModal';
import { GiftSheet } from './GiftSheet';
import { reportGift } from './reportGift';
import { useGiftClaim } from './useGiftClaim';
import { useGiftOffer } from './useGiftOffer';

const shownActions = {
  [USER_GIFTS_VARIANTS.registrationGift]: 'Gift In App Popup shown',
  [USER_GIFTS_VARIANTS.registrationGiftReferral]: 'Referral Gift In App Popup shown',
};

/** The welcome gift, from the offer to the claim. */
export function RegistrationGift() {
  const openScreen = useOpenScreen();
  const { gift, isOffered, hide, postpone } = useGiftOffer();
  const [isDuplicate, setIsDuplicate] = useState(false);
  const { claim, isClaiming, isClaimed } = useGiftClaim({
    onBarred: () => void postpone(),
    onDuplicateAccount: () => {
      hide();
      setIsDuplicate(true);
    },
  });
  const isLobbyInSight = useIsFocused();
  // A running claim keeps the turn wanted even after the sheet is hidden, so a refusal that
  // arrives late can still show its modal.
  const isWanted = isLobbyInSight && !!gift && (isOffered || isDuplicate || isClaiming);
  const hasTurn = useTurn(REGISTRATION_GIFT, isWanted);

  const isShown = hasTurn && isOffered;
  const title = gift?.title;
  // Depends on the title, not on the gift object: a refreshed record with the same title is not
  // reported again while the sheet stays up. A title without an entry in the table reports
  // nothing.
  useEffect(() => {
    const action = lookUp(shownActions, title);
    if (isShown && action) reportGift(action);
  }, [isShown, title]);

  if (!gift) return null;
  return (
    <>
      <GiftSheet
        gift={gift}
        isVisible={isShown}
        isClaiming={isClaiming}
        isClaimed={isClaimed}
        onClaim={() => claim(gift)}
        onLater={() => {
          reportGift('Gift Claim Later clicked');
          void postpone();
        }}
        onClose={hide}
      />
      <DuplicateAccountModal
        isVisible={hasTurn && isDuplicate}
        onClose={() => setIsDuplicate(false)}
        onLater={() => {
          setIsDuplicate(false);
          void postpone();
        }}
        onVerify={() => {
          setIsDuplicate(false);
          openScreen(ROUTES.KYC, { source: KYC_PAGE_SOURCE.registrationGift });
        }}
      />
    </>
  );
}
