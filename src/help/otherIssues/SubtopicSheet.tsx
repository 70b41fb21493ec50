/*
 * Wraps the option sheet for subtopics, adding the heading and the analytics for opening and
 * choosing. Visibility stays with the owner, which has to hide the sheet after a choice.
 */
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import type { HelpCenterTopic } from '../texts/helpCenterData';
import { useHelpReport } from '../useHelpReport';
import { OptionSelectModal } from './OptionSelectModal';

const textKeys = { selectSubtopic: 'HelpCenter.OtherIssues.Text.selectSubtopic' } as const;

const { OtherIssuesSubTopicPopUpLoaded, OtherIssuesSubTopicScreenCTAClicked } =
  ANALYTIC_EVENTS.MixPanel;

/**
 * The topic's fields are optional because the topic list renders the sheet before anything is
 * chosen. The options are then undefined, and the modal falls back to an empty list.
 */
interface SubtopicSheetProps extends Partial<HelpCenterTopic> {
  isVisible: boolean;
  onSelect: (subtopic: string) => void;
  handleClose: () => void;
}

/** Asks for the part of a topic that an issue is about. */
export function SubtopicSheet({
  topic,
  subtopics,
  isVisible,
  onSelect,
  handleClose,
}: SubtopicSheetProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const report = useHelpReport();
  return (
    <OptionSelectModal
      isVisible={isVisible}
      header={texts.selectSubtopic}
      optionList={subtopics}
      onSelect={(subTopic) => {
        // Reported first, as the owner's handler may hide the sheet and open another screen.
        report(OtherIssuesSubTopicScreenCTAClicked, { topic, subTopic });
        onSelect(subTopic);
      }}
      onLoad={() => report(OtherIssuesSubTopicPopUpLoaded, { topic })}
      handleClose={handleClose}
    />
  );
}
