/*
 * Shows the question as an underlined link and swaps it for the code field once the referral is
 * open and the backstage has loaded. Until both hold the question stays, even after a press.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useBackstage } from '../../useBackstage';
import type { useReferralCode } from './useReferralCode';

interface ReferralEntryProps {
  question: string;
  referral: ReturnType<typeof useReferralCode>;
}

/** Asks whether a friend has sent the player, and takes the friend's code. */
export function ReferralEntry({ question, referral }: ReferralEntryProps) {
  const backstage = useBackstage();
  // Stays false when a link or a kept code opened the field through the hook, so the field does
  // not grab the focus for a code that is already filled in.
  const wasOpenedByPlayer = useRef(false);
  const open = () => {
    wasOpenedByPlayer.current = true;
    referral.open();
  };
  if (referral.isOpen && backstage) {
    return <backstage.ReferralField autoFocus={wasOpenedByPlayer.current} referral={referral} />;
  }
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={open}
      hitSlop={SIZES.s_10}
      style={styles.row}
    >
      <Text style={styles.question}>{question}</Text>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: SIZES.s_20 },
  question: {
    color: COLORS.secondary1,
    fontSize: SIZES.s_14,
    textDecorationLine: 'underline',
  },
});
