/*
 * Shows a bottom sheet with a green tick, a confirmation and the promised time in bold. It holds
 * no state: the parent decides when it is visible and passes the time as finished text. The sheet,
 * its heading and the okay button are all given the same close handler.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { GamePlayImages } from '@/ui/images/gameImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  confirmed: 'HelpCenter.CallbackModal.Text',
  okay: 'Global.Text.Okay',
} as const;

interface CallbackModalProps {
  isVisible: boolean;
  /**
   * Stands after the sentence just as it is passed; nothing here formats it.
   */
  callbackSlot: string;
  /**
   * The parent has to turn `isVisible` off here, as nothing in this component does.
   */
  onClose: () => void;
}

/** Confirms when support will call. */
export function CallbackModal({ isVisible, callbackSlot, onClose }: CallbackModalProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // `actions` renders nothing because the okay button stands among the sheet's children.
  return (
    <BottomSheet isVisible={isVisible} isFilledIn handleClose={onClose} actions={() => null}>
      <SheetHeading onClose={onClose} />
      <Image source={GamePlayImages.BigGreenTick} style={styles.tick} resizeMode="contain" />
      <Text style={styles.text}>
        {texts.confirmed} <Text weight="bold">{callbackSlot}</Text>
      </Text>
      <View style={styles.action}>
        <ButtonPrimary title={texts.okay} size="xxxlg" fullWidth onPress={onClose} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  tick: { alignSelf: 'center', width: SIZES.s_48, height: SIZES.s_48 },
  text: {
    marginVertical: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_16,
    lineHeight: SIZES.s_24,
    textAlign: 'center',
  },
  action: { flexDirection: 'row' },
});
