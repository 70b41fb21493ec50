import type { TournamentRecord } from '@gameplay-sdk';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { PictureBackground } from '@/ui/PictureBackground';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { TournamentDenomination } from '../info/TournamentDenomination';

const textKeys = {
  congratulations: 'Global.Text.Congratulations',
  youWon: 'Global.Text.YouWon',
} as const;

const WIDTH_TO_HEIGHT = 4.94140625;

export type Winnings = NonNullable<TournamentRecord['userWinnerDetails']>;

interface TournamentConfettiCardProps {
  winnerDetails: Winnings;
  style?: StyleProp<ViewStyle>;
}

/** Says among confetti what the player has won. */
export function TournamentConfettiCard({ winnerDetails, style }: TournamentConfettiCardProps) {
  const texts = useResourceController(textKeys);
  const { prizeType, amount, amountString } = winnerDetails;
  return (
    <PictureBackground source={appImages.confettiTournamentCard} style={[styles.strip, style]}>
      <Text weight="bold" style={styles.text}>
        {texts.congratulations}
      </Text>
      <View style={styles.line}>
        <Text weight="bold" style={styles.text}>
          {texts.youWon}
        </Text>
        <TournamentDenomination
          weight="bold"
          prizeType={prizeType}
          prize={amount}
          prizeString={amountString}
          prizeTextStyle={styles.text}
          prizeImageStyle={styles.image}
        />
      </View>
    </PictureBackground>
  );
}

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    aspectRatio: WIDTH_TO_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
    overflow: 'hidden',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  text: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  image: { width: SIZES.s_14, height: SIZES.s_14 },
});
