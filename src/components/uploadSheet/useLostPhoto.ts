import { useEffect, useEffectEvent } from 'react';
import { Logger } from '@/core/logger';
import { findLostPhoto, type PickedFile } from './pickedFile';

/** Offers the player, who is back at a step, the photo that they took for it when the system ended the app. */
export function useLostPhoto(step: string, offer: (photo: PickedFile) => void): void {
  const offerNow = useEffectEvent(offer);
  useEffect(() => {
    findLostPhoto(step).then(
      (photo) => photo && offerNow(photo),
      (error) => Logger.write('A photo is lost', step, error),
    );
  }, [step]);
}
