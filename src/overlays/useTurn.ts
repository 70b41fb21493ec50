import { useEffect, useState } from 'react';
import { GUI_ELEMENTS_PRIORITY_MAP } from '@/constants/tooltips';
import { isWindowOpen } from '@/platform/modalWindow';
import { GUIElementsController } from './GUIElementsController';

/** Time for a more important one to come forward. */
const PAUSE_MS = 500;

/**
 * For a popup that must not be missed: it waits until no other has the screen, nor a sheet that the
 * player has opened. Whether it is its turn; the turn ends when the popup is no longer wanted.
 */
export function useTurn(id: keyof typeof GUI_ELEMENTS_PRIORITY_MAP, isWanted: boolean): boolean {
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const arbiter = GUIElementsController.getInstance();
    const priority = GUI_ELEMENTS_PRIORITY_MAP[id];
    let isGranted = false;
    arbiter.registerGUIElement(id, priority);
    const timer = setInterval(() => {
      isGranted = !isWindowOpen() && arbiter.canShowGUIElement(priority);
      if (isGranted) {
        clearInterval(timer);
        setHasTurn(true);
      } else {
        // Whatever closes makes the arbiter forget who waits.
        arbiter.registerGUIElement(id, priority);
      }
    }, PAUSE_MS);
    return () => {
      clearInterval(timer);
      arbiter.deRegisterGUIElement(id);
      if (isGranted) arbiter.handleSuccessfulShowOfGUIElement();
      setHasTurn(false);
    };
  }, [id, isWanted]);
  return isWanted && hasTurn;
}
