import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { REFERRAL_CODE_LENGTH } from '@/constants/limits';
import { useLater } from '@/utils/useLater';
import { useBackstage } from '../../useBackstage';

const CELEBRATION_DELAY = { typed: 200, ready: 1500 };

/** The code of the friend who brought the player: typed, from a link, or kept from an earlier link. */
export function useReferralCode() {
  const backstage = useBackstage();
  const [code, setCode] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [verdict, setVerdict] = useState<'valid' | 'invalid'>();
  const [isStored, setIsStored] = useState(false);
  const [isCelebrated, setIsCelebrated] = useState(false);
  const later = useLater();
  const latestCode = useRef('');

  const accept = (delay: number) => {
    setVerdict('valid');
    later(() => setIsCelebrated(true), delay);
  };

  const change = async (text: string) => {
    latestCode.current = text;
    setCode(text);
    setVerdict('invalid');
    if (text.length !== REFERRAL_CODE_LENGTH || !backstage) return;
    const isValid = await backstage.isReferralCodeValid(text);
    // The player may have typed on meanwhile.
    if (latestCode.current !== text || !isValid) return;
    backstage.reportToProduct('UserReferralCodeApplied', { codeAutoApplied: false });
    accept(CELEBRATION_DELAY.typed);
  };

  const apply = useEffectEvent((ready: string) => {
    latestCode.current = ready;
    setCode(ready);
    setIsOpen(true);
    accept(CELEBRATION_DELAY.ready);
  });
  useEffect(() => {
    if (!backstage) return;
    void backstage.storedReferralCode().then((stored) => {
      if (!stored || latestCode.current) return;
      apply(stored);
      setIsStored(true);
    });
    return backstage.onReferralLink((linked) => {
      apply(linked);
      backstage.reportToProduct('UserReferralCodeApplied', { codeAutoApplied: true });
    });
  }, [backstage]);

  return {
    code,
    isOpen,
    verdict,
    isStored,
    isCelebrated,
    change,
    open: () => {
      backstage?.reportToProduct('UserReferralCodeClick');
      setIsOpen(true);
    },
    endCelebration: () => setIsCelebrated(false),
  };
}
