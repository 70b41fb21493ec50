import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { THREAD_DELAY } from '@/constants/timing';
import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { tellFailure } from '@/core/toast';
import { setCurrentGameType } from '@/lobby/lobbyActions';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { claimQuest } from '@/quests/questsApi';
import type { Quest } from '@/quests/questsRecords';
import { store, useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useIsEventLive } from '../eventState';
import { type CardProps, FeatureCard } from '../frame/FeatureCard';
import { CardCountdown } from './CardCountdown';
import { phaseOfHour } from './phaseOfHour';
import { RefreshedCard } from './RefreshedCard';
import { useCardRefresh } from './useCardRefresh';

const textKeys = {
  startsIn: 'WOW.Text.StartsIn',
  endsIn: 'WOW.Text.EndsIn',
  playNow: 'WOW.Text.PlayNow',
  claimNow: 'WOW.Text.ClaimNow',
  failure: 'Global.Text.GenericError',
} as const;

function openPointsGames(): void {
  void store.dispatch(setCurrentGameType(GAME_TYPES_IDENTIFIER.Points));
  openGamesTab(GAMES_TAB_INDEXES.games);
}

/** The hours in which playing itself is paid. */
export function GCHourCard({ data, ...card }: CardProps<Quest>) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isLive = useIsEventLive();
  const settling = THREAD_DELAY.LONG / 2;
  const { isRefreshing, refresh, now } = useCardRefresh({ card: 'GCHourCard', settling, data });
  const [isClaiming, setIsClaiming] = useState(false);
  const claim = useOneAtATime(async (questId: number) => {
    setIsClaiming(true);
    try {
      await dispatch(claimQuest(questId, true));
      void dispatch(getUserSummary());
      dispatch(getUserAnalyticsData()).catch(noop);
      void refresh();
    } catch (error) {
      tellFailure(error, texts.failure);
      Logger.write('Error from claim quest in BonusHourModal', error);
    }
    setIsClaiming(false);
  });
  const quest = isLive && data && !isEmptyObject(data) ? data : undefined;
  return (
    <RefreshedCard isRefreshing={isRefreshing}>
      <FeatureCard {...card} feature="gcHour" {...(quest && offerOf(quest))} />
    </RefreshedCard>
  );

  /** What the card shows and offers in each phase. */
  function offerOf(hour: Quest) {
    const countdown = (label: string, end: string) => (
      <CardCountdown label={label} end={Date.parse(end)} onEnd={refresh} />
    );
    switch (phaseOfHour(hour, now)) {
      case 'upcoming':
        return { countdown: countdown(texts.startsIn, hour.activationTime) };
      case 'running':
        return {
          countdown: countdown(texts.endsIn, hour.expiryTime),
          action: { title: texts.playNow, onPress: openPointsGames },
        };
      case 'claimable': {
        const onPress = () => claim(hour.questId);
        return { action: { title: texts.claimNow, isBusy: isClaiming, onPress } };
      }
      default:
        return {};
    }
  }
}
