/*
 * Turns a player's standing on a board into the lower part of its card: standingOn picks one case,
 * and the switch lays out rank, notice or button for it. The buttons send no requests themselves;
 * presses go to join, play and claim in `steps`, which the parent card creates and shares with its
 * success modal, so busy flag and prize agree everywhere. When a step refreshes the list, a new
 * `leaderboard` arrives and another case is drawn. Countdown comes from StatusLine, so the end of
 * the claim time refetches the boards just as a start or an end does.
 */
import { Children, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { useCountdown } from '@/foundation/useCountdown';
import { formatText, useResourceController } from '@/locale';
import { ButtonGeneric, ButtonSuccess } from '@/ui/Button';
import { TournamentIcons } from '@/ui/images/gameImages';
import { leaderboardImages } from '@/ui/images/leaderboardImages';
import { Text } from '@/ui/Text';
import { COLORS, GAMEPLAY_LEADERBOARD_GOLDEN_CTA_GRADIENT, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { Leaderboard } from '../leaderboardsRecords';
import { getUserRankDetails } from '../rules/ranks';
import { standingOn } from '../rules/standing';
import { Countdown } from './StatusLine';
import type { useBoardSteps } from './useBoardSteps';

const textKeys = {
  rank: 'GameplayLB.Text.YourRank',
  joined: 'GameplayLB.Text.Joined',
  missed: 'GameplayLB.Text.Missed',
  participants: 'GameplayLB.Text.PlayerJoinedLB',
  missedReward: 'GameplayLB.Text.OopsYouMissed',
  belowPrizes: 'GameplayLB.Text.OopsYouMissedRewardRankList',
  claimBefore: 'GameplayLB.Text.ClaimBeforeExpire',
  join: 'GameplayLB.Button.Text.JoinForFree',
  play: 'GameplayLB.Button.Text.PlayNow',
  viewWinners: 'GameplayLB.Button.Text.ViewWinners',
  claim: 'GameplayLB.Button.Text.Claim',
  kycAndClaim: 'GameplayLB.Button.Text.KycAndClaim',
} as const;

interface BoardActionProps {
  leaderboard: Leaderboard;
  /**
   * The result of the parent's useBoardSteps call. Calling the hook again in here would create a
   * second busy flag and a second congratulation state that the card knows nothing of.
   */
  steps: ReturnType<typeof useBoardSteps>;
  /**
   * When it is left out, a claimed board shows the rank without the button to the winners.
   */
  openCardDetails?: () => void;
}

/** How the player stands on a board, and the one step that can be taken now. */
export function BoardAction({ leaderboard, steps, openCardDetails }: BoardActionProps) {
  const texts = useResourceController(textKeys);
  const { rank } = getUserRankDetails(leaderboard.scoreBoard);
  // Built once for the cases that place it; an element that no case returns is not rendered.
  const ownRank = <OwnRank text={texts.rank} rank={rank} />;
  // There is no default, so a standing that is added to standingOn needs its own case here.
  switch (standingOn(leaderboard)) {
    case 'notPlayed':
      return (
        <Row>
          <Missed text={texts.missed} />
        </Row>
      );
    // The button goes busy from the tap until the join has been settled, because isBusy is set
    // before the request starts.
    case 'joinable':
      return (
        <Row>
          <ButtonSuccess
            title={texts.join}
            size="xxlg"
            fullWidth
            hitSlop={hitSlop}
            isLoading={steps.isBusy}
            onPress={steps.join}
          />
        </Row>
      );
    // A board that has not started may hold no rank yet, and "#0" would make no sense. The null is
    // dropped by Children.toArray in Row, so the tick then stands alone in the middle instead of
    // being pushed to one side.
    case 'waiting':
      return (
        <Row>
          {rank > 0 ? ownRank : null}
          <View style={styles.mark}>
            <Image source={TournamentIcons.tickIcon} style={styles.icon} />
            <Text style={styles.text}>{texts.joined}</Text>
          </View>
        </Row>
      );
    // With 13 participants the note reads "13 players have joined the leaderboard"; with 1 it is
    // left out, as there is nobody else to mention. The button has no busy state, since play sends
    // no request.
    case 'playing':
      return (
        <>
          <Row>
            {ownRank}
            <ButtonSuccess title={texts.play} size="xlg" hitSlop={hitSlop} onPress={steps.play} />
          </Row>
          {leaderboard.totalParticipants > 1 ? (
            <Text style={styles.note}>
              {formatText(texts.participants, leaderboard.totalParticipants)}
            </Text>
          ) : null}
        </>
      );
    // ClaimEnd sits outside the row and renders null until the last day, so it takes no place
    // before that.
    case 'claimable':
      return (
        <>
          <Row>
            {ownRank}
            <ClaimButton steps={steps} />
          </Row>
          <ClaimEnd text={texts.claimBefore} end={leaderboard.claimEndTime} />
        </>
      );
    case 'claimed':
      return (
        <Row>
          {ownRank}
          {openCardDetails ? (
            <GoldenButton title={texts.viewWinners} onPress={openCardDetails} />
          ) : null}
        </Row>
      );
    // For a rank beyond the prize list, such as rank 4 when the prizes cover ranks 1 to 3.
    case 'belowPrizes':
      return (
        <>
          <Row>{ownRank}</Row>
          <Text style={styles.note}>{texts.belowPrizes}</Text>
        </>
      );
    // Unlike 'notPlayed', the player has a rank here, so it is shown with a note on the reward
    // that was not claimed.
    case 'missed':
      return (
        <>
          <Row>
            {ownRank}
            <Missed text={texts.missed} />
          </Row>
          <Text style={styles.note}>{texts.missedReward}</Text>
        </>
      );
  }
}

/** Two things stand apart, one alone in the middle. */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, Children.toArray(children).length > 1 && styles.apart]}>
    {children}
  </View>
);

