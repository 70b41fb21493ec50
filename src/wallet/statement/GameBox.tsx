import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { StatementGameDetail } from '@/core/records/wallet';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { LobbyImages } from '@/ui/images/appImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { orZero, rupees } from '../amounts';
import { getWalletBalance } from '../getWalletBalance';
import { downloadInvoice } from './downloadInvoice';
import { useInvoice } from './useInvoice';

const textKeys = {
  gameId: 'StatementLabels.gameId',
  used: 'StatementLabels.used',
  invoiceId: 'gameBox.Text.InvoiceId',
  date: 'gameBox.Text.Date',
  noInvoice: 'gameBox.Text.noInvoice',
  download: 'Spinner.Message.DownloadInvoice',
  downloading: 'Spinner.Message.Downloading',
} as const;

const { recordEventMixPanel } = analyticManager.MixPanelEvents;
const {
  AccountStatementGameCardChevronIconClicked,
  GameAccountInvoiceDownloadClicked,
  GameAccountInvoiceDownloaded,
} = ANALYTIC_EVENTS.MixPanel;

interface GameBoxProps {
  game: StatementGameDetail;
  /** What it cost to play; nothing at Points tables. */
  buyin: number;
  tableId?: number;
  gameType: string;
  isPointsGame: boolean;
  isExpanded: boolean;
  /** Told which game to open, and 0 to close this one. */
  setIsExpanded: (gameId: number) => void;
}

/** One game of a table: what it brought, and its invoice behind the arrow. */
export function GameBox({
  game,
  buyin,
  tableId,
  gameType,
  isPointsGame,
  isExpanded,
  setIsExpanded,
}: GameBoxProps) {
  const texts = useResourceController(textKeys);
  const { gameId } = game;
  const total = orZero(game.totalAmount);
  const gameCash = Math.abs(orZero(game.discountAmount));
  const isLost = total === 0 || total < buyin;
  const amount = Math.abs(Math.abs(total) - buyin) - (isPointsGame ? gameCash : 0);
  const subject = { gameType, tableId: tableId ?? '-', gameId };

  const toggle = () => {
    setIsExpanded(isExpanded ? 0 : gameId);
    recordEventMixPanel(AccountStatementGameCardChevronIconClicked, subject);
  };
  const Arrow = isLost ? SvgIcons.DownArrowCircled : SvgIcons.UpArrowCircled;
  const Chevron = isExpanded ? SvgIcons.UpArrowWithBG : SvgIcons.DownArrowWithBG;
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Arrow width={SIZES.s_24} />
        <View style={styles.result}>
          <View style={styles.amounts}>
            <Text weight="bold" style={styles.amount}>
              {isLost ? '-' : ''}
              {rupees(amount)}
            </Text>
            {gameCash > 0 ? (
              <>
                <Image source={LobbyImages.ruvaRozo} style={styles.gameCash} />
                <Text style={styles.label}>{`₹${gameCash} ${texts.used}`}</Text>
              </>
            ) : null}
          </View>
          <Text style={styles.label}>{`${texts.gameId} ${gameId}`}</Text>
        </View>
        <TouchableView
          accessibilityLabel={`${texts.gameId} ${gameId}`}
          accessibilityRole="button"
          aria-expanded={isExpanded}
          hitSlop={TOUCHABLE_HIT_SLOP}
          onPress={toggle}
        >
          <Chevron width={SIZES.s_28} />
        </TouchableView>
      </View>
      {isExpanded ? <Invoice subject={subject} buyin={buyin} texts={texts} /> : null}
    </View>
  );
}

interface InvoiceProps {
  subject: { gameType: string; tableId: number | string; gameId: number };
  buyin: number;
  texts: Record<keyof typeof textKeys, string>;
}

function Invoice({ subject, buyin, texts }: InvoiceProps) {
  const { invoice, isLoading } = useInvoice(subject.gameId);
  const [isFetching, setIsFetching] = useState(false);
  if (isLoading) {
    return (
      <View style={styles.wait}>
        <Spinner size="small" />
      </View>
    );
  }
  const download = async (invoiceNo: string) => {
    const report = { walletBalance: getWalletBalance(), ...subject, buyin };
    recordEventMixPanel(GameAccountInvoiceDownloadClicked, report);
    setIsFetching(true);
    await downloadInvoice(invoiceNo, () =>
      recordEventMixPanel(GameAccountInvoiceDownloaded, report),
    );
    setIsFetching(false);
  };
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
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity06,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  result: { flex: 1, gap: SIZES.s_2 },
  amounts: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  amount: { color: COLORS.white, fontSize: SIZES.s_16 },
  gameCash: { width: SIZES.s_16, height: SIZES.s_16 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  value: { color: COLORS.white, fontSize: SIZES.s_14 },
  wait: { height: SIZES.s_48 },
  invoice: { gap: SIZES.s_12 },
  half: { flex: 1, gap: SIZES.s_2 },
  date: { alignItems: 'flex-end', gap: SIZES.s_2 },
  note: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  noteText: { flex: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
