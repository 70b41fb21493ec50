/*
 * Draws the card at the top of the hall of fame: a title, the dates of the event, the podium and
 * two totals side by side. It keeps no state; the figures come from metaData and the leaders go on
 * to Podium, which also receives the handler for a press on a player. The border is a gradient
 * that shows around a slightly smaller card, and a picture hangs over the upper edge.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { appImages } from '@/ui/images/appImages';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import {
  COLORS,
  HOF_BORDER_GRADIANT,
  HOF_DIVIDER_GRADIANT,
  HOF_DIVIDER_GRADIANT_STRONG,
  SIZES,
} from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import { getFromToDate } from '@/utils/time';
import type { HofData } from '../wowRecords';
import { Podium } from './Podium';

const textKeys = {
  title: 'HOF.LeadersCard.Header',
  participants: 'HOF.Text.Participants',
  winnings: 'HOF.Text.Winnings',
} as const;

/**
 * From left to right, as x goes from 0 to 1 while y stays at 0. The thin horizontal line needs it;
 * the border and the upright divider keep the direction that Gradient has by itself.
 */
const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/**
 * HOF spreads all of its data onto this card, of which these two parts are used.
 */
interface LeadersCardProps extends Pick<HofData, 'metaData' | 'cumulativeLeaderboard'> {
  onPlayerPress: (userId: number) => void;
}

/** The three who have won most, and how much there was to win. */
export function LeadersCard({
  metaData = {},
  cumulativeLeaderboard = {},
  onPlayerPress,
}: LeadersCardProps) {
  const texts = useResourceController(textKeys);
  // The empty defaults step in for undefined, so a missing metaData does not break this line. The
  // dates appear when both are there; with just one of them the line is left out. The totals go to
  // the formatter as they come, even when absent.
  const { wowStartDate, wowEndDate, totalParticipants, totalWinnings } = metaData;
  // The ledger picture follows the gradient, so it is painted over the border and not under it.
  return (
    <View style={styles.place}>
      <Gradient colors={HOF_BORDER_GRADIANT} style={styles.border}>
        <View style={styles.card}>
          <Text weight="bold" accessibilityRole="header" style={styles.title}>
            {texts.title}
          </Text>
          {wowStartDate && wowEndDate ? (
            <Text style={styles.dates}>{getFromToDate(wowStartDate, wowEndDate)}</Text>
          ) : null}
          <Podium leaders={cumulativeLeaderboard} onPlayerPress={onPlayerPress} />
          <Gradient colors={HOF_DIVIDER_GRADIANT} {...ACROSS} style={styles.line} />
          <View style={styles.figures}>
            <Figure
              icon={eventImages.userGroup}
              label={texts.participants}
              value={convertAmountToINRCurrency(totalParticipants)}
            />
            <Gradient colors={HOF_DIVIDER_GRADIANT_STRONG} style={styles.divider} />
            <Figure
              icon={appImages.wowLeaderboard}
              label={texts.winnings}
              value={`₹${convertAmountToINRCurrency(totalWinnings)}`}
            />
          </View>
        </View>
      </Gradient>
      <Image source={eventImages.ladgerIcon} style={styles.ledger} />
    </View>
  );
}

interface FigureProps {
  /**
   * A number is what React Native gives for an image bundled with the app; a source with a uri
   * would not fit this type.
   */
  icon: number;
  label: string;
  /**
   * Already formatted by the caller, because one total is a plain count and the other is money:
   * 123456.5 arrives as '₹1,23,456.50'.
   */
  value: string;
}

/**
 * Both figures take an equal share of the row through flex, which keeps the divider between them
 * in the middle.
 */
const Figure = ({ icon, label, value }: FigureProps) => (
  <View style={styles.figure}>
    <Image source={icon} style={styles.icon} />
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text weight="bold" style={styles.value}>
        {value}
      </Text>
    </View>
  </View>
);

/**
 * The sizes depend on each other. The ledger is 56 high and begins 28 above the card, so half of
 * it overlaps; the margin of 28 makes room for the upper half, and the padding of 36 keeps the
 * title clear of the lower one. The border is the padding of 1 around the card, whose radius of 15
 * is the outer 16 less that 1, so both curves run parallel. The divider sets no height, as the row
 * stretches it to that of the figures.
 */
const styles = StyleSheet.create({
  place: { marginTop: SIZES.s_28, marginHorizontal: SIZES.s_16 },
  ledger: {
    position: 'absolute',
    top: -SIZES.s_28,
    alignSelf: 'center',
    width: SIZES.s_56,
    height: SIZES.s_56,
    resizeMode: 'contain',
  },
  border: { padding: SIZES.s_1, borderRadius: SIZES.s_16 },
  card: {
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingTop: SIZES.s_36,
    paddingBottom: SIZES.s_12,
    borderRadius: SIZES.s_15,
    backgroundColor: COLORS.support3,
  },
  title: {
    color: COLORS.goldDuller,
    fontSize: SIZES.s_18,
    textAlign: 'center',
    textTransform: 'uppercase',
    textShadowColor: 'rgba(232, 211, 175, 0.3)',
    textShadowOffset: { width: SIZES.s_2, height: SIZES.s_2 },
    textShadowRadius: 1,
  },
  dates: { color: COLORS.white, fontSize: SIZES.s_12 },
  line: { alignSelf: 'stretch', height: SIZES.s_1 },
  figures: { alignSelf: 'stretch', flexDirection: 'row' },
  divider: { width: SIZES.s_1 },
  figure: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
  },
  icon: { width: SIZES.s_32, height: SIZES.s_32, resizeMode: 'contain' },
  label: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  value: { color: COLORS.white, fontSize: SIZES.s_16 },
});
