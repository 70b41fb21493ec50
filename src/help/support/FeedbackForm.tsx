/*
 * Lets the player write feedback and sends it to the server under a loader. The text is cleared
 * only when the reply confirms success; after a refusal or a broken request it stays in the field,
 * ready to be sent again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { quietly } from '@/foundation/http/followRequest';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { tellReason, tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { LongTextField } from '../LongTextField';
import { sendFeedback } from '../supportApi';

const textKeys = {
  title: 'Support.Text.FeedbackTitle',
  placeholder: 'Support.Text.FeedbackInputText',
  submit: 'Support.Label.SubmitButton',
  sending: 'Support.Text.LoaderMessage',
  sent: 'Support.Text.ToastMessage',
} as const;

/** Keeps what was written until it has arrived. */
export function FeedbackForm() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [feedback, setFeedback] = useState('');

  // Failures are handled inside, because the outcome decides both the message and whether the text
  // is kept.
  const send = () =>
    quietly(async () => {
      try {
        const { status } = await dispatch(
          sendFeedback(feedback, UserInfo.getInstance().getUserId()),
        );
        // A reply without a status counts as a failure too: for {} the status is undefined, the
        // check holds, and the function returns before the field is cleared.
        if (!status?.success) return tellReason(status);
        setFeedback('');
        ToastMessage({ message: texts.sent });
      } catch (failure) {
        // An Error leaves the outcome open, so the player is told that it is unknown. Anything
        // else that was thrown is treated as a reason that can be shown.
        Logger.write('Feedback Error', failure);
        // No record tells whether it has arrived.
        if (failure instanceof Error) tellUnsettled({ is: 'unknown' });
        else tellReason(failure);
      }
    });
  // The guard goes around the loader and the request together, so a second press during sending
  // does not post the same feedback twice.
  const submit = useOneAtATime(() => underLoader(send, texts.sending));

  return (
    <View style={styles.form}>
      <Text style={styles.title}>{texts.title}</Text>
      <LongTextField
        label={texts.title}
        placeholder={texts.placeholder}
        value={feedback}
        onChange={setFeedback}
      />
      <ButtonPrimary
        title={texts.submit}
        size="xxxlg"
        disabled={feedback === ''}
        onPress={() => void submit()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: SIZES.s_12, paddingTop: SIZES.s_8 },
  title: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
