/*
 * Draws the picture, the amount and the outcome at the top of a payment's help screen. The caller
 * passes finished texts, and progress chooses the picture alone, so the caller has to pick an
 * outcome that agrees with it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface OutcomeHeaderProps {
  progress: 'completed' | 'failed' | 'inProgress';
  amount: string;
  /** What became of it. */
  outcome: string;
}

/** Says of a payment first what the player wants to know. */
export const OutcomeHeader = ({ progress, amount, outcome }: OutcomeHeaderProps) => (
  <View style={styles.header}>
    {icons[progress]}
    <View style={styles.texts}>
      <Text weight="bold" style={styles.amount}>
        {amount}
      </Text>
      <Text style={styles.outcome}>{outcome}</Text>
    </View>
  </View>
);

const ICON = SIZES.s_48;

/**
 * The Record type makes the compiler ask for a picture for each value of progress, so a new value
 * cannot go without one. OutcomeHeader stands above this constant but reads it only when it
 * renders, by which time the module has finished loading.
 */
const icons: Record<OutcomeHeaderProps['progress'], ReactNode> = {
  completed: <Picture source={appImages.whiteTickGreenBg} width={ICON} height={ICON} />,
  failed: <SvgIcons.AlertOrange width={ICON} height={ICON} />,
  inProgress: <Picture source={walletImages.withdrawalInprogress} width={ICON} height={ICON} />,
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12, padding: SIZES.s_16 },
  texts: { flex: 1 },
  amount: { color: COLORS.white, fontSize: SIZES.s_24 },
  outcome: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
});
