import { useEffect } from 'react';
import { laterScreen } from '@/components/laterScreen';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { EarnMoneyScreen } from '@/quests/routes';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { useIsEventLive } from './eventState';
import { getWowState } from './wowApi';

export const EventScreen = laterScreen(async () => (await import('./page/WOW')).WOW);

/** The ways to earn; while the weekend's event runs, its page. */
export function EarnMoneyWrap() {
  const dispatch = useAppDispatch();
  const isLive = useIsEventLive();
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  // The event's own page asks by itself.
  const mayHaveBegun = isOpen && !isLive;
  useEffect(() => {
    if (mayHaveBegun) dispatch(getWowState()).catch(noop);
  }, [mayHaveBegun, dispatch]);
  return isLive ? <EventScreen /> : <EarnMoneyScreen />;
}

EarnMoneyWrap.fetchAhead = EarnMoneyScreen.fetchAhead;
