/*
 * Draws a ticket as a card torn across the middle: code and status above the dashed line,
 * tournament below. The `status` given by the list, not anything in the ticket, decides what is
 * shown. An active ticket has its time left, the start of the tournament and a description; a used
 * or missed one has a word for its end and a date instead, and a used one also a stamp. A tap
 * calls `openModal` whatever the status.
 */
import { Image, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { MIN_DAYS_TO_SHOW_RED_EXPIRY } from '@/constants/rewards';
import { TICKET_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { rewardImages } from '@/ui/images/rewardImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getTimeDiff, modifyToFormat } from '@/utils/time';
import type { UserTicket } from './rewardsRecords';

/**
 * The card allows for an empty `rupee` text: a coin picture is then drawn before the prize. With
 * "₹" and a prize of 500 it reads "₹500" and the coin is left out.
 */
const textKeys = {
  expiresIn: 'TicketCard.ExpiresIn',
  played: 'TicketCard.TourneyPlayed',
  youMissed: 'TicketCard.YouMissed',
  rupee: 'Global.Rupee',
} as const;

const { Active, Used, Missed } = TICKET_STATUS;

interface TicketCardProps {
  item: UserTicket;
  /** Of the list in which it stands: a ticket that ran out unused is missed. */
  status: number;
  openModal: () => void;
}

/** A ticket with the tournament that it opens. */
export function TicketCard({ item, status, openModal }: TicketCardProps) {
  const texts = useResourceController(textKeys);
  const { ticketCode, tournamentName, tournamentPrize, expiryDate, usedDate } = item;
  // The day of use for a used ticket, the expiry for the others. An active ticket does not show
  // it, as its line holds the start of the tournament. `usedDate` can be missing, hence the
  // fallback to an empty string where the date is formatted.
  const endedOn = status === Used ? usedDate : expiryDate;
  // The status checks are independent, so a status outside the three shows no label or stamp but
  // still gets its expiry date. The prize row goes altogether when `tournamentPrize` is empty or
  // zero.
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={openModal}
      style={[styles.card, status === Missed && styles.missed]}
    >
      <View style={styles.top}>
        <View style={styles.row}>
          <Image source={appImages.tournamentTicketIconWithShine} style={styles.icon} />
          <Text weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.code}>
            {ticketCode}
          </Text>
        </View>
        {status === Active ? <TimeLeft until={expiryDate} label={texts.expiresIn} /> : null}
        {status === Used ? <State text={texts.played} /> : null}
        {status === Missed ? <State text={texts.youMissed} /> : null}
        {status === Used ? (
          <Image source={rewardImages.rewardClaimed} resizeMode="contain" style={styles.stamp} />
        ) : null}
      </View>
      <View style={styles.tear} />
      <View style={styles.tournament}>
        {tournamentPrize ? (
          <View style={styles.row}>
            {texts.rupee ? null : <Image source={appImages.cashBalance} style={styles.coin} />}
            <Text weight="bold" numberOfLines={1} style={styles.prize}>
              {`${texts.rupee}${tournamentPrize}`}
            </Text>
          </View>
        ) : null}
        <Text weight="bold" numberOfLines={1} style={styles.name}>
          {tournamentName}
        </Text>
        <Text numberOfLines={1} style={styles.line}>
          {status === Active
            ? item.tournamentStartTimeDesc
            : modifyToFormat(endedOn ?? '', dateFormats.DDMMMYYYY)}
        </Text>
      </View>
      {status === Active && item.ticketDescription ? (
        <Text numberOfLines={2} style={styles.description}>
          {item.ticketDescription}
        </Text>
      ) : null}
    </TouchableView>
  );
}

/**
 * Shares the `line` style with `TimeLeft`, so the label in this place looks alike for each status,
 * apart from the weight and the urgent colour.
 */
const State = ({ text }: { text: string }) => (
  <Text weight="bold" numberOfLines={1} style={styles.line}>
    {text}
  </Text>
);

/**
 * Rendered for active tickets alone, so the time left is not worked out for tickets that have
 * ended. It is reckoned anew at each render from the current moment.
 */
function TimeLeft({ until, label }: { until: string; label: string }) {
  // A missing `diffDays` counts as 0, the urgent side. The comparison below includes its limit, so
  // a ticket with exactly `MIN_DAYS_TO_SHOW_RED_EXPIRY` days left is already red.
  const { title, diffDays = 0 } = getTimeDiff('current', until);
  return (
    <Text
      numberOfLines={1}
      style={[styles.line, diffDays <= MIN_DAYS_TO_SHOW_RED_EXPIRY && styles.urgent]}
    >
      {`${label} ${title}`}
    </Text>
  );
}

/**
 * The card's `overflow` clips the grey description to the rounded corners and cuts off the ends of
 * the tear line, which reach past the edges by its negative margin. The stamp is positioned
 * absolutely within the upper part, so it takes no room there and the code keeps its place.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.white,
  },
  missed: { opacity: 0.8 },
  top: { gap: SIZES.s_2, padding: SIZES.s_12, paddingBottom: SIZES.s_8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  code: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_16 },
  line: { color: COLORS.support3, fontSize: SIZES.s_12 },
  urgent: { color: COLORS.accent2 },
  stamp: {
    position: 'absolute',
    right: SIZES.s_4,
    bottom: 0,
    width: SIZES.s_44,
    height: SIZES.s_44,
  },
  // Only a whole border can be dashed everywhere; the rest of it hides behind the card's edges.
  tear: {
    height: SIZES.s_2,
    marginHorizontal: -SIZES.s_2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.grey.lightGrey,
  },
  tournament: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_2,
    padding: SIZES.s_8,
  },
  coin: { width: SIZES.s_20, height: SIZES.s_20 },
  prize: { color: COLORS.support3, fontSize: SIZES.s_24 },
  name: { color: COLORS.support3, fontSize: SIZES.s_14 },
  description: {
    paddingHorizontal: SIZES.s_8,
    paddingVertical: SIZES.s_6,
    backgroundColor: '#EDEDED',
    color: COLORS.support3,
    fontSize: SIZES.s_11,
    textAlign: 'center',
  },
});
