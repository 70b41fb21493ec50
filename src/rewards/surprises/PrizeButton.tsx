/*
 * Chooses the single action that fits the prize's present state and draws it as a filled or an
 * outlined button. `nextStep` does the choosing from the prize, the reveal flag and the parent's
 * callbacks; the component adds the text and the look. The order of its checks matters, as several
 * conditions can hold at once.
 */
import { StyleSheet, View } from 'react-native';
import { VARIABLE_REWARD_QUESTION_STATE, VARIABLE_REWARD_STATUS } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { ButtonGeneric, ButtonTransparent } from '@/ui/Button';
import { BUTTON_GRADIENT, COLORS, DISABLED_BUTTON_GRADIENT, SIZES } from '@/ui/theme';
import { chancesLeft, isReleased } from './prizeState';
import type { Prize } from './usePrize';

const textKeys = {
  retry: 'ScratchCards.Text.RetryCaps',
  close: 'ScratchCards.Text.CloseCaps',
  playNow: 'VariableRewards.Text.LetsPlayNow',
  tryAgain: 'VariableRewards.Text.LetsTryAgain',
  submit: 'VariableRewards.Text.SubmitAnswer',
  ok: 'VariableRewards.Text.OK',
  spin: 'VariableRewards.Text.SpinNow',
} as const;

export interface PrizeStep {
  label: keyof typeof textKeys;
  /**
   * May return a promise; the button ignores the result.
   */
  onPress: () => unknown;
  isDisabled?: boolean;
  /**
   * Draws the outlined, see-through button in place of the gradient one.
   */
  isPlain?: boolean;
}

interface PrizeButtonProps {
  prize: Prize;
  isRevealed: boolean;
  /** What there is to press until then. */
  reveal?: PrizeStep;
  onPlayNow: () => void;
  onClose: () => void;
}

/** The one button of a surprise: the next thing that the player can do. */
export function PrizeButton(props: PrizeButtonProps) {
  const texts = useResourceController(textKeys);
  // The label also serves as the button's key, so a new step mounts a new button and carries over
  // nothing from the last one.
  const { label, onPress, isDisabled, isPlain } = nextStep(props);
  const common = {
    title: texts[label],
    size: 'xxlg',
    fullWidth: true,
    disabled: isDisabled || !!props.prize.state.busyWith,
    onPress: () => void onPress(),
  } as const;
  return (
    <View style={[styles.button, isPlain && styles.plain]}>
      {isPlain ? (
        <ButtonTransparent
          key={label}
          {...common}
          color={COLORS.white}
          disabledBgGradientColors={noColors}
        />
      ) : (
        <ButtonGeneric
          key={label}
          {...common}
          bgGradientColors={BUTTON_GRADIENT}
          disabledBgGradientColors={DISABLED_BUTTON_GRADIENT}
        />
      )}
    </View>
  );
}

function nextStep({ prize, isRevealed, reveal, onPlayNow, onClose }: PrizeButtonProps): PrizeStep {
  const close = { label: 'close', onPress: onClose, isPlain: true } as const;
  const { state, retry, submit, tryAgain } = prize;
  // A refused claim can't be retried, so this has to come before the general retry.
  if (state.failed === 'claim' && state.isRefused) return close;
  if (state.failed) return { label: 'retry', onPress: retry };
  // Failures are handled above, so a retry is offered even while the prize is still hidden.
  if (!isRevealed) return reveal ?? close;
  if (isReleased(state)) return { label: 'playNow', onPress: onPlayNow };
  if (state.rewardState !== VARIABLE_REWARD_STATUS.ALLOCATED) return close;
  switch (state.questionState) {
    case VARIABLE_REWARD_QUESTION_STATE.NOT_ANSWERED:
      // Compared with `undefined` and not tested for truth, so that a chosen option 0 counts as an
      // answer.
      return { label: 'submit', onPress: submit, isDisabled: state.chosen === undefined };
    case VARIABLE_REWARD_QUESTION_STATE.ANSWERED_INCORRECTLY:
      return chancesLeft(state) > 0
        ? { label: 'tryAgain', onPress: tryAgain }
        : { label: 'ok', onPress: onClose };
    default:
      return { label: 'close', onPress: onClose };
  }
}

/**
 * Keeps the outlined button see-through when it is disabled.
 */
const noColors = ['transparent', 'transparent'];

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  plain: {
    borderWidth: SIZES.s_1,
    borderColor: COLORS.white,
    borderRadius: SIZES.s_28,
    backgroundColor: COLORS.blackWithOpacity40,
  },
});
