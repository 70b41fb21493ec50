import { Image, StyleSheet, View } from 'react-native';
import { firstError, REQUEST_TIMEOUT_ERROR_MESSAGE } from '@/core/api/firstError';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  connection: 'Global.Text.CheckInternetConnection',
  failure: 'KYC.Text.LoadingKYCFailureMessage',
  reload: 'KYC.Text.Reload',
} as const;

interface LoadFailureProps {
  /** What a screen says in its own words, unless the connection is to blame. */
  message?: string;
  onReload: () => void;
}

/** Says why the player's KYC record is not there, and offers another try. */
export function LoadFailure({ message, onReload }: LoadFailureProps) {
  const texts = useResourceController(textKeys);
  const errors = useAppSelector((state) => state.userKYCReducer.getUserKYCErrors);
  const isOffline = firstError(errors)?.message === REQUEST_TIMEOUT_ERROR_MESSAGE;
  return (
    <View style={styles.failure}>
      {isOffline ? (
        <SvgIcons.WiFiOffline width={SIZES.s_48} height={SIZES.s_48} />
      ) : (
        <Image source={appImages.warningExclamation} style={styles.icon} resizeMode="contain" />
      )}
      <Text style={styles.text}>{isOffline ? texts.connection : (message ?? texts.failure)}</Text>
      <ButtonPrimary title={texts.reload} size="xxxlg" onPress={onReload} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    padding: SIZES.s_32,
  },
  icon: { width: SIZES.s_48, height: SIZES.s_48 },
  text: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_24, textAlign: 'center' },
});
