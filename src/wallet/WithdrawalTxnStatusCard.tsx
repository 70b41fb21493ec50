/*
 * Shows how far a withdrawal has come as a column of steps, with a coloured strip above them when
 * it is late or was quick. The server status is first reduced to a simple one, which picks the
 * branch of steps, while the age picks the waiting text. The connector hook decides when the lines
 * between steps are drawn, and both strips wait until that drawing is over. The age comes in as a
 * prop and is not measured again here, so the texts do not move on while the card stays open.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import {
  MILLISEC_IN_A_DAY,
  MILLISEC_IN_A_MIN,
  MILLISEC_IN_AN_HOUR,
  TIMER_60_SECS,
} from '@/constants/timing';
import { formatText, useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { FactsCard } from '@/ui/FactsCard';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { StatusStep } from '@/ui/StatusStep';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { LIGHTENING_FAST_WITHDRAWAL, WITHDRAWAL_IN_PROGRESS } from '@/ui/theme/gradients';
import type { WithdrawalTransaction } from './walletRecords';
import { isUpiAccount } from './withdrawal/payoutAccounts';
import { Spinning } from './withdrawal/status/Spinning';
import { useConnectorReveals } from './withdrawal/status/useConnectorReveals';
import { getSimpleStatus } from './withdrawal/withdrawals';

const textKeys = {
  heading: 'WithdrawTxnDetailsScreen.Text.WithdrawalStatus',
  expectedBy: 'WithdrawTxnDetailsScreen.Text.WithdrawalExpectedDate',
  fast: 'WithdrawTxnDetailsScreen.Text.LighteningFast',
  depositedIn: 'WithdrawTxnDetailsScreen.Text.DepositedInSecs',
  initiated: 'WithdrawTxnDetailsScreen.Text.PaymentInitiatedbyVQ',
  deposited: 'WithdrawTxnDetailsScreen.Text.PaymentDepositedInAccount',
  processed: 'WithdrawTxnDetailsScreen.Text.PaymentProcessedbyBank',
  processing: 'WithdrawTxnDetailsScreen.Text.BankProcessing',
  failedVia: 'WithdrawTxnDetailsScreen.Text.PaymentFailedVia',
  failedDetails: 'WithdrawTxnDetailsScreen.Text.PaymentProcessedbyBankFailed',
  upi: 'Global.UPI',
  imps: 'Global.IMPS',
  sent: 'WithdrawTxnDetailsScreen.Text.PaymentSentToProcessbyBank',
  accepted: 'WithdrawTxnDetailsScreen.Text.PaymentAcceptedbyBank',
  inProcess: 'WithdrawTxnDetailsScreen.Text.PaymentInProcessbyBank',
  delayed: 'WithdrawTxnDetailsScreen.Text.PaymentProcessedbyBankDelayed',
} as const;

const { inProgress, completed, failed } = WITHDRAWAL_SIMPLE_STATUS;
/**
 * Shared by the waiting text and the late strip, so that the strip with the expected time
 * disappears exactly where the text turns to "delayed". Changing one bound without the other would
 * show both or neither.
 */
const FOUR_DAYS = 4 * MILLISEC_IN_A_DAY;

/** What to tell about a withdrawal that the bank has had for so long; nothing in the first minute. */
function getWaitingKey(age: number) {
  // The bounds go from longest to shortest and the first match wins, so the order matters. Three
  // hours pass the first two checks and give 'accepted', thirty hours give 'inProcess', five days
  // give 'delayed'. An age exactly on a bound still gets the text of the shorter wait.
  if (age > FOUR_DAYS) return 'delayed';
  if (age > MILLISEC_IN_A_DAY) return 'inProcess';
  if (age > 2 * MILLISEC_IN_AN_HOUR) return 'accepted';
  return age > MILLISEC_IN_A_MIN ? 'sent' : undefined;
}

/** For a withdrawal that has arrived: after how many seconds, if that is worth praising. */
function getFastSeconds({ createdAt = '', updatedAt = '' }: Partial<WithdrawalTransaction>) {
  // From 10:00:00.0 to 10:00:45.9 is 45.9 seconds, which is told as 45. If either time is missing
  // or unreadable the difference is NaN, the comparison fails and the result is undefined, so no
  // praise is shown.
  const seconds = (Date.parse(updatedAt) - Date.parse(createdAt)) / 1000;
  return seconds < TIMER_60_SECS ? Math.floor(seconds) : undefined;
}

interface WithdrawalTxnStatusCardProps {
  /** Has no fields once the server no longer lists the withdrawal. */
  transactionDetails: Partial<WithdrawalTransaction>;
  /** Its age in milliseconds when the screen opened. */
  txnTimeDifference: number;
  /** Empty when no time can be named. */
  expectedDateForWithdrawal: string;
}

