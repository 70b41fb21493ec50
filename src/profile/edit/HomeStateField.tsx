import { Image, StyleSheet, View } from 'react-native';
import { tellPanIsChecked } from '@/address/promptActions';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ADDRESS_VERIFICATION_PAGE_SOURCE } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { KYC_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { nothingVerified } from '@/kyc/kycRecords';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ChoiceField } from '@/ui/Field';
import { appImages, withdrawalIcons } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getKycStatusForMixpanelEvents, isInProcess } from '@/utils/kycStatusHelpers';

const textKeys = {
  state: 'EditProfile.Text.State',
  verified: 'EditProfile.Text.AddressVerificationStatus.Verified',
  inProgress: 'EditProfile.Text.AddressVerificationStatus.InProgress',
  rejected: 'EditProfile.Text.AddressVerificationStatus.Rejected',
} as const;

const inProgress = { icon: appImages.inProgress, text: 'inProgress' } as const;

const marks = {
  [KYC_STATUS.inProcess]: inProgress,
  [KYC_STATUS.inSecondProcess]: inProgress,
  [KYC_STATUS.verified]: { icon: appImages.whiteTickGreenBg, text: 'verified' },
  [KYC_STATUS.rejected]: { icon: appImages.infoRedBg, text: 'rejected' },
} as const;

/** The state in which the player lives, as far as it is proven. */
export function HomeStateField() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const kyc = useAppSelector((state) => state.userKYCReducer.getUserKYCResult);
  const { panStatus, addressData } = kyc;
  const mark = lookUp(marks, addressData?.status);
  const isNothingSent =
    kyc !== nothingVerified && (!addressData || addressData.status === KYC_STATUS.pending);

  const press = () => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.ProfilePageCTAClicked, getKycStatusForMixpanelEvents());
    if (isInProcess(panStatus) && addressData?.status !== KYC_STATUS.verified) {
      tellPanIsChecked();
    } else if (isNothingSent) {
      openScreen(ROUTES.GeoStateSelection);
    } else {
      openScreen(ROUTES.AddressVerificationStatus, {
        source: ADDRESS_VERIFICATION_PAGE_SOURCE.profile,
      });
    }
  };
  return (
    <View style={styles.field}>
      <ChoiceField
        label={texts.state}
        value={addressData?.geoState ?? ''}
        placeholder={texts.state}
        icon={<Image source={withdrawalIcons.rightArrowRoundWhite} style={styles.arrow} />}
        onPress={press}
      />
      {mark ? (
        <View style={styles.mark}>
          <Image source={mark.icon} style={styles.markIcon} />
          <Text style={styles.markText}>{texts[mark.text]}</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: SIZES.s_6 },
  arrow: { width: SIZES.s_18, height: SIZES.s_18 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  markIcon: { width: SIZES.s_14, height: SIZES.s_14 },
  markText: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
