/*
 * Shows a bottom sheet whose visibility lives in the store, so other code opens it by dispatching
 * and this component only closes it. Each way out passes through `close`, which sets the flag to
 * false. The main button then also opens the packs screen.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { setAddCashModalVisibility } from './promptActions';

/**
 * Stands outside the component, so each render passes the same object to the hook.
 */
const textKeys = {
  main: 'LobbyScreen.AddCashModal.MainText',
  sub: 'LobbyScreen.AddCashModal.SubText',
  button: 'LobbyScreen.AddCashModal.ButtonText',
} as const;

/** Tells that a tournament is for players who have added cash, and leads there. */
export function AddCashModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const isVisible = useAppSelector((state) => state.addCashModalReducer.isVisible);
  // The sheet holds no state of its own: it disappears once the reducer has answered and the
  // selector gives false. `void` drops what the dispatch returns.
  const close = () => void dispatch(setAddCashModalVisibility(false));
  const addCash = () => {
    // The flag outlives this component, so it is cleared before leaving; otherwise the sheet would
    // stay marked as visible while the packs screen is open.
    close();
    openScreen(ROUTES.Packs);
  };
  // `handleClose` and the close button share one function, so both leave the store in the same
  // state.
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={close}
      actions={() => (
        <View style={styles.button}>
          <ButtonPrimary title={texts.button} size="xxxlg" fullWidth onPress={addCash} />
        </View>
      )}
    >
      <View style={styles.close}>
        <CloseButton onPress={close} />
      </View>
      <View style={styles.content}>
        <Picture source={appImages.addCashModalTrophy} width={SIZES.s_120} height={SIZES.s_120} />
        <Text weight="bold" accessibilityRole="header" style={styles.main}>
          {texts.main}
        </Text>
        <Text style={styles.sub}>{texts.sub}</Text>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end' },
  content: { alignItems: 'center', gap: SIZES.s_12, paddingBottom: SIZES.s_24 },
  main: {
    color: COLORS.white,
    fontSize: SIZES.s_18,
    lineHeight: SIZES.s_24,
    textAlign: 'center',
  },
  sub: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12, textAlign: 'center' },
  button: { width: '100%', flexDirection: 'row' },
});
