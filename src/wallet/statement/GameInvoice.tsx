/*
 * Looks up the invoice of a game and shows its number and date, with a button that downloads it.
 * The lookup passes through waiting and failure before there is anything to show, and a failure
 * can be tried again. The download has a state of its own, which locks the button and changes its
 * title. Two analytics events frame the download: one at the press, one from the callback given to
 * downloadInvoice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { FailureNotice } from '@/ui/FailureNotice';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { getWalletBalance } from '../balances';
import { downloadInvoice } from './downloadInvoice';
import { useInvoice } from './useInvoice';

const textKeys = {
  invoiceId: 'gameBox.Text.InvoiceId',
  date: 'gameBox.Text.Date',
  noInvoice: 'gameBox.Text.noInvoice',
  download: 'Spinner.Message.DownloadInvoice',
  downloading: 'Spinner.Message.Downloading',
  failure: 'Global.Text.OopsSomethingWentWrong',
  tryAgain: 'Global.Text.TryAgain',
} as const;

const { GameAccountInvoiceDownloadClicked, GameAccountInvoiceDownloaded } =
  ANALYTIC_EVENTS.MixPanel;

interface GameInvoiceProps {
  /**
   * The gameId picks the invoice to load; the whole object is also spread into the analytics
   * report. The tableId may be '-' when the table is unknown.
   */
  subject: { gameType: string; tableId: number | string; gameId: number };
  buyin: number;
}

/** The invoice of one game, and a way to keep it as a file. Points games have none. */
export function GameInvoice({ subject, buyin }: GameInvoiceProps) {
  const texts = useResourceController(textKeys);
  const { invoice, isLoading, hasFailed, tryAgain } = useInvoice(subject.gameId);
  // Covers the download of the file, whereas isLoading covers the lookup of the invoice.
  const [isFetching, setIsFetching] = useState(false);
  // The early returns stand below all hooks, because React needs the same hooks in the same order
  // on each render.
  if (isLoading) {
    return (
      <View style={styles.wait}>
        <Spinner size="small" />
      </View>
    );
  }
  // This concerns the lookup alone: tryAgain comes from useInvoice and has no part in the
  // download.
  if (hasFailed) {
    return <FailureNotice text={texts.failure} retry={texts.tryAgain} onRetry={tryAgain} />;
  }
  const download = async (invoiceNo: string) => {
    // Built once, before the wait, so both events carry the same wallet balance even if it changes
    // during the download.
    const report = { walletBalance: getWalletBalance(), ...subject, buyin };
    tellMixPanel(GameAccountInvoiceDownloadClicked, report);
    // Set before the wait begins, so the button is disabled and a second press cannot start
    // another download in the meantime.
    setIsFetching(true);
    await downloadInvoice(invoiceNo, () => tellMixPanel(GameAccountInvoiceDownloaded, report));
    setIsFetching(false);
  };
  // An empty number falls back to '-' just as a missing one does, because || is used. The button
  // needs a number and a game that is not Points; a Points game gets the note instead. An invoice
  // with neither shows its two dashes and nothing below them.
  return (
    <View style={styles.invoice}>
      <View style={styles.line}>
        <View style={styles.half}>
          <Text style={styles.label}>{texts.invoiceId}</Text>
          <Text style={styles.value}>{invoice?.invoiceNo || '-'}</Text>
        </View>
        <View style={styles.date}>
          <Text style={styles.label}>{texts.date}</Text>
          <Text style={styles.value}>
            {invoice?.invoiceDate
              ? modifyToFormat(invoice.invoiceDate, dateFormats.DDMMMYYYY)
              : '-'}
          </Text>
        </View>
      </View>
      {invoice?.isPointsGame ? (
        <View style={styles.note}>
          <SvgIcons.InfoRounded width={SIZES.s_16} />
          <Text style={styles.noteText}>{texts.noInvoice}</Text>
        </View>
      ) : null}
      {invoice?.invoiceNo && !invoice.isPointsGame ? (
        <View style={styles.line}>
          <ButtonPrimary
            title={isFetching ? texts.downloading : texts.download}
            size="xxlg"
            fullWidth
            disabled={isFetching}
            onPress={() => void download(invoice.invoiceNo)}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  wait: { height: SIZES.s_48 },
  invoice: { gap: SIZES.s_12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  half: { flex: 1, gap: SIZES.s_2 },
  date: { alignItems: 'flex-end', gap: SIZES.s_2 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  value: { color: COLORS.white, fontSize: SIZES.s_14 },
  note: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  noteText: { flex: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
