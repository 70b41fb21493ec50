/*
 * Fetches the referral competition whenever its tab comes into view and shows a failure notice, an
 * empty state or the full page, depending on what the store holds. The record flows from the
 * reducer through Leaderboard into Page, which hands it on to the card, the standings and the
 * prizes sheet. Page picks prizes or current ranks by status, and Rules closes it with the scoring
 * table and the terms.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOBBY_TAB_INDEXES, REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { REFERRAL_LEADERBOARD_STATES } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { readRemoteFields } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonTransparent } from '@/ui/Button';
import { FailureNotice } from '@/ui/FailureNotice';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { ListItem } from '@/ui/ListItem';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Table } from '@/ui/Table';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getReferralLeaderBoard } from '../referralApi';
import type { ReferralLeaderBoardProgress } from '../referralRecords';
import { LeaderboardCard } from './LeaderboardCard';
import { StandingsView } from './StandingsView';
import { prizesOf, ranksOf } from './standings';

const textKeys = {
  failure: 'LobbyScreen.GiftModal.Text.ClaimFailedHeader',
  failureDetails: 'Global.Text.GenericError',
  tryAgain: 'Referral.leaderBoard.tryAgain',
  empty: 'Referral.Text.EmptyLeaderboardHeading',
  emptyDetails: 'Referral.Text.EmptyLeaderboardSubHeading',
  prizes: 'Referral.LeaderBoard.PrizeText',
  currentRanking: 'Referral.LeaderBoard.CurrentRanking',
  viewPrizes: 'Referral.LeaderBoard.ViewPrize',
  sheetHeading: 'Referral.LeaderBoard.ModalHeading',
  sheetDetails: 'Referral.LeaderBoard.ModalSubHeading',
  scoring: 'Referral.LeaderBoard.PointsText',
  activity: 'Referral.LeaderBoard.FriendActivity',
  pointsEarned: 'Referral.LeaderBoard.PointsEarned',
  terms: 'Referral.LeaderBoard.TermsText',
  ok: 'Global.Text.OK',
} as const;

const { NOT_ACTIVATED, ACTIVATED_NOT_STARTED, FINISHED_LOST } = REFERRAL_LEADERBOARD_STATES;

/** The competition in inviting friends. */
export function Leaderboard() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // Both conditions are needed: the lobby must be on the referral tab and the referral screen on
  // its leaderboard tab. The selector returns a boolean, so other changes in the lobby state do
  // not render this again.
  const isOpen = useAppSelector(
    ({ lobbyReducer: { currentLobbyTab, currentReferralTab } }) =>
      currentLobbyTab === LOBBY_TAB_INDEXES.referral &&
      currentReferralTab === REFERRAL_TAB_INDEXES.leaderBoard,
  );
  // Asks anew each time `isOpen` turns true, so a return to the tab refreshes the record. Leaving
  // the tab asks for nothing.
  useEffect(() => {
    if (isOpen) void dispatch(getReferralLeaderBoard());
  }, [isOpen, dispatch]);
  const { referralLeaderBoardProgressData: record, referralLeaderBoardProgressErrors: errors } =
    useAppSelector((state) => state.referralLeaderBoardReducer);
  // Errors are looked at before the record, so a failed refresh shows the notice even when an
  // earlier record is still in the store.
  if (errors) {
    const retry = () => void dispatch(getReferralLeaderBoard());
    return (
      <FailureNotice
        icon={
          <Picture source={appImages.scratchCardMissed} width={SIZES.s_120} height={SIZES.s_100} />
        }
        title={texts.failure}
        text={texts.failureDetails}
        retry={texts.tryAgain}
        onRetry={retry}
      />
    );
  }
  // This state is singled out before the range check below. That check relies on the numeric order
  // of the states: a status up to FINISHED_LOST gets the page, a higher one shows nothing.
  if (record?.status === NOT_ACTIVATED) return <NoLeaderboard />;
  // Before the first reply there is nothing to show.
  return record && record.status <= FINISHED_LOST ? <Page record={record} /> : null;
}

function NoLeaderboard() {
  const texts = useResourceController(textKeys);
  return (
    <View style={[styles.page, styles.none]}>
      <Picture source={referralImages.LbDefault} width={SIZES.s_120} height={SIZES.s_100} />
      <Text weight="bold" style={styles.heading}>
        {texts.empty}
      </Text>
      <Text style={[styles.text, styles.centred]}>{texts.emptyDetails}</Text>
    </View>
  );
}

