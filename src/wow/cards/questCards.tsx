/*
 * Gives the event's two quest cards their feature name, settling time and, while the event is
 * live, an action, and leaves the drawing to QuestFeatureCard. One card leads to the list of all
 * quests and carries a count of new ones. The other leads straight to the task behind a single
 * running quest.
 */
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { QUEST_STATUS } from '@/constants/quests';
import { ROUTES } from '@/constants/routes';
import { THREAD_DELAY } from '@/constants/timing';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { getUserQuests } from '@/quests/questsApi';
import type { Quest } from '@/quests/questsRecords';
import { dailyTaskWays } from '@/quests/taskWays';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { openScreen } from '@/utils/openScreen';
import { useIsEventLive } from '../eventState';
import type { CardProps } from '../frame/FeatureCard';
import { QuestFeatureCard } from './QuestFeatureCard';

const textKeys = { viewAll: 'WOW.Text.ViewAll', playNow: 'WOW.Text.PlayNow' } as const;

interface Missions extends Quest {
  newQuestCount?: number;
}

export function MissionsCard(card: CardProps<Missions>) {
  const texts = useResourceController(textKeys);
  // An empty record counts as no mission: the card then gets no action and a count of 0, even in
  // the live phase.
  const hasMission = useIsEventLive() && !isEmptyObject(card.data);
  const showAll = () => {
    // The list itself asks only while the lobby shows the tab that it belongs to.
    store.dispatch(getUserQuests()).catch(noop);
    // Opens without waiting for the request above, so a failed fetch cannot hold back the
    // navigation.
    openScreen(ROUTES.EarnMoneyQuests);
  };
  const action = { title: texts.viewAll, onPress: showAll };
  return (
    <QuestFeatureCard
      {...card}
      feature="missions"
      name="MissionsCard"
      settling={THREAD_DELAY.SHORT / 2}
      action={hasMission ? action : undefined}
      newCount={hasMission ? card.data?.newQuestCount : 0}
    />
  );
}

function goToTask({ cta }: Quest): void {
  // The cta's link selects one of the ways made for the quest source; a link that matches none
  // leads to the lobby.
  const way = lookUp(dailyTaskWays(KYC_PAGE_SOURCE.quest), cta.link);
  if (way) way();
  else openScreen(ROUTES.Lobby);
}

export function ChallengeMissionCard(card: CardProps<Quest>) {
  const texts = useResourceController(textKeys);
  const isLive = useIsEventLive();
  const { data: quest } = card;
  // goToTask reads cta.link, so a quest in progress with an empty cta gets no button.
  const isRunning =
    isLive && quest?.status === QUEST_STATUS.INPROGRESS && !isEmptyObject(quest.cta);
  return (
    <QuestFeatureCard
      {...card}
      feature="wowMission"
      name="ChallengeMissionCard"
      settling={THREAD_DELAY.LONG / 2}
      action={isRunning ? { title: texts.playNow, onPress: () => goToTask(quest) } : undefined}
    />
  );
}
