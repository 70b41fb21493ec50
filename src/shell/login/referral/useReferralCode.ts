import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { REFERRAL_CODE_LENGTH } from '@/constants/limits';
import { useLater } from '@/utils/useLater';
import { useBackstage } from '../../useBackstage';

const CELEBRATION_DELAY = { typed: 200, ready: 1500 };

/** The code of the friend who brought the player: typed, from a link, or kept from an earlier link. */
export function useReferralCode() {
  const backstage = useBackstage();
  const [code, setCode] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const [verdict, setVerdict] = useState<'valid' | 'invalid'>();
  const [isInvited, setIsInvited] = useState(false);
  const [isCelebrated, setIsCelebrated] = useState(false);
  const later = useLater();
  const latestCode = useRef('');
  /** Whoever types their number by now is not interrupted. */
  const hasGoneOn = useRef(false);

  /** Only the server knows whose codes count. Tells whether this one does. */
  const judge = async (text: string, celebrationDelay: number): Promise<boolean> => {
    const isValid = await backstage?.isReferralCodeValid(text);
    // The player may have typed on meanwhile.
    if (latestCode.current !== text || isValid === undefined) return false;
    setVerdict(isValid ? 'valid' : 'invalid');
    if (isValid) later(() => setIsCelebrated(!hasGoneOn.current), celebrationDelay);
    return isValid;
  };

  const change = async (text: string) => {
    latestCode.current = text;
    hasGoneOn.current = false;
    setCode(text);
    const isComplete = text.length === REFERRAL_CODE_LENGTH;
    setVerdict(isComplete ? undefined : 'invalid');
    if (!isComplete || !(await judge(text, CELEBRATION_DELAY.typed))) return;
    backstage?.reportToProduct('UserReferralCodeApplied', { codeAutoApplied: false });
  };

  const apply = useEffectEvent((ready: string): Promise<boolean> => {
    latestCode.current = ready;
    setCode(ready);
    setIsOpen(true);
    setVerdict(undefined);
    return judge(ready, CELEBRATION_DELAY.ready);
  });
  useEffect(() => {
    if (!backstage) return;
    void backstage.invitationCode().then(async (given) => {
      if (given && !latestCode.current) setIsInvited(await apply(given));
    });
    return backstage.onReferralLink(async (linked) => {
      if (!(await apply(linked))) return;
      backstage.reportToProduct('UserReferralCodeApplied', { codeAutoApplied: true });
    });
  }, [backstage]);

  return {
    /** Missing until one has come or the player has typed. */
    code,
    isOpen,
    verdict,
    isInvited,
    isCelebrated,
    change,
    open: () => {
      backstage?.reportToProduct('UserReferralCodeClick');
      setIsOpen(true);
    },
    goOn: () => {
      hasGoneOn.current = true;
    },
    endCelebration: () => setIsCelebrated(false),
  };
}
