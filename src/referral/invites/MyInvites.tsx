/*
 * Shows the invitations in the store, or a view that takes their place. The order of the checks
 * matters: loading comes first and hides even invitations already there, an error counts only
 * while the list is empty, and an empty list without an error leads to NoReferrals. An error with
 * invitations in hand therefore leaves the list on screen.
 */
import { StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { useAppDispatch, useAppSelector } from '@/store';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { HowToRefer } from '../inviting/HowToRefer';
import { getMyReferralInvites } from '../referralApi';
import { MyInvitesHeader } from './MyInvitesHeader';
import { NoReferrals } from './NoReferrals';
import { ReferralCard } from './ReferralCard';

/** The friends whom the player has invited. */
export function MyInvites() {
  const dispatch = useAppDispatch();
  const { referralData, referralErrors, referralLoading } = useAppSelector(
    (state) => state.referralReducer,
  );
  const referrals = referralData?.referrals ?? [];
  if (referralLoading) {
    return (
      <View style={styles.page}>
        <Spinner color="#CDA777" />
      </View>
    );
  }
  if (referrals.length === 0 && referralErrors) {
    // The rejection can be dropped because the page takes its errors from the store, not from this
    // promise.
    return <ErrorComponent onTryAgain={() => dispatch(getMyReferralInvites()).catch(noop)} />;
  }
  if (referrals.length === 0) return <NoReferrals />;
  // Invitations with a missing or empty action get no card, as ReferralCard reads the milestones
  // without checking for them.
  return (
    <View style={styles.page}>
      <MyInvitesHeader />
      {referrals.map((invite) =>
        invite.action?.length ? <ReferralCard key={invite.id} invite={invite} /> : null,
      )}
      <HowToRefer />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_12, paddingBottom: SIZES.s_24 },
});
