/*
 * Lays out the details of one reward from plain data: a title, an icon and a label for its state,
 * the amount, rows of facts, and a description if there is one. It knows nothing of bonuses or
 * cash; the callers translate their records into this shape. A ticket is the one special case.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type SvgIconName, SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';

export interface RewardDetailsItem {
  type: string;
  /**
   * Shown as given, behind a rupee sign: 50 becomes "₹ 50".
   */
  amount: number | string;
  /**
   * Puts a ticket picture before the amount and leaves out the rupee sign, so 50 stays "50".
   */
  isTicket?: boolean;
  /**
   * The colour applies to the label alone; the icon is drawn without it.
   */
  rewardState: { color: string; value: string; icon: SvgIconName };
  /**
   * One entry is one row. Its left header is also its key, so it must not occur twice in an item.
   */
  cardData: {
    leftHeader: string;
    leftValue: number | string;
    /**
     * Decides whether the right half is drawn. A value without a header is not shown, and a header
     * without a value stands over an empty text.
     */
    rightHeader?: string;
    rightValue?: number | string;
  }[];
  ticketDescription?: string;
}

/**
 * The component is looked up by name and held in a capitalised variable, because JSX would take a
 * lower-case name for a built-in element.
 */
const StateIcon = ({ icon }: { icon: SvgIconName }) => {
  const Drawing = SvgIcons[icon];
  return <Drawing style={styles.stateIcon} />;
};

/** What there is to know about one reward. */
export const RewardModalContent = ({ item }: { item: RewardDetailsItem }) => (
  <View style={styles.content}>
    <Text weight="bold" accessibilityRole="header" style={styles.title}>
      {`${item.type} Details`}
    </Text>
    <StateIcon icon={item.rewardState.icon} />
    <View style={styles.amount}>
      {item.isTicket ? (
        <Image source={appImages.tournamentTicketIconWithShine} style={styles.ticket} />
      ) : null}
      <Text weight="bold" style={styles.amountText}>
        {item.isTicket ? item.amount : `₹ ${item.amount}`}
      </Text>
    </View>
    <Text style={[styles.state, { color: item.rewardState.color }]}>{item.rewardState.value}</Text>
    {item.cardData.map((row) => (
      <View key={row.leftHeader} style={styles.row}>
        <Fact title={row.leftHeader} value={row.leftValue} />
        {row.rightHeader ? <Fact title={row.rightHeader} value={row.rightValue ?? ''} /> : null}
      </View>
    ))}
    {item.ticketDescription ? (
      <Text style={styles.description}>{item.ticketDescription}</Text>
    ) : null}
  </View>
);

/**
 * Facts share a row equally, and one without a neighbour takes the full width, like the released
 * amount of a bonus.
 */
const Fact = ({ title, value }: { title: string; value: number | string }) => (
  <View style={styles.fact}>
    <Text style={styles.factTitle}>{title}</Text>
    <Text style={styles.factValue}>{value}</Text>
  </View>
);

/**
 * The state label has a background and round corners; `overflow: 'hidden'` is there because iOS
 * does not otherwise clip the background of a text to its radius.
 */
const styles = StyleSheet.create({
  content: { gap: SIZES.s_12, paddingBottom: SIZES.s_12 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  stateIcon: { alignSelf: 'center', width: SIZES.s_52, height: SIZES.s_52 },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_8 },
  ticket: { width: SIZES.s_24, height: SIZES.s_24 },
  amountText: { color: COLORS.white, fontSize: SIZES.s_24 },
  state: {
    alignSelf: 'center',
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
    fontSize: SIZES.s_12,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  fact: { flex: 1, gap: SIZES.s_2 },
  factTitle: { color: COLORS.whiteAccentWithOpacity60, fontSize: readable(SIZES.s_10) },
  factValue: { color: COLORS.white, fontSize: SIZES.s_12 },
  description: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
