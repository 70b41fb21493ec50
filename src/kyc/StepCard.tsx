/*
 * Draws a step as a white card with a bullet, a title, a status tag and, if there is something to
 * do, a button. The status drives both the bullet and the tag, while action drives both the button
 * and the press on the card. The card is not an accessibility element itself, so screen readers
 * reach the title and the button separately.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { ButtonPrimary } from '@/ui/Button';
import { documentImages } from '@/ui/images/documentImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { KYCStatusTag } from './KYCStatusTag';

/**
 * isLocked changes the looks: a veil over the card and no fading on touch. Presses depend on
 * action, so a locked step should come without one.
 */
interface StepCardProps {
  /** Missing for a step that stands alone. */
  number?: number;
  title: string;
  /**
   * Compared with KYC_STATUS: verified turns the bullet into a tick, and pending leaves the tag
   * out.
   */
  status: number;
  /** What can be done now; the whole card does the same. */
  action?: { title: string; onPress: () => void };
  /** Another step comes first. */
  isLocked?: boolean;
  /**
   * Stands below the main row, and under the veil while the step is locked.
   */
  children?: ReactNode;
}

/** One step of a verification: how it stands, and the way on. */
export const StepCard = ({
  number,
  title,
  status,
  action,
  isLocked = false,
  children,
}: StepCardProps) => (
  <TouchableView
    accessible={false}
    focusable={false}
    activeOpacity={isLocked ? 1 : undefined}
    disabled={!action}
    onPress={action?.onPress}
    style={styles.card}
  >
    <View style={styles.main}>
      <Bullet number={number} status={status} />
      <View style={styles.heading}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <KYCStatusTag status={status} />
      </View>
      {action ? <ButtonPrimary title={action.title} size="lg" onPress={action.onPress} /> : null}
    </View>
    {children}
    {isLocked ? <View style={styles.veil} /> : null}
  </TouchableView>
);

/**
 * The tick is checked before the number, so a verified step that stands alone gets a bullet too,
 * though it had none before.
 */
function Bullet({ number, status }: Pick<StepCardProps, 'number' | 'status'>) {
  if (status === KYC_STATUS.verified) {
    return <Image source={documentImages.bulletTick} style={styles.bullet} />;
  }
  // Compares with undefined, not for falsiness, so a 0 would still be drawn.
  if (number === undefined) return null;
  return (
    <View style={[styles.bullet, styles.numbered]}>
      <Text weight="bold" style={styles.number}>
        {number}
      </Text>
    </View>
  );
}

/**
 * The tick and the number share the size of bullet, so the title does not shift when a numbered
 * step gets verified. The veil fills the card, whose hidden overflow clips it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.white,
  },
  main: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  bullet: { width: SIZES.s_24, height: SIZES.s_24 },
  numbered: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.support3,
  },
  number: { color: COLORS.white, fontSize: SIZES.s_12 },
  heading: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SIZES.s_8,
  },
  title: { color: COLORS.support3, fontSize: SIZES.s_14 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.white, opacity: 0.6 },
});
