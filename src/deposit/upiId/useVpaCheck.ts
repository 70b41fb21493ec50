import { useEffect, useState } from 'react';
import { VPA_VALIDATION_DEBOUNCE_TIME } from '@/constants/timing';
import { firstError } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { useAppDispatch } from '@/store';
import { mayBeUpiId } from '@/ui/upiId/upiHandles';
import { checkVpaValidation } from '@/wallet/walletApi';

export type Verdict = 'checking' | 'accepted' | 'unknown' | 'unreachable';

/** Asks whether there is such a UPI id, once the player pauses. An answer counts for the id in the field alone. */
export function useVpaCheck(vpa: string) {
  const dispatch = useAppDispatch();
  const [check, setCheck] = useState<{ vpa: string; verdict?: Verdict }>({ vpa: '' });
  const [tries, setTries] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks again.
  useEffect(() => {
    if (!mayBeUpiId(vpa)) return;
    let isInField = true;
    const tell = (verdict: Verdict) => {
      if (isInField) setCheck({ vpa, verdict });
    };
    const ask = async () => {
      tell('checking');
      try {
        await dispatch(checkVpaValidation(vpa));
        Logger.write('vpaValidationResult success');
        tell('accepted');
      } catch (failure) {
        Logger.write('vpaValidationResult failed', firstError(failure)?.code);
        // Only the server's own refusal means that there is no such id.
        tell(Array.isArray(failure) ? 'unknown' : 'unreachable');
      }
    };
    const pause = setTimeout(ask, VPA_VALIDATION_DEBOUNCE_TIME);
    return () => {
      isInField = false;
      clearTimeout(pause);
    };
  }, [vpa, tries, dispatch]);

  const checkAgain = () => {
    setCheck({ vpa });
    setTries(tries + 1);
  };
  return { verdict: check.vpa === vpa ? check.verdict : undefined, checkAgain };
}
