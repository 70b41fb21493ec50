import { useEffect } from 'react';
import { tellMixPanel } from '@/core/analytics';

/** Tells how many entries a history shows, whenever that changes. */
export function useCountReport(event: string, property: string, count: number): void {
  useEffect(() => {
    if (count === 0) return;
    tellMixPanel(event, { [property]: count });
  }, [event, property, count]);
}
