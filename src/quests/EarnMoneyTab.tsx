/*
 * Builds the tab from the daily rewards, the surprises and the missions, or shows a coming-next
 * page when quests are switched off remotely. `Missions` fetches its quests when the tab opens and
 * shows a spinner, a failure with a retry button, or the cards, which share one claim modal. A
 * retry raises the round in the parent; as the round is the key around all three parts, they are
 * mounted again and their effects run afresh.
 */
import { Fragment, useEffect, useReducer, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ComingNextPage } from '@/components/comingNext/ComingNextPage';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { useResourceController } from '@/locale';
import { SurprisesWidget } from '@/rewards/SurprisesWidget';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { ClaimQuestModal } from './ClaimQuestModal';
import { Dlc } from './Dlc';
import { QuestCard } from './QuestCard';
import { getUserQuests } from './questsApi';
import type { QuestReward } from './questsRecords';

const textKeys = {
  missions: 'Quest.Text.QuestTitle',
  failure: 'Global.Text.CheckInternetConnection',
  retry: 'Global.Button.RetryNow',
} as const;

/** What a player can earn besides playing. */
export function EarnMoneyTab() {
  // Read once per mount, so the tab does not change into the other page while the player is on it.
  const [hasQuests] = useState(() => readRemoteBoolean('enable_quests'));
  // Another round reads everything anew.
  const [round, nextRound] = useReducer((count: number) => count + 1, 0);
  if (!hasQuests) return <ComingNextPage subject="earnMoney" />;
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <Fragment key={round}>
          <Dlc />
          <SurprisesWidget />
          <Missions onRetry={nextRound} />
        </Fragment>
      </ScrollView>
    </FullScreenGradient>
  );
}

function Missions({ onRetry }: { onRetry: () => void }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  const { userQuestsData, userQuestsErrors } = useAppSelector(
    (state) => state.earnMoneyUserQuestsReducer,
  );
  // Runs at each opening of the tab, and after a retry because the component is new. The rejection
  // is swallowed here, since the failure is drawn from `userQuestsErrors` in the store.
  useEffect(() => {
    if (isOpen) dispatch(getUserQuests()).catch(noop);
  }, [isOpen, dispatch]);
  // Stays set after the modal is closed, so its picture and text do not change on the way out. The
  // empty reward stands until the first win.
  const [won, setWon] = useState<QuestReward>({});
  const [isCongratulating, setIsCongratulating] = useState(false);

  const quests = userQuestsData.quests ?? [];
  // The error is looked at just when there are no quests, so a failed later fetch leaves the cards
  // already shown in place.
  if (quests.length === 0) {
    return userQuestsErrors ? (
      <View style={styles.failure}>
        <Text style={styles.text}>{texts.failure}</Text>
        <ButtonPrimary title={texts.retry} size="xxlg" onPress={onRetry} />
      </View>
    ) : (
      <Spinner />
    );
  }
  return (
    <>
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
      <ClaimQuestModal
        reward={won}
        isVisible={isCongratulating}
        handleClose={() => setIsCongratulating(false)}
      />
    </>
  );
}

/**
 * `flexGrow` stretches the page to the height of the screen, which gives the failure box, with its
 * `flex: 1`, room to centre itself in.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SIZES.s_12, padding: SIZES.s_12, paddingBottom: SIZES.s_48 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZES.s_20 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
});
