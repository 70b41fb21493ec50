/*
 * Draws a congratulation over a confetti picture: a greeting, and below it the words for a win
 * with the prize beside them. The prize is handed on to TournamentDenomination in its parts, with
 * the same text style as the words, so that both read as one line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';
import { useTexts } from '../../foundation/locale/hostTexts';
import type { TournamentWin } from '../../store/records/tournaments';
import { TournamentDenomination } from '../TournamentDenomination';

/**
 * Width divided by height. The strip takes the full width and its height follows: 360 wide gives
 * about 73 high.
 */
const WIDTH_TO_HEIGHT = 4.94140625;

/**
 * The caller's style comes after the strip's own in the list, so its values win where both set the
 * same one.
 */
interface TournamentConfettiCardProps {
  winnerDetails: TournamentWin;
  style?: StyleProp<ViewStyle>;
}

/** Says among confetti what the player has won. */
export function TournamentConfettiCard({
  winnerDetails: { prizeType, amount, amountString },
  style,
}: TournamentConfettiCardProps) {
  // This reader takes full text names with their "Global.Text" prefix, unlike the one from
  // useTournamentTexts.
  const read = useTexts();
  return (
    <PictureBackground
      source={GameRoomLobbyIcons.ConfettiTournamentCard}
      style={[styles.strip, style]}
    >
      <Text weight="bold" style={styles.text}>
        {read('Global.Text.Congratulations')}
      </Text>
      <View style={styles.line}>
        <Text weight="bold" style={styles.text}>
          {read('Global.Text.YouWon')}
        </Text>
        <TournamentDenomination
          weight="bold"
          prizeType={prizeType}
          prize={amount}
          prizeString={amountString}
          prizeTextStyle={styles.text}
        />
      </View>
    </PictureBackground>
  );
}

/**
 * The height is bound to the width and not to the content, so whatever reaches beyond the strip is
 * clipped.
 */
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
  text: { color: '#ffffff', fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
});
