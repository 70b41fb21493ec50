import { createContext, use, useEffect, useEffectEvent, useState } from 'react';
import { ModalWindow } from '@/platform/modalWindow';
import type { ModalWindowProps } from '@/platform/modalWindow/types';
import { TableFrame } from './TableFrame';

/** The ways back from the pages that are open in a window, the innermost last. */
const StepsBack = createContext<(() => void)[]>([]);

/** A layer over the whole screen, in which everything is as large as on the table below. */
export function TableWindow({ children, onBack, ...rest }: ModalWindowProps) {
  const [steps] = useState<(() => void)[]>([]);
  return (
    <ModalWindow {...rest} onBack={() => (steps.at(-1) ?? onBack)?.()}>
      <TableFrame>
        <StepsBack value={steps}>{children}</StepsBack>
      </TableFrame>
    </ModalWindow>
  );
}

/** For a page in a window: the back button leaves the page first, and the window after it. */
export function useStepBack(goBack: () => void) {
  const steps = use(StepsBack);
  const step = useEffectEvent(goBack);
  useEffect(() => {
    const entry = () => step();
    steps.push(entry);
    return () => void steps.splice(steps.indexOf(entry), 1);
  }, [steps]);
}
