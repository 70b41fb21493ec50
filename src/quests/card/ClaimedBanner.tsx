import { Image, StyleSheet, View } from 'react-native';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { rupeesIn } from '../questReward';
import type { QuestReward } from '../questsRecords';

const textKeys = {
  congratulations: 'Global.Text.Congratulations',
  youEarned: 'Global.Text.YouEarned',
} as const;

/** Stands over a quest whose reward the player has. */
export function ClaimedBanner({ reward }: { reward: QuestReward }) {
  const texts = useResourceController(textKeys);
  const [ticket] = reward.tickets ?? [];
  return (
    <PictureBackground source={appImages.confettiTournamentCard} style={styles.banner}>
      <Text weight="bold" style={styles.title}>
        {texts.congratulations}
      </Text>
      <View style={styles.line}>
        <Text style={styles.text}>{texts.youEarned}</Text>
        {ticket ? (
          <Image source={appImages.tournamentTicketIconWithShine} style={styles.ticket} />
        ) : null}
        <Text style={styles.text}>{ticket ? ticket.code : `₹${rupeesIn(reward)}`}</Text>
      </View>
    </PictureBackground>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', paddingVertical: SIZES.s_8, backgroundColor: COLORS.primary2 },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  text: { color: COLORS.white, fontSize: SIZES.s_12 },
  ticket: { width: SIZES.s_16, height: SIZES.s_16 },
});
