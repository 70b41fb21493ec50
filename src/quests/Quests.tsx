/*
 * Lists the missions of the player and refreshes them, with the banners, while their tab is open.
 * The outer component owns the flag and the timing; the inner one reads the quests from the store,
 * so a refresh reaches the list through the store and not through props. The list also holds the
 * two sheets that its cards open, one for a reward won and one for terms.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { REFRESH_USER_QUESTS_INTERVAL } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { repeatInFront } from '@/foundation/repeatInFront';
import { refreshBanners } from '@/lobby/refreshBanners';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { useResourceController } from '@/locale';
import { store, useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { ClaimQuestModal } from './ClaimQuestModal';
import { QuestCard } from './QuestCard';
import { QuestTnc } from './QuestTnc';
import { getUserQuests } from './questsApi';
import type { Quest, QuestReward } from './questsRecords';
import { useQuestInView } from './useQuestInView';

const textKeys = { title: 'Quest.Text.QuestTitle' } as const;

/**
 * Neither request is waited for, and a failed fetch of the quests is dropped, since the next round
 * asks again.
 */
function refresh(): void {
  store.dispatch(getUserQuests()).catch(noop);
  void refreshBanners();
}

/** The player's missions, kept fresh while the player sees them. */
export function Quests({ showTitle = true }: { showTitle?: boolean }) {
  const [isEnabled] = useState(() => readRemoteBoolean('enable_quests'));
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  // Fetches at once on opening the tab, then at the interval. What repeatInFront returns becomes
  // the cleanup, so the repeating ends when the tab closes or the component goes.
  useEffect(() => {
    if (!isEnabled || !isOpen) return undefined;
    refresh();
    return repeatInFront(refresh, REFRESH_USER_QUESTS_INTERVAL);
  }, [isEnabled, isOpen]);
  return isEnabled ? <QuestList showTitle={showTitle} /> : null;
}

/**
 * Memoised so that opening or closing the tab, which redraws the parent, does not redraw the
 * cards.
 */
const QuestList = memo(function QuestList({ showTitle }: { showTitle: boolean }) {
  const texts = useResourceController(textKeys);
  const { quests } = useAppSelector((state) => state.earnMoneyUserQuestsReducer.userQuestsData);
  const { onListLayout, onQuestLayout } = useQuestInView();
  const [won, setWon] = useState<QuestReward>({});
  const [terms, setTerms] = useState('');
  // One value for both sheets, so they cannot be open together.
  const [openSheet, setOpenSheet] = useState<'reward' | 'terms'>();
  // Comes after the hooks, whose number must not vary between draws.
  if (!quests?.length) return null;

  // Keeps the reward in state, so the sheet goes on showing what was won when a refresh changes
  // the quest.
  const congratulate = ({ reward }: Quest) => {
    setWon(reward);
    setOpenSheet('reward');
  };
  const showTerms = ({ questId, tnc }: Quest) => {
    setTerms(tnc);
    setOpenSheet('terms');
    const { QuestCardClicked } = ANALYTIC_EVENTS.CleverTap;
    tellCleverTap(QuestCardClicked, { questId });
  };
  // Leaves the reward and the terms as they are, so a sheet does not turn blank while it closes.
  const close = () => setOpenSheet(undefined);
  return (
    <View onLayout={onListLayout} style={styles.list}>
      {showTitle ? (
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
      ) : null}
      {quests.map((quest) => (
        <QuestCard
          key={quest.questId}
          quest={quest}
          openModal={() => congratulate(quest)}
          openTncModal={() => showTerms(quest)}
          onLayout={onQuestLayout}
        />
      ))}
      <ClaimQuestModal reward={won} isVisible={openSheet === 'reward'} handleClose={close} />
      <QuestTnc tnc={terms} isVisible={openSheet === 'terms'} handleClose={close} />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { gap: SIZES.s_12 },
  title: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
});
