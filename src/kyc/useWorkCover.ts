import { useState } from 'react';
import { underLoader } from '@/utils/underLoader';
import { useKycLottie } from './useKycLottie';

/**
 * Covers the screen while the server works: its `WorkingSheet` takes what stands in `sheet`. Without the
 * animation the app's own loader does.
 */
export function useWorkCover(name: 'panVerification' | 'bankVerification', loaderText: string) {
  const animation = useKycLottie()?.[name];
  const [isVisible, setIsVisible] = useState(false);
  const cover = async <Result>(work: () => Promise<Result>): Promise<Result> => {
    if (!animation) return underLoader(work, loaderText);
    setIsVisible(true);
    try {
      return await work();
    } finally {
      setIsVisible(false);
    }
  };
  return { cover, sheet: { isVisible, animation } };
}
