/*
 * Tells a player how securing their card went, and offers another try if it failed. A toast
 * follows after a delay, a report goes out once loading is over, and the visible card with its
 * retry button appears only when the card was not tokenised. The toast and the report are set up
 * before that choice, so they also work when nothing is drawn.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ToastMessage } from '@/core/toast';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { depositImages } from '@/ui/images/depositImages';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useLater } from '@/utils/useLater';
import { resetHyperSdkProcessResult, resetOrder, resetTransaction } from '../depositApi';
import { reportTokenization, walletBalanceOf } from '../reportTokenization';
import { useSecuringReward } from '../tokenization/useSecuringReward';
import type { PaidDeposit } from './paidDeposit';

const textKeys = {
  retry: 'AddCash.RetryTokenization.Message',
  button: 'Global.Button.RetryNow',
  failed: 'AddCash.TokenizationFailed.Message',
  alreadyPaid: 'AddCash.RewardAlreadyAllocated.Message',
} as const;

interface SecuredCardProps {
  deposit: PaidDeposit;
  isLoading: boolean;
}

/** How it went with a card whose number was to be replaced by a token. */
export function SecuredCard({ deposit, isLoading }: SecuredCardProps) {
  const texts = useResourceController(textKeys);
  const { named } = useSecuringReward();
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const later = useLater();
  // A missing flag counts as false, so a deposit that does not say it was tokenised is treated as
  // failed.
  const { isTokenised = false, rewardAlreadyAllocated = false } = deposit;

  // An effect event reads the texts and flags as they are when the delay ends, not as they were at
  // mounting. An already allocated reward takes precedence over both outcomes; plain success gives
  // an empty message and thus no toast.
  const tell = useEffectEvent(() => {
    const message = rewardAlreadyAllocated
      ? texts.alreadyPaid
      : isTokenised
        ? ''
        : named(texts.failed);
    if (message) ToastMessage({ message, duration: TOAST_DURATIONS.LONG });
  });
  // The result of later is returned to React as the cleanup of this effect. The effect depends on
  // later alone, so changed texts or flags do not start the delay again.
  useEffect(() => later(() => tell(), TOAST_DURATIONS.LONG), [later]);
  useReport(deposit, isLoading);

  const retry = () => {
    // The order, the transaction and the SDK result of the last payment are reset before the
    // screen opens, so that the new attempt does not start from them.
    void dispatch(resetOrder());
    void dispatch(resetTransaction());
    void dispatch(resetHyperSdkProcessResult());
    openScreen(ROUTES.Tokenization);
  };
  // Has to follow the hooks above, which must run in both outcomes.
  if (isTokenised) return null;
  return (
    <StyledCard style={styles.card}>
      <Image source={depositImages.cardTokenization} style={styles.picture} resizeMode="contain" />
      <Text style={styles.text}>{named(texts.retry)}</Text>
      <View style={styles.action}>
        <ButtonPrimary title={texts.button} size="xxlg" fullWidth onPress={retry} />
      </View>
    </StyledCard>
  );
}

/**
 * Sends the report when loading ends, and once more whenever the wallet balance changes after
 * that. The flags are read through an effect event, so a change in them alone sends nothing.
 */
function useReport({ isTokenised, tokenizationBonusAmount }: PaidDeposit, isLoading: boolean) {
  const balance = useAppSelector((state) => walletBalanceOf(state.userSummaryReducer.userSummary));
  const report = useEffectEvent((walletBalance: string) =>
    reportTokenization('TKNSuccessScreenLoad', {
      walletBalance,
      cardTokenizationStatus: !!isTokenised,
      tokenizationBonusAllocated: !!tokenizationBonusAmount,
    }),
  );
  useEffect(() => {
    if (!isLoading) report(balance);
  }, [isLoading, balance]);
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SIZES.s_12, padding: SIZES.s_16 },
  picture: { width: SIZES.s_110, height: SIZES.s_70 },
  text: {
    color: COLORS.support3,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  action: { alignSelf: 'stretch', flexDirection: 'row' },
});