/**
 * Before the start the prizes stand on the page itself. In the other states that reach it, the
 * current ranks take their place, with `hasPlayers` set, and the prizes move behind the button in
 * Prizes.
 */
function Page({ record }: { record: ReferralLeaderBoardProgress }) {
  const texts = useResourceController(textKeys);
  const { status, userRank } = record;
  return (
    <View style={styles.page}>
      <LeaderboardCard record={record} />
      {status === ACTIVATED_NOT_STARTED ? (
        <>
          <Text style={styles.heading}>{texts.prizes}</Text>
          <StandingsView standings={prizesOf(record)} userRank={userRank} />
        </>
      ) : (
        <>
          <View style={styles.headingRow}>
            <Text style={styles.heading}>{texts.currentRanking}</Text>
            <Prizes record={record} />
          </View>
          <StandingsView standings={ranksOf(record)} userRank={userRank} hasPlayers />
        </>
      )}
      <Rules scoring={record.scoringMechanism} />
    </View>
  );
}

/** The button that opens what each place wins. */
function Prizes({ record }: { record: ReferralLeaderBoardProgress }) {
  const texts = useResourceController(textKeys);
  // The open flag lives here and not in Page, so opening the sheet does not render the whole page
  // again.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const open = () => {
    // Reported on each press of the button; closing the sheet is not reported.
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.ReferralLBViewPrizesClicked, {
      leaderboardId: record.lbid,
      userId: UserInfo.getInstance().getUserId(),
    });
    setIsOpen(true);
  };
  return (
    <>
      <View style={styles.pill}>
        <ButtonTransparent
          title={texts.viewPrizes}
          color={COLORS.white}
          size="lg"
          hitSlop={REACH}
          onPress={open}
        />
      </View>
      <BottomSheetScrollable isVisible={isOpen} handleClose={close} closeBtnText={texts.ok}>
        <SheetHeading text={texts.sheetHeading} onClose={close} />
        <Text style={styles.text}>{texts.sheetDetails}</Text>
        <StandingsView standings={prizesOf(record)} userRank={record.userRank} />
      </BottomSheetScrollable>
    </>
  );
}

/**
 * Widens the area that takes a press beyond the visible button on all four sides. It may stand
 * below Prizes because it is read only at render time, when the module has been fully evaluated.
 */
const REACH = { top: SIZES.s_8, right: SIZES.s_8, bottom: SIZES.s_8, left: SIZES.s_8 };

/**
 * A record without a scoring mechanism falls back to an empty object, which gives a table with
 * headings and no rows.
 */
function Rules({ scoring = {} }: { scoring?: Readonly<Record<string, number>> }) {
  const texts = useResourceController(textKeys);
  // The initializer makes this a single read per mount: later renders reuse the same terms, and a
  // changed remote value shows only after the component is mounted again.
  const [{ termsAndConditions }] = useState(() =>
    readRemoteFields('referral_leader_board_conditions'),
  );
  // Each scoring entry becomes a row of two cells, in the order of the columns: `{ joined: 10 }`
  // turns into `['joined', 10]` and then into cells showing joined and 10. The terms are keyed by
  // their names in the remote object and turned into strings by the template.
  return (
    <>
      <Text style={styles.heading}>{texts.scoring}</Text>
      <Table
        columns={[
          { colName: texts.activity, flexValue: 1 },
          { colName: texts.pointsEarned, flexValue: 1 },
        ]}
        listItems={Object.entries(scoring).map((cells) =>
          cells.map((textDisplay) => ({ textDisplay })),
        )}
      />
      <Text style={styles.heading}>{texts.terms}</Text>
      {Object.entries(termsAndConditions).map(([key, term]) => (
        <ListItem key={key} text={`${term}`} weight="regular" style={styles.text} />
      ))}
    </>
  );
}

/**
 * `none` is applied after `page` in NoLeaderboard, and in React Native the later style wins, so
 * its vertical padding of s_24 replaces s_12 while the gap and the side padding remain.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, paddingVertical: SIZES.s_12, paddingHorizontal: SIZES.s_8 },
  none: { alignItems: 'center', paddingVertical: SIZES.s_24 },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  centred: { textAlign: 'center' },
  pill: {
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity50,
    borderRadius: SIZES.s_16,
  },
});
