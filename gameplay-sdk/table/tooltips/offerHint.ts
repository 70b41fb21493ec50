/*
 * Takes a hint from offer to display. A counted hint first has its stored count checked; then it
 * registers with the shared arbiter, waits for the delay, and shows if the arbiter still picks it.
 * The returned function undoes whatever stage has been reached: waiting, measuring or showing.
 */
import type { View } from 'react-native';
import { DEFAULT_TOOLTIP_DELAY, TOOLTIP_DIRECTION } from '../../foundation/constants/tooltips';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { Logger } from '../../foundation/logger';
import type { Tooltip } from '../../store/records/overlays';
import type { ViewCoordinates } from '../../store/records/table';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { resetTooltipState, updateTooltipProperties } from '../../store/tooltipActions';
import { measureOnScreen } from '../components/measureOnScreen';
import { canShowTooltipBasedOnCount, incrementTooltipShownCount } from './shownCounts';
import type { TooltipType } from './tooltipConstants';

type Look = Pick<Tooltip, 'message' | 'theme'> &
  Partial<Pick<Tooltip, 'arrowPosition' | 'duration' | 'imageProperties' | 'showCloseIcon'>>;

export interface Hint {
  type: TooltipType;
  /** What the log calls it. */
  name: string;
  /**
   * The higher number wins: 10 goes before 2.
   */
  priority: number;
  /** How often it may show on one device. Without it, it isn't counted. */
  maxShows?: number;
  /**
   * Called at the moment of showing, so the words can reflect the state at that time and not at
   * the offer.
   */
  look: () => Look;
  onShown?: () => void;
}

/**
 * Shows a hint under a control, unless a more important one comes up within the next second or the
 * player is busy with a menu. Each hint has one try. The result withdraws it.
 */
export function offerHint(hint: Hint, control: View): () => void {
  const arbiter = GUIElementsController.getInstance();
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Clearing the timer can't stop a storage read or a measurement under way, so their callbacks
  // check this flag.
  let isWithdrawn = false;
  let shown: Tooltip | undefined;

  const show = () => {
    if (!arbiter.canShowGUIElement(hint.type)) return;
    arbiter.handleSuccessfulShowOfGUIElement();
    hint.onShown?.();
    count(hint);
    measureOnScreen(control, (place) => {
      if (!isWithdrawn) shown = showTooltip(hint.look(), place);
    });
  };
  const compete = () => {
    if (isWithdrawn || arbiter.getGUIElementDisability(hint.type)) return;
    arbiter.registerGUIElement(hint.type, hint.priority);
    // Marks the try as used: a later offer of the same type returns at the check above, even if
    // this one loses.
    arbiter.setGUIElementDisability(hint.type, true);
    timer = setTimeout(show, DEFAULT_TOOLTIP_DELAY);
  };
  if (hint.maxShows === undefined) compete();
  else {
    void canShowTooltipBasedOnCount(hint.type, hint.maxShows).then((mayShow) => {
      if (mayShow) compete();
    });
  }

  return () => {
    isWithdrawn = true;
    clearTimeout(timer);
    arbiter.deRegisterGUIElement(hint.type);
    // Compared by identity, so withdrawing an old hint leaves alone a newer one that has replaced
    // it.
    if (shown && shown === currentTooltip()) resetTooltipState();
  };
}

const currentTooltip = () => GamePlayReduxStore.getInstance().getState().tooltipReducer;

function showTooltip(look: Look, { pageX, pageY, width, height }: ViewCoordinates): Tooltip {
  updateTooltipProperties({
    showTooltip: true,
    parentXCoordinate: pageX,
    parentYCoordinate: pageY,
    parentWidth: width,
    parentHeight: height,
    direction: TOOLTIP_DIRECTION.BOTTOM,
    arrowPosition: 'center',
    showCloseIcon: false,
    imageProperties: undefined,
    ...look,
  });
  // The store's own object is returned, since the withdrawal compares against it.
  return currentTooltip();
}

function count({ type, name, maxShows }: Hint) {
  if (maxShows === undefined) return;
  incrementTooltipShownCount(type).catch((error) => Logger.write(`Error in ${name}: `, error));
}
