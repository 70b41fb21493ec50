import { type PickedFile, photographDocument } from '@/components/uploadSheet/pickedFile';
import { ACTIVITY_DESTROYED_EVENT } from '@/constants/nativeEvents';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { gressoClient } from '@/core/services/gressoClient';
import { onNativeEvent } from '@/platform/nativeEvents';

/** A phone that is short of memory may end the app's window while the camera is open. */
export async function photographCard(step: string): Promise<PickedFile> {
  const stopListening = onNativeEvent(ACTIVITY_DESTROYED_EVENT, () => {
    gressoClient.mainActivityDestroyed();
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.PanUploadCrash);
  });
  try {
    return await photographDocument(step);
  } finally {
    stopListening();
  }
}
