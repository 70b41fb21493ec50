import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContactLink } from '@/components/ContactLink';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { EMAIL_STATUS } from '@/constants/serverCodes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { getUserDetails, updateUser } from '@/core/api/userApi';
import { ToastMessage } from '@/core/toast';
import { settleRepeatable } from '@/foundation/http/settle';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { MenuRow } from '@/ui/MenuRow';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { tellReason, tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';

const textKeys = {
  add: 'MyProfile.Label.AddEmail',
  verify: 'MyProfile.Label.VerifyEmail',
  details: 'MyProfile.Text.VerifyEmailDetails',
  sent: 'MyProfile.Text.VerificationLinkSentMessage',
  sentDetails: 'MyProfile.Text.VerificationLinkSentMessageDetails',
  sendAgain: 'MyProfile.Modal.ResendVerificationButton',
  sentAgain: 'MyProfile.Text.ToastMessage',
  callUs: 'MyProfile.Modal.CallUs',
  phone: 'Support.Text.CallUsNumber',
  address: 'Support.Text.EmailId',
} as const;

/** Asks for an e-mail address, or has its owner verify it. */
export function EmailRow() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { userId, displayName, email, emailStatus } = useAppSelector(
    (state) => state.userDetailsReducer.userDetails,
  );
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const hasAddress = !!emailStatus && !!email;

  /** The server sends the link whenever it is told the address. No record tells whether it has. */
  const askForLink = async (tellSent: () => void) => {
    const outcome = await settleRepeatable(() => dispatch(updateUser({ displayName, email })));
    if (outcome.is !== 'done') {
      return tellUnsettled(outcome, (errors) => tellReason(errors, TOAST_DURATIONS.LONG));
    }
    // An address that was verified on another device gets no link: this row goes.
    const user = await dispatch(getUserDetails()).catch(noop);
    if (user?.data.emailStatus !== EMAIL_STATUS.verified) tellSent();
  };
  const sendLink = useOneAtATime((tellSent: () => void) => underLoader(() => askForLink(tellSent)));
  const press = () => {
    if (hasAddress) void sendLink(() => setIsSheetOpen(true));
    else openScreen(ROUTES.EditProfile);
  };
  const sendAgain = () => {
    setIsSheetOpen(false);
    void sendLink(() => ToastMessage({ message: texts.sentAgain }));
  };
  if (!userId || emailStatus === EMAIL_STATUS.verified) return null;
  return (
    <>
      <MenuRow
        title={hasAddress ? texts.verify : texts.add}
        details={texts.details}
        isAlert
        onPress={press}
      />
      <BottomSheet isVisible={isSheetOpen} handleClose={() => setIsSheetOpen(false)}>
        <View style={styles.sheet}>
          <Text weight="bold" accessibilityRole="header" style={styles.heading}>
            {`${texts.sent} \n"${email}"`}
          </Text>
          <Text style={styles.text}>{texts.sentDetails}</Text>
          <ButtonPrimary title={texts.sendAgain} size="xxlg" onPress={sendAgain} />
          <Text style={styles.text}>{texts.callUs}</Text>
          <Text style={styles.text}>
            <ContactLink text={texts.phone} size={SIZES.s_13} />
            {' , '}
            <ContactLink text={texts.address} size={SIZES.s_13} />
          </Text>
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: SIZES.s_12, paddingVertical: SIZES.s_12 },
  heading: {
    // Keeps a long address, which has no blanks, from standing out on both sides.
    maxWidth: '100%',
    color: COLORS.white,
    fontSize: SIZES.s_16,
    textAlign: 'center',
  },
  text: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_13,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
});
