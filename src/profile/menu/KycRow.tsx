import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { dateFormats } from '@/constants/dates';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { KYC_STATUS, KYC_UI_STATUS } from '@/constants/serverCodes';
import { nothingVerified, type UserKycStatus } from '@/kyc/kycRecords';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { appImages, KycImages } from '@/ui/images/appImages';
import { MenuRow } from '@/ui/MenuRow';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getKYCUIStatus, isKycVerified } from '@/utils/kycStatusHelpers';
import { modifyToFormat } from '@/utils/time';

const textKeys = {
  kyc: 'MyProfile.Label.KYC',
  verifiedOn: 'MyProfile.Text.KYCVerified',
  invitation: 'MyProfile.Text.KYCNewDetails',
} as const;

/** The day on which the way to be paid was verified. */
function dateOf({ bankStatus, bankUpdatedAt, upiUpdatedAt }: UserKycStatus): string {
  const day = bankStatus === KYC_STATUS.verified ? bankUpdatedAt : upiUpdatedAt;
  return day ? modifyToFormat(day, dateFormats.DDMMMYYYY) : '';
}

/** Where the player stands in proving who they are, and the way to go on. */
export function KycRow() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const hasNewScreens = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.enableKYCNewUI,
  );
  const kyc = useAppSelector((state) => state.userKYCReducer.getUserKYCResult);
  const status = getKYCUIStatus(kyc.panStatus, kyc.bankStatus, kyc.upiStatus);
  const isVerified = hasNewScreens ? status === KYC_UI_STATUS.verified : isKycVerified(kyc);
  const open = () => openScreen(ROUTES.KYC, { source: KYC_PAGE_SOURCE.supportTab });

  if (kyc === nothingVerified) return <MenuRow title={texts.kyc} onPress={open} />;
  if (isVerified) {
    const day = dateOf(kyc);
    const details = day && `${texts.verifiedOn.trim()} ${day}`;
    return <MenuRow title={texts.kyc} details={details} onPress={open} />;
  }
  if (hasNewScreens) return <KycStatusCard status={status} onPress={open} />;
  return <MenuRow title={texts.kyc} details={texts.invitation} isAlert onPress={open} />;
}

const invitation = {
  kind: '',
  title: 'KYC.Text.KYCNotStarted',
  details: 'KYC.Text.KYCVerifyPriorityService',
  button: 'Global.Text.Verify',
};
const inProcess = { ...invitation, kind: 'KYC.Text.KYCStatus' };
const failed = { ...inProcess, details: 'Global.Text.PleaseTryAgain' };
const days = 'KYC.Text.Takes24to48Hours';

const { panCard } = KycImages;
const { processingYellowBg: hourglass, referralAlert: alert } = appImages;

/** What the card shows, with the locale keys of its texts, by how far the verification has come. */
const cards = {
  [KYC_UI_STATUS.notStarted]: { icon: panCard, keys: invitation },
  [KYC_UI_STATUS.bankPending]: {
    icon: hourglass,
    keys: {
      ...inProcess,
      title: 'KYC.Text.BankPending',
      details: 'KYC.Text.PanVerificationComplete',
    },
  },
  [KYC_UI_STATUS.panInProgress]: {
    icon: hourglass,
    keys: { ...inProcess, title: 'KYC.Text.PanInProgress', details: days },
  },
  [KYC_UI_STATUS.bankInProgress]: {
    icon: hourglass,
    keys: { ...inProcess, title: 'KYC.Text.BankInProgress', details: days },
  },
  [KYC_UI_STATUS.verified]: { icon: panCard, keys: invitation },
  [KYC_UI_STATUS.panRejected]: { icon: alert, keys: { ...failed, title: 'KYC.Text.PanFailed' } },
  [KYC_UI_STATUS.bankRejected]: { icon: alert, keys: { ...failed, title: 'KYC.Text.BankFailed' } },
} as const;

interface KycStatusCardProps {
  status: keyof typeof cards;
  onPress: () => void;
}

function KycStatusCard({ status, onPress }: KycStatusCardProps) {
  const { icon, keys } = cards[status];
  const texts = useResourceController(keys);
  return (
    <TouchableView accessibilityRole="button" onPress={onPress} style={styles.card}>
      {keys.kind ? <Text style={styles.details}>{texts.kind}</Text> : null}
      <View style={styles.line}>
        <Image source={icon} style={styles.icon} resizeMode="contain" />
        <View style={styles.texts}>
          <Text weight="bold" style={styles.title}>
            {texts.title}
          </Text>
          <Text style={styles.details}>{texts.details}</Text>
        </View>
      </View>
      <View style={styles.line}>
        <ButtonPrimary
          title={texts.button}
          size="xxlg"
          fullWidth
          textStyle={styles.buttonText}
          onPress={onPress}
        />
      </View>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SIZES.s_8,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_10 },
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
  texts: { flex: 1, gap: SIZES.s_2 },
  title: { color: COLORS.support3, fontSize: SIZES.s_14 },
  details: { color: COLORS.blackAccent2, fontSize: SIZES.s_12 },
  buttonText: { textTransform: 'none' },
});
