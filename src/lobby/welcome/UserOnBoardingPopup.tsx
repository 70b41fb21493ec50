/*
 * Shows a bottom sheet that first offers the free cash games and, after the claim, lets the player
 * choose one. The outer component decides whether there is a promotion at all; the inner one waits
 * for its turn, remembers the claim and swaps the offer for the choice. The promotions in the
 * store keep the sheet alive: closing it, or a loader starting while it is shown, resets them, and
 * without a promotion the inner component goes away together with its claim.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LOBBY_POPUP_TYPES } from '@/constants/tooltips';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { useTurn } from '@/overlays/useTurn';
import { USER_GIFT_TYPE } from '@/rewards/rewardsApi';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { resetVqPromotions } from '../promotionsApi';
import type { OnboardingPopup } from '../promotionsRecords';
import { FreeGames } from './FreeGames';
import { useGamesFreeNow } from './useGamesFreeNow';

/**
 * Both steps look up this one table, and each shows only its own part of it.
 */
const textKeys = {
  welcome: 'LobbyScreen.UserOnBoardingPopup.MainHeader',
  smallGift: 'LobbyScreen.UserOnBoardingPopup.SubHeader',
  offer: 'LobbyScreen.UserOnBoardingPopup.Footer',
  online: 'LobbyScreen.UserOnBoardingPopup.SubFooter',
  winCash: 'LobbyScreen.UserOnBoardingPopup.WinRealCash',
  play: 'LobbyScreen.UserOnBoardingPopup.ClaimedHeader',
  noDeposit: 'LobbyScreen.UserOnBoardingPopup.ClaimedSubHeader',
} as const;

/** Welcomes a new player with the cash games that are free for them. */
export function UserOnBoardingPopup({ data }: { data: readonly OnboardingPopup[] }) {
  // Read once, when the component mounts: a remote value that changes later neither opens nor
  // removes a popup in the middle of a session.
  const [isEnabled] = useState(() => readRemoteBoolean('is_user_onboarding_popup_enabled'));
  const promotion = data.find(({ promoType }) => promoType === LOBBY_POPUP_TYPES.userOnboarding);
  // The picker is mounted only with a promotion, so its hooks need no case for a missing one, and
  // its turn is not asked for in vain.
  return isEnabled && promotion ? <Picker promotion={promotion} /> : null;
}

function Picker({ promotion }: { promotion: OnboardingPopup }) {
  const dispatch = useAppDispatch();
  const { lists, online } = useGamesFreeNow();
  const [hasClaimed, setHasClaimed] = useState(false);
  // The claim is a local flag and nothing is sent for it. After a new mount the offer is back,
  // unless the promotion itself says it was claimed before, in which case the sheet opens on the
  // choice.
  const isClaimed = hasClaimed || promotion.preClaimed;
  // The gift comes first, if there is one.
  const isGiftAwaited = useAppSelector(
    (state) => state.userGiftReducer[USER_GIFT_TYPE.registration].userGiftLoading,
  );
  // Asks for the turn only with at least one list, since the claim would otherwise lead to an
  // empty choice, and not while the gift request is still running.
  const isShown = useTurn(LOBBY_POPUP_TYPES.userOnboarding, lists.length > 0 && !isGiftAwaited);
  const close = () => void dispatch(resetVqPromotions());

  // The player has chosen a game, or something else that takes the screen.
  const isLoading = useAppSelector((state) => state.loadingReducer.isLoading);
  // Both conditions matter. A loader that came and went before the sheet had its turn must not
  // cost the player the promotion, while one that runs during the turn ends it.
  useEffect(() => {
    if (isShown && isLoading) void dispatch(resetVqPromotions());
  }, [isShown, isLoading, dispatch]);

  // Pressing it changes the sheet in one render: the flag swaps the offer for the choice, and the
  // button itself is no longer passed on.
  const claimButton = () => (
    <View style={styles.button}>
      <ButtonPrimary title="Claim" size="xxxlg" fullWidth onPress={() => setHasClaimed(true)} />
    </View>
  );
  return (
    <BottomSheetScrollable
      isVisible={isShown}
      handleClose={close}
      headerContainer={() => (
        <View style={styles.close}>
          <CloseButton onPress={close} />
        </View>
      )}
      actions={isClaimed ? undefined : claimButton}
      footerContainerStyle={styles.sheetFooter}
    >
      {isClaimed ? (
        <Choice lists={lists} />
      ) : (
        <Offer picture={promotion.imageCdnPath} online={online} />
      )}
    </BottomSheetScrollable>
  );
}

/**
 * The count is printed in front of its text, so 7 reads as "7 players playing free cash game right
 * now".
 */
function Offer({ picture, online }: { picture: string; online: number }) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.content}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.welcome}
      </Text>
      <Text style={styles.line}>{texts.smallGift}</Text>
      <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
      <Text weight="bold" style={styles.offer}>
        {texts.offer}
      </Text>
      <Text style={styles.line}>
        {online} {texts.online}
      </Text>
    </View>
  );
}

/**
 * Takes its props from the list component it wraps, so the two cannot disagree about the shape of
 * the lists.
 */
function Choice({ lists }: ComponentProps<typeof FreeGames>) {
  const texts = useResourceController(textKeys);
  return (
    <>
      <PictureBackground source={appImages.confetti} style={styles.content}>
        <Text weight="bold-italic" style={styles.winCash}>
          {texts.winCash}
        </Text>
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.play}
        </Text>
      </PictureBackground>
      <FreeGames lists={lists} />
      <Text style={[styles.line, styles.footer]}>{texts.noDeposit}</Text>
    </>
  );
}

/**
 * The picture needs a fixed width and height: React Native doesn't size an image from a remote
 * address by itself.
 */
const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', paddingHorizontal: SIZES.s_16 },
  content: { alignItems: 'center', gap: SIZES.s_12, paddingBottom: SIZES.s_28 },
  heading: { color: COLORS.white, fontSize: SIZES.s_22, textAlign: 'center' },
  line: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_13, textAlign: 'center' },
  picture: { width: SIZES.s_180, height: SIZES.s_180 },
  offer: { color: COLORS.secondary1, fontSize: SIZES.s_16, textAlign: 'center' },
  winCash: { color: COLORS.secondary1, fontSize: SIZES.s_18 },
  footer: { paddingVertical: SIZES.s_16 },
  sheetFooter: { paddingBottom: SIZES.s_12 },
  button: { width: '100%', flexDirection: 'row' },
});
