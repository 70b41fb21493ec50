/*
 * Shows a bottom sheet that asks whether to claim a reward or let it go. It holds no state: the
 * parent controls its visibility and gets one of three callbacks, for the claim button, the reject
 * link or the dismissal of the sheet. The reward's type decides how the claim button is worded,
 * and a ticket needs a label with a picture inside, which `TicketLabel` draws.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { ButtonGeneric } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { BUTTON_GRADIENT, COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  claim: 'VariableRewards.Text.Claim',
  now: 'VariableRewards.Text.Now',
  reject: 'VariableRewards.Text.RejectOffer',
} as const;

const { BONUS, EXTRA_CASH, TICKET } = SURPRISE_REWARD_TYPE;

interface DisclaimerPopupProps {
  isVisible: boolean;
  icon: ImageSourcePropType;
  title: string;
  subtitle: string;
  /**
   * Written straight into the label for money and tickets, so those types need it; for other types
   * it isn't shown.
   */
  reward?: number | string;
  surpriseRewardType: number;
  /** The player stays and claims the reward. */
  handleClose: () => void;
  /**
   * Called by the underlined link below the content. The popup doesn't hide itself, so the parent
   * has to.
   */
  handleRejectRewardClick: () => void;
  /**
   * Goes to the sheet as its own close handler, which keeps a dismissal apart from a press on the
   * claim button.
   */
  handleSwipeDown: () => void;
}

/** Warns a player who is about to lose a reward. */
export function DisclaimerPopup({
  isVisible,
  icon,
  title,
  subtitle,
  reward,
  surpriseRewardType,
  handleClose,
  handleRejectRewardClick,
  handleSwipeDown,
}: DisclaimerPopupProps) {
  const texts = useResourceController(textKeys);
  // Decides on the rupee sign. With the texts `Claim` and `Now`, a bonus of 50 reads `Claim ₹50
  // Now`; for a type that is neither money nor ticket the amount is `false`, gets filtered out,
  // and `Claim Now` remains.
  const isMoney = surpriseRewardType === BONUS || surpriseRewardType === EXTRA_CASH;
  const isTicket = surpriseRewardType === TICKET;
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={handleSwipeDown}
      actions={() => (
        <TouchableView
          accessibilityRole="button"
          hitSlop={{ top: SIZES.s_12, bottom: SIZES.s_12 }}
          onPress={handleRejectRewardClick}
        >
          <Text style={styles.reject}>{texts.reject}</Text>
        </TouchableView>
      )}
    >
      <View style={styles.content}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <View style={styles.claim}>
          <ButtonGeneric
            bgGradientColors={BUTTON_GRADIENT}
            fullWidth
            size="xxxlg"
            onPress={handleClose}
            {...(isTicket
              ? {
                  // A plain title can't hold the ticket picture, so the label is split around it:
                  // `Claim`, the picture, then `2 Now` for 2 tickets.
                  renderTitle: () => (
                    <TicketLabel before={texts.claim} after={`${reward} ${texts.now}`} />
                  ),
                }
              : {
                  title: [texts.claim, isMoney && `₹${reward}`, texts.now]
                    .filter(Boolean)
                    .join(' '),
                })}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The two texts and the picture are laid out in a row, so the words must already be in their final
 * order when passed in.
 */
const TicketLabel = ({ before, after }: { before: string; after: string }) => (
  <View style={styles.ticketLabel}>
    <Text weight="bold" style={styles.labelText}>
      {before}
    </Text>
    <Image source={appImages.scratchCardTicket} style={styles.ticket} />
    <Text weight="bold" style={styles.labelText}>
      {after}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.s_8, paddingBottom: SIZES.s_16 },
  icon: { width: SIZES.s_42, height: SIZES.s_42 },
  title: { color: COLORS.white, fontSize: SIZES.s_18 },
  subtitle: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  claim: { alignSelf: 'stretch', flexDirection: 'row', marginTop: SIZES.s_8 },
  ticketLabel: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  labelText: { color: COLORS.support3, fontSize: SIZES.s_16, textTransform: 'uppercase' },
  ticket: { width: SIZES.s_16, height: SIZES.s_16 },
  reject: { color: COLORS.white, fontSize: SIZES.s_12, textDecorationLine: 'underline' },
});
