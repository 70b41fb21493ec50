/*
 * Lays out one invitation as a heading, two panels of facts and a timeline of its milestones. The
 * milestones in action serve twice: getTotalEarned turns them into the amount earned, and Timeline
 * turns them into steps. The expiry date likewise picks a label and fills the text under it. No
 * state is kept here, so the content follows from the item and the texts on each render.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import { isDateAfter } from '@/utils/time';
import { fullDate, withoutCountryCode } from '../card/texts';
import { getTotalEarned } from '../referralProgressUtils';
import type { ReferralMilestone } from '../referralRecords';
import { Timeline } from './Timeline';

const textKeys = {
  invited: 'Referral.MyInvites.Invited',
  referredBy: 'Referral.Text.ReferredByCaps',
  invitedOn: 'Referral.MyInvites.InvitedOn',
  totalEarned: 'Referral.EarningTab.TotalEarnedCaps',
  expiresOn: 'Referral.Text.ExpiresOnCaps',
  expiredOn: 'Referral.Text.ExpiredOnCaps',
  rupee: 'Global.Rupee',
  duverAredu: 'Global.DuverAredu',
} as const;

/**
 * Only header is required. A missing mobile drops its fact from the panel, and a missing action
 * counts as an empty list.
 */
export interface InviteDetails {
  header: string;
  mobile?: string;
  registeredAt?: string;
  expiryDate?: string;
  action?: readonly ReferralMilestone[];
}

interface InviteDetailsModalProps {
  item: InviteDetails;
  /** The number is that of the friend, not that of whoever invited the player. */
  isReferred?: boolean;
  /**
   * Called by the heading's close control; DetailsSheet passes the same callback that closes the
   * whole sheet.
   */
  hideModal: () => void;
}

/** Who was invited, and how far they are. */
export function InviteDetailsModal({
  item: { header, mobile, registeredAt, expiryDate, action = [] },
  isReferred = true,
  hideModal,
}: InviteDetailsModalProps) {
  const texts = useResourceController(textKeys);
  // True chooses the label for a date still to come, false the one for a date gone by. The date
  // itself is formatted the same way in both cases.
  const isOpen = isDateAfter(expiryDate);
  // The currency text stands directly before the amount; the one space comes after it, before the
  // closing text.
  const earned = `${texts.rupee}${convertAmountToINRCurrency(getTotalEarned(action))} ${texts.duverAredu}`;
  return (
    <View style={styles.body}>
      <SheetHeading text={header} onClose={hideModal} />
      <View style={styles.panel}>
        {mobile ? (
          <Fact
            label={isReferred ? texts.invited : texts.referredBy}
            text={withoutCountryCode(mobile)}
          />
        ) : null}
        <Fact label={texts.invitedOn} text={fullDate(registeredAt)} />
      </View>
      <View style={styles.panel}>
        <Fact label={texts.totalEarned} text={earned} />
        <Fact label={isOpen ? texts.expiresOn : texts.expiredOn} text={fullDate(expiryDate)} />
      </View>
      <Timeline registeredAt={registeredAt} action={action} />
    </View>
  );
}

/**
 * The flex of 1 in its style shares out the panel's width, so without a mobile the date of the
 * invitation takes the whole row.
 */
const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text weight="bold" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: SIZES.s_12 },
  panel: {
    flexDirection: 'row',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  fact: { flex: 1, gap: SIZES.s_4 },
  label: { color: COLORS.whiteAccentWithOpacity64, fontSize: SIZES.s_11 },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
});
