/*
 * Shows the bottom sheet in which the player picks a month, then a week, and starts the download
 * of that week's statement. useStatementMonths supplies the months once the sheet is visible, and
 * closes it if they can't be fetched. The chosen month and week live in UserStatementDownload;
 * Weeks draws them and reports presses back, and MonthPicker changes the month. The sheet has
 * three faces: a spinner while loading or without a list, a short text for an empty list, and the
 * weeks with a download button.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getWalletBalance } from '../balances';
import type { PeriodStatement, StatementMonth } from '../walletRecords';
import { downloadPeriod, nameOfPeriod, useIsDownloading } from './downloadPeriod';
import { MonthPicker } from './MonthPicker';
import { useStatementMonths } from './useStatementMonths';

const textKeys = {
  title: 'WalletScreen.Text.DownloadStatement',
  noStatements: 'WalletScreen.Text.NoUserStatementText',
  download: 'WalletScreen.Text.DownloadNow',
  downloading: 'Loader.Message.Downloading',
} as const;

const { WeeklyStatementMonthChange, WeeklyStatementDownloadNow, WeeklyStatementPopupShown } =
  ANALYTIC_EVENTS.MixPanel;

/**
 * The given properties are spread last, so one called walletBalance would replace the balance read
 * here.
 */
function report(event: string, properties: object = {}): void {
  tellMixPanel(event, {
    walletBalance: getWalletBalance(),
    ...properties,
  });
}

interface UserStatementDownloadProps {
  userStatementModalVisiblity: boolean;
  closeModal: () => void;
}

/** Lets the player choose a week and get its statement as a file. */
export function UserStatementDownload({
  userStatementModalVisiblity: isVisible,
  closeModal,
}: UserStatementDownloadProps) {
  const texts = useResourceController(textKeys);
  // Passing isVisible keeps the request back until the sheet is opened. closeModal serves as the
  // failure handler, so the player isn't left with a spinner that never ends.
  const { months, isLoading } = useStatementMonths(isVisible, closeModal);
  const isDownloading = useIsDownloading();
  // Only the name of the month is kept, and the month itself is looked up at each draw. A list
  // fetched anew therefore shows its own statements and not those of an old object.
  const [chosenMonth, setChosenMonth] = useState('');
  const [week, setWeek] = useState<PeriodStatement>();
  // With DEC and NOV listed and NOV chosen, this is NOV. If the choice matches no listed month, it
  // is the first one, DEC. It is undefined both for a missing list and for an empty one, which the
  // drawing below tells apart.
  const month = months?.find((each) => each.month === chosenMonth) ?? months?.[0];
  const isShown = isVisible && !!month;
  // Reports the popup when it first has weeks to show, not when it opens: isShown stays false
  // while the list is missing or empty. It reports again at the next opening, but not at each
  // draw.
  useEffect(() => {
    if (isShown) report(WeeklyStatementPopupShown);
  }, [isShown]);

  const download = () => {
    // The button is disabled without a week, but the check also narrows both types for the lines
    // below.
    if (!week || !month) return;
    // A month "FEB,2024" is reported as "FEB 2024", and its week as "05-Feb-2024-to-11-Feb-2024".
    report(WeeklyStatementDownloadNow, {
      monthSelected: month.month.replace(',', ' '),
      weekSelected: nameOfPeriod(week),
    });
    // The sheet closes before the download starts, so the player doesn't wait in it. The promise
    // can be let go because downloadPeriod reports the failures of its own steps.
    closeModal();
    void downloadPeriod(week);
  };
  return (
    <BottomSheet
      isVisible={isVisible}
      isFilledIn={!!week}
      handleClose={closeModal}
      actions={() =>
        month && !isLoading ? (
          <View style={styles.action}>
            <ButtonPrimary
              title={isDownloading ? texts.downloading : texts.download}
              size="xxxlg"
              fullWidth
              disabled={!week || isDownloading}
              onPress={download}
            />
          </View>
        ) : null
      }
      scrollContainerStyle={month ? styles.aboveAction : styles.alone}
    >
      {isLoading || !months ? (
        <View style={styles.wait}>
          <Spinner />
        </View>
      ) : (
        <>
          <ModalHeader title={texts.title} handleClose={closeModal} />
          {month ? (
            <Weeks
              months={months}
              month={month}
              week={week}
              onWeek={setWeek}
              onMonth={(chosen) => {
                setChosenMonth(chosen);
                // The week belongs to the month that was left. If it stayed, the button would
                // remain active and fetch a week that is no longer in view. Choosing the same
                // month again clears it too.
                setWeek(undefined);
              }}
            />
          ) : (
            <Text style={styles.none}>{texts.noStatements}</Text>
          )}
        </>
      )}
    </BottomSheet>
  );
}

interface WeeksProps {
  months: readonly StatementMonth[];
  month: StatementMonth;
  week?: PeriodStatement;
  onWeek: (week: PeriodStatement) => void;
  onMonth: (month: string) => void;
}

/**
 * Keeps only whether the calendar is open. A month marked there goes to analytics and changes
 * nothing here; the weeks change when OK calls onChoose.
 */
function Weeks({ months, month, week, onWeek, onMonth }: WeeksProps) {
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  return (
    <View style={styles.weeks}>
      <TouchableView
        accessibilityRole="button"
        onPress={() => setIsCalendarOpen(true)}
        style={styles.month}
      >
        <Image source={appImages.Calander} style={styles.calendar} />
        <Text style={styles.monthName}>{month.month.replace(',', ', ')}</Text>
        <SvgIcons.HalfDownArrow width={SIZES.s_16} />
      </TouchableView>
      {month.statements.map((period) => {
        // Compared by file name and not by object, so the choice still shows after the list was
        // fetched again. Without a week the right side is undefined and no row is chosen.
        const isChosen = period.fileName === week?.fileName;
        return (
          <TouchableView
            key={period.fileName}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onWeek(period)}
            style={styles.week}
          >
            {isChosen ? (
              <SvgIcons.PackSelectedTick width={SIZES.s_20} />
            ) : (
              <View style={styles.ring} />
            )}
            <Text style={styles.period}>{`${period.from} - ${period.to}`}</Text>
          </TouchableView>
        );
      })}
      <MonthPicker
        isVisible={isCalendarOpen}
        chosen={month.month}
        available={months.map((each) => each.month)}
        onMark={(monthSelected) => report(WeeklyStatementMonthChange, { monthSelected })}
        onChoose={(chosen) => {
          // The calendar has to be closed here, as MonthPicker doesn't call onClose when a month
          // is chosen.
          setIsCalendarOpen(false);
          onMonth(chosen);
        }}
        onClose={() => setIsCalendarOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  aboveAction: { marginBottom: SIZES.s_76 },
  alone: { marginBottom: SIZES.s_24 },
  action: { alignSelf: 'stretch', flexDirection: 'row' },
  wait: { height: SIZES.s_120 },
  none: {
    marginTop: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  weeks: { gap: SIZES.s_4, marginTop: SIZES.s_12 },
  month: {
    alignSelf: 'flex-start',
    height: SIZES.s_36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_18,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  calendar: { width: SIZES.s_16, height: SIZES.s_16 },
  monthName: { color: COLORS.white, fontSize: SIZES.s_14 },
  week: { height: SIZES.s_48, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  ring: {
    width: SIZES.s_20,
    height: SIZES.s_20,
    borderWidth: SIZES.s_2,
    borderColor: COLORS.whiteAccentWithOpacity4,
    borderRadius: SIZES.s_10,
  },
  period: { color: COLORS.white, fontSize: SIZES.s_14 },
});
