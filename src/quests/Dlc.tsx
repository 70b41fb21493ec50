/*
 * Shows the daily rewards card, which holds either the days of a programme or an offer to a
 * newcomer. `useProgramme` fetches both into the store when the card is in sight and decides from
 * there which one applies; `DlcCard` frames it, and `Days` handles the choice of a day, the claim
 * and the end of the active day. The store owns the programme, so a refresh reaches the card
 * without further wiring. At a game table the card counts as open from the start, and a claimed
 * reward goes to `onClaimPress` instead of the sheet.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { runAt } from '@/foundation/runAt';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import ResourceController, { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { questImages } from '@/ui/images/questImages';
import { rewardImages } from '@/ui/images/rewardImages';
import { BareSheet } from '@/ui/modals/BareSheet';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { DlcModalContent } from './DlcModalContent';
import { getNonAddCashDLCDetails, getUserDLCQuest } from './dailyLoginCashApi';
import type { DlcQuest } from './dailyLoginCashRecords';
import { DLCBox } from './dlc/DLCBox';
import { DLCHeaderStrip } from './dlc/DLCHeaderStrip';
import { DlcClaimed } from './dlc/DlcClaimed';
import { DlcDetails } from './dlc/DlcDetails';
import { DlcTnC } from './dlc/DlcTnC';
import { NonAddCashDlc } from './dlc/NonAddCashDlc';
import { activeDayOf, isFinished, ribbonOf, sumUp } from './dlc/programme';
import { refreshProgramme } from './dlc/refreshProgramme';
import { type DailyReward, useDlcClaim } from './dlc/useDlcClaim';
import { type CurrentTableDetails, noTable } from './questHelpers';
import type { TableWays } from './taskWays';

const textKeys = { title: 'DLC.text.NewDlcTitle', totalEarned: 'DLC.text.TotalEarned' } as const;

/** Reads what the card shows, again whenever it comes into sight. */
function useProgramme(isOpen: boolean) {
  const dispatch = useAppDispatch();
  // Read once per mount, so a change of the setting takes effect when the card is mounted again.
  const [isEnabled] = useState(() => readRemoteBoolean('enable_dlc'));
  // With the feature off nothing is fetched, so the answer counts as already in and no spinner
  // waits for it.
  const [isAnswered, setIsAnswered] = useState(!isEnabled);
  useEffect(() => {
    if (!isEnabled || !isOpen) return;
    // The two requests run side by side, and `allSettled` waits for both whether they succeed or
    // fail, so a failure also ends the spinner. The flag is not set back to false, so a later
    // fetch leaves the card in place.
    const requests = [dispatch(getUserDLCQuest()), dispatch(getNonAddCashDLCDetails())];
    void Promise.allSettled(requests).then(() => setIsAnswered(true));
  }, [isEnabled, isOpen, dispatch]);

  const { userDlcQuestData, userDlcQuestLoading } = useAppSelector(
    (state) => state.userDlcQuestReducer,
  );
  // Undefined while the list is empty, hence the optional chaining below.
  const [programme] = userDlcQuestData;
  const newcomerOffer = useAppSelector(
    (state) => state.nonAddCashuserDLCDetailsReducer.nonAddCashUserDlcData,
  );
  const { addCashCount } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips,
  );
  // An active programme without days counts as none, because `Days` would have no day to select.
  const isActive = isEnabled && !!programme?.isDlcActive && programme.actionRewardsData.length > 0;
  // Without an active programme, the offer depends on the two counts being equal: 0 against 0
  // shows it, 3 against 0 does not.
  const mayBeNewcomer =
    isEnabled && !programme?.isDlcActive && addCashCount === newcomerOffer.addCashCount;
  // Once shown, the offer stays while the programme is read anew.
  const [isNewcomer, setIsNewcomer] = useState(false);
  // Sets state during the render, which makes React render again at once, before the children.
  // Turning the offer off takes effect immediately; turning it on waits until the programme has
  // stopped loading, so the offer does not flash up for a player whose programme is still on its
  // way. The two values are then equal, which ends the repetition.
  if (mayBeNewcomer !== isNewcomer && !(mayBeNewcomer && userDlcQuestLoading)) {
    setIsNewcomer(mayBeNewcomer);
  }
  return { programme: isActive ? programme : undefined, isNewcomer, newcomerOffer, isAnswered };
}

