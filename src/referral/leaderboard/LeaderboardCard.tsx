/*
 * Shows the referral leaderboard as one card whose content depends on its status. LeaderboardCard
 * takes the status from useClaim, picks one layout in a switch and fills it from the record: the
 * prize pool with a date or countdown while the leaderboard lies ahead or runs, the result and its
 * end afterwards. When a countdown ends, the card fetches the leaderboard again, and the new
 * record brings the next layout. The claim button starts the payout in useClaim, and a successful
 * one moves the card on to the confetti layout.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOBBY_TAB_INDEXES, REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { REFERRAL_LEADERBOARD_STATES } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { readRemoteFields } from '@/core/remoteConfig';
import { getOrdinalIndicator } from '@/foundation/ordinals';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { store, useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { isInRupees } from '@/utils/currency';
import { underLoader } from '@/utils/underLoader';
import { lastDay, prizeText, shortDate } from '../card/texts';
import { useSharing } from '../inviting/useSharing';
import { WhatsAppButton } from '../inviting/WhatsAppButton';
import { getReferralLeaderBoard } from '../referralApi';
import { ReferralMediums } from '../referralConstants';
import type { ReferralLeaderBoardProgress } from '../referralRecords';
import { Ended, Until } from './Moments';
import { useClaim } from './useClaim';

const textKeys = {
  startsIn: 'Referral.LeaderBoard.StartsText',
  startsOn: 'Referral.LeaderBoard.StartsOn',
  endsIn: 'Referral.LeaderBoard.EndsText',
  endsOn: 'Referral.LeaderBoard.EndsOnText',
  lost: 'Referral.LeaderBoard.EndingHeadingCta',
  lostDetails: 'Referral.LeaderBoard.EndingSubHeadingCta',
  youCame: 'Referral.Text.Congrats',
  and: 'Referral.Text.and',
  won: 'Referral.Text.won',
  claim: 'Referral.Text.Claim',
  referNow: 'Referral.LeaderBoard.WhatsAppText',
} as const;

const { ACTIVATED_NOT_STARTED, ACTIVATED_STARTED, FINISHED_NOT_CLAIMED, FINISHED_LOST } =
  REFERRAL_LEADERBOARD_STATES;

/**
 * Reads the store at the moment of the call instead of subscribing, so the answer is current when
 * a countdown ends, and this check causes no renders on tab changes. Both tabs must match:
 * referral in the lobby and the leaderboard within it.
 */
function isLeaderboardOpen(): boolean {
  const { currentLobbyTab, currentReferralTab } = store.getState().lobbyReducer;
  const { leaderBoard } = REFERRAL_TAB_INDEXES;
  return currentLobbyTab === LOBBY_TAB_INDEXES.referral && currentReferralTab === leaderBoard;
}

/** How the leaderboard stands, and what the player can do about it. */
export function LeaderboardCard({ record }: { record: ReferralLeaderBoardProgress }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // This status, not record.status, drives the switch: after a payout it already says claimed
  // while the record may still say unclaimed, which would leave the claim button in place.
  const { status, claim } = useClaim(record);
  const { startTime, endTime, userRank, playerPrize } = record;
  const refresh = () => {
    // A countdown can run out while the player is on another tab. Nothing is fetched then, so no
    // loader interrupts that screen.
    if (isLeaderboardOpen()) {
      underLoader(() => dispatch(getReferralLeaderBoard()));
    }
  };
  const congratulations = (
    <Lines
      first={`${texts.youCame} ${userRank}${getOrdinalIndicator(userRank)}`}
      second={`${texts.and} ${texts.won} ${prizeText(playerPrize)}!`}
    />
  );
  switch (status) {
    case ACTIVATED_NOT_STARTED:
      return (
        <Card>
          <Picture
            source={referralImages.LeaderBoardUpComing}
            width={SIZES.s_120}
            height={SIZES.s_80}
          />
          <Text style={styles.badge}>{`${shortDate(startTime)} - ${lastDay(endTime)}`}</Text>
          <Headline pool={record.totalPrizeMoney} />
          <Until
            moment={startTime}
            soon={texts.startsIn}
            later={`${texts.startsOn} ${shortDate(startTime)}`}
            onEnd={refresh}
          />
        </Card>
      );
    case ACTIVATED_STARTED:
      return (
        <Card>
          <Headline pool={record.totalPrizeMoney} />
          <Until
            moment={endTime}
            soon={texts.endsIn}
            later={`${texts.endsOn} ${lastDay(endTime)}`}
            onEnd={refresh}
          />
          <ReferNow lbid={record.lbid} title={texts.referNow} />
        </Card>
      );
    case FINISHED_LOST:
      return (
        <Card>
          <Lines first={texts.lost} second={texts.lostDetails} />
          <Ended moment={endTime} />
          <ReferNow lbid={record.lbid} title={texts.referNow} />
        </Card>
      );
    case FINISHED_NOT_CLAIMED:
      return (
        <Card>
          {congratulations}
          <Ended moment={endTime} />
          <View style={styles.claim}>
            <ButtonPrimary
              title={`${texts.claim} ${prizeText(playerPrize)}`}
              size="xxlg"
              fullWidth
              onPress={claim}
            />
          </View>
        </Card>
      );
    // Takes FINISHED_CLAIM, which useClaim also reports right after a payout, and every status
    // without a case of its own.
    default:
      return (
        <PictureBackground source={appImages.confetti} style={styles.card}>
          {congratulations}
          <Ended moment={endTime} />
        </PictureBackground>
      );
  }
}

const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const Lines = ({ first, second }: { first: string; second: string }) => (
  <View>
    <Text weight="bold" style={styles.headline}>
      {first}
    </Text>
    <Text style={styles.details}>{second}</Text>
  </View>
);

function Headline({ pool }: { pool: number }) {
  // Read once when the headline mounts, so the wording stays the same over later renders, even if
  // the remote fields change meanwhile.
  const [offer] = useState(() => readRemoteFields('referral_leader_board_texts'));
  const { upComingText, upComingText1, upComingSubHeading } = offer;
  // In rupees the pool follows the remote text as it is. Otherwise the first rupee sign is cut
  // out, since prizeText writes the amount: with "Win ₹" and a pool of 5000, rupees give "Win ₹
  // 5000", and other currencies give "Win" followed by prizeText(5000).
  const prize = isInRupees()
    ? `${upComingText} ${pool}`
    : `${upComingText.replace('₹', '').trim()} ${prizeText(pool)}`;
  return <Lines first={`${prize} ${upComingText1}`} second={upComingSubHeading} />;
}

function ReferNow({ lbid, title }: { lbid: number; title: string }) {
  // The click event is sent from the callback given to useSharing rather than from onPress, so the
  // hook decides when it fires.
  const { share } = useSharing(() => {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.ReferralLBReferNowClicked, {
      leaderboardId: lbid,
      userId: UserInfo.getInstance().getUserId(),
    });
  });
  return <WhatsAppButton title={title} onPress={() => share(ReferralMediums.WHATSAPP)} />;
}

/**
 * The card centres its children, so the claim row needs alignSelf stretch to give the full-width
 * button the whole width of the card.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  badge: { color: COLORS.secondary1, fontSize: SIZES.s_12 },
  headline: { color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  details: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, textAlign: 'center' },
  claim: { alignSelf: 'stretch', flexDirection: 'row' },
});
