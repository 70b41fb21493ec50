import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { APP_BG_GRADIENT_COLORS, APP_HEADER_LOGO_ASPECT_RATIO } from '@/constants/visual';
import { Apart } from '@/overlays/Apart';
import { shellImages } from '@/ui/images/shellImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useGetTotalOnlinePlayers } from './useGetTotalOnlinePlayers';

interface LobbyHeaderProps {
  /** Some tabs stand without the header; it stays up to date meanwhile. */
  isHidden: boolean;
  /** What the player can do here, from left to right. */
  children: ReactNode;
}

/** What the lobby's header has in common in both apps. */
export function LobbyHeader({ isHidden, children }: LobbyHeaderProps) {
  return (
    <View style={isHidden ? styles.hidden : styles.header}>
      <View style={styles.brand}>
        <Image
          accessibilityLabel="Velquaron"
          source={shellImages.logo}
          style={styles.logo}
          resizeMode="contain"
        />
        <View style={styles.online}>
          <Apart>
            <OnlinePlayers />
          </Apart>
        </View>
      </View>
      <Apart>{children}</Apart>
    </View>
  );
}

function OnlinePlayers() {
  const count = useGetTotalOnlinePlayers();
  return count ? (
    <>
      <View style={styles.light} />
      <Text style={styles.count}>{count} Online Players</Text>
    </>
  ) : null;
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  header: {
    height: SIZES.s_60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
    backgroundColor: APP_BG_GRADIENT_COLORS[0],
  },
  brand: { flex: 1, gap: SIZES.s_4 },
  logo: { height: SIZES.s_24, width: SIZES.s_24 * APP_HEADER_LOGO_ASPECT_RATIO },
  // Keeps its height while nobody is counted, so that nothing moves when the count arrives.
  online: { height: SIZES.s_14, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  light: {
    width: SIZES.s_6,
    height: SIZES.s_6,
    borderRadius: SIZES.s_3,
    backgroundColor: COLORS.success3,
  },
  count: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_11 },
});