/**
 * The ending is appended after the formatting, so it is not searched for placeholders.
 */
function ribbonText(programme: DlcQuest, index: number): string {
  const { text, values = [], ending = '' } = ribbonOf(programme, index);
  return formatText(ResourceController.get(text), ...values) + ending;
}

interface DlcProps extends Partial<TableWays> {
  isGametableQuest?: boolean;
  currentTableDetails?: CurrentTableDetails;
  /** At a game table, runs with the reward that was claimed. */
  onClaimPress?: (reward: DailyReward) => void;
}

/** The rewards for coming every day, or what opens them for who has never added cash. */
export const Dlc = (props: DlcProps) =>
  props.isGametableQuest ? <DlcCard {...props} isOpen /> : <DlcOnTab {...props} />;

/**
 * The hook sits in a component of its own, so that `Dlc` can choose between tab and table without
 * calling a hook conditionally.
 */
const DlcOnTab = (props: DlcProps) => (
  <DlcCard {...props} isOpen={useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney)} />
);

/**
 * The defaults serve the tab, where no table passes its ways. They are filled in here once, so
 * that `Days` can demand all of them.
 */
export function DlcCard({
  isOpen,
  isGametableQuest = false,
  currentTableDetails = noTable,
  handleAddTable = noop,
  onAddCashCTAPress = noop,
  onClaimPress = noop,
}: DlcProps & { isOpen: boolean }) {
  const texts = useResourceController(textKeys);
  const { programme, isNewcomer, newcomerOffer, isAnswered } = useProgramme(isOpen);
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  // On the tab the spinner stays until both requests have settled, which also means until the tab
  // has been opened for the first time. If neither a programme nor an offer results, the card
  // disappears.
  if (!programme && !isNewcomer) {
    // At a table there is no room to keep: it would hide the missions.
    return isAnswered || isGametableQuest ? null : <Coming />;
  }
  const openTerms = () => {
    const { DlcCardClicked } = ANALYTIC_EVENTS.CleverTap;
    // The id is undefined while the newcomer offer is shown.
    tellCleverTap(DlcCardClicked, { action: programme?.id });
    setAreTermsOpen(true);
  };
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Image source={questImages.dlcGift} style={styles.gift} />
        <Text weight="bold-italic" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        {programme ? (
          <View style={styles.earned}>
            <Text style={styles.earnedLabel}>{texts.totalEarned}</Text>
            <Text weight="bold" style={styles.rupees}>
              ₹{sumUp(programme.actionRewardsData).earned}
            </Text>
          </View>
        ) : null}
        {isGametableQuest ? null : (
          <TouchableView
            accessibilityLabel="Terms"
            accessibilityRole="button"
            hitSlop={hitSlops.infoIcon}
            onPress={openTerms}
          >
            <Image source={rewardImages.info} style={styles.info} />
          </TouchableView>
        )}
      </View>
      {programme ? (
        <Days
          programme={programme}
          isGametableQuest={isGametableQuest}
          currentTableDetails={currentTableDetails}
          handleAddTable={handleAddTable}
          onAddCashCTAPress={onAddCashCTAPress}
          onClaimPress={onClaimPress}
        />
      ) : (
        <>
          <DLCHeaderStrip
            headerStripText={ResourceController.get('DLC.Text.NonAddCashStripText')}
          />
          <NonAddCashDlc
            details={newcomerOffer}
            isGametableQuest={isGametableQuest}
            onGametableAddCashCTAPress={onAddCashCTAPress}
          />
        </>
      )}
      <DlcTnC
        tnc={(programme ?? newcomerOffer).tnc}
        isVisible={areTermsOpen}
        handleClose={() => setAreTermsOpen(false)}
      />
    </View>
  );
}

/** Keeps the place, so that nothing below moves under the player's thumb. */
const Coming = () => (
  <View style={[styles.card, styles.coming]}>
    <Spinner />
  </View>
);

interface DaysProps extends Required<DlcProps> {
  programme: DlcQuest;
}

