import { useEffect, useState } from 'react';
import { GUI_ELEMENTS_PRIORITY_MAP } from '@/constants/tooltips';
import { GUIElementsController } from './GUIElementsController';

const ASK_AGAIN_MS = 500;

/**
 * For a popup that must not be missed: it waits until no other has the screen. Whether it is its turn;
 * the turn ends when the popup is no longer wanted.
 */
export function useTurn(id: keyof typeof GUI_ELEMENTS_PRIORITY_MAP, isWanted: boolean): boolean {
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const arbiter = GUIElementsController.getInstance();
    const priority = GUI_ELEMENTS_PRIORITY_MAP[id];
    let isGranted = false;
    const ask = () => {
      arbiter.registerGUIElement(id, priority);
      isGranted = arbiter.canShowGUIElement(priority);
      if (!isGranted) return;
      clearInterval(timer);
      setHasTurn(true);
    };
    const timer = setInterval(ask, ASK_AGAIN_MS);
    ask();
    return () => {
      clearInterval(timer);
      arbiter.deRegisterGUIElement(id);
      if (isGranted) arbiter.handleSuccessfulShowOfGUIElement();
      setHasTurn(false);
    };
  }, [id, isWanted]);
  return isWanted && hasTurn;
}
