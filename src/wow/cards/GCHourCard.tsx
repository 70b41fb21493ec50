/*
 * Shows the hour in which playing is paid and lets the player claim what it earned. phaseOfHour
 * sorts the quest by status and time, and offerOf turns that phase into a countdown, a button,
 * both or neither. A countdown that runs out has the card read anew. A paid claim opens the modal
 * with the reward.
 */
import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { THREAD_DELAY } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { setCurrentGameType } from '@/lobby/lobbyActions';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { ClaimQuestModal } from '@/quests/ClaimQuestModal';
import { claimQuestReward } from '@/quests/claimQuestReward';
import type { Quest, QuestReward } from '@/quests/questsRecords';
import { store } from '@/store';
import { isEmptyObject } from '@/utils/empty';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useIsEventLive } from '../eventState';
import { type CardProps, FeatureCard } from '../frame/FeatureCard';
import { getWowData } from '../wowApi';
import { CardCountdown } from './CardCountdown';
import { phaseOfHour } from './phaseOfHour';
import { RefreshedCard } from './RefreshedCard';
import { useCardRefresh } from './useCardRefresh';

const textKeys = {
  startsIn: 'WOW.Text.StartsIn',
  endsIn: 'WOW.Text.EndsIn',
  playNow: 'WOW.Text.PlayNow',
  claimNow: 'WOW.Text.ClaimNow',
} as const;

/**
 * The game type is dispatched before the tab opens, and the outcome of that is not awaited.
 */
function openPointsGames(): void {
  void store.dispatch(setCurrentGameType(GAME_TYPES_IDENTIFIER.Points));
  openGamesTab(GAMES_TAB_INDEXES.games);
}

/**
 * Handed to claimQuestReward as its way to read the hour anew. Gives no quest if the answer has no
 * entry for the hour.
 */
async function readEventHour(): Promise<Quest | undefined> {
  const { data } = await store.dispatch(getWowData());
  return data.wowData?.find(({ feature }) => feature === 'gcHour')?.data as Quest | undefined;
}

/** The hours in which playing itself is paid. */
export function GCHourCard({ data, ...card }: CardProps<Quest>) {
  const texts = useResourceController(textKeys);
  const isLive = useIsEventLive();
  const settling = THREAD_DELAY.LONG / 2;
  // The phase is judged by the hook's own time, so that it and the refreshing go by one clock.
  const { isRefreshing, refresh, now } = useCardRefresh({ card: 'GCHourCard', settling, data });
  const [isClaiming, setIsClaiming] = useState(false);
  const [won, setWon] = useState<QuestReward>({});
  const [isCongratulating, setIsCongratulating] = useState(false);
  // The guard against a double tap is useOneAtATime. isClaiming only makes the button look busy,
  // and a second tap can come before that is drawn.
  const claim = useOneAtATime(async (hour: Quest) => {
    setIsClaiming(true);
    const isPaid = await claimQuestReward(
      hour.questId,
      readEventHour,
      'Error from claim quest in BonusHourModal',
    );
    if (isPaid) Logger.write('GCHourCard: Bonus Hour quest claimed successfully');
    // Kept in state, because the hour may be gone from the card's data while the modal still shows
    // its reward.
    setWon(hour.reward);
    setIsCongratulating(isPaid);
    setIsClaiming(false);
  });
  // An empty object counts as no hour, since it has no times to parse. Outside the live event the
  // card offers nothing either.
  const quest = isLive && data && !isEmptyObject(data) ? data : undefined;
  return (
    <>
      <RefreshedCard isRefreshing={isRefreshing}>
        <FeatureCard {...card} feature="gcHour" {...(quest && offerOf(quest))} />
      </RefreshedCard>
      <ClaimQuestModal
        reward={won}
        isVisible={isCongratulating}
        handleClose={() => setIsCongratulating(false)}
      />
    </>
  );

  /** What the card shows and offers in each phase. */
  function offerOf(hour: Quest) {
    // The quest's times are texts, while the countdown takes milliseconds.
    const countdown = (label: string, end: string) => (
      <CardCountdown label={label} end={Date.parse(end)} onEnd={refresh} />
    );
    switch (phaseOfHour(hour, now)) {
      // There is nothing to press yet, so only the countdown is given.
      case 'upcoming':
        return { countdown: countdown(texts.startsIn, hour.activationTime) };
      case 'running':
        return {
          countdown: countdown(texts.endsIn, hour.expiryTime),
          action: { title: texts.playNow, onPress: openPointsGames },
        };
      // A quest that is ready to claim with a progress of 10 comes here even if its expiry has
      // passed; with a progress of 0 it is over.
      case 'claimable': {
        const onPress = () => claim(hour);
        return { action: { title: texts.claimNow, isBusy: isClaiming, onPress } };
      }
      // An hour that is over adds no props, which leaves the plain card.
      default:
        return {};
    }
  }
}
