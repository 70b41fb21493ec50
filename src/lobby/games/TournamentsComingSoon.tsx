/*
 * Shows a picture with two lines of localized text under it, in the scrolling list that the
 * leaderboard also uses. It takes no props and offers nothing to press.
 */
import { Image, StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { ListUnderBanners } from '../scrolling/ListUnderBanners';

const textKeys = { comingSoon: 'Global.ComingSoon', notify: 'Global.Notify' } as const;

/** Stands in for the tournaments while there are none. */
export function TournamentsComingSoon() {
  const texts = useResourceController(textKeys);
  return (
    <ListUnderBanners contentContainerStyle={styles.page}>
      <Image
        source={LobbyImages.tournamentComingSoon}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text weight="bold" style={styles.comingSoon}>
        {texts.comingSoon}
      </Text>
      <Text weight="regular" style={styles.notify}>
        {texts.notify}
      </Text>
    </ListUnderBanners>
  );
}

/**
 * In page, flexGrow: 1 stretches the content to the height of the list, which gives justifyContent
 * room to centre it. Without it the picture would sit at the top. Since it sets no fixed height,
 * taller content can still scroll.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SIZES.s_16,
  },
  picture: { width: SIZES.s_180, height: SIZES.s_150, marginBottom: SIZES.s_14 },
  comingSoon: {
    marginBottom: SIZES.s_12,
    color: '#42AAFF',
    fontSize: SIZES.s_16,
    fontStyle: 'italic',
  },
  notify: { color: COLORS.whiteAccentWithOpacity56, fontSize: readable(SIZES.s_10) },
});
