/*
 * Keeps the referral code of a login, the verdict on it and whether its celebration is due. A
 * typed code is marked valid after the server confirms it, while one from a link or from storage
 * goes through apply without that request. All of them write latestCode before the state, so that
 * work finishing late can tell whether its text still stands.
 */
import { useEffect, useRef, useState } from 'react';
import { REFERRAL_CODE_LENGTH } from '@/constants/limits';
import { validateReferralCode } from '@/core/actions/referralActions';
import { isSuccess } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { firebaseService } from '@/core/services/firebaseService';
import { store } from '@/store';
import { getASReferralCode } from '@/utils/referralStorage';
import { useLater } from '@/utils/useLater';
import { referralCodeOf } from '../deepLinks';
import { reportToProduct } from './report';

const CELEBRATION_DELAY = { typed: 200, ready: 1500 };

/** The code of the friend who brought the player: typed, from a link, or kept from an earlier link. */
export function useReferralCode() {
  const [code, setCode] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [verdict, setVerdict] = useState<'valid' | 'invalid'>();
  const [isStored, setIsStored] = useState(false);
  const [isCelebrated, setIsCelebrated] = useState(false);
  const later = useLater();
  // A ref, because a waiting change and the effect that runs once would otherwise see only the
  // code of their own render.
  const latestCode = useRef('');

  // The verdict shows at once and the celebration follows after the delay: 200 for a typed code,
  // 1500 for a ready one.
  const accept = (delay: number) => {
    setVerdict('valid');
    later(() => setIsCelebrated(true), delay);
  };

  const change = async (text: string) => {
    latestCode.current = text;
    setCode(text);
    // Set before the server is asked, so a text of the wrong length or a refused code simply keeps
    // this verdict.
    setVerdict('invalid');
    if (text.length !== REFERRAL_CODE_LENGTH) return;
    const answer = await store.dispatch(validateReferralCode(text));
    // The player may have typed on meanwhile.
    if (latestCode.current !== text || !isSuccess(answer) || !answer.status?.success) return;
    reportToProduct('UserReferralCodeApplied', { codeAutoApplied: false });
    accept(CELEBRATION_DELAY.typed);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: links are listened to from the first moment on.
  useEffect(() => {
    const apply = (ready: string) => {
      latestCode.current = ready;
      setCode(ready);
      setIsOpen(true);
      accept(CELEBRATION_DELAY.ready);
    };
    getASReferralCode()
      .then((stored) => {
        // Storage answers late, so a link or typed text that came first wins. An input that was
        // emptied again counts as untouched.
        if (!stored || latestCode.current) return;
        apply(stored);
        setIsStored(true);
      })
      .catch((error) => Logger.write('Referral code not read', error));
    return firebaseService.dynamicLinksOnLink((link) => {
      const linked = referralCodeOf(link);
      if (!linked) return;
      // Unlike a stored code, a link replaces whatever is there, typed text included.
      apply(linked);
      reportToProduct('UserReferralCodeApplied', { codeAutoApplied: true });
    });
  }, []);

  return {
    code,
    isOpen,
    verdict,
    isStored,
    isCelebrated,
    change,
    open: () => {
      reportToProduct('UserReferralCodeClick');
      setIsOpen(true);
    },
    endCelebration: () => setIsCelebrated(false),
  };
}
