import { Image, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';

interface TransactionRowProps {
  /** What the money came from or went to. */
  title: string;
  createdAt: string;
  amount: string;
  progress: 'completed' | 'failed' | 'inProgress';
  status: string;
  /** Stands beside the status. */
  note?: string;
  onPress: () => void;
  testID?: string;
}

/** One payment in a list, and how far it has come. */
export const TransactionRow = ({
  title,
  createdAt,
  amount,
  progress,
  status,
  note,
  onPress,
  testID,
}: TransactionRowProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.card} testID={testID}>
    <View style={styles.row}>
      {statusIcons[progress]}
      <View style={styles.what}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.date}>{modifyToFormat(createdAt, dateFormats.LTDDMMMYYYY)}</Text>
      </View>
      <Text weight="bold" style={styles.amount}>
        {amount}
      </Text>
      <Image source={appImages.whiteForwardArrow} style={styles.arrow} />
    </View>
    <View style={styles.footer}>
      <Text style={[styles.status, styles[progress]]}>{status}</Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
  </TouchableView>
);

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_10, minHeight: SIZES.s_56 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  what: { flex: 1, gap: SIZES.s_2 },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  date: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  amount: { color: COLORS.white, fontSize: SIZES.s_14 },
  arrow: { width: SIZES.s_12, height: SIZES.s_12, resizeMode: 'contain' },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity10,
  },
  status: { fontSize: SIZES.s_12 },
  completed: { color: COLORS.success3 },
  failed: { color: COLORS.danger1 },
  inProgress: { color: COLORS.warning2 },
  note: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
});

const statusIcons = {
  completed: <SvgIcons.BigGreenTick style={styles.icon} />,
  failed: <SvgIcons.AlertOrange style={styles.icon} />,
  inProgress: <Image source={walletImages.withdrawalInprogress} style={styles.icon} />,
};
