import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_TOOLTIP_DELAY } from '@/constants/timing';
import {
  GUI_ELEMENTS_PRIORITY_MAP,
  TOOLTIP_TYPES,
  TOOLTIP_VISIBILITY_KEY_MAP,
} from '@/constants/tooltips';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import {
  getShowTooltipBasedOnASCount,
  incrementTooltipCountAs,
} from '@/overlays/tooltips/tooltipCounts';
import { store, useAppSelector } from '@/store';
import {
  getCurrentStateOfTable,
  getCurrentTableCommonDetails,
  getJoinedGamesList,
} from '@/store/selectors';
import { isOwnTurn } from './tableDetails';

const { MISSIONS_TOOLTIP } = TOOLTIP_TYPES;

/** Lets the tooltips of the game table take turns. */
export interface TableArbiter {
  getGUIElementDisability(id: string): boolean;
  setGUIElementDisability(id: string, isDisabled: boolean): void;
  registerGUIElement(id: string, priority: number): void;
  deRegisterGUIElement(id: string): void;
  canShowGUIElement(id: string): boolean;
  handleSuccessfulShowOfGUIElement(): void;
}

function reportSeen(tableId: number): void {
  const { variantName, playerList, joiningFee, ...common } = getCurrentTableCommonDetails();
  analyticManager.MixPanelEvents.recordEventMixPanel(
    ANALYTIC_EVENTS.MixPanel.MissionIconToolTipSeen,
    {
      runningGames: getJoinedGamesList().length,
      gameVariant: variantName,
      maxPlayersSelected: playerList?.length,
      gameTableId: common.tableId,
      gameTableValue: joiningFee,
      gameStatus: getCurrentStateOfTable(tableId),
    },
  );
}

/** Points players to their missions: one try in a run of the app, and never in their own turn. */
export function useMissionsTooltip(arbiter: TableArbiter, tableId: number) {
  const [isVisible, setIsVisible] = useState(false);
  const isOnTurn = useAppSelector(isOwnTurn);
  const tellSeen = useEffectEvent(() => reportSeen(tableId));

  useEffect(() => {
    if (arbiter.getGUIElementDisability(MISSIONS_TOOLTIP)) return;
    arbiter.setGUIElementDisability(MISSIONS_TOOLTIP, true);
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const show = () => {
      if (isOwnTurn(store.getState())) arbiter.deRegisterGUIElement(MISSIONS_TOOLTIP);
      else if (arbiter.canShowGUIElement(MISSIONS_TOOLTIP)) {
        setIsVisible(true);
        void incrementTooltipCountAs(TOOLTIP_VISIBILITY_KEY_MAP[MISSIONS_TOOLTIP]);
        tellSeen();
      }
    };
    const offer = async () => {
      const maySeeAgain = await getShowTooltipBasedOnASCount(MISSIONS_TOOLTIP);
      if (isGone || !maySeeAgain) return;
      arbiter.registerGUIElement(MISSIONS_TOOLTIP, GUI_ELEMENTS_PRIORITY_MAP[MISSIONS_TOOLTIP]);
      timer = setTimeout(show, DEFAULT_TOOLTIP_DELAY);
    };
    void offer();
    return () => {
      isGone = true;
      clearTimeout(timer);
      arbiter.deRegisterGUIElement(MISSIONS_TOOLTIP);
    };
  }, [arbiter]);

  const close = () => {
    arbiter.handleSuccessfulShowOfGUIElement();
    setIsVisible(false);
  };
  return { isVisible: isVisible && !isOnTurn, close };
}
