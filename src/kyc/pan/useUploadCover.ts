import { useState } from 'react';
import type { AnimationDocument } from '@/core/records/animations';
import { useResourceController } from '@/locale';
import { underLoader } from '@/utils/underLoader';
import { useLater } from '@/utils/useLater';
import { useKycLottie } from '../useKycLottie';
import type { Reading } from './readPanCard';

const textKeys = { uploading: 'KYC.Text.Lottie.UploadingPAN' } as const;

const MS_IN_A_SECOND = 1000;

/** Lasts as long as the animation, whether or not the phone can play it. */
function lengthOf({ ip = 0, op = 0, fr }: AnimationDocument): number {
  return ((Number(op) - Number(ip)) / Number(fr || 1)) * MS_IN_A_SECOND;
}

/** Covers the screen while a card is sent and read, and a moment longer when that went well. */
export function useUploadCover() {
  const { uploading: title } = useResourceController(textKeys);
  const { panUploading, panUploaded } = useKycLottie() ?? {};
  const [playing, setPlaying] = useState<'uploading' | 'uploaded'>();
  const later = useLater();
  const cover = async (work: () => Promise<Reading>): Promise<Reading> => {
    if (!panUploading || !panUploaded) return underLoader(work, title);
    setPlaying('uploading');
    let isRead = false;
    try {
      const reading = await work();
      isRead = 'card' in reading;
      return reading;
    } finally {
      setPlaying(isRead ? 'uploaded' : undefined);
      if (isRead) later(() => setPlaying(undefined), lengthOf(panUploaded));
    }
  };
  return {
    cover,
    sheet: {
      title,
      isVisible: !!playing,
      isEnding: playing === 'uploaded',
      animation: playing === 'uploaded' ? panUploaded : panUploading,
    },
  };
}
