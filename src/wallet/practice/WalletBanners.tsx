/*
 * Lists the banners that fit the player and turns a press into a change of lobby tab. The banners,
 * the number of cash deposits and the referral switch all come from the store; the only state of
 * its own is whether the refusal modal is open. A banner's `ctaLink` chooses the branch in
 * `press`, which reports and sets an inner tab where needed before it opens the lobby tab.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { OffersDeeplinkMap, PRACTICE_WALLET_BANNER_REDIRECTION } from '@/constants/deepLinks';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES, REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { setCurrentGamesTab, setCurrentReferralTab } from '@/lobby/lobbyActions';
import { useResourceController } from '@/locale';
import { PracticeRestrictionModal } from '@/overlays/PracticeRestrictionModal';
import { useAppDispatch, useAppSelector } from '@/store';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { WalletHeading } from '../WalletFrame';

const textKeys = {
  restricted: 'PracticeApp.Text.ReferralRestricted',
  referral: 'Global.Referral',
  tournaments: 'LobbyScreen.Tabs.Text.Tournament',
} as const;
const { Referral, Tournament, MyInvitesInReferral } = PRACTICE_WALLET_BANNER_REDIRECTION;
const { ReferralBanner, TourneyBanner } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

const report = (event: string, toScreen: string) =>
  tellCleverTap(event, {
    userId: UserInfo.getInstance().getUserId(),
    toScreen,
  });

/** Pictures that tell how to earn more; each suits players who have added cash, or the others. */
export function WalletBanners({ title }: { title: string }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openLobbyTab = useOpenLobbyTab();
  const banners = useAppSelector((state) => state.bannerReducer.bannerData);
  // Selects the comparison and not the count, so a second or third deposit causes no new render
  // here; only the first one swaps the set of banners.
  const hasAddedCash = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount > 0,
  );
  const isReferralOff = useAppSelector(
    (state) => state.appConfigReducer.appConfig.practiceAppDisableReferral,
  );
  const [isRefusing, setIsRefusing] = useState(false);
  // Null and an empty list both leave out the heading as well. This return has to stay below the
  // hooks, since React needs the same hooks in the same order at each render.
  if (!banners?.length) return null;

  // A link that matches none of the three does nothing.
  const press = (link: number) => {
    if (link === Referral) {
      report(ReferralBanner, 'REFERRAL');
      // The press is reported either way; with referral switched off, the modal explains the
      // refusal and the player stays in the wallet.
      if (isReferralOff) setIsRefusing(true);
      else openLobbyTab(LOBBY_TAB_INDEXES.referral);
    } else if (link === Tournament) {
      report(TourneyBanner, 'Tournaments');
      // The inner tab is set first, so that the games tab finds tournaments already chosen when it
      // opens.
      void dispatch(setCurrentGamesTab(GAMES_TAB_INDEXES.tournament));
      openLobbyTab(LOBBY_TAB_INDEXES.games);
    } else if (link === MyInvitesInReferral) {
      void dispatch(setCurrentReferralTab(REFERRAL_TAB_INDEXES.myInvites));
      openLobbyTab(LOBBY_TAB_INDEXES.referral);
    }
  };
  // A banner without a picture is dropped. `!!` turns a missing `addCash` into false, so such a
  // banner goes to players who have never added cash. The picture's address is the key, which
  // therefore has to be unique among the banners shown. A link that is no key of
  // `OffersDeeplinkMap` leaves its picture visible but not pressable.
  return (
    <>
      <WalletHeading text={title} />
      {banners
        .filter(({ bannerImageUrl, addCash }) => bannerImageUrl && !!addCash === hasAddedCash)
        .map(({ bannerImageUrl, ctaLink }) => (
          <TouchableView
            key={bannerImageUrl}
            accessibilityLabel={Number(ctaLink) === Tournament ? texts.tournaments : texts.referral}
            accessibilityRole="button"
            disabled={!Object.hasOwn(OffersDeeplinkMap, ctaLink)}
            onPress={() => press(Number(ctaLink))}
          >
            <Image source={{ uri: bannerImageUrl }} style={styles.banner} />
          </TouchableView>
        ))}
      <PracticeRestrictionModal
        header={texts.restricted}
        isVisible={isRefusing}
        handleClose={() => setIsRefusing(false)}
      />
    </>
  );
}

/**
 * The height follows from the width: a banner 410 wide is 100 high, whatever the size of the
 * picture.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 4.1, borderRadius: SIZES.s_8 },
});
