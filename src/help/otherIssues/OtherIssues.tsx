/*
 * Lists the help topics and leads from a chosen one to the form where the issue is described. A
 * topic with several subtopics first goes through a sheet, while the others open the form at once.
 * The chosen topic and the sheet's visibility are held apart, so the topic must be set before the
 * sheet can answer for it.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { MenuRow } from '@/ui/MenuRow';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { HelpCenterTopic } from '../texts/helpCenterData';
import { useHelpTopics } from '../useHelpCenterLists';
import { useHelpReport } from '../useHelpReport';
import { SubtopicSheet } from './SubtopicSheet';

const textKeys = { selectTopic: 'HelpCenter.OtherIssues.Text.selectTopic' } as const;

const { OtherIssuesTopicScreenLoaded, OtherIssuesTopicScreenCTAClicked } = ANALYTIC_EVENTS.MixPanel;

/** Asks what an issue is about that has nothing to do with a payment or a game. */
export function OtherIssues() {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const topics = useHelpTopics();
  const openScreen = useOpenScreen();
  const report = useHelpReport();
  const [chosen, setChosen] = useState<HelpCenterTopic>();
  const [isAsking, setIsAsking] = useState(false);
  // Tied to the report function alone, so choosing a topic or opening the sheet does not count as
  // another load.
  useEffect(() => report(OtherIssuesTopicScreenLoaded), [report]);

  // The default also covers an explicit undefined: a topic with an empty subtopic list passes
  // subtopics[0], which is undefined, and the form receives ''.
  const open = (topic: HelpCenterTopic, subtopic = '') =>
    openScreen(ROUTES.OtherIssuesDetail, { ...topic, subtopic });
  const choose = (topic: HelpCenterTopic) => {
    report(OtherIssuesTopicScreenCTAClicked, { topic: topic.topic });
    // There is nothing to ask with fewer than two subtopics. With ['Late'] the form opens on
    // 'Late' directly; with ['Late', 'Wrong'] the sheet comes up first.
    if (topic.subtopics.length < 2) {
      open(topic, topic.subtopics[0]);
      return;
    }
    setChosen(topic);
    setIsAsking(true);
  };
  const chooseSubtopic = (subtopic: string) => {
    // Before the first choice there is no topic to open. The check also narrows the type for the
    // call below.
    if (!chosen) return;
    // Hidden before the form opens, so the sheet is not still up when the player returns to this
    // list. The chosen topic stays set, as closing touches only the visibility.
    setIsAsking(false);
    open(chosen, subtopic);
  };
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.selectTopic}
        </Text>
        {topics.map((topic) => (
          <MenuRow key={topic.topic} title={topic.topic} onPress={() => choose(topic)} />
        ))}
      </ScrollView>
      <SubtopicSheet
        {...chosen}
        isVisible={isAsking}
        onSelect={chooseSubtopic}
        handleClose={() => setIsAsking(false)}
      />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_16 },
  heading: { marginBottom: SIZES.s_4, color: COLORS.white, fontSize: SIZES.s_16 },
});
