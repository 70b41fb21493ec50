/*
 * Draws whatever information message the store holds, under a header and above one button. It
 * keeps no state of its own: the header and the button dispatch the same action, and the modal
 * goes once the store says so.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { setInfoModalVisibility } from './overlayActions';

/** Tells the player something in the lobby and waits until they have read it. */
export function InfoModal() {
  // An empty title is the action's default, so the fallback below uses `||`; with `??` the header
  // would stay empty.
  const { isVisible, message, title } = useAppSelector((state) => state.infoModalReducer);
  // Play masks the modal without touching `isVisible`, so a message that comes during a game is
  // kept until the player leaves.
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const dispatch = useAppDispatch();
  const close = () => void dispatch(setInfoModalVisibility(false));
  return (
    <ModalContainer isVisible={isVisible && !isInGameplay} containerStyle={styles.frame}>
      <ModalHeader title={title || 'Information'} handleClose={close} />
      <ModalBody>
        <Text style={styles.message}>{message}</Text>
        <View style={styles.button}>
          <ButtonPrimary title="Okay" size="xlg" fullWidth onPress={close} />
        </View>
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  frame: { width: '90%' },
  message: { color: COLORS.white, opacity: 0.8, fontSize: SIZES.s_14, textAlign: 'center' },
  button: { flexDirection: 'row', marginTop: SIZES.s_16 },
});
