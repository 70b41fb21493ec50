import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonDefault, ButtonPrimary, ButtonTransparent } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { logoutUser } from './logoutUser';

const textKeys = {
  logout: 'MyProfile.Modal.LogoutButton',
  question: 'MyProfile.Modal.LogoutConfirmation',
  yes: 'Global.Text.Yes',
  no: 'Global.Text.No',
} as const;

/** Asks whether the player is sure, and then logs them out. */
export function LogoutButton() {
  const texts = useResourceController(textKeys);
  const [isAsking, setIsAsking] = useState(false);
  const logout = useOneAtATime(logoutUser);
  const ask = () => {
    analyticManager.MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.SupportLogoutClick);
    setIsAsking(true);
  };
  return (
    <>
      <ButtonTransparent title={texts.logout} size="xxxlg" color={COLORS.white} onPress={ask} />
      <ModalContainer isVisible={isAsking}>
        <ModalHeader title={texts.logout} handleClose={() => setIsAsking(false)} />
        <ModalBody>
          <Text style={styles.question}>{texts.question}</Text>
          <View style={styles.answers}>
            <ButtonDefault
              title={texts.no}
              size="xxlg"
              fullWidth
              onPress={() => setIsAsking(false)}
            />
            <ButtonPrimary title={texts.yes} size="xxlg" fullWidth onPress={() => void logout()} />
          </View>
        </ModalBody>
      </ModalContainer>
    </>
  );
}

const styles = StyleSheet.create({
  question: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  answers: {
    minWidth: SIZES.s_220,
    flexDirection: 'row',
    gap: SIZES.s_12,
    marginTop: SIZES.s_16,
  },
});
