/*
 * Makes one offer of a tooltip to an arbiter that the caller hands in. It looks up the stored
 * count, registers, and after a delay asks for the place; if it gets it, the show is counted and
 * the caller told. The caller ends the show with `close`, which tells the arbiter that the place
 * is free.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_TOOLTIP_DELAY } from '@/constants/timing';
import { GUI_ELEMENTS_PRIORITY_MAP, TOOLTIP_VISIBILITY_KEY_MAP } from '@/constants/tooltips';
import { alwaysTrue, noop } from '@/utils/callbacks';
import { getShowTooltipBasedOnASCount, incrementTooltipCountAs } from './tooltipCounts';

type Tooltip = keyof typeof TOOLTIP_VISIBILITY_KEY_MAP & keyof typeof GUI_ELEMENTS_PRIORITY_MAP;

/** Lets the tooltips of the game table take turns. */
export interface TableArbiter {
  getGUIElementDisability(id: string): boolean;
  setGUIElementDisability(id: string, isDisabled: boolean): void;
  registerGUIElement(id: string, priority: number): void;
  deRegisterGUIElement(id: string): void;
  /**
   * Takes the id, whereas `GUIElementsController` takes the priority.
   */
  canShowGUIElement(id: string): boolean;
  handleSuccessfulShowOfGUIElement(): void;
}

interface Occasion {
  /** Asked when the tooltip's moment has come. */
  mayShow?: () => boolean;
  onShown?: () => void;
}

/** Offers one of the app's tooltips at the game table: one try in a run, and a few shows in all. */
export function useTableTooltip(
  arbiter: TableArbiter,
  id: Tooltip,
  { mayShow = alwaysTrue, onShown = noop }: Occasion = {},
) {
  const [isVisible, setIsVisible] = useState(false);
  // Effect events see the newest callbacks without being dependencies, so inline functions from
  // the caller do not restart the offer.
  const isWelcome = useEffectEvent(mayShow);
  const tellShown = useEffectEvent(onShown);

  useEffect(() => {
    if (arbiter.getGUIElementDisability(id)) return;
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    // Runs once for an offer. A refusal is final for this run, because the mark set before the
    // delay stays.
    const show = () => {
      if (!isWelcome()) arbiter.deRegisterGUIElement(id);
      else if (arbiter.canShowGUIElement(id)) {
        setIsVisible(true);
        void incrementTooltipCountAs(TOOLTIP_VISIBILITY_KEY_MAP[id]);
        tellShown();
      }
    };
    const offer = async () => {
      const maySeeAgain = await getShowTooltipBasedOnASCount(id);
      // The table may have gone during the lookup. Registering now would leave an entry behind, as
      // the cleanup has already run.
      if (isGone || !maySeeAgain) return;
      // Set before the delay and not lifted by the cleanup, so an offer that is cut short has used
      // up its try.
      arbiter.setGUIElementDisability(id, true);
      arbiter.registerGUIElement(id, GUI_ELEMENTS_PRIORITY_MAP[id]);
      timer = setTimeout(show, DEFAULT_TOOLTIP_DELAY);
    };
    void offer();
    return () => {
      isGone = true;
      clearTimeout(timer);
      arbiter.deRegisterGUIElement(id);
    };
  }, [arbiter, id]);

  const close = () => {
    arbiter.handleSuccessfulShowOfGUIElement();
    setIsVisible(false);
  };
  return { isVisible, close };
}
