/*
 * Draws the button in the table's header that opens the missions, as a bare icon or, when a quest
 * matches the table, as a pill with two lines. Changes in the player's games trigger a fetch, the
 * reply lands in the store, and the first matching quest is picked from there. That quest feeds
 * the glow hook, whose blinking flag makes the lower line switch from the count to a rounded
 * percentage. Being seen and being tapped are both reported with the same details.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteNumber } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { questImages } from '@/ui/images/questImages';
import { LinearProgress } from '@/ui/LinearProgress';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, RED_PROGRESS_BAR_COLORS, readable, SIZES } from '@/ui/theme';
import { getTopMostQuest } from '../questHelpers';
import type { Quest } from '../questsRecords';
import { refreshTableQuests } from './refreshTableQuests';
import { selectTableState, useTableDetails } from './tableDetails';
import { useMilestoneGlow } from './useMilestoneGlow';
import { percentageOf, roundToTen } from './widgetProgress';

const textKeys = {
  claimed: 'Quest.Text.Congratulations',
  missed: 'Referral.Text.Missed',
  readyToClaim: 'Quest.Text.ClaimRewards',
  offer: 'Quest.Text.DefaultOfferText',
  activate: 'Quest.Status.ActivateMission',
  done: 'Global.Done',
} as const;

const { CLAIMED, MISSED, READY_TO_CLAIM, ACTIVATE_NOW } = QUEST_STATUS;
const { QuestWidgetClicked, QuestWidgetSeen } = ANALYTIC_EVENTS.MixPanel;

interface MissionsWidgetProps {
  openMissionsModal: () => void;
  currentTableId: number;
}

/** Shows how far the mission has come that fits the table best, and leads to all of them. */
export function MissionsWidget({ openMissionsModal, currentTableId }: MissionsWidgetProps) {
  const texts = useResourceController(textKeys);
  const tableState = useAppSelector(selectTableState);
  // This object stays the same until the joined games or the table id change. A new one at each
  // render would make the effect below fetch at each render.
  const table = useTableDetails(currentTableId);
  // Every change of the player's games may be a step in a mission.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these change with them.
  useEffect(refreshTableQuests, [table, tableState]);
  const { quests } = useAppSelector((state) => state.gamePlayUserQuestsReducer.userQuestsData);
  // Undefined when nothing matches, which leaves just the icon.
  const [quest] = getTopMostQuest(quests ?? [], table);
  const { isBlinking, opacity } = useMilestoneGlow(quest, currentTableId);
  // Hooks must run in the same order at each render, so this return has to stay below them. The
  // quests are therefore fetched even while nothing is drawn.
  if (!currentTableId || !tableState || tableState === 'new') return null;

  const report = (event: string) =>
    tellMixPanel(event, {
      isWidgetExpanded: !!quest,
      questId: quest?.questId ?? 0,
      progressBarPercentage: percentageOf(quest),
      tableId: currentTableId,
      gameType: table.currentGameInfo.shortName ?? '',
    });
  // A changed key mounts the view anew, so its layout also reports the widget as seen again when
  // it turns from icon to pill or back.
  return (
    <TouchableView
      // The glow and the pill come and go as a whole.
      key={quest ? 'pill' : 'icon'}
      accessibilityLabel={texts.activate}
      accessibilityRole="button"
      hitSlop={hitSlop}
      onLayout={() => report(QuestWidgetSeen)}
      onPress={() => {
        report(QuestWidgetClicked);
        openMissionsModal();
      }}
      style={quest && styles.pill}
    >
      <Image source={questImages.missions} style={styles.icon} />
      {quest ? (
        <>
          <Animated.Image
            source={questImages.questWidgetShadow}
            resizeMode="stretch"
            style={[styles.glow, { opacity }]}
          />
          <View style={styles.lines}>
            <StatusLine quest={quest} />
            <ProgressLine quest={quest} isBlinking={isBlinking} />
          </View>
        </>
      ) : null}
    </TouchableView>
  );
}

/**
 * The upper line: a fixed text for a quest that is missed, claimed or ready to claim, and
 * otherwise the quest's own words.
 */
function StatusLine({ quest }: { quest: Quest }) {
  const texts = useResourceController(textKeys);
  const words = {
    [MISSED]: texts.missed,
    [READY_TO_CLAIM]: texts.readyToClaim,
    [CLAIMED]: texts.claimed,
  };
  const result = lookUp(words, quest.status);
  // The arrow comes only with a fixed text. A quest in progress with 'Win ₹15' shows that without
  // an arrow, and the general offer stands in only when the quest has no such words.
  return <Line text={result ?? quest.additionalCtaInfo ?? texts.offer} leadsOn={!!result} />;
}

/**
 * The lower line: a call to activate, the rounded percentage during the glow, or the bar with its
 * count.
 */
function ProgressLine({ quest, isBlinking }: { quest: Quest; isBlinking: boolean }) {
  const texts = useResourceController(textKeys);
  // Read once for as long as the line is mounted, so the bar does not jump if the remote value
  // changes. A missing or zero value gives 10.
  const [least] = useState(() => readRemoteNumber('default_progress_bar_value') || 10);
  // Comes before the glow is looked at, because a quest that waits for activation glows too and
  // must keep this text.
  if (quest.status === ACTIVATE_NOW) return <Line text={texts.activate} leadsOn />;
  // A quest at 0 gets the least value, so the bar is not empty; the count beside it still reads,
  // say, '0/100'.
  const progress = percentageOf(quest) || least;
  if (isBlinking) return <Line text={`${roundToTen(progress)}% ${texts.done}`} />;
  // Only the first word of the progress text fits beside the bar: '60/100 games' becomes '60/100'.
  return (
    <View style={styles.line}>
      <LinearProgress
        progress={progress}
        progressGradient={RED_PROGRESS_BAR_COLORS}
        progressBackground={COLORS.accent7}
        progressBarStyle={styles.bar}
      />
      <Text style={styles.text}>{quest.progress?.text?.split(' ')[0]}</Text>
    </View>
  );
}

const Line = ({ text, leadsOn = false }: { text: string; leadsOn?: boolean }) => (
  <View style={styles.line}>
    <Text weight="bold" numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    {leadsOn ? <Image source={appImages.whiteForwardArrow} style={styles.arrow} /> : null}
  </View>
);

/** The header is lower than a finger is wide. */
const hitSlop = { left: SIZES.s_8, right: SIZES.s_12, bottom: SIZES.s_16 };

/**
 * The glow lies outside the flow and reaches past the pill on all four sides, so it takes no room
 * from the lines. Its automatic width and height let those offsets set its size.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_16,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  icon: { width: SIZES.s_22, height: SIZES.s_22 },
  glow: {
    position: 'absolute',
    top: -SIZES.s_6,
    bottom: -SIZES.s_6,
    left: -SIZES.s_6,
    right: -SIZES.s_6,
    width: 'auto',
    height: 'auto',
  },
  lines: { minWidth: SIZES.s_70 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  text: {
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
    lineHeight: readable(SIZES.s_10) + 1,
  },
  bar: { flex: 1, height: SIZES.s_5, marginHorizontal: 0, marginBottom: 0 },
  arrow: { width: SIZES.s_6, height: SIZES.s_8, resizeMode: 'contain' },
});
