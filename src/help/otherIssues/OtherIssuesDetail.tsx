/*
 * Takes the description of an issue, its subtopic and its attachments, and hands them to
 * CallMeComponent for sending. The description is held twice: in state for the field, and in a
 * module-level map that survives when the screen is removed. Sending deletes the draft, and so
 * does going back, unless a submission has started that is not yet known to have arrived.
 * Attachments and the subtopic live in state only and start afresh with the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { useScreenParameters } from '@/components/useScreenParameters';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import type { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { MenuRow } from '@/ui/MenuRow';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { CallMeComponent } from '../CallMeComponent';
import { LongTextField } from '../LongTextField';
import type { HelpCenterTopic } from '../texts/helpCenterData';
import { useCallsBack, useHelpReport } from '../useHelpReport';
import { AttachmentList } from './AttachmentList';
import { AttachmentPreview } from './AttachmentPreview';
import { AttachmentSourceSheet } from './AttachmentSourceSheet';
import { SubtopicSheet } from './SubtopicSheet';
import { useAttachments } from './useAttachments';

const textKeys = {
  tellMore: 'HelpCenter.OtherIssues.Text.tellMore',
  subtopic: 'HelpCenter.OtherIssues.Text.subtopic',
  describe: 'HelpCenter.OtherIssues.Text.describe',
  submitQuery: 'HelpCenter.Call.Text.SubmitQueryAndContact',
  submitAndContact: 'HelpCenter.Call.Text.SubmitAndContact',
  submitAndCall: 'HelpCenter.Call.Text.SubmitAndCall',
} as const;

const { OtherIssuesDetailScreenLoaded, OtherIssuesDetailScreenCallMeCTAClicked } =
  ANALYTIC_EVENTS.MixPanel;

/**
 * These are the screen's route parameters: the whole topic as it was listed, and the choice made
 * on the way here.
 */
export interface ChosenIssue extends HelpCenterTopic {
  /** The one that was chosen before; empty where the topic has none. */
  subtopic: string;
}

/** What is written about each topic, until it is sent or given up: a turn at the table closes the form. */
const drafts = new Map<string, string>();

export function OtherIssuesDetail() {
  const issue = useScreenParameters<typeof ROUTES.OtherIssuesDetail>();
  // Without a topic nothing is shown. The form is a component of its own so that its hooks run
  // only once there is an issue to work with.
  return issue.topic ? <IssueForm {...issue} /> : null;
}

/** Takes down what happened, with pictures of it, and brings it to support. */
function IssueForm({ topic, subtopics, subtopic: chosenBefore }: ChosenIssue) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const report = useHelpReport();
  const callsBack = useCallsBack();
  // The earlier choice is just the starting value; the player can change it here through the
  // sheet.
  const [subtopic, setSubtopic] = useState(chosenBefore);
  const [isAsking, setIsAsking] = useState(false);
  // The draft is read as the starting value of the state, so later changes to the map do not reach
  // the field. The change handler keeps the two in step.
  const [description, setDescription] = useState(drafts.get(topic) ?? '');
  const { attachments, add, remove, source } = useAttachments();
  const [viewed, setViewed] = useState<PickedFile>();
  const navigation = useNavigation();
  // A ref, because the listener below must see the current value when it fires, without
  // subscribing again and without a render.
  const isSubmitted = useRef(false);
  // Whoever goes back gives it up, but not what may still fail to arrive. A visit to a table removes
  // the screen without this event.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // The draft goes only if no submission is pending. After a failed one the flag stays true,
        // so going back still keeps the text for another try.
        if (!isSubmitted.current) drafts.delete(topic);
      }),
    [navigation, topic],
  );
  // Reports the subtopic the screen was opened with, not the current one; otherwise each change in
  // the sheet would count as another load.
  useEffect(
    () => report(OtherIssuesDetailScreenLoaded, { topic, subTopic: chosenBefore }),
    [report, topic, chosenBefore],
  );
  const submit = () => {
    // Set as soon as the player submits, before the outcome is known, so that leaving during the
    // request does not drop the text.
    isSubmitted.current = true;
    report(OtherIssuesDetailScreenCallMeCTAClicked, {
      topic,
      subTopic: subtopic,
      attachments: attachments.length > 0 ? 'yes' : 'no',
      description: description || null,
    });
  };
  return (
    <FullScreenGradient>
      <Header title={topic} />
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.tellMore}
        </Text>
        {subtopics.length > 0 ? (
          <MenuRow
            title={texts.subtopic}
            details={subtopic}
            onPress={subtopics.length > 1 ? () => setIsAsking(true) : undefined}
          />
        ) : null}
        <LongTextField
          label={texts.tellMore}
          placeholder={texts.describe}
          value={description}
          onChange={(text) => {
            // Both must be written: the state redraws the field, and the map alone does not cause
            // a render.
            setDescription(text);
            drafts.set(topic, text);
          }}
        />
        {callsBack ? null : (
          <AttachmentList
            attachments={attachments}
            onAdd={add}
            onRemove={remove}
            onView={setViewed}
          />
        )}
      </ScrollView>
      <CallMeComponent
        text={texts.submitQuery}
        ctaText={callsBack ? texts.submitAndContact : texts.submitAndCall}
        onClick={submit}
        onSent={() => {
          // Once the report has arrived, text typed afterwards is an ordinary draft again, which
          // going back may discard.
          isSubmitted.current = false;
          drafts.delete(topic);
        }}
        attachments={attachments}
        formFields={{
          hcCategory: HELP_CENTER_ISSUE_TYPES.otherIssues,
          topic,
          subtopic,
          description,
        }}
      />
      <SubtopicSheet
        topic={topic}
        subtopics={subtopics}
        isVisible={isAsking}
        onSelect={(chosen) => {
          // Only the form's own state changes; the route parameters keep the first choice.
          setSubtopic(chosen);
          setIsAsking(false);
        }}
        handleClose={() => setIsAsking(false)}
      />
      <AttachmentSourceSheet {...source} />
      {viewed ? (
        <AttachmentPreview
          picture={viewed}
          onClose={() => setViewed(undefined)}
          onRemove={() => {
            // Removal compares object identity, so it needs the very object held in the list, not
            // a copy with the same name.
            remove(viewed);
            setViewed(undefined);
          }}
        />
      ) : null}
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: SIZES.s_12, padding: SIZES.s_16 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
});
