/*
 * Lays out the page around a surprise: close icon, title, countdown, the card or wheel passed as
 * children, the quiz, the main button and a line of remaining chances. The prize object from
 * usePrize is handed to the quiz, the button and the loss warning, so they work on one state.
 * isRevealed switches the page from offering to showing the prize, and the claim and reward state
 * then decide between quiz and celebration. Closing goes through useWaysOut, which may ask first
 * and may give the prize up.
 */
import { type ReactNode, useContext } from 'react';
import {
  type Animated,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { useCountdown } from '@/foundation/useCountdown';
import { useResourceController } from '@/locale';
import { Animation } from '@/platform/animation';
import { useIsTestUser } from '@/store/useIsTestUser';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { useOpenSurprise } from '../openSurprise';
import { refreshLists, type SurpriseKind } from './askForPrize';
import { LossWarning } from './LossWarning';
import { PrizeButton, type PrizeStep } from './PrizeButton';
import { PrizeQuiz } from './PrizeQuiz';
import { chancesLeft, isReleased } from './prizeState';
import type { Prize } from './usePrize';
import { useSuccessAnimation } from './useSuccessAnimation';
import { useWaysOut } from './useWaysOut';

const text = (name: string) => `ScratchCards.Text.${name}`;

const textKeys = {
  won: text('CongratsYouWon'),
  bonus: text('Bonus'),
  ruvaRozo: text('RuvaRozo'),
  extraCash: text('ExtraCash'),
  raraZara: text('RaraZara'),
  ticket: text('TournamentTicket'),
  expiresIn: text('ExpiresIn'),
  chancesLeft: 'VariableRewards.Text.ChancesLeft',
} as const;

const { BONUS, EXTRA_CASH, TICKET } = SURPRISE_REWARD_TYPE;

interface SurpriseSheetProps {
  kind: SurpriseKind;
  /**
   * Has to be the one usePrize result that the caller's card or wheel uses as well, since its
   * state decides what is shown here.
   */
  prize: Prize;
  /** The card or the wheel. */
  children: ReactNode;
  title?: string;
  /**
   * Until this is true the title is the caller's, and quiz, chances and celebration stay hidden
   * even if the claim has already arrived.
   */
  isRevealed: boolean;
  /** What there is to press until then. */
  reveal?: PrizeStep;
  /** Nobody leaves while the wheel turns. */
  isMoving?: boolean;
  expiresAt?: string;
  quizOffset?: Animated.Value;
  onClose: () => void;
}

/** What the scratch card and the wheel have in common: a prize, a quiz before it, one button. */
export function SurpriseSheet({
  kind,
  prize,
  children,
  title,
  isRevealed,
  reveal,
  isMoving = false,
  expiresAt,
  quizOffset,
  onClose,
}: SurpriseSheetProps) {
  const texts = useResourceController(textKeys);
  const { width, height } = useWindowDimensions();
  // Read from the context directly, so a missing provider gives null and the paddings fall back to
  // 0; the library's hook would throw.
  const insets = useContext(SafeAreaInsetsContext);
  const won = useWonText(prize.rewardType);
  const animation = useSuccessAnimation();
  useOpenSurprise();
  const ways = useWaysOut({ kind, prize, isRevealed, onClose });
  const { state } = prize;
  // Epoch milliseconds, shared by the hook and the display so that both count to the same moment.
  // A date that cannot be parsed gives NaN.
  const end = Date.parse(expiresAt ?? '');
  // The server decides whether a surprise that is open by then still pays.
  const isCountingDown = useCountdown(end, refreshLists[kind]) > 0 && !isRevealed;
  // True both for a prize paid at once by the claim and for one paid after the quiz;
  // state.disbursal tells the two apart.
  const isPaid = isReleased(state);
  // A claim that comes back released has no disbursal, so there is no quiz. One that is held back
  // gets the quiz, and keeps it after the disbursal releases the prize, so that the result can
  // still be shown.
  const hasQuiz = isRevealed && !!state.claim && !(isPaid && !state.disbursal);
  // The longer side of the window sets the height, so 800 by 360 and 360 by 800 both give 800. The
  // icon calls leave, which may open the warning, while the button and the warning's give-up call
  // close, which goes at once. With three questions and one miss the last line starts with 2/3;
  // otherwise it holds a space, which keeps its height and stops the button from moving.
  return (
    <>
      <View
        style={[
          styles.page,
          { height: Math.max(width, height) },
          {
            paddingTop: SIZES.s_16 + (insets?.top ?? 0),
            paddingBottom: SIZES.s_24 + (insets?.bottom ?? 0),
          },
        ]}
      >
        <View style={styles.cross}>
          <HeaderCloseButton size={SIZES.s_32} onPress={isMoving ? noop : ways.leave} />
        </View>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Text weight="bold" accessibilityRole="header" style={styles.title}>
            {isRevealed ? won : title}
          </Text>
          {isCountingDown ? (
            <View style={styles.expiry}>
              <Text style={styles.expiryText}>{texts.expiresIn}</Text>
              <CountdownDisplay
                end={end}
                units={['day', 'hour', 'minute', 'second']}
                labels="letters"
                style={styles.expiryText}
              />
            </View>
          ) : null}
          {children}
          {hasQuiz ? <PrizeQuiz prize={prize} offset={quizOffset} /> : null}
        </ScrollView>
        <PrizeButton
          prize={prize}
          isRevealed={isRevealed}
          reveal={reveal}
          onPlayNow={ways.playNow}
          onClose={ways.close}
        />
        <Text style={styles.chances}>
          {hasQuiz && !isPaid && state.questions.length > 0
            ? `${chancesLeft(state)}/${state.questions.length} ${texts.chancesLeft}`
            : ' '}
        </Text>
        {isRevealed && isPaid && won && animation ? (
          <View style={styles.celebration}>
            <Animation source={animation} autoPlay style={StyleSheet.absoluteFill} />
          </View>
        ) : null}
      </View>
      <LossWarning
        kind={kind}
        prize={prize}
        isVisible={ways.isWarned}
        onStay={ways.stay}
        onGiveUp={ways.close}
      />
    </>
  );
}

/** Nothing when there is nothing to congratulate on. */
function useWonText(rewardType: number): string {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  // Keyed by the numeric reward type. Test users get other names for the bonus and the extra cash,
  // but the same one for a ticket.
  const prizes: Record<number, string> = {
    [BONUS]: isTestUser ? texts.ruvaRozo : texts.bonus,
    [EXTRA_CASH]: isTestUser ? texts.raraZara : texts.extraCash,
    [TICKET]: texts.ticket,
  };
  // Other types, such as those usePrize reports before a claim or for a claim without a reward,
  // find no entry. The empty result also keeps the celebration from being drawn.
  const prize = prizes[rewardType];
  return prize ? `${texts.won} ${prize}` : '';
}

/** A browser takes a finger that still rubs when the card has gone for a swipe back. */
const noSwipeBack = { touchAction: 'pan-y' } as ViewStyle;

/**
 * The celebration covers the page, so it lets touches through; otherwise the close icon and the
 * button could not be pressed under it.
 */
const styles = StyleSheet.create({
  page: { ...noSwipeBack, paddingHorizontal: SIZES.s_16 },
  cross: { alignSelf: 'flex-end' },
  content: { ...noSwipeBack, flexGrow: 1, gap: SIZES.s_8, paddingBottom: SIZES.s_12 },
  title: { color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  expiry: { flexDirection: 'row', justifyContent: 'center', gap: SIZES.s_4 },
  expiryText: { color: COLORS.accent6, fontSize: SIZES.s_12 },
  chances: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textAlign: 'center',
    textTransform: 'lowercase',
  },
  celebration: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
