/*
 * Draws a card of three facts about a deposit: the means of payment, the time of its last update
 * and its order number. The instrument's kind picks the first row's label from the same text keys
 * that the deposit list uses, so both name it alike.
 */
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { PaymentModeImage } from '@/deposit/PaymentModeImage';
import { useResourceController } from '@/locale';
import { FactRow, FactsCard } from '@/ui/FactsCard';
import { modifyToFormat } from '@/utils/time';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';
import { instrumentKeys, instrumentOf } from './depositInstrument';

const textKeys = {
  ...instrumentKeys,
  heading: 'AddCashTxnDetailsScreen.Text.AddCashDetails',
  unknown: 'Global.Text.NA',
  on: 'Global.Text.On',
  id: 'AddCashTxnDetailsScreen.Text.AddCashID',
} as const;

/** With what a deposit was paid, and the number that support asks for. */
export function AddCashTxnDetailCard({
  transactionDetails: deposit,
}: {
  transactionDetails: AddCashHistoryEntry;
}) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // Any of the three may be missing: without a kind the label stays blank, and without an icon no
  // picture is drawn. An empty name counts as missing too, which is why the value falls back with
  // || and not with ??.
  const { kind, name, icon } = instrumentOf(deposit);
  return (
    <FactsCard heading={texts.heading}>
      <FactRow
        label={kind ? texts[kind] : ''}
        icon={icon ? <PaymentModeImage {...icon} /> : null}
        value={name || texts.unknown}
      />
      <FactRow label={texts.on} value={modifyToFormat(deposit.updatedAt, dateFormats.DDMMMLT)} />
      <FactRow label={texts.id} value={`${UNICODE_SYMBOLS.hashtag}${deposit.orderId}`} />
    </FactsCard>
  );
}
