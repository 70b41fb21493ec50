/*
 * Shows a logout button and, once it is pressed, a modal that asks for confirmation. One piece of
 * state decides whether the question is visible: the button sets it, while the header's close
 * handle, No and Yes clear it. Only Yes goes on to `logoutUser`, which is run through
 * `underLoader` and wrapped in `useOneAtATime`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonDefault, ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { logoutUser } from './logoutUser';

/**
 * The hook gives the texts back under these same names, so `texts.logout` serves both the button
 * and the title of the modal.
 */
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
  // The callback returns the promise of the logout; without the return it would yield undefined at
  // once and the wrapper would have nothing to wait for.
  const logout = useOneAtATime(() => {
    // The question goes away before the logout starts, so a logout that ends without a restart
    // leaves the player on the menu, where the button can be pressed again.
    setIsAsking(false);
    // Whoever went on to a table meanwhile would lose it.
    return underLoader(logoutUser);
  });
  const ask = () => {
    // Counts the press on the button, not the logout: a player who then answers No has been
    // reported all the same.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.SupportLogoutClick);
    setIsAsking(true);
  };
  return (
    <>
      <OutlinedButton
        size="xxlg"
        onPress={ask}
        renderTitle={() => (
          <View style={styles.label}>
            <Image source={appImages.logoutIcon} style={styles.icon} resizeMode="contain" />
            <Text weight="bold" style={styles.text}>
              {texts.logout}
            </Text>
          </View>
        )}
      />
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
  label: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
  question: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  answers: {
    minWidth: SIZES.s_220,
    flexDirection: 'row',
    gap: SIZES.s_12,
    marginTop: SIZES.s_16,
  },
});
