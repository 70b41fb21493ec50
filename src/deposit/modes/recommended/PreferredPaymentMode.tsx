/*
 * Lists the instruments the player has paid with before, grouped by kind, above a divider that
 * leads to the other ways to pay. Each enabled group that has instruments is matched to a
 * component for its kind, and all of them start payments through the same function, which adds the
 * deposit to what the instrument supplies. Failures are counted twice over: once for payments
 * started here, and once from the store's failure flag. Without any rows nothing is drawn.
 */
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PREFERRED_PAYMENT_MODES } from '@/constants/paymentModes';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { PreferredModeGroup } from '../../depositRecords';
import type { PayingProps } from '../deposit';
import { Ruled } from '../ModeRow';
import { Section } from '../Section';
import { CardsWrapper } from './CardsWrapper';
import type { InstrumentsProps, StartInstrumentPayment } from './instruments';
import { UPIWrapper } from './UPIWrapper';
import { WalletsWrapper } from './WalletsWrapper';

const textKeys = {
  recommended: 'AddCash.PreferredPaymentModes.Recommended',
  others: 'AddCash.PreferredPaymentModes.OtherOptions',
} as const;

const { card, wallet, upiCollect, upiIntent, lastUsed } = PREFERRED_PAYMENT_MODES;

/**
 * Both UPI kinds share one component, which tells them apart by `upiMode`.
 */
const rowsByKind: Record<string, ComponentType<InstrumentsProps & { upiMode: string }>> = {
  [card]: CardsWrapper,
  [wallet]: WalletsWrapper,
  [upiCollect]: UPIWrapper,
  [upiIntent]: UPIWrapper,
};

/**
 * The last used group names no kind itself; its real kind is in `config.meta`, and may be absent.
 */
const kindOf = ({ mode, config }: PreferredModeGroup) =>
  mode === lastUsed ? config.meta?.mode : mode;

interface PreferredPaymentModeProps extends PayingProps {
  groups: readonly PreferredModeGroup[];
}

/** What the player has paid with before, each a tap or a code away from the money. */
export function PreferredPaymentMode({
  groups,
  amount,
  promotionCode,
  pay,
}: PreferredPaymentModeProps) {
  const texts = useResourceController(textKeys);
  // Called before the early return below, so failures are counted even when the section is not
  // drawn.
  useFailureCount();

  const startInstrumentPayment: StartInstrumentPayment = async (payment) => {
    const failureLog = 'preferredModeTransactionFailed: PreferredPaymentMode';
    // The deposit's fields come after the spread, so an instrument cannot replace the amount or
    // the promotion code.
    const { how } = await pay({ ...payment, amount, promotionCode, failureLog });
    // Other outcomes, such as `left`, are not recorded as failures.
    if (how !== 'failed') return;
    void gressoClient.recordSulvaneEvents(sulvaneFeatures.preferredModeTransactionFailed);
  };

  const renderPreferredPaymentMode = (group: PreferredModeGroup) => {
    const kind = kindOf(group) ?? '';
    const Rows = lookUp(rowsByKind, kind);
    // An unknown kind, a disabled group and one without data each give an empty list, which
    // `flatMap` drops. `rows` is then empty exactly when there is nothing to show.
    if (!Rows || !group.config.isEnabled || group.data.length === 0) return [];
    const instruments = { instruments: group.data, amount, startInstrumentPayment };
    // The key is the group's mode and not its kind: a last used wallet and the wallets group are
    // both of the wallet kind and would clash.
    return <Rows key={group.mode} {...instruments} upiMode={kind} />;
  };

  const rows = groups.flatMap(renderPreferredPaymentMode);
  if (rows.length === 0) return null;
  return (
    <>
      <Section title={texts.recommended} amount={amount}>
        <Ruled>{rows}</Ruled>
      </Section>
      <View style={styles.others}>
        <View style={styles.line} />
        <Text style={styles.text}>{texts.others}</Text>
        <View style={styles.line} />
      </View>
    </>
  );
}

/** Counts each failed payment, whichever way it was to be paid. */
function useFailureCount(): void {
  const hasFailed = useAppSelector((state) => state.paymentReducer.juspayTxn.transactionFailed);
  useEffect(() => {
    // The effect runs when the flag changes, so a second failure counts only after the flag has
    // been cleared in between.
    if (!hasFailed) return;
    gressoClient.addCashFailed();
    Logger.writeToELK(ELK_LOG_TYPES.addCash, 'addCashFailed: PreferredPaymentMode');
  }, [hasFailed]);
}

const styles = StyleSheet.create({
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    marginBottom: SIZES.s_12,
  },
  line: { flex: 1, height: SIZES.s_1, backgroundColor: COLORS.whiteAccentWithOpacity20 },
  text: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
  },
});
