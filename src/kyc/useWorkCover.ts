import { useState } from 'react';
import type { AnimationDocument } from '@/core/records/animations';
import { underLoader } from '@/utils/underLoader';

/** Covers the screen while the server works; without an animation the app's own loader does. */
export function useWorkCover(animation: AnimationDocument | undefined, loaderText: string) {
  const [isWorking, setIsWorking] = useState(false);
  const cover = async <Result>(work: () => Promise<Result>): Promise<Result> => {
    if (!animation) return underLoader(work, loaderText);
    setIsWorking(true);
    try {
      return await work();
    } finally {
      setIsWorking(false);
    }
  };
  return { isWorking, cover };
}
