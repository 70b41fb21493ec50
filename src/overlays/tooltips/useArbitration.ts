import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { DEFAULT_TOOLTIP_DELAY } from '@/constants/timing';
import { GUI_ELEMENTS_PRIORITY_MAP } from '@/constants/tooltips';
import { GUIElementsController } from '../GUIElementsController';

export interface Occasion {
  /** Whether there is something to tell here; without it nothing is even looked up. */
  hasCause: boolean;
  /** Whether the player is looking at the place that it belongs to. */
  isInSight: boolean;
  onShown: () => void;
}

/** How often something has shown on this phone, against how often it may. */
interface ShowCount<Id> {
  mayShow: (id: Id) => Promise<boolean>;
  increment: (id: Id) => Promise<void>;
}

/**
 * Offers a tooltip or popup once in a run of the app and a few times in all. It shows when nothing else
 * wants the player's attention more, and frees the place again however it goes away.
 */
export function useArbitration<Id extends keyof typeof GUI_ELEMENTS_PRIORITY_MAP>(
  id: Id,
  { hasCause, isInSight, onShown }: Occasion,
  { mayShow, increment }: ShowCount<Id>,
) {
  const [isVisible, setIsVisible] = useState(false);
  const tellShown = useEffectEvent(onShown);

  const holdsPlace = useRef(false);
  const close = useCallback(() => {
    if (!holdsPlace.current) return;
    holdsPlace.current = false;
    GUIElementsController.getInstance().handleSuccessfulShowOfGUIElement();
    setIsVisible(false);
  }, []);

  useEffect(() => {
    const arbiter = GUIElementsController.getInstance();
    if (!hasCause || arbiter.getGUIElementDisability(id)) return;
    const priority = GUI_ELEMENTS_PRIORITY_MAP[id];
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const show = () => {
      timer = undefined;
      if (!arbiter.canShowGUIElement(priority)) return;
      holdsPlace.current = true;
      setIsVisible(true);
      void increment(id);
      tellShown();
    };
    const offer = async () => {
      const maySeeAgain = await mayShow(id);
      if (!isWanted) return;
      if (!maySeeAgain) {
        arbiter.setGUIElementDisability(id, true);
      } else if (isInSight) {
        arbiter.setGUIElementDisability(id, true);
        arbiter.registerGUIElement(id, priority);
        timer = setTimeout(show, DEFAULT_TOOLTIP_DELAY);
      }
    };
    void offer();
    return () => {
      isWanted = false;
      clearTimeout(timer);
      // Left before it could show: it may try again when the player is back.
      if (timer) arbiter.setGUIElementDisability(id, false);
      arbiter.deRegisterGUIElement(id);
      close();
    };
  }, [id, hasCause, isInSight, mayShow, increment, close]);

  return { isVisible, close };
}
