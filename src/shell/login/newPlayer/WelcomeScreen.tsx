/*
 * Shows a new player a short list of selling points and a button that takes them on to the lobby.
 * The list is built once from the flavor's entry in welcomePoints and the store, with the locale
 * keys already turned into text, and UspBullet draws each entry. A press locks the button and
 * leaves the rest to enterLobby. That function makes no navigation call of its own; it dispatches
 * to the store and reports the event.
 */
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { setIsLoggedIn } from '@/core/actions/sessionActions';
import { getVqPromotions } from '@/lobby/promotionsApi';
import ResourceController from '@/locale';
import { buildConfig } from '@/platform/build';
import { afterNextFrame } from '@/platform/screen';
import { store } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { reportToProduct } from '../report';
import { welcomePoints } from './welcomePoints';

/**
 * Reads the store directly, without subscribing. While experimentData is missing, the double
 * negation gives false, so the player counts as no test user.
 */
function readPoints() {
  const { experimentData } = store.getState().appConfigReducer.appConfig;
  return welcomePoints[buildConfig.FLAVOR](!!experimentData?.isTestUser).map((point) => ({
    icon: point.icon,
    heading: ResourceController.get(point.heading),
    description: ResourceController.get(point.description),
  }));
}

/**
 * Neither dispatch is awaited: the promotions request, made in the cash flavor alone, does not
 * hold up the login.
 */
function enterLobby(): void {
  if (buildConfig.FLAVOR === AppFlavor.cash) void store.dispatch(getVqPromotions());
  void store.dispatch(setIsLoggedIn(true));
  reportToProduct('UserLandLobbyFirstTime', { isNew: true, lobbyScreenLoadthroughLoginFlow: true });
}

/** Greets a new player on the way into the lobby. */
export function WelcomeScreen() {
  // Passing the function itself makes React call it on the first render only, so the points cannot
  // change under a player who is reading them.
  const [points] = useState(readPoints);
  const [isEntering, setIsEntering] = useState(false);
  useEffect(() => reportToProduct('WelcomeScreenLoad'), []);
  const letsPlay = () => {
    // isEntering is never set back, so a second press cannot dispatch the login twice.
    if (isEntering) return;
    setIsEntering(true);
    // The loading state is set first and the store work waits for a frame, so the button can show
    // its spinner before the lobby takes over.
    afterNextFrame(enterLobby);
  };
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.points}>
        {points.map((point) => (
          <UspBullet key={point.heading} {...point} />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <ButtonPrimary
          title={ResourceController.get('WelcomeScreen.Button.LetsPlayCTA')}
          size="xxxlg"
          fullWidth
          isLoading={isEntering}
          onPress={letsPlay}
        />
      </View>
    </FullScreenGradient>
  );
}

interface UspBulletProps {
  icon: ImageSourcePropType;
  heading: string;
  description: string;
}

function UspBullet({ icon, heading, description }: UspBulletProps) {
  return (
    <View style={styles.point}>
      <Image source={icon} style={styles.icon} resizeMode="contain" />
      <View style={styles.words}>
        <Text style={styles.heading}>{heading}</Text>
        <Text weight="regular" style={styles.description}>
          {description}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  points: { flexGrow: 1, justifyContent: 'center', gap: SIZES.s_16, padding: SIZES.s_24 },
  point: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_16 },
  icon: { width: 80, height: 80 },
  words: { flex: 1, gap: SIZES.s_4 },
  heading: { color: COLORS.secondary2, fontSize: SIZES.s_16 },
  description: { color: COLORS.white, opacity: 0.6, fontSize: SIZES.s_14 },
  footer: { flexDirection: 'row', padding: SIZES.s_24, paddingTop: SIZES.s_8 },
});
