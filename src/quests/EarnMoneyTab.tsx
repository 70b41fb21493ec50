import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ComingNextPage } from '@/components/comingNext/ComingNextPage';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { ClaimQuestModal } from './ClaimQuestModal';
import { QuestCard } from './QuestCard';
import { getUserQuests } from './questsApi';
import type { QuestReward } from './questsRecords';

const textKeys = { missions: 'Quest.Text.QuestTitle' } as const;

/** What a player can earn besides playing. */
export function EarnMoneyTab() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [hasQuests] = useState(() => readRemoteBoolean('enable_quests'));
  const isOpen = useAppSelector(
    (state) => state.lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.earnMoney,
  );
  const { userQuestsData, userQuestsLoading } = useAppSelector(
    (state) => state.earnMoneyUserQuestsReducer,
  );
  const [won, setWon] = useState<QuestReward>({});
  const [isCongratulating, setIsCongratulating] = useState(false);
  useEffect(() => {
    if (hasQuests && isOpen) dispatch(getUserQuests()).catch(noop);
  }, [hasQuests, isOpen, dispatch]);

  const quests = hasQuests ? (userQuestsData.quests ?? []) : [];
  if (quests.length === 0) {
    return userQuestsLoading ? (
      <FullScreenGradient>
        <Spinner />
      </FullScreenGradient>
    ) : (
      <ComingNextPage subject="earnMoney" />
    );
  }
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.missions}
        </Text>
        {quests.map((quest) => (
          <QuestCard
            key={quest.questId}
            quest={quest}
            openModal={() => {
              setWon(quest.reward);
              setIsCongratulating(true);
            }}
          />
        ))}
      </ScrollView>
      <ClaimQuestModal
        reward={won}
        isVisible={isCongratulating}
        handleClose={() => setIsCongratulating(false)}
      />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, padding: SIZES.s_12, paddingBottom: SIZES.s_48 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
});
