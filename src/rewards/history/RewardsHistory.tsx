/*
 * Shows either the ticket history or the bonus history, as the route's rewardsType says, with the
 * remaining balance above the list. The balance comes from the user summary in the store, which is
 * fetched again when the screen mounts, so a stored figure shows first and is replaced when the
 * answer arrives. Opening the screen is also reported to analytics, by type. Balance is the banner
 * that both variants share; the lists beneath it take no props from here.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { RewardType } from '@/constants/rewards';
import type { ROUTES } from '@/constants/routes';
import { LG_HORIZONTAL_END, LG_HORIZONTAL_START } from '@/constants/visual';
import { getUserSummary } from '@/core/api/userApi';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES, TOTAL_REWARDS_GRADIENT_COLORS } from '@/ui/theme';
import { customAmountRoundOff } from '@/utils/money';
import { bonusLeftOf } from '@/wallet/balances';
import { AllBonus } from './AllBonus';
import { AllTickets } from './AllTickets';
import { reportBonusHistory, reportTicketHistory } from './historyReports';

const textKeys = {
  bonus: 'Rewards.BonusBalance',
  ruvaRozo: 'Rewards.RuvaRozoBalance',
  tickets: 'Rewards.TicketBalance',
} as const;

/** A player's bonuses or tickets, with what is left of them. */
export function RewardsHistory() {
  // The hooks all stand above the early return for tickets, because React needs them in the same
  // order on each render, even if rewardsType changes.
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isTestUser = useIsTestUser();
  // Either part may be missing from the summary: tickets then count as 0, and bonusLeftOf is
  // handed the bonus as it is.
  const { bonus, tickets } = useAppSelector((state) => state.userSummaryReducer.userSummary);
  const { rewardsType } = useScreenParameters<typeof ROUTES.RewardsHistory>();
  // The void makes the effect return undefined; React would take any other return value for a
  // cleanup function.
  useEffect(() => void dispatch(getUserSummary()), [dispatch]);
  // Depends on the type alone, so a refreshed summary doesn't report the same visit twice. The
  // report doesn't wait for the fetch started above; it reads what the store holds at that moment.
  useEffect(() => {
    if (rewardsType === RewardType.TICKETS) reportTicketHistory();
    if (rewardsType === RewardType.BONUS) reportBonusHistory();
  }, [rewardsType]);

  // Tickets are the special case: any other type, a missing one included, falls through to the
  // bonus view below, though only BONUS itself is reported.
  if (rewardsType === RewardType.TICKETS) {
    return (
      <FullScreenGradient>
        <Balance
          image={appImages.tournamentTicketIconWithShine}
          amount={tickets?.active ?? 0}
          label={texts.tickets}
        />
        <AllTickets />
      </FullScreenGradient>
    );
  }
  return (
    <FullScreenGradient>
      <Balance
        image={isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus}
        amount={customAmountRoundOff(bonusLeftOf({ bonus }))}
        label={isTestUser ? texts.ruvaRozo : texts.bonus}
      />
      <AllBonus />
    </FullScreenGradient>
  );
}

interface BalanceProps {
  /**
   * Bundled pictures are plain numbers on native platforms, while other image sources are objects.
   */
  image: number | object;
  /**
   * Tickets arrive as a plain count, bonus already rounded for display; Balance writes either one
   * unchanged.
   */
  amount: number | string;
  label: string;
}

/**
 * The gradient's start and end are swapped on purpose in the props, so its first colour lies at
 * the horizontal end.
 */
const Balance = ({ image, amount, label }: BalanceProps) => (
  <Gradient
    colors={TOTAL_REWARDS_GRADIENT_COLORS}
    start={LG_HORIZONTAL_END}
    end={LG_HORIZONTAL_START}
    style={styles.balance}
  >
    <Image source={image} resizeMode="contain" style={styles.image} />
    <View>
      <Text weight="semi-bold" style={styles.amount}>
        {amount}
      </Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  </Gradient>
);

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    margin: SIZES.s_16,
    marginBottom: 0,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
  },
  image: { width: SIZES.s_40, height: SIZES.s_40 },
  amount: { color: COLORS.white, fontSize: SIZES.s_24 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
