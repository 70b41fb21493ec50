/*
 * Draws the picture for a reward's kind with its value on top: an amount in rupees, or a small
 * ticket with its code. The tile chooses the picture and RewardValue chooses the text, each asking
 * rewardKindOf for itself.
 */
import { Image, ImageBackground, StyleSheet } from 'react-native';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { rewardKindOf, rupeesIn } from '../questReward';
import type { QuestReward } from '../questsRecords';

const { bonusQuestIcon, icQuestIcon, ruvaRozoQuestIcon, raraZaraQuestIcon, ticketQuestIcon } =
  questImages;
const pictures = { bonus: bonusQuestIcon, cash: icQuestIcon, ticket: ticketQuestIcon };
/**
 * The keys have to match those of pictures, since both are looked up with the same kind. The
 * ticket looks alike for all players.
 */
const testPictures = { bonus: ruvaRozoQuestIcon, cash: raraZaraQuestIcon, ticket: ticketQuestIcon };

/** What a quest pays. */
export function RewardTile({ reward }: { reward: QuestReward }) {
  // A reward of no known kind borrows the ticket picture.
  const kind = rewardKindOf(reward) ?? 'ticket';
  // The hook stands in the condition, not in a branch, so it runs at every render as React
  // demands.
  const picture = (useIsTestUser() ? testPictures : pictures)[kind];
  return (
    <ImageBackground source={picture} style={styles.tile} resizeMode="contain">
      <RewardValue reward={reward} />
    </ImageBackground>
  );
}

function RewardValue({ reward }: { reward: QuestReward }) {
  // Only the first ticket is shown; without tickets the code stays blank.
  const [ticket] = reward.tickets ?? [];
  if (rewardKindOf(reward) !== 'ticket') {
    const rupees = rupeesIn(reward);
    // With an amount of 0 or none the picture stands alone.
    return rupees ? (
      <Text weight="bold" style={styles.rupees}>
        ₹{rupees}
      </Text>
    ) : null;
  }
  return (
    <>
      <Image source={appImages.tournamentTicketIconWithShine} style={styles.ticket} />
      <Text weight="bold" numberOfLines={1} style={styles.code}>
        {ticket?.code}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: SIZES.s_70,
    height: SIZES.s_84,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: SIZES.s_2,
    paddingHorizontal: SIZES.s_2,
    paddingBottom: SIZES.s_8,
  },
  rupees: { color: COLORS.white, fontSize: SIZES.s_16 },
  ticket: { width: SIZES.s_12, height: SIZES.s_12 },
  code: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_11 },
});
