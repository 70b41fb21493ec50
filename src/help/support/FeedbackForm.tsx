import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ToastMessage } from '@/core/api/apiCreator';
import { UserInfo } from '@/core/identity/userInfo';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { sendFeedback } from '../supportApi';

const textKeys = {
  title: 'Support.Text.FeedbackTitle',
  placeholder: 'Support.Text.FeedbackInputText',
  submit: 'Support.Label.SubmitButton',
  sending: 'Support.Text.LoaderMessage',
  sent: 'Support.Text.ToastMessage',
  failed: 'Global.Text.GenericError',
} as const;

/** Keeps what was written until it has arrived. */
export function FeedbackForm() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [feedback, setFeedback] = useState('');

  const send = async (): Promise<boolean> => {
    try {
      const reply = await dispatch(sendFeedback(feedback, UserInfo.getInstance().getUserId()));
      return reply.status?.success === true;
    } catch (failure) {
      Logger.write('Feedback Error', failure);
      return false;
    }
  };
  const submit = useOneAtATime(async () => {
    const isSent = await underLoader(send, texts.sending);
    if (isSent) setFeedback('');
    ToastMessage({ message: isSent ? texts.sent : texts.failed });
  });

  return (
    <View style={styles.form}>
      <Text style={styles.title}>{texts.title}</Text>
      <TextInput
        aria-label={texts.title}
        multiline
        onChangeText={setFeedback}
        placeholder={texts.placeholder}
        placeholderTextColor={COLORS.whiteAccentWithOpacity4}
        selectionColor={COLORS.secondary2}
        style={styles.box}
        value={feedback}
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
  box: {
    minHeight: SIZES.s_120,
    flexGrow: 1,
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textAlignVertical: 'top',
    ...fontFace('regular'),
  },
});
