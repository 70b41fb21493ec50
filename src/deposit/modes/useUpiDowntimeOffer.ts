/*
 * Offers the player another way to pay when the UPI app they tapped is unsteady, by claiming a
 * turn among the overlays and then exposing that app as state. offerUpiDowntimeModal asks
 * takePlace first, and a true answer sets app, which a caller can use to draw the sheet. The claim
 * lasts until close gives it back, so every opening has to end in close; unmounting sees to that
 * as well.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { GUI_ELEMENTS_PRIORITY_MAP, UPI_DOWNTIME_MODAL } from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { sleep } from '@/utils/callbacks';
import type { InstalledUpiApp } from '../depositRecords';
import {
  getShowUPIDowntimeModalBasedOnASCount,
  incrementUPIDowntimeModalVisibilityCountAs,
} from './upiDowntimeCounts';

const priority = GUI_ELEMENTS_PRIORITY_MAP[UPI_DOWNTIME_MODAL];

/** Takes the player's attention if nothing else has it, once in a run of the app. */
async function takePlace(): Promise<boolean> {
  const arbiter = GUIElementsController.getInstance();
  if (arbiter.getGUIElementDisability(UPI_DOWNTIME_MODAL)) return false;
  const maySeeAgain = await getShowUPIDowntimeModalBasedOnASCount();
  // Set before the count's answer is looked at, so a refusal by count is also remembered and later
  // taps stop at the check above.
  arbiter.setGUIElementDisability(UPI_DOWNTIME_MODAL, true);
  if (!maySeeAgain) return false;
  arbiter.registerGUIElement(UPI_DOWNTIME_MODAL, priority);
  await sleep(0);
  const canShow = arbiter.canShowGUIElement(priority);
  if (!canShow) arbiter.deRegisterGUIElement(UPI_DOWNTIME_MODAL);
  return canShow;
}

/** Offers cards in place of a UPI app that is unsteady. */
export function useUpiDowntimeOffer() {
  const [app, setApp] = useState<InstalledUpiApp>();
  // A ref, so that close can keep one identity and still read the present value. It is cleared
  // before the controller is told, so closing the sheet and then unmounting gives the place back
  // once.
  const holdsPlace = useRef(false);

  const close = useCallback(() => {
    setApp(undefined);
    if (!holdsPlace.current) return;
    holdsPlace.current = false;
    GUIElementsController.getInstance().handleSuccessfulShowOfGUIElement();
  }, []);
  useEffect(() => close, [close]);

  /** Tells whether the sheet has opened. */
  const offerUpiDowntimeModal = useCallback(async (tapped: InstalledUpiApp) => {
    if (!(await takePlace())) return false;
    holdsPlace.current = true;
    setApp(tapped);
    void incrementUPIDowntimeModalVisibilityCountAs();
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.downtimeUPIPaymentMode, { upiMode: tapped.appName });
    return true;
  }, []);

  return { app, close, offerUpiDowntimeModal };
}
