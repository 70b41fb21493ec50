/*
 * Draws one day of the programme as a box that can be tapped, with its number, amount and state.
 * All of it is derived from the day's two actions and from hasBegun; which box is selected is up
 * to the parent. Closed days can be selected as well, since no state turns the tap off.
 */
import { Image, StyleSheet, View } from 'react-native';
import { DLC_TASK_STATUS } from '@/constants/quests';
import { useResourceController } from '@/locale';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import type { DlcDay } from '../dailyLoginCashRecords';
import { hasBegun } from './programme';

const textKeys = {
  day: 'DLC.text.DlcDay',
  cash: 'Global.Cash',
  missed: 'Referral.Text.Missed',
} as const;

interface DLCBoxProps {
  /** From 0. */
  id: number;
  day: DlcDay;
  isSelected: boolean;
  onSelect: () => void;
}

/** One day of the programme: what it brings, and whether it is open, done or still locked. */
export function DLCBox({ id, day, isSelected, onSelect }: DLCBoxProps) {
  const texts = useResourceController(textKeys);
  // A day without a main action leaves both undefined, and so appears locked with ₹0.
  const { status, amount } = day.primaryAction ?? {};
  // A status of 0 counts as closed, even on a day that has begun.
  const isOpen = !!status && hasBegun(day);
  const isClaimed = status === DLC_TASK_STATUS.CLAIMED;
  const isMissed = status === DLC_TASK_STATUS.MISSED;
  // Shown only if the main reward has no cash and the day is not missed. A bonus of 20 with 10 for
  // the task reads ₹20 and below it + ₹10; a main reward of 15 in cash reads ₹15 with an empty
  // line below.
  const more = `+ ₹${day.secondaryAction?.amount?.icAmount ?? 0} ${texts.cash}`;
  // The lock is merely the other choice here: an open day that is not claimed gets no sign at all.
  const sign = isClaimed ? questImages.whiteTick : questImages.lock;
  // Closed and missed days are dimmed, but selecting one brings it back to full strength. Numbers
  // start at 1 for the player, so id 0 is day 1.
  return (
    <TouchableView
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onSelect}
      style={[
        styles.box,
        !isSelected && (!isOpen || isMissed) && styles.dimmed,
        isSelected && styles.selected,
      ]}
    >
      <View style={styles.heading}>
        <Text style={styles.label}>{`${texts.day} ${id + 1}`}</Text>
        {isClaimed || !isOpen ? <Image source={sign} style={styles.sign} /> : null}
      </View>
      <Text weight="bold" style={[styles.amount, isMissed && styles.lost]}>
        ₹{amount?.bonusAmount || amount?.icAmount || 0}
      </Text>
      {isMissed ? (
        <Text style={[styles.label, styles.missed]}>{texts.missed}</Text>
      ) : (
        <Text style={styles.label}>{amount?.icAmount ? '' : more}</Text>
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  box: {
    width: SIZES.s_82,
    alignItems: 'center',
    gap: SIZES.s_4,
    paddingVertical: SIZES.s_8,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.primary1,
  },
  dimmed: { opacity: 0.7 },
  selected: { borderColor: COLORS.goldSelected },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  label: { color: COLORS.white, fontSize: SIZES.s_11, textTransform: 'uppercase' },
  sign: { width: SIZES.s_12, height: SIZES.s_12 },
  amount: { color: COLORS.white, fontSize: SIZES.s_20 },
  lost: { textDecorationLine: 'line-through' },
  missed: { color: COLORS.accent6 },
});
