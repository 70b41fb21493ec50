/*
 * Starts the upload and reading of a picture when the screen opens, and again when another picture
 * arrives or the player retries. The result ends up either in `card` or in `error`, and both are
 * passed to the reports, which follow the state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useFilesInUse } from '@/components/uploadSheet/filesInUse';
import type { ReadCard } from './panDetails';
import type { PanRouteParameters } from './panRoute';
import { type PanScreenError, readPanCard } from './readPanCard';
import { usePanReports } from './usePanReports';
import { useUploadCover } from './useUploadCover';

/** Has each picture of a card read once, and holds what stands on it or why it cannot be used. */
export function usePanCard(parameters: PanRouteParameters, offerTyping: () => void) {
  const { docData } = parameters;
  useFilesInUse([docData]);
  const { cover, sheet } = useUploadCover();
  const [card, setCard] = useState<ReadCard>();
  const [error, setError] = useState<PanScreenError>();
  const [isTypedByHand, setIsTypedByHand] = useState(false);
  const reports = usePanReports(parameters, { card, error, isTypedByHand });

  const read = async () => {
    const reading = await readPanCard(docData, reports.report, cover);
    if ('card' in reading) {
      setCard(reading.card);
      reports.cardRead(reading.card);
      return;
    }
    setError(reading.error);
    // The error is already set here, so typing is offered on top of it and does not replace it.
    if (!reading.isTypingOffered) return;
    setIsTypedByHand(true);
    offerTyping();
  };
  // Lets the effect call the newest `read` without depending on it; otherwise each render would
  // start another upload.
  const begin = useEffectEvent(read);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each picture is read once.
  useEffect(() => void begin(), [docData]);

  return {
    card,
    setCard,
    error,
    setError,
    readAgain: () => {
      // Cleared first, so the old error does not stay up during the new attempt.
      setError(undefined);
      void read();
    },
    reports,
    uploadSheet: sheet,
  };
}
