/*
 * Draws one board as a card: an optional ribbon for a claimed prize, status, prize pool, facts and
 * the action that fits the player's standing. useBoardSteps is called here and its result goes two
 * ways, to BoardAction for the buttons and to SuccessModal for the congratulation. A claim
 * therefore starts in a button, changes state held in this component and comes back as an open
 * modal. The board itself is a prop, so a refreshed list reaches the card through its parent.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { formatText, useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { TournamentIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import { modifyToFormat } from '@/utils/time';
import { rewardStatusValues } from '../leaderboardConstants';
import type { GameplayLb, Leaderboard } from '../leaderboardsRecords';
import { getTotalWinnersNumber, getWinningAmount } from '../rules/prizes';
import { getUserRankDetails } from '../rules/ranks';
import { BoardAction } from './BoardAction';
import { StatusLine } from './StatusLine';
import { SuccessModal } from './SuccessModal';
import { type BoardWays, useBoardSteps } from './useBoardSteps';

const textKeys = {
  unnamed: 'GameplayLB.Text.Leaderboard',
  winners: 'GameplayLB.Text.Winners',
  timeSlot: 'GameplayLB.Text.TimeSlot',
  won: 'GameplayLB.Text.CongratsYouReached',
} as const;

/**
 * What is not named in the component's parameters, closeCardDetails and handleAddTable from
 * BoardWays, is gathered in `ways` and handed to useBoardSteps as it is.
 */
interface LeaderboardCTAProps extends BoardWays {
  leaderboard: Leaderboard;
  /** For a press on the card beside its buttons. */
  onPress?: () => void;
  /**
   * Used by the button to the winners, not by a press on the card, which goes to onPress.
   */
  openCardDetails?: () => void;
  /**
   * Drops the ribbon and makes the reports name the details instead of the widget as their source.
   */
  isInCardDetails?: boolean;
}

/** A board with what it is about, how the player stands, and the one step that can be taken now. */
export function LeaderboardCTA({
  leaderboard,
  onPress,
  openCardDetails,
  isInCardDetails = false,
  ...ways
}: LeaderboardCTAProps) {
  const texts = useResourceController(textKeys);
  const { parentLeaderboard, prizeStructure, reward } = leaderboard;
  const { rank } = getUserRankDetails(leaderboard.scoreBoard);
  // The state has to live in the card and not in the claim button: once the refreshed board is
  // claimed, BoardAction no longer renders that button, yet the congratulation must still open.
  const steps = useBoardSteps(leaderboard, isInCardDetails, ways);
  const winners = getTotalWinnersNumber(prizeStructure);
  // Built once and placed in either of the two wrappers below, so both kinds of card look the
  // same.
  const content = (
    <>
      {!isInCardDetails && reward?.status === rewardStatusValues.claimed ? (
        <PictureBackground source={appImages.confettiTournamentCard} style={styles.ribbon}>
          <Text weight="bold" style={styles.won}>
            {formatText(texts.won, rank, convertAmountToINRCurrency(steps.prize))}
          </Text>
        </PictureBackground>
      ) : null}
      <View style={styles.body}>
        <View style={styles.row}>
          <View style={styles.heading}>
            <StatusLine board={leaderboard} />
            <Text weight="bold" style={styles.pool}>
              {getWinningAmount(prizeStructure)}
            </Text>
            <Text style={styles.name}>{parentLeaderboard.name || texts.unnamed}</Text>
          </View>
          {parentLeaderboard.imageUrl ? (
            <Image source={{ uri: parentLeaderboard.imageUrl }} style={styles.image} />
          ) : null}
        </View>
        <View style={styles.facts}>
          <Fact icon={TournamentIcons.tournamentWinnerCup} value={winners} label={texts.winners} />
          <Fact
            icon={TournamentIcons.tournamentTimer}
            value={texts.timeSlot}
            label={slotOf(leaderboard)}
          />
        </View>
        <BoardAction leaderboard={leaderboard} steps={steps} openCardDetails={openCardDetails} />
      </View>
    </>
  );
  // Without onPress the card is a plain View and is not announced as a link. An activeOpacity of 1
  // keeps a pressable card from fading under the finger. The modal is a sibling of the card, so it
  // is not part of the card's pressable area.
  return (
    <>
      {onPress ? (
        <TouchableView
          activeOpacity={1}
          accessibilityRole="link"
          onPress={onPress}
          style={styles.card}
        >
          {content}
        </TouchableView>
      ) : (
        <View style={styles.card}>{content}</View>
      )}
      <SuccessModal
        isVisible={steps.isCongratulating}
        closeModal={steps.stopCongratulating}
        closeCardDetails={ways.closeCardDetails}
        rewardAmount={steps.prize}
        leaderboard={leaderboard}
      />
    </>
  );
}

interface FactProps {
  icon: ImageSourcePropType;
  /**
   * When undefined, the bold line stays empty and the label still shows. For the time slot the
   * fixed words are the value and the slot itself is the label, which puts the longer text in the
   * smaller type.
   */
  value: string | number | undefined;
  label: string;
}

const Fact = ({ icon, value, label }: FactProps) => (
  <View style={styles.fact}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.words}>
      <Text weight="bold" style={styles.value}>
        {value}
      </Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  </View>
);

/** The day of the end is named when it is another one. */
function slotOf({ startTime, endTime }: GameplayLb): string {
  // The days are compared as formatted text, so the end day is named exactly when it would read
  // differently. A board within one day gives "day, time - time"; one that runs past midnight
  // gives "day, time - day, time".
  const day = (moment: number) => modifyToFormat(moment, dateFormats.DDMMM);
  const time = (moment: number) => modifyToFormat(moment, dateFormats.LT);
  const endDay = day(startTime) === day(endTime) ? '' : `${day(endTime)}, `;
  return `${day(startTime)}, ${time(startTime)} - ${endDay}${time(endTime)}`;
}

/**
 * The card hides its overflow so that the ribbon is cut off at the rounded corners. The heading
 * takes the width the picture leaves, and all of it when there is no picture.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: SIZES.s_12, backgroundColor: COLORS.white },
  ribbon: { alignItems: 'center', padding: SIZES.s_8, backgroundColor: COLORS.primary2 },
  won: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  body: { gap: SIZES.s_12, padding: SIZES.s_12 },
  row: { flexDirection: 'row', gap: SIZES.s_12 },
  heading: { flex: 1, gap: SIZES.s_2 },
  pool: { color: COLORS.support3, fontSize: SIZES.s_24, lineHeight: SIZES.s_30 },
  name: { color: COLORS.support3, fontSize: SIZES.s_14 },
  image: { width: SIZES.s_56, height: SIZES.s_56, resizeMode: 'contain' },
  facts: { flexDirection: 'row', gap: SIZES.s_12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  words: { flexShrink: 1 },
  value: { color: COLORS.support3, fontSize: SIZES.s_12 },
  label: { color: COLORS.support14, fontSize: SIZES.s_11 },
});