/** From one day's box to the next. */
const DAY_STEP = SIZES.s_82 + SIZES.s_8;

/** The days in a row, and the one that the player looks at. */
function Days({ programme, isGametableQuest, onClaimPress, ...rest }: DaysProps) {
  const days = programme.actionRewardsData;
  // The choice is stored together with the array it was made on. A refresh brings a new array, the
  // comparison by identity fails, and the old choice lapses without an effect to reset it. If the
  // player chose index 0 and the fresh programme has index 1 as today, index 1 is selected in that
  // same render.
  const [choice, setChoice] = useState({ days, index: activeDayOf(days) });
  // A fresh programme begins at today.
  const selected = choice.days === days ? choice.index : activeDayOf(days);
  // Not cleared when the sheet closes, so the content does not vanish while the sheet is still on
  // its way out.
  const [claimed, setClaimed] = useState<DailyReward>();
  const [isCongratulating, setIsCongratulating] = useState(false);
  const closeSheet = () => setIsCongratulating(false);
  // The details and the sheet claim through this one hook. A task claimed from the sheet therefore
  // ends in the same `onClaimed`, which opens the sheet again with the new reward.
  const { isClaiming, claim } = useDlcClaim({
    isGametableQuest,
    onClaimed: (reward) => {
      if (isGametableQuest) return onClaimPress(reward);
      setClaimed(reward);
      setIsCongratulating(true);
    },
  });
  const today = days.find(({ isActive }) => isActive);
  // An expiry that cannot be parsed gives NaN, which is falsy, so the effect below sets no timer.
  const end = Date.parse(today?.primaryAction?.expiryTime ?? '');
  // Reads the programme again when the active day ends. What `runAt` returns is handed to React as
  // the cleanup for a changed `end` or an unmount. The dependency is a number, so a refresh that
  // brings the same expiry leaves the timer alone.
  useEffect(() => (end ? runAt(end, () => void refreshProgramme(end)) : undefined), [end]);
  // Undefined if the index lies outside the list, in which case the details are left out.
  const day = days[selected];
  const row = useRef<ScrollView>(null);
  // Puts the box before the chosen one at the left edge, so that the previous day remains in view:
  // index 1 scrolls to 0, index 2 to one `DAY_STEP`.
  useEffect(() => row.current?.scrollTo({ x: (selected - 1) * DAY_STEP }), [selected]);
  return (
    <>
      <DLCHeaderStrip headerStripText={ribbonText(programme, selected)} />
      {isFinished(programme) ? (
        <DlcClaimed days={days} isGametableQuest={isGametableQuest} />
      ) : null}
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false}>
        <View style={styles.days}>
          {days.map((each, index) => (
            <DLCBox
              key={each.primaryAction?.id ?? index}
              id={index}
              day={each}
              isSelected={index === selected}
              onSelect={() => setChoice({ days, index })}
            />
          ))}
        </View>
      </ScrollView>
      {day ? (
        <DlcDetails
          {...rest}
          id={selected}
          day={day}
          isGametableQuest={isGametableQuest}
          isClaiming={isClaiming}
          onClaim={(rewardId) => claim({ day: selected, rewardId })}
        />
      ) : null}
      <BareSheet isVisible={isCongratulating} handleClose={closeSheet}>
        {claimed ? (
          <DlcModalContent claimed={claimed} handleClose={closeSheet} onClaim={claim} />
        ) : null}
      </BareSheet>
    </>
  );
}

/**
 * The gap in `days` is also the second part of `DAY_STEP`. Change both together, or the row
 * scrolls to a point between two boxes.
 */
const styles = StyleSheet.create({
  card: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  coming: { height: SIZES.s_328 },
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  gift: { width: SIZES.s_32, height: SIZES.s_32 },
  title: { flex: 1, color: COLORS.white, fontSize: SIZES.s_18 },
  earned: { alignItems: 'flex-end' },
  earnedLabel: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_11 },
  rupees: { color: COLORS.white, fontSize: SIZES.s_16 },
  info: { width: SIZES.s_20, height: SIZES.s_20 },
  days: { flexDirection: 'row', gap: SIZES.s_8 },
});
