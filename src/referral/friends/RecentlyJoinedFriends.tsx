/*
 * Shows the friends from the store whom getValidReferrals lets through, in one of three forms. No
 * friend gives nothing at all, one gives a heading and a card, and several give a heading with a
 * count, a link to the tab of invitations and a sideways row of cards. Each card looks after its
 * own details sheet and reminder, so it needs little more than the invite.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { setCurrentReferralTab } from '@/lobby/lobbyActions';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getValidReferrals } from '../referralProgressUtils';
import { RecentlyJoinedFriendsCard } from './RecentlyJoinedFriendsCard';

const textKeys = {
  recentlyJoined: 'Referral.Text.RecentlyJoined',
  viewAll: 'Referral.Text.ViewAll',
} as const;

/** Friends who have joined and can still bring a reward. */
export function RecentlyJoinedFriends() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // The selector hook runs inside the argument, before the first return, so the order of hooks
  // stays the same however many friends there are.
  const friends = getValidReferrals(
    useAppSelector((state) => state.referralReducer.referralData?.referrals),
  );
  // The rest of the list only tells one friend from several. The row below goes through friends,
  // so the first one isn't lost.
  const [first, ...others] = friends;
  if (!first) return null;
  if (others.length === 0) {
    return (
      <View style={styles.strip}>
        <Text style={styles.heading}>{texts.recentlyJoined}</Text>
        <RecentlyJoinedFriendsCard invite={first} />
      </View>
    );
  }
  // The tab changes through the store, and nothing here waits for the dispatch.
  const viewAll = () => void dispatch(setCurrentReferralTab(REFERRAL_TAB_INDEXES.myInvites));
  // The count covers the whole row: with three friends the heading ends in (3).
  return (
    <View style={styles.strip}>
      <View style={styles.headingRow}>
        <Text style={styles.heading}>{`${texts.recentlyJoined} (${friends.length})`}</Text>
        <TouchableView accessibilityRole="button" hitSlop={SIZES.s_12} onPress={viewAll}>
          <Text style={styles.link}>{texts.viewAll}</Text>
        </TouchableView>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {friends.map((invite) => (
          <RecentlyJoinedFriendsCard
            key={invite.id}
            invite={invite}
            containerStyle={styles.oneOfMany}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: SIZES.s_8 },
  headingRow: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: { color: COLORS.white, fontSize: SIZES.s_14 },
  link: { color: COLORS.secondary2, fontSize: SIZES.s_12 },
  cards: { gap: SIZES.s_6 },
  oneOfMany: { minWidth: SIZES.s_200 },
});