/**
 * The rank is a Text nested in a Text, so it flows on in the same line and is the one bold part.
 */
const OwnRank = ({ text, rank }: { text: string; rank: number }) => (
  <View style={styles.mark}>
    <Image source={leaderboardImages.leaderboardRankGrow} style={styles.icon} />
    <Text style={styles.text}>
      {`${text} `}
      <Text weight="bold">{`#${rank}`}</Text>
    </Text>
  </View>
);

const Missed = ({ text }: { text: string }) => <Text style={styles.missed}>{text}</Text>;

function ClaimButton({ steps }: Pick<BoardActionProps, 'steps'>) {
  const texts = useResourceController(textKeys);
  const { prize, needsKyc, isBusy, claim } = steps;
  const amount = convertAmountToINRCurrency(prize);
  // No busy state is passed here: with KYC outstanding, claim opens the KYC screen and returns
  // before any request starts.
  if (needsKyc) {
    return <GoldenButton title={formatText(texts.kycAndClaim, amount)} onPress={claim} />;
  }
  return (
    <ButtonSuccess
      title={formatText(texts.claim, amount)}
      size="xlg"
      hitSlop={hitSlop}
      isLoading={isBusy}
      onPress={claim}
    />
  );
}

/** Counts down on the last day. */
function ClaimEnd({ text, end }: { text: string; end: number }) {
  // Both conditions are needed: the first hides the line once the time has run out, the second
  // keeps it away until less than a day is left. A claim that ends in 1 hour is counted down, one
  // that ends in 30 hours is not.
  const secondsLeft = useCountdown(end);
  return secondsLeft > 0 && end - serverNow() < MILLISEC_IN_A_DAY ? (
    <View style={styles.claimEnd}>
      <Text style={styles.note}>{text}</Text>
      <Countdown end={end} />
    </View>
  ) : null;
}

const GoldenButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <ButtonGeneric
    bgGradientColors={GAMEPLAY_LEADERBOARD_GOLDEN_CTA_GRADIENT}
    title={title}
    textStyles={[styles.golden]}
    size="xlg"
    hitSlop={hitSlop}
    onPress={onPress}
  />
);

/**
 * Declared below the components that use it, which works because they read it while rendering,
 * after the module has been loaded.
 */
const reach = SIZES.s_10;
const hitSlop = { top: reach, right: reach, bottom: reach, left: reach };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
  },
  apart: { justifyContent: 'space-between' },
  mark: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  icon: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  text: { color: COLORS.support3, fontSize: SIZES.s_14 },
  missed: { color: COLORS.danger2, fontSize: SIZES.s_14 },
  note: { color: COLORS.support14, fontSize: SIZES.s_12, textAlign: 'center' },
  claimEnd: { flexDirection: 'row', justifyContent: 'center' },
  golden: { textTransform: 'none' },
});
