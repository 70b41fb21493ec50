/*
 * Draws one of two full-screen messages over the gradient: the offline one with a Retry button, or
 * the blocked one with a picture and no button. It holds no state and checks nothing itself; the
 * parent picks the message through isBlocked and does the work of a retry.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Picture } from '@/ui/images/Picture';
import { shellImages } from '@/ui/images/shellImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  offline: 'Global.Text.CheckInternetConnection',
  blocked: 'Global.Text.BlockedAPKAppLaunch',
} as const;

interface AuthenticateProps {
  /** This version may no longer be used, so there is nothing to try again. */
  isBlocked: boolean;
  /**
   * Called from the offline message alone, as the blocked one has nothing to press.
   */
  onRetry: () => void;
}

/** Shows when the server has not let the app through. */
export function Authenticate({ isBlocked, onRetry }: AuthenticateProps) {
  // Both texts are looked up whichever message is drawn, since a hook may not stand behind a
  // condition.
  const texts = useResourceController(textKeys);
  return (
    <FullScreenGradient containerStyle={styles.screen}>
      {isBlocked ? (
        <>
          <Picture source={shellImages.errorJoker} width="80%" height={SIZES.s_160} />
          <Text style={styles.text}>{texts.blocked}</Text>
        </>
      ) : (
        <>
          <View style={styles.medallion}>
            <SvgIcons.WiFiOffline width={SIZES.s_48} height={SIZES.s_48} />
          </View>
          <Text style={styles.text}>{texts.offline}</Text>
          <View style={styles.button}>
            <ButtonPrimary title="Retry" size="xxxlg" fullWidth onPress={onRetry} />
          </View>
        </>
      )}
    </FullScreenGradient>
  );
}

/**
 * The medallion's radius s_52 goes with its side s_104 to make a circle, so change them together.
 * The button's wrapper stretches because the screen centres its children, which would otherwise
 * shrink it to its content.
 */
const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_24,
    padding: SIZES.s_32,
  },
  medallion: {
    width: SIZES.s_104,
    height: SIZES.s_104,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_52,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  text: {
    maxWidth: SIZES.s_270,
    color: COLORS.white,
    fontSize: SIZES.s_16,
    lineHeight: SIZES.s_24,
    textAlign: 'center',
  },
  button: { flexDirection: 'row', alignSelf: 'stretch' },
});
