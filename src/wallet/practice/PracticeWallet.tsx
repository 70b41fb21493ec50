/*
 * Shows the three balances of the practice app and, below them, banners about earning more. On
 * mount it asks for the user summary and the banner file; the balances then arrive through
 * `useBalances`, and the banners are read by `WalletBanners` itself. The third balance is not
 * shown as the server gives it: `duverAreduOf` may add or substitute a welcome amount, depending
 * on whether cash was ever added and on a remote flag.
 */
import { useEffect, useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { RewardType } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { UserInfo } from '@/core/identity/UserInfo';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { GamePlayImages } from '@/ui/images/gameImages';
import { walletImages } from '@/ui/images/walletImages';
import { noop } from '@/utils/callbacks';
import { roundFee } from '@/utils/money';
import { useBalances } from '../home/useBalances';
import { getPracticeWalletBanners } from '../practiceStaticContentApi';
import { useRewardsLink } from '../useRewardsLink';
import { WalletFrame } from '../WalletFrame';
import { WalletItem } from '../WalletItem';
import { duverAreduOf } from './duverAredu';
import { WalletBanners } from './WalletBanners';

const textKeys = {
  practiceChips: 'WalletScreen.Text.PracticeChips',
  tickets: 'WalletScreen.Text.Tickets',
  viewTickets: 'WalletScreen.BtnText.ViewTickets',
  duverAredu: 'WalletScreen.Text.DuverAredu',
  duverAreduInfo: 'WalletScreen.Text.DuverAreduInfo',
  howToEarn: 'WalletScreen.Banner.heading.EarnDuverAredu',
} as const;

/**
 * Kept outside the component so that the hook gets the same array at every render.
 */
const linkedRewards = [RewardType.TICKETS];

/** What a player of the practice app owns. There is no money in it. */
export function PracticeWallet() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const texts = useResourceController(textKeys);
  const { practiceChips, tickets, toPlay } = useBalances();
  // Needed next to the balances because `useBalances` does not give it. It decides whether the
  // welcome amount is added.
  const addCashCount = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount,
  );
  // Read once, when the component mounts. A flag that changes later does not switch the amount
  // under the player's eyes; the next mount picks it up.
  const [isDefaultShown] = useState(() =>
    readRemoteBoolean('practice_wallet_show_default_when_zero'),
  );
  useRewardsLink(linkedRewards);
  // The two requests are independent, so balances do not wait for banners. `dispatch` keeps its
  // identity, which makes this run once per mount.
  useEffect(() => {
    void dispatch(getUserSummary());
    // Without banners the wallet has its balances all the same.
    dispatch(getPracticeWalletBanners()).catch(noop);
  }, [dispatch]);

  // Opens the rewards history with tickets as its type, after the press has been reported.
  const viewTickets = () => {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.walletScreen, {
      userId: UserInfo.getInstance().getUserId(),
      toScreen: 'View Tickets',
    });
    openScreen(ROUTES.RewardsHistory, { rewardsType: RewardType.TICKETS });
  };
  // Stays undefined until the summary has come, or the welcome amount would be worked out from the
  // defaults of an unknown user. Afterwards, a balance of 50 with no cash ever added gives 70, and
  // with cash added it stays 50. A balance of 0 with the flag on gives 20, whatever the count.
  const duverAredu =
    toPlay === undefined ? undefined : duverAreduOf(toPlay, addCashCount, isDefaultShown);
  return (
    <WalletFrame>
      <WalletItem
        iconName="green-gem-icon"
        labelText={texts.practiceChips}
        amount={roundFee(practiceChips)}
      />
      <WalletItem
        iconName="tickets"
        pngIcon
        pngSrc={appImages.tournamentTicketIconWithShine}
        labelText={texts.tickets}
        amount={roundFee(tickets)}
        btnText={texts.viewTickets}
        buttonGradient
        btnHandler={viewTickets}
      />
      <WalletItem
        iconName="duverAredu"
        pngIcon
        pngSrc={GamePlayImages.DezuvOved}
        labelText={texts.duverAredu}
        amount={roundFee(duverAredu)}
        itemContent={[
          {
            icon: { iconName: 'wallet', pngIcon: true, pngSrc: walletImages.duverareduWallet },
            labelText: texts.duverAreduInfo,
          },
        ]}
      />
      <WalletBanners title={texts.howToEarn} />
    </WalletFrame>
  );
}
