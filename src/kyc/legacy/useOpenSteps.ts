import { useState } from 'react';
import { KYC_TABS } from '@/constants/kyc';
import { KYC_STATUS } from '@/constants/serverCodes';

/** Which steps are open. A player who has still to begin finds the first one open. */
export function useOpenSteps(panStatus: number, tab?: string) {
  const asked = { pan: tab === KYC_TABS.pan, bank: tab === KYC_TABS.bank };
  const [open, setOpen] = useState(() => ({
    ...asked,
    pan: asked.pan || panStatus === KYC_STATUS.pending,
  }));
  const [seenStatus, setSeenStatus] = useState(panStatus);
  if (seenStatus !== panStatus) {
    setSeenStatus(panStatus);
    // Whoever has sent a new picture of a refused card is in the middle of that step.
    const isMended = seenStatus === KYC_STATUS.rejected && panStatus === KYC_STATUS.pending;
    if (!isMended) setOpen(asked);
  }
  return {
    open,
    /** Closes the other one as well. */
    press: (step: keyof typeof open) => setOpen({ pan: false, bank: false, [step]: !open[step] }),
  };
}
