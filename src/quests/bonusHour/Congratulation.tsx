import { StyleSheet } from 'react-native';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { formatText, useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  bonus: 'LobbyScreen.BonusHourModal.Text.CongratsWon',
  ruvaRozo: 'LobbyScreen.BonusHourModal.Text.CongratsWonRuvaRozo',
} as const;

export function Congratulation({ amount }: { amount: number }) {
  const texts = useResourceController(textKeys);
  return (
    <PictureBackground source={appImages.confettiTournamentCard} style={styles.won}>
      <Text weight="bold" style={styles.text}>
        {formatText(useIsTestUser() ? texts.ruvaRozo : texts.bonus, `₹${amount}`)}
      </Text>
    </PictureBackground>
  );
}

const styles = StyleSheet.create({
  won: {
    alignItems: 'center',
    overflow: 'hidden',
    paddingVertical: SIZES.s_20,
    borderRadius: SIZES.s_12,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_16 },
});
