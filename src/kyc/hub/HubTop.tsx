/*
 * Shows the head of the KYC hub: a PAN card picture with a status mark, a title and, in some
 * cases, a reward line. The combined KYC status picks both mark and title through lookup tables,
 * and the source of the visit supplies the title where the status has none. The reward depends on
 * the app configuration as well as on a verified status.
 */
import { Image, StyleSheet, View } from 'react-native';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { KYC_STATUS, KYC_UI_STATUS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { formatText, useResourceController } from '@/locale';
import { Animation } from '@/platform/animation';
import { useAppSelector } from '@/store';
import { KycImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { DocumentMark } from '../DocumentMark';
import { useKycLottie } from '../useKycLottie';

const textKeys = {
  panFailed: 'KYC.Text.PanFailedTitleText',
  panInProgress: 'KYC.Text.PanInProgressTitleText',
  panVerified: 'KYC.Text.PanVerifiedTitleText',
  bankFailed: 'KYC.Text.BankFailedTitleText',
  complete: 'KYC.Text.KYCCompleteTitleText',
  withdrawal: 'KYC.Text.WithdrawalTitleText',
  addCash: 'KYC.Text.AddCashTitleText',
  gamePlay: 'KYC.Text.GamePlayTitleText',
  invitation: 'KYC.Text.DefaultTitleText',
  reward: 'KYC.Text.KYCCompleteRewardDisbursed',
} as const;

/**
 * These names serve as computed keys below, so the tables follow the server codes without
 * repeating their values.
 */
const {
  notStarted,
  bankPending,
  panInProgress,
  bankInProgress,
  verified,
  panRejected,
  bankRejected,
} = KYC_UI_STATUS;

/**
 * notStarted and bankInProgress have no title here on purpose of the lookup: they fall through to
 * the invitations.
 */
const titles = {
  [panRejected]: 'panFailed',
  [panInProgress]: 'panInProgress',
  [bankPending]: 'panVerified',
  [bankRejected]: 'bankFailed',
  [verified]: 'complete',
} as const;

/** While nothing is settled, the title says what KYC is good for. */
const invitations = {
  [KYC_PAGE_SOURCE.withdrawal]: 'withdrawal',
  [KYC_PAGE_SOURCE.addCash]: 'addCash',
  [KYC_PAGE_SOURCE.gamePlay]: 'gamePlay',
  [KYC_PAGE_SOURCE.gameTable]: 'gamePlay',
} as const;

/**
 * Unlike the titles, this table is read without a fallback, so each status needs an entry. Seven
 * statuses are reduced to the four marks a single document can carry.
 */
const marks = {
  [notStarted]: KYC_STATUS.pending,
  [bankPending]: KYC_STATUS.pending,
  [panInProgress]: KYC_STATUS.inProcess,
  [bankInProgress]: KYC_STATUS.inProcess,
  [verified]: KYC_STATUS.verified,
  [panRejected]: KYC_STATUS.rejected,
  [bankRejected]: KYC_STATUS.rejected,
};

/**
 * Used when the configuration gives no reward value, be it null or undefined. A configured 0 is
 * kept.
 */
const DEFAULT_REWARD = 50;

interface HubTopProps {
  status: (typeof KYC_UI_STATUS)[keyof typeof KYC_UI_STATUS];
  /**
   * Free text from the route; a value without an invitation gets the general title.
   */
  source?: string;
}

/** Says in a picture and a sentence where the player stands with KYC. */
export function HubTop({ status, source }: HubTopProps) {
  const texts = useResourceController(textKeys);
  const rings = useKycLottie()?.rings;
  // The empty object lets the destructuring work before the configuration holds any KYC details;
  // the reward line then stays hidden.
  const { enableKYCMandatory, meta } =
    useAppSelector((state) => state.appConfigReducer.appConfig.KycFeatureMetaInfo) ?? {};
  // The status goes before the source. With bankRejected and a visit from withdrawal the title is
  // bankFailed; with notStarted and the same source it is withdrawal; with notStarted and no
  // source it is invitation.
  const title = lookUp(titles, status) ?? lookUp(invitations, source) ?? 'invitation';
  return (
    <View style={styles.top}>
      <View style={styles.picture}>
        {rings ? <Animation source={rings} autoPlay loop style={styles.rings} /> : null}
        <Image source={KycImages.panCard} style={styles.card} resizeMode="contain" />
        <View style={styles.mark}>
          <DocumentMark status={marks[status]} />
        </View>
      </View>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {texts[title]}
      </Text>
      {enableKYCMandatory && status === verified ? (
        <Text style={styles.reward}>
          {formatText(texts.reward, Number(meta?.rewardValue ?? DEFAULT_REWARD))}
          {UNICODE_SYMBOLS.party}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The rings are twice the size of the picture box and positioned absolutely, so they take no room
 * in the layout. The negative offsets let the mark hang over the lower right corner of the card.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: SIZES.s_8, paddingTop: SIZES.s_20 },
  picture: {
    width: SIZES.s_120,
    height: SIZES.s_84,
    alignItems: 'center',
    justifyContent: 'center',
    // The rings reach out of it.
    marginBottom: SIZES.s_20,
  },
  card: { width: '100%', height: '100%' },
  rings: { position: 'absolute', width: '200%', height: '200%' },
  mark: { position: 'absolute', right: -SIZES.s_8, bottom: -SIZES.s_8 },
  title: { color: COLORS.white, fontSize: SIZES.s_18, lineHeight: SIZES.s_24, textAlign: 'center' },
  reward: { color: COLORS.secondary1, fontSize: SIZES.s_16 },
});
