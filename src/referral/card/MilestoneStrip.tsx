/*
 * Draws a milestone's title and details between a picture and a button handed in by the caller,
 * with the words for the kind of reward taken out of both texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { ReferralMilestone } from '../referralRecords';

/** What kind of reward it is stands elsewhere. */
const withoutKind = (text = ''): string => text.replace(/cash|bonus|duveraredu/gi, '');

interface MilestoneStripProps {
  /**
   * Both texts are filtered on their way to the screen: the word "cash" in "First cash deposit" is
   * not shown, in capitals or not. A missing text counts as an empty one.
   */
  milestone: ReferralMilestone['milestone'];
  /** The button that helps to reach it. */
  children: ReactNode;
}

/** The milestone that comes next. */
export const MilestoneStrip = ({ milestone, children }: MilestoneStripProps) => (
  <View style={styles.strip}>
    <Picture source={referralImages.referralMilestone} width={SIZES.s_12} height={SIZES.s_32} />
    <View style={styles.texts}>
      <Text style={styles.title}>{withoutKind(milestone.text)}</Text>
      <Text weight="regular" style={styles.details}>
        {withoutKind(milestone.subText)}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * The texts take the room between picture and button, so long ones wrap and the button stays at
 * the edge.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    backgroundColor: COLORS.support7,
  },
  texts: { flex: 1 },
  title: { color: COLORS.support3, fontSize: SIZES.s_12 },
  details: { color: COLORS.blackAccent2, fontSize: SIZES.s_11 },
});
