/*
 * Lays out one quest and connects its buttons to what they do. Claiming and activating are left to
 * the useQuestSteps hook, which also says whether a step is under way; going to the task is
 * settled here, by looking up the link of the quest among the ways open from this place. The same
 * card serves the quest list and the game table, and isGametableQuest decides which ways apply.
 * The content is built once and then wrapped in a plain or a pressable frame.
 */
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { QUEST_STATUS } from '@/constants/quests';
import { readRemoteNumber } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { ClaimedBanner } from './card/ClaimedBanner';
import { QuestControl } from './card/QuestControl';
import { QuestProgress } from './card/QuestProgress';
import { QuestTimer } from './card/QuestTimer';
import { RewardTile } from './card/RewardTile';
import { useQuestSteps } from './card/useQuestSteps';
import { type CurrentTableDetails, noTable, showPlayingButtonOnQuestCard } from './questHelpers';
import type { Quest } from './questsRecords';
import { refreshAtChange } from './questTimes';
import { questWays, type TableWays } from './taskWays';

interface QuestCardProps extends Partial<TableWays> {
  quest: Quest;
  /** Runs after a claim away from a table, for whoever congratulates. */
  openModal?: () => void;
  /** Runs when the card itself is pressed, which a quest without terms ignores. */
  openTncModal?: () => void;
  /**
   * Gets the questId along with the event, so one handler can serve a whole list of cards.
   */
  onLayout?: (event: LayoutChangeEvent, questId: number) => void;
  /**
   * Keeps the card itself from being pressed; the buttons inside it go on working.
   */
  disableClick?: boolean;
  isGametableQuest?: boolean;
  /**
   * Used together with isGametableQuest to tell whether this quest is being played at the table.
   */
  currentTableDetails?: CurrentTableDetails;
  containerStyle?: StyleProp<ViewStyle>;
  /** Runs after every step that the player has taken with the quest. */
  triggerCustomAction?: () => void;
}

/** A quest with all that a player can do about it. */
export function QuestCard({
  quest,
  openModal = noop,
  openTncModal = noop,
  onLayout = noop,
  disableClick = false,
  isGametableQuest = false,
  currentTableDetails = noTable,
  handleAddTable = noop,
  onAddCashCTAPress = noop,
  containerStyle,
  triggerCustomAction = noop,
}: QuestCardProps) {
  const { questId, status, reward, title, offerText, progress, cta, claimText, tnc } = quest;
  const options = { isGametableQuest, openModal, triggerCustomAction };
  const { kind, isBusy, activate, claim } = useQuestSteps(quest, options);
  // Without a table the ways are asked for with undefined, so the handlers of a game table are not
  // used elsewhere. A link that has no way does nothing.
  const goToTask = () => {
    const table = isGametableQuest ? { handleAddTable, onAddCashCTAPress } : undefined;
    const way = lookUp(questWays(KYC_PAGE_SOURCE.quest, table), cta.link);
    // Some quests count deposits: a total that cannot be paid in is no sum.
    const isSum = progress?.total >= readRemoteNumber('add_cash_min_amount');
    // With 200 of 500 paid in and a minimum of no more than 500, the way gets 300. With a total of
    // 5 below the minimum it gets undefined, and so it does without progress, since comparing
    // undefined with a number is false.
    way?.(isSum ? progress.total - progress.value : undefined);
  };
  // Shared by both wrappers below, so that layout reports and looks do not depend on whether the
  // card can be pressed.
  const frame = {
    onLayout: (event: LayoutChangeEvent) => onLayout(event, questId),
    style: [styles.card, containerStyle],
  };
  // The timer gets the refresh that belongs to the kind of quest, so the end of a countdown can
  // bring in the next state.
  const content = (
    <>
      {status === QUEST_STATUS.CLAIMED ? <ClaimedBanner reward={reward} /> : null}
      <View style={styles.body}>
        <View style={styles.row}>
          <RewardTile reward={reward} />
          <View style={styles.texts}>
            <View style={styles.heading}>
              <Text style={styles.title}>{title}</Text>
              <QuestTimer quest={quest} onEnd={refreshAtChange[kind]} />
            </View>
            <Text weight="bold" style={styles.offer}>
              {offerText}
            </Text>
            <QuestProgress progress={progress} status={status} />
          </View>
        </View>
        <QuestControl
          quest={quest}
          isBusy={isBusy}
          isPlaying={isGametableQuest && showPlayingButtonOnQuestCard(quest, currentTableDetails)}
          onActivate={activate}
          onClaim={claim}
          onGoToTask={goToTask}
        />
        {claimText ? <Text style={styles.claimText}>{claimText}</Text> : null}
      </View>
    </>
  );
  // A disabled card would make its buttons disabled as well, for screen readers.
  if (disableClick || !tnc) return <View {...frame}>{content}</View>;
  // An opacity of 1 keeps the whole card from fading while it is pressed.
  return (
    <TouchableView activeOpacity={1} {...frame} accessibilityRole="link" onPress={openTncModal}>
      {content}
    </TouchableView>
  );
}

/**
 * Hidden overflow cuts the claimed banner to the rounded corners. The heading wraps, so a long
 * title pushes the timer to a line below.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: SIZES.s_12, backgroundColor: COLORS.white },
  body: { gap: SIZES.s_12, padding: SIZES.s_12 },
  row: { flexDirection: 'row', gap: SIZES.s_12 },
  texts: { flex: 1, gap: SIZES.s_4 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_4,
  },
  title: { color: COLORS.support14, fontSize: SIZES.s_12 },
  offer: { color: COLORS.support3, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  claimText: { color: COLORS.support14, fontSize: SIZES.s_11, textAlign: 'center' },
});