/** How far a withdrawal has come on its way to the player's account. */
export function WithdrawalTxnStatusCard({
  transactionDetails,
  txnTimeDifference: age,
  expectedDateForWithdrawal,
}: WithdrawalTxnStatusCardProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const { status, createdAt, updatedAt, accountNumber } = transactionDetails;
  // Completed and failed have branches of their own below. Whatever else comes out here lands in
  // the waiting step, where the spinner turns only for inProgress and otherwise stands still.
  const progress = getSimpleStatus(status);
  const { isDrawing, first, second } = useConnectorReveals(progress, age);
  // Holds for a withdrawal in progress that is three hours old, but not at thirty seconds or at
  // five days. The strip needs an expected time as well, so being late does not by itself bring it
  // up.
  const isLate = progress === inProgress && age > MILLISEC_IN_A_MIN && age <= FOUR_DAYS;
  // The status is checked first because updatedAt marks the arrival only once the withdrawal is
  // completed. Zero is a valid result, for an arrival within the first second, which is why the
  // strip below tests against undefined and not for truthiness.
  const fastSeconds = progress === completed ? getFastSeconds(transactionDetails) : undefined;
  const waitingKey = getWaitingKey(age);
  // Used only in the title of the failed step, to name the way the payment took.
  const method = isUpiAccount(accountNumber) ? texts.upi : texts.imps;

  // The initiated step is there in every case. A completed withdrawal adds two more steps, both
  // with the time of the last update, and its two solid lines are drawn as first and second allow.
  // The failed and waiting steps end in a dashed line that takes no drawn flag.
  return (
    <FactsCard heading={texts.heading}>
      {isLate && !isDrawing && expectedDateForWithdrawal ? (
        <Strip
          colors={WITHDRAWAL_IN_PROGRESS}
          icon={walletImages.timerWhite}
          text={texts.expectedBy + expectedDateForWithdrawal}
          isDark
        />
      ) : null}
      {fastSeconds !== undefined && !isDrawing ? (
        <Strip
          colors={LIGHTENING_FAST_WITHDRAWAL}
          icon={walletImages.thumbsUpWhiteIcon}
          text={`${texts.fast.trim()} ${UNICODE_SYMBOLS.interpunct} ${formatText(texts.depositedIn, fastSeconds)}`}
        />
      ) : null}
      <StatusStep
        icon={tick}
        title={texts.initiated}
        at={createdAt}
        connector="solid"
        drawn={first}
      />
      {progress === completed ? (
        <>
          <StatusStep
            icon={tick}
            title={texts.processed}
            at={updatedAt}
            connector="solid"
            drawn={second}
          />
          <StatusStep icon={tick} title={texts.deposited} at={updatedAt} />
        </>
      ) : progress === failed ? (
        <StatusStep
          icon={<Mark source={walletImages.crossRedBg} />}
          title={formatText(texts.failedVia, method)}
          details={texts.failedDetails}
          at={updatedAt}
          connector="dashed"
          isFailed
        />
      ) : (
        <StatusStep
          icon={progress === inProgress ? <Spinning>{spinner}</Spinning> : spinner}
          title={texts.processing}
          details={waitingKey && texts[waitingKey]}
          at={updatedAt}
          connector="dashed"
        />
      )}
    </FactsCard>
  );
}

interface StripProps {
  colors: readonly string[];
  icon: ImageSourcePropType;
  text: string;
  /**
   * For pale gradients: icon and text take the dark colour in place of white.
   */
  isDark?: boolean;
}

/**
 * The dark styles stand last in their arrays because later entries win in React Native; a false
 * entry is ignored.
 */
const Strip = ({ colors, icon, text, isDark = false }: StripProps) => (
  <Gradient colors={colors} style={styles.strip}>
    <Image source={icon} style={[styles.stripIcon, isDark && styles.darkIcon]} />
    <Text style={[styles.stripText, isDark && styles.darkText]}>{text}</Text>
  </Gradient>
);

/**
 * Gives the step icons one common size, whatever the size of their source image.
 */
const Mark = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} style={styles.mark} />
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    marginBottom: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_8,
    borderRadius: SIZES.s_8,
  },
  stripIcon: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  stripText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_12 },
  darkIcon: { tintColor: COLORS.primary3 },
  darkText: { color: COLORS.primary3 },
  mark: { width: SIZES.s_24, height: SIZES.s_24, resizeMode: 'contain' },
});

/**
 * Both elements are made once, while the module loads, so they must stay below Mark, which is a
 * const and cannot be used before its line. The card above may name them because it reads them
 * only when it renders.
 */
const tick = <Mark source={appImages.whiteTickGreenBg} />;
const spinner = <Mark source={walletImages.inProgressSpinner} />;
