/*
 * Shows the question before leaving the app and reports to CleverTap when it is seen and how it is
 * answered. Whether it is visible rests with the parent: each way out calls handleClose, and the
 * parent must then set showModal to false. The number of joined games picks both the text and the
 * reported popup type.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS, EXIT_APP_POPUP } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { useResourceController } from '@/locale';
import { closeApp } from '@/platform/app';
import { useAppSelector } from '@/store';
import { ButtonDefault, ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  title: 'LobbyScreen.ExitModal.ExitApp',
  question: 'LobbyScreen.ExitModal.DefaultMessage',
  warning: 'LobbyScreen.ExitModal.GameplayMessage',
  no: 'Global.Text.No',
  yes: 'Global.Text.Yes',
} as const;

/**
 * The sight of the popup and the answers to it share the event ExitAppPopupSeen: the first carries
 * a type, the others an action.
 */
const { ExitAppPopupSeen, BackButtonPressedOnLobby } = ANALYTIC_EVENTS.CleverTap;
const { ExitAppPopupActionNo, ExitAppPopupActionYes } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

interface AppExitModalProps {
  showModal: boolean;
  handleClose: () => void;
}

/** Asks before the app closes, and warns a player who sits at a table. */
export function AppExitModal({ showModal, handleClose }: AppExitModalProps) {
  const texts = useResourceController(textKeys);
  // Read once, on mount: a number set later is not noticed. While it is 0 the modal works as usual
  // but reports nothing.
  const [userId] = useState(() => UserInfo.getInstance().getUserId());
  // Selecting the count rather than the object redraws the modal only when the number changes. A
  // missing joinedGames counts as 0, two entries as 2.
  const numberOfJoinedGames = useAppSelector(
    ({ joinedGamesReducer }) => Object.keys(joinedGamesReducer.joinedGames ?? {}).length,
  );
  const isPlaying = numberOfJoinedGames > 0;

  // Reports each opening, and again if the count changes while the modal is open: going from 0 to
  // 1 sends GameplayPopup after DefaultPopup.
  useEffect(() => {
    if (!showModal || !userId) return;
    const type =
      numberOfJoinedGames > 0 ? EXIT_APP_POPUP.GameplayPopup : EXIT_APP_POPUP.DefaultPopup;
    tellCleverTap(ExitAppPopupSeen, { type, userId });
  }, [showModal, numberOfJoinedGames, userId]);

  // The userId is spread in last, so no property passed in can replace it.
  const report = (event: string, properties: object = {}) => {
    if (userId) tellCleverTap(event, { ...properties, userId });
  };
  return (
    <ModalContainer
      isVisible={showModal}
      modalImportance={MODAL_IMPORTANCE.medium}
      handleClose={() => {
        // Only a close that comes from the container itself is reported as the back button; the
        // header's close goes unreported.
        report(BackButtonPressedOnLobby);
        handleClose();
      }}
    >
      <ModalHeader title={texts.title} handleClose={handleClose} />
      <ModalBody>
        <Text style={styles.message}>{isPlaying ? texts.warning : texts.question}</Text>
        <View style={styles.answers}>
          <ButtonDefault
            title={texts.no}
            size="xxlg"
            fullWidth
            onPress={() => {
              report(ExitAppPopupSeen, { action: ExitAppPopupActionNo });
              handleClose();
            }}
          />
          <ButtonPrimary
            title={texts.yes}
            size="xxlg"
            fullWidth
            onPress={() => {
              // Reported before closeApp, after which nothing more is sure to run.
              report(ExitAppPopupSeen, { action: ExitAppPopupActionYes });
              // Newer phones only put the app away: whoever comes back would find the question again.
              handleClose();
              closeApp();
            }}
          />
        </View>
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  message: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  answers: { minWidth: SIZES.s_220, flexDirection: 'row', gap: SIZES.s_12, marginTop: SIZES.s_20 },
});
