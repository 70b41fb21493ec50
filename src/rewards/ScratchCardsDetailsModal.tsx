/*
 * Draws a bottom sheet that tells how a scratch card ended: its picture, the prize or a word of
 * regret, a status chip and the dates. The state in `type` selects picture, chip and the wording
 * of the end date, while `allocatedReward` selects the amount and icon, so the two must describe
 * the same card. The end date is not read from the data but reckoned from the claim time and the
 * prize's validity in days. The sheet holds no state: the parent decides on visibility and is told
 * through `handleClose`.
 */
import dayjs from 'dayjs';
import { Image, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { SURPRISE_REWARD_TYPE, VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { faceOf } from './scratchCards/faceOf';
import type { VariableReward } from './variableRewardsRecords';

const text = (name: string) => `ScratchCards.Text.${name}`;

const textKeys = {
  header: text('ScratchCardDetailsHeader'),
  ok: text('OK'),
  oops: text('Oops'),
  claimed: text('Claimed'),
  missed: text('Missed'),
  earnedOn: text('EarnedOn'),
  expiresOn: text('ExpiresOn'),
  expiredOn: text('ExpiredOn'),
} as const;

const { CLAIMED, MISSED } = VARIABLE_REWARD_STATE;

/**
 * Each `label` is a key of `textKeys`, and `as const` keeps it a literal type so that
 * `texts[status.label]` type-checks. For a state without an entry here, the sheet leaves out both
 * picture and chip.
 */
const statuses = {
  [CLAIMED]: { picture: appImages.scratchCardChecked, label: 'claimed', color: COLORS.success3 },
  [MISSED]: { picture: appImages.scratchCardMissed, label: 'missed', color: COLORS.accent2 },
} as const;

/**
 * A missing moment gives an empty string, so a card without `claimedAt` shows the "earned on"
 * title with nothing under it.
 */
const timeOf = (moment?: string | Date) =>
  moment ? modifyToFormat(moment, dateFormats.HMMDDMMMYYYY) : '';

interface ScratchCardsDetailsModalProps {
  data: VariableReward;
  isVisible: boolean;
  /** The state of the card. */
  type: number;
  handleClose: () => void;
  /** Of another surprise than a card. */
  title?: string;
}

/** What became of a scratch card. */
export function ScratchCardsDetailsModal({
  data: { allocatedReward, claimedAt },
  isVisible,
  type,
  handleClose,
  title,
}: ScratchCardsDetailsModalProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const status = lookUp(statuses, type);
  // Without a face the amount stands alone, with no icon before it.
  const face = faceOf(allocatedReward, isTestUser);
  // Cash stays.
  const isCash = allocatedReward?.rewardType === SURPRISE_REWARD_TYPE.EXTRA_CASH;
  // Zero and undefined both mean that there is no end date to show. Otherwise this is the number
  // of days added to the claim time: 7 days from 10:00 am on 1 March gives 10:00 am on 8 March.
  const days = isCash ? 0 : allocatedReward?.rewardValidity;
  // The button and the heading both close through the same `handleClose`. The end date below needs
  // `days` as well as `claimedAt`, and its ternary turns a 0 into null, since React Native cannot
  // render a bare number outside a text element.
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleClose} closeBtnText={texts.ok}>
      <SheetHeading text={title ?? texts.header} onClose={handleClose} />
      <View style={styles.status}>
        {status ? <Image source={status.picture} style={styles.picture} /> : null}
        <View style={styles.prize}>
          {face ? <Image source={face.icon} style={styles.icon} resizeMode="contain" /> : null}
          <Text weight="bold" style={styles.prizeText}>
            {allocatedReward ? allocatedReward.reward : texts.oops}
          </Text>
        </View>
        {status ? (
          <Text style={[styles.chip, { color: status.color }]}>{texts[status.label]}</Text>
        ) : null}
      </View>
      <View style={styles.dates}>
        <Moment title={texts.earnedOn} time={timeOf(claimedAt)} />
        {days && claimedAt ? (
          <Moment
            title={type === MISSED ? texts.expiredOn : texts.expiresOn}
            time={timeOf(dayjs(claimedAt).add(days, 'day').toDate())}
          />
        ) : null}
      </View>
    </BottomSheet>
  );
}

/**
 * The sheet above can use this constant and `styles` although they are defined after it, because
 * they are read at render, when the module has finished loading.
 */
const Moment = ({ title, time }: { title: string; time: string }) => (
  <View style={styles.moment}>
    <Text style={styles.momentTitle}>{title}</Text>
    <Text style={styles.momentTime}>{time}</Text>
  </View>
);

/**
 * With `flex: 1` two moments share the row equally, and a single one takes it whole. The chip
 * needs `overflow: 'hidden'` because iOS does not otherwise clip a text's background to its
 * rounded corners.
 */
const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: SIZES.s_8, paddingVertical: SIZES.s_16 },
  picture: { width: SIZES.s_52, height: SIZES.s_52 },
  prize: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  prizeText: { color: COLORS.white, fontSize: SIZES.s_24 },
  chip: {
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
    overflow: 'hidden',
  },
  dates: {
    flexDirection: 'row',
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  moment: { flex: 1, gap: SIZES.s_4 },
  momentTitle: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
  },
  momentTime: { color: COLORS.white, fontSize: SIZES.s_12 },
});
