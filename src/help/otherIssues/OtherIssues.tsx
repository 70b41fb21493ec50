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
import { OptionSelectModal } from './OptionSelectModal';

const textKeys = {
  selectTopic: 'HelpCenter.OtherIssues.Text.selectTopic',
  selectSubtopic: 'HelpCenter.OtherIssues.Text.selectSubtopic',
} as const;

const {
  OtherIssuesTopicScreenLoaded,
  OtherIssuesTopicScreenCTAClicked,
  OtherIssuesSubTopicPopUpLoaded,
  OtherIssuesSubTopicScreenCTAClicked,
} = ANALYTIC_EVENTS.MixPanel;

/** Asks what an issue is about that has nothing to do with a payment or a game. */
export function OtherIssues() {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const topics = useHelpTopics();
  const openScreen = useOpenScreen();
  const report = useHelpReport();
  const [chosen, setChosen] = useState<HelpCenterTopic>();
  const [isAsking, setIsAsking] = useState(false);
  useEffect(() => report(OtherIssuesTopicScreenLoaded), [report]);

  const open = (topic: HelpCenterTopic, subtopic = '') =>
    openScreen(ROUTES.OtherIssuesDetail, { ...topic, subtopic });
  const choose = (topic: HelpCenterTopic) => {
    report(OtherIssuesTopicScreenCTAClicked, { topic: topic.topic });
    if (topic.subtopics.length < 2) {
      open(topic, topic.subtopics[0]);
      return;
    }
    setChosen(topic);
    setIsAsking(true);
  };
  const chooseSubtopic = (subTopic: string) => {
    if (!chosen) return;
    report(OtherIssuesSubTopicScreenCTAClicked, { topic: chosen.topic, subTopic });
    setIsAsking(false);
    open(chosen, subTopic);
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
      <OptionSelectModal
        isVisible={isAsking}
        header={texts.selectSubtopic}
        optionList={chosen?.subtopics}
        onSelect={chooseSubtopic}
        onLoad={() => report(OtherIssuesSubTopicPopUpLoaded, { topic: chosen?.topic })}
        handleClose={() => setIsAsking(false)}
      />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_16 },
  heading: { marginBottom: SIZES.s_4, color: COLORS.white, fontSize: SIZES.s_16 },
});
