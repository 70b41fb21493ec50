/*
 * Draws the round button that lies over the tab bar and opens the earn-money tab. The store tells
 * it whether that tab is open and whether the event is live; a press goes through `useTabChange`,
 * so it is reported like a choice made in the bar. Outside the event the button is a gift icon on
 * a gradient disc with an animation around it. That animation comes from the `earnMoney` slot, and
 * for rewards the component also writes back the slot's play status.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LOTTIE_FEATURE_TYPE } from '@/constants/banners';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { WOW_STATES } from '@/constants/wow';
import { Apart } from '@/overlays/Apart';
import { Animation } from '@/platform/animation';
import { Gradient } from '@/platform/gradient';
import { useAppDispatch, useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { TouchableView } from '@/ui/TouchableView';
import { BUTTON_GRADIENT, COLORS, SIZES } from '@/ui/theme';
import { setLottiePlayStatus } from '../animations/lottieApi';
import { useSlotAnimation } from '../animations/useSlotAnimation';
import { EarnMoneyIcon } from './tabIcons';
import { useTabChange } from './useTabChange';

const { earnMoney } = LOBBY_TAB_INDEXES;

/** The golden button over the middle of the tab bar; during the event it shows the event's sign. */
export function EarnMoneyButton() {
  const changeTab = useTabChange();
  const isSelected = useAppSelector((state) => state.lobbyReducer.currentLobbyTab === earnMoney);
  // Until the event state has been loaded the comparison is with undefined, so the ordinary gift
  // button shows first.
  const isWowLive = useAppSelector(
    (state) => state.wowStateReducer.wowState?.wowState === WOW_STATES.live,
  );
  // A press while the tab is open does nothing, which keeps the same choice from being dispatched
  // and reported twice.
  const press = () => {
    if (!isSelected) changeTab(earnMoney);
  };
  // The outer view spans the whole width only to centre the button. With `box-none` it takes no
  // touches itself, so the tabs to the left and right of the button can still be pressed.
  return (
    // Screen readers have the tab below it.
    <View aria-hidden pointerEvents="box-none" style={styles.place}>
      <TouchableView
        focusable={false}
        activeOpacity={0.8}
        onPress={press}
        style={styles.button}
        testID="earn-money"
      >
        {isWowLive ? (
          <Image source={appImages.wowSmIcon} style={styles.event} />
        ) : (
          <>
            <Apart>
              <Sparkle />
            </Apart>
            <Gradient colors={BUTTON_GRADIENT} style={[styles.disc, isSelected && styles.selected]}>
              <EarnMoneyIcon width={SIZES.s_26} />
            </Gradient>
          </>
        )}
      </TouchableView>
    </View>
  );
}

/** An animation around the button, at rest on its last picture once it has played. */
function Sparkle() {
  const dispatch = useAppDispatch();
  // The slot name is the same key that the effect below writes to in the play status.
  const { animation, feature, mayPlay, isEligible, onFinish } = useSlotAnimation('earnMoney');
  const hasRewards = useAppSelector(
    (state) => state.appHighlightFlagsReducer.highlightFlags.highlightEarnMoneyOnActiveSurprises,
  );
  const isForRewards = feature?.type === LOTTIE_FEATURE_TYPE.REWARDS;
  // Only an animation of the rewards type touches the play status: with the highlight flag on it
  // writes false, with the flag off or missing it writes true. Other types leave the status alone.
  useEffect(() => {
    if (isForRewards) void dispatch(setLottiePlayStatus({ earnMoney: !hasRewards }));
  }, [isForRewards, hasRewards, dispatch]);
  // An animation that may play but isn't eligible is hidden. One that may not play is drawn even
  // when not eligible: `autoPlay` is then false and `progress` 1 holds it on its last frame.
  if (!animation || (!isEligible && mayPlay)) return null;
  return (
    <Animation
      source={animation}
      autoPlay={mayPlay}
      progress={1}
      onFinish={onFinish}
      style={styles.sparkle}
    />
  );
}

/**
 * The disc is s_52 wide with a radius of s_26, half of that, which makes it a circle. The sparkle
 * is positioned absolutely so that its greater height doesn't push the disc aside, and `selected`
 * comes after `disc` in the style list so that its border colour wins.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: SIZES.s_20, alignItems: 'center' },
  button: { width: SIZES.s_60, height: SIZES.s_60, alignItems: 'center', justifyContent: 'center' },
  event: { width: SIZES.s_60, height: SIZES.s_60 },
  sparkle: { position: 'absolute', width: SIZES.s_60, height: SIZES.s_80 },
  disc: {
    width: SIZES.s_52,
    height: SIZES.s_52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_26,
    borderWidth: SIZES.s_3,
    borderColor: COLORS.white,
    boxShadow: '0 3px 8px rgba(34, 0, 39, 0.32)',
  },
  selected: { borderColor: COLORS.primary1 },
});
