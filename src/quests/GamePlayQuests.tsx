/*
 * Shows the daily rewards and the missions in a scroll view at a game table, and replaces both
 * with a congratulation once a daily reward has been claimed. Opening it refreshes the table's
 * quests and the promotions; the missions are then drawn from the store. The table's details and
 * callbacks are gathered in one object that goes to the rewards and the missions alike, so both
 * act on the same table.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { useResourceController } from '@/locale';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useLastWord } from '@/utils/useLastWord';
import { Dlc } from './Dlc';
import { DlcModalContent } from './DlcModalContent';
import { findAction } from './dlc/programme';
import type { DailyReward } from './dlc/useDlcClaim';
import { QuestCard } from './QuestCard';
import { type CurrentTableDetails, getVisibleQuests } from './questHelpers';
import { rewardLine } from './questReward';
import { refreshTableQuests } from './table/refreshTableQuests';
import { tableDetailsOf } from './table/tableDetails';
import { useHasDailyRewards } from './table/useMissionCount';
import type { TableWays } from './taskWays';

const textKeys = { heading: 'Quest.Text.QuestTitle' } as const;

interface GamePlayQuestsProps extends TableWays {
  currentTableId: number;
}

/** What a player can earn while playing, in a sheet over the table. */
export function GamePlayQuests({ currentTableId, ...tableWays }: GamePlayQuestsProps) {
  const dispatch = useAppDispatch();
  const [hasDailyRewards] = useState(() => readRemoteBoolean('show_dlc_in_gameplay'));
  const [hasQuests] = useState(() => readRemoteBoolean('enable_quests'));
  // Tasks keep their places while the player reads them.
  const [currentTableDetails] = useState(() =>
    tableDetailsOf(store.getState().joinedGamesReducer.joinedGames, currentTableId),
  );
  // When the daily rewards arrive, the missions move under the player's thumb.
  const isPushedDown = useHasDailyRewards();
  // Nothing sets this back, so the congratulation stays until the component is unmounted. At a
  // table its content has no close button either.
  const [claimed, setClaimed] = useState<DailyReward>();
  const isTestUser = useIsTestUser();
  const sayLast = useLastWord();
  // Reads the days from the store at the moment of the call, not from the last render. The amounts
  // are renamed to the fields of a quest reward so that `rewardLine` can word them: a
  // `bonusAmount` of 20 becomes `bonus: 20`. If the reward is not found, both fields are
  // undefined.
  const congratulate = (reward: DailyReward) => {
    setClaimed(reward);
    const days = store.getState().userDlcQuestReducer.userDlcQuestData[0]?.actionRewardsData;
    const { bonusAmount: bonus, icAmount: instantCash } =
      findAction(days, reward.rewardId)?.amount ?? {};
    sayLast(rewardLine({ bonus, instantCash }, isTestUser));
  };
  // `dispatch` keeps its identity, so this runs once per mount and not again when a claim redraws
  // the component.
  useEffect(() => {
    refreshTableQuests();
    void dispatch(getPromotionsFromTovrin());
  }, [dispatch]);

  const table = { isGametableQuest: true, currentTableDetails, ...tableWays };
  // The shield's key turns from "false" to "true" when the daily rewards arrive, so React mounts a
  // new shield over the missions at the very moment they move.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {claimed ? (
        <DlcModalContent claimed={claimed} isGametableQuest />
      ) : (
        <>
          {hasDailyRewards ? <Dlc {...table} onClaimPress={congratulate} /> : null}
          {hasQuests ? (
            <View style={styles.missions}>
              <Quests {...table} />
              <HastyTapShield key={`${isPushedDown}`} />
            </View>
          ) : null}
        </>
      )}
    </ScrollView>
  );
}

interface QuestsProps extends TableWays {
  isGametableQuest: boolean;
  currentTableDetails: CurrentTableDetails;
}

function Quests(table: QuestsProps) {
  const texts = useResourceController(textKeys);
  const { quests } = useAppSelector((state) => state.gamePlayUserQuestsReducer.userQuestsData);
  // `quests` may be missing from the store, hence the empty list. The table details were taken
  // when the component mounted, so changes at the table do not reshuffle the cards being read.
  const visible = getVisibleQuests(quests ?? [], table.currentTableDetails);
  // Without a visible quest the heading goes too, so it does not stand above nothing.
  if (visible.length === 0) return null;
  return (
    <>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      {visible.map((quest) => (
        <QuestCard key={quest.questId} quest={quest} disableClick {...table} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, padding: SIZES.s_12 },
  missions: { gap: SIZES.s_12 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16, textTransform: 'uppercase' },
});
