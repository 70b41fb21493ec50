/*
 * Draws a popup from what `gamePlayRoomReducer` holds and keeps no state of its own. Confirming
 * goes back through the store: it dispatches the visibility as false, which hides the popup, and
 * then opens the lobby.
 */
import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { GAME_PLAY_ROOM } from '@/core/actionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const setDoubleWindowVisibility = (payload: boolean) =>
  promiseCreator({ type: GAME_PLAY_ROOM.setDoubleWindowVisibility, payload });

/** Tells that the player's account plays on another device now, where the game server says so. */
export function DoubleWindow() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { doubleWindow, doubleWindowVisibility } = useAppSelector(
    (state) => state.gamePlayRoomReducer,
  );
  const confirm = () => {
    // The promise is not awaited, so the way to the lobby does not depend on it.
    void dispatch(setDoubleWindowVisibility(false));
    openScreen(ROUTES.Lobby);
  };
  // Both flags have to be true. Confirming sends only the visibility, so the message and its
  // `isValid` are not what closes the popup.
  return (
    <ModalContainer isVisible={doubleWindow.isValid && doubleWindowVisibility}>
      <ModalBody customStyle={styles.body}>
        <Text weight="regular" accessibilityRole="header" style={styles.message}>
          {doubleWindow.message}
        </Text>
        <ButtonPrimary title="Confirm" size="xxlg" onPress={confirm} />
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  body: { gap: SIZES.s_16 },
  message: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
});
