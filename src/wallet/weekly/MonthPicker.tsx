/*
 * Shows a modal in which one month of this year or the last can be picked. A press on a month only
 * marks it and tells the parent through onMark; the OK button hands the marked month to onChoose,
 * and closing the modal drops the mark. Months travel as strings such as "JAN,2025", and these are
 * compared whole, so the names in CALANDER_MONTHS must be spelled as in the `available` list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CALANDER_MONTHS } from '@/constants/dates';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getCurrentTimeYear } from '@/utils/time';

const textKeys = { ok: 'Global.Text.OK' } as const;

interface MonthPickerProps {
  isVisible: boolean;
  /** As in "JAN,2025", like all months here. */
  chosen: string;
  /** The months that can be chosen. */
  available: readonly string[];
  /**
   * Runs at each press on an open month, even on the one that is marked already.
   */
  onMark: (month: string) => void;
  /**
   * Runs only on OK, with the marked month, which is still `chosen` if the player marked no other.
   */
  onChoose: (month: string) => void;
  onClose: () => void;
}

/** A calendar of this year and the last. */
export function MonthPicker({ isVisible, onClose, ...rest }: MonthPickerProps) {
  // The calendar is mounted anew at each opening. Its state takes `chosen` only on mounting, so
  // without this condition an abandoned mark would still be there the next time.
  return (
    <ModalContainer
      isVisible={isVisible}
      handleClose={onClose}
      modalImportance={MODAL_IMPORTANCE.low}
      containerStyle={styles.paper}
    >
      {isVisible ? <Calendar {...rest} /> : null}
    </ModalContainer>
  );
}

function Calendar({
  chosen,
  available,
  onMark,
  onChoose,
}: Omit<MonthPickerProps, 'isVisible' | 'onClose'>) {
  const texts = useResourceController(textKeys);
  const thisYear = getCurrentTimeYear();
  const [marked, setMarked] = useState(chosen);
  // In 2025, "JAN,2025" opens the calendar on this year. "DEC,2024" opens it on the last, and so
  // does any month that doesn't end in ",2025".
  const [isThisYear, setIsThisYear] = useState(chosen.endsWith(`,${thisYear}`));
  const year = isThisYear ? thisYear : thisYear - 1;
  const mark = (month: string) => {
    setMarked(month);
    onMark(month);
  };
  return (
    <>
      <View style={styles.header}>
        <YearArrow isHidden={!isThisYear} onPress={() => setIsThisYear(false)} isBack />
        <Text weight="bold" accessibilityRole="header" style={styles.year}>
          {year}
        </Text>
        <YearArrow isHidden={isThisYear} onPress={() => setIsThisYear(true)} />
      </View>
      {CALANDER_MONTHS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((name) => {
            // "JAN" in the year 2025 gives "JAN,2025". As the year is part of the string, turning
            // to 2024 shows JAN unmarked, while the mark itself is kept for OK.
            const month = `${name},${year}`;
            const isMarked = month === marked;
            // A month without statements is greyed and can't be pressed, so a new mark is always
            // one of the available months.
            const isOpen = available.includes(month);
            return (
              <TouchableView
                key={name}
                accessibilityRole="button"
                aria-selected={isMarked}
                disabled={!isOpen}
                onPress={() => mark(month)}
                style={[styles.month, isMarked && styles.marked]}
              >
                <Text
                  style={[styles.name, !isOpen && styles.closed, isMarked && styles.markedName]}
                >
                  {name}
                </Text>
              </TouchableView>
            );
          })}
        </View>
      ))}
      <View style={styles.ok}>
        <ButtonPrimary title={texts.ok} size="xxlg" fullWidth onPress={() => onChoose(marked)} />
      </View>
    </>
  );
}

interface YearArrowProps {
  isHidden: boolean;
  isBack?: boolean;
  onPress: () => void;
}

/**
 * A hidden arrow leaves an empty box of the same size. The header spreads its children apart, so
 * without the box the year would jump aside when the player turns to the other year.
 */
const YearArrow = ({ isHidden, isBack = false, onPress }: YearArrowProps) =>
  isHidden ? (
    <View style={styles.arrow} />
  ) : (
    <TouchableView
      accessibilityLabel={isBack ? 'Last year' : 'This year'}
      accessibilityRole="button"
      hitSlop={TOUCHABLE_HIT_SLOP}
      onPress={onPress}
      style={[styles.arrow, isBack && styles.back]}
    >
      <SvgIcons.ForwardGrey width={SIZES.s_24} />
    </TouchableView>
  );

const styles = StyleSheet.create({
  paper: {
    width: SIZES.s_288,
    gap: SIZES.s_8,
    padding: SIZES.s_16,
    backgroundColor: COLORS.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: SIZES.s_24, height: SIZES.s_24 },
  back: { transform: [{ rotate: '180deg' }] },
  year: { color: COLORS.support3, fontSize: SIZES.s_18 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  month: {
    width: SIZES.s_52,
    height: SIZES.s_52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_26,
  },
  marked: { backgroundColor: COLORS.black },
  name: { color: COLORS.black, fontSize: SIZES.s_14 },
  closed: { color: COLORS.support15 },
  markedName: { color: COLORS.white },
  ok: { flexDirection: 'row', marginTop: SIZES.s_8 },
});
