import { useEffect, useState } from 'react';
import { tellVerificationFailed } from '../promptActions';

/** Why a step has failed: told in a prompt, and kept for the page. */
export function useStepFailure(source?: string) {
  const [failure, setFailure] = useState('');
  useEffect(() => {
    if (failure) tellVerificationFailed(failure, source);
  }, [failure, source]);
  return [failure, setFailure] as const;
}
