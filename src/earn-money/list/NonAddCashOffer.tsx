/*
 * Draws a panel that sends the player to the packs or to the hall of fame, or nothing when neither
 * applies. Opening the tab calls refreshBanners, and the panel reads the promotions from the lobby
 * banner slice, keeping just the locked kind. Locked offers bring a heading, their banners and a
 * button, with the hall of fame between heading and banners; without them its banner stands alone.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { LOBBY_PROMO_TYPE } from '@/constants/banners';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { HOF_SUPPORT_SCREEN_BANNER } from '@/constants/webAddresses';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { refreshBanners } from '@/lobby/refreshBanners';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppSelector } from '@/store';
import { getIsHallOfFameOffered } from '@/store/selectors';
import { ButtonPrimary } from '@/ui/Button';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { COLORS, NON_ADD_CASH_OFFER_WIDGET_BG, SIZES } from '@/ui/theme';
import { OfferBanner } from './OfferBanner';

const textKeys = {
  offer: 'NonAddCashOffer.Text.OfferText',
  addCash: 'NonAddCashOffer.Text.ButtonText',
  earnMoney: 'HOF.Text.EarnMoney',
} as const;

const { EarnMoneyPageAddCashWidgetClicked, wowHallOfFameEarnMoneyBannerClicked } =
  ANALYTIC_EVENTS.MixPanel;

/** What adding cash unlocks, and the way to the event's hall of fame. */
export function NonAddCashOffer() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  // Runs on mounting and whenever the tab turns open or closed, but acts only on open; nothing is
  // awaited, as the selector below follows the store.
  useEffect(() => {
    if (isOpen) void refreshBanners();
  }, [isOpen]);
  // Asked once per mount, so a later change in the store neither adds nor removes the banner while
  // the panel stays mounted.
  const [hasHallOfFame] = useState(() => getIsHallOfFameOffered());
  const promotions = useAppSelector((state) => state.lobbyBannersReducer.lobbyBannersData);
  const locked = (promotions?.data?.lobby ?? []).filter(
    ({ type }) => type === LOBBY_PROMO_TYPE.NON_ADD_CASH_WOW,
  );
  // Stands below all the hooks, because React needs the same hooks in the same order on every
  // render.
  if (locked.length === 0 && !hasHallOfFame) return null;

  // Shared by the locked banners and the button, which are drawn only with at least one locked
  // offer, so the flag is false: the hall of fame is never alone here.
  const openPacks = () => {
    openScreen(ROUTES.Packs);
    tellMixPanel(EarnMoneyPageAddCashWidgetClicked, { onlyHofBannerVisible: false });
  };
  const openHallOfFame = () => {
    openScreen(ROUTES.HOF, { source: texts.earnMoney });
    tellMixPanel(wowHallOfFameEarnMoneyBannerClicked);
  };
  const hallOfFame = hasHallOfFame ? (
    <OfferBanner
      picture={HOF_SUPPORT_SCREEN_BANNER}
      label="Hall of fame"
      onPress={openHallOfFame}
      style={styles.hallOfFame}
    />
  ) : null;
  return (
    <Gradient colors={NON_ADD_CASH_OFFER_WIDGET_BG} style={styles.panel}>
      {locked.length === 0 ? (
        hallOfFame
      ) : (
        <>
          <View style={styles.heading}>
            <Image source={questImages.lock} style={styles.lock} />
            <Text weight="bold" accessibilityRole="header" style={styles.title}>
              {texts.offer}
            </Text>
          </View>
          {hallOfFame}
          {locked.map(({ id, title, bannerImageUrl }) => (
            <OfferBanner
              key={id}
              picture={bannerImageUrl}
              label={title}
              onPress={openPacks}
              style={styles.banner}
            />
          ))}
          <ButtonPrimary title={texts.addCash} size="xlg" onPress={openPacks} />
        </>
      )}
    </Gradient>
  );
}

/**
 * Banners take the full width, so the ratio gives the height: at 410 wide a ratio of 4.1 makes
 * 100, and at 400 wide 25 / 6 makes 96.
 */
const styles = StyleSheet.create({
  panel: { gap: SIZES.s_12, padding: SIZES.s_12, borderRadius: SIZES.s_12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_8 },
  lock: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  title: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_12, textTransform: 'uppercase' },
  hallOfFame: { aspectRatio: 4.1 },
  banner: { aspectRatio: 25 / 6 },
});
