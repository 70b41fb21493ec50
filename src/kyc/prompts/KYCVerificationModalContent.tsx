import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { DEFAULT_REWARD_URL } from '@/constants/webAddresses';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { KycImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { setVerifyKYCModalVisibility } from '../promptActions';

const textKeys = { complete: 'Global.CompleteKYC' } as const;

interface KYCVerificationModalContentProps {
  headerText?: string;
  subHeaderText: string;
  message: string;
  /** Why KYC is asked for; the KYC screen gets it too. */
  source?: string;
  closeIcon?: () => ReactNode;
}

/** Says what KYC is good for and leads to it. */
export function KYCVerificationModalContent({
  headerText,
  subHeaderText,
  message,
  source,
  closeIcon,
}: KYCVerificationModalContentProps) {
  const texts = useResourceController(textKeys);
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const reward = useAppSelector(
    (state) => state.appConfigReducer.appConfig.KycFeatureMetaInfo?.meta?.rewardImgUrl,
  );
  const complete = () => {
    void dispatch(setVerifyKYCModalVisibility(false));
    analyticManager.MixPanelEvents.recordEventMixPanel(
      ANALYTIC_EVENTS.MixPanel.CompleteKYCCTAClickedOnVerifPopup,
      { source },
    );
    navigation.navigate(ROUTES.KYC, { source });
  };
  return (
    <View style={styles.content}>
      {closeIcon?.()}
      {headerText ? (
        <Text weight="bold" accessibilityRole="header" style={styles.header}>
          {headerText}
        </Text>
      ) : null}
      <Text style={styles.subHeader}>{subHeaderText}</Text>
      <Image
        source={{ uri: reward || DEFAULT_REWARD_URL }}
        style={styles.reward}
        resizeMode="contain"
      />
      <View style={styles.message}>
        <Image source={KycImages.SafeNSecure} style={styles.shield} resizeMode="contain" />
        <Text style={styles.messageText}>{message}</Text>
      </View>
      <View style={styles.action}>
        <ButtonPrimary title={texts.complete} size="xxxlg" fullWidth onPress={complete} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.s_12, paddingTop: SIZES.s_16 },
  header: { color: COLORS.white, fontSize: SIZES.s_20, textAlign: 'center' },
  subHeader: { color: COLORS.secondary1, fontSize: SIZES.s_16, textAlign: 'center' },
  reward: { width: SIZES.s_160, height: SIZES.s_110 },
  message: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  shield: { width: SIZES.s_32, height: SIZES.s_32 },
  messageText: {
    flex: 1,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  action: { alignSelf: 'stretch', flexDirection: 'row', marginTop: SIZES.s_8 },
});
