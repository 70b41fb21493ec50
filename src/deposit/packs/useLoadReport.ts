import { useEffect, useEffectEvent } from 'react';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';

/** Reports a visit once it is known whether the player sees the clock of an offer. */
export function useLoadReport(isKnown: boolean, timerShown: boolean): void {
  const report = useEffectEvent(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashViewLoadedNew, { timerShown });
    void gressoClient.recordSulvaneEvents(sulvaneFeatures.packsScreenLoads);
    Logger.writeToELK(ELK_LOG_TYPES.addCash, 'packsScreenLoads: Packs');
  });
  useEffect(() => {
    if (isKnown) report();
  }, [isKnown]);
}
