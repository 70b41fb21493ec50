/*
 * Turns a numeric check status into a small coloured label. The status is reduced to one of three
 * outcomes, and that one word then picks both the text and the colours.
 */
import { StyleSheet } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { readable, SIZES } from '@/ui/theme';

/**
 * These keys must match the style names below, since outcome indexes both.
 */
const textKeys = {
  failed: 'Global.Text.Failed',
  verified: 'Global.Text.Verified',
  inProgress: 'Global.Text.InProgress',
} as const;

/** Says beside the title of a step how its check stands; nothing before it has begun. */
export function KYCStatusTag({ status }: { status: number }) {
  const texts = useResourceController(textKeys);
  if (status === KYC_STATUS.pending) return null;
  // Any status other than pending, verified or rejected reads as in progress, one unknown to this
  // code included.
  const outcome =
    status === KYC_STATUS.verified
      ? 'verified'
      : status === KYC_STATUS.rejected
        ? 'failed'
        : 'inProgress';
  return (
    <Text weight="bold" style={[styles.tag, styles[outcome]]}>
      {texts[outcome]}
    </Text>
  );
}

/**
 * On iOS a Text needs the hidden overflow for its background to follow the rounded corners.
 */
const styles = StyleSheet.create({
  tag: {
    overflow: 'hidden',
    paddingHorizontal: SIZES.s_6,
    paddingVertical: SIZES.s_2,
    borderRadius: SIZES.s_4,
    fontSize: readable(SIZES.s_10),
  },
  failed: { color: 'rgba(219, 25, 44, 1)', backgroundColor: 'rgba(219, 25, 44, 0.1)' },
  verified: { color: 'rgba(1, 147, 42, 1)', backgroundColor: 'rgba(1, 147, 42, 0.1)' },
  inProgress: { color: 'rgba(221, 119, 0, 1)', backgroundColor: 'rgba(255, 170, 0, 0.2)' },
});
