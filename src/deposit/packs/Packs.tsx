/*
 * Puts the deposit screen together around one choice from usePackChoice. Typed text, the button
 * for a hundred more, taps on packs and the smaller amount offered by a check all go into that
 * choice, and the pack that comes out feeds the checks, the Continue button and the sheets.
 * Continue and the drop modal share goOn, while the header's back button goes through leave.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { readRemoteNumber } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { AmountField } from './AmountField';
import { ContinueArea } from './ContinueArea';
import { AddCashDropModal } from './checks/AddCashDropModal';
import { CheckSheets } from './checks/CheckSheets';
import { checkReports } from './checks/checkReports';
import { useDepositChecks } from './checks/useDepositChecks';
import { useLeavePacks } from './checks/useLeavePacks';
import { OpenPaymentsNotice } from './OpenPaymentsNotice';
import { PackList } from './PackList';
import { PacksHeaderStrip } from './PacksHeaderStrip';
import { leastDepositFor } from './readAmount';
import { Separator } from './Separator';
import { useLoadReport } from './useLoadReport';
import { usePackChoice } from './usePackChoice';
import { usePaymentPreparation } from './usePaymentPreparation';
import { useUrgency } from './useUrgency';

const textKeys = { orSelectPack: 'AddCash.PackSelection.SelectPack' } as const;

/** The start of a deposit: how much, and what the player gets for it. */
export function Packs() {
  const texts = useResourceController(textKeys);
  // An explicit amount wins; minAmount steps in only when amount is undefined.
  const {
    source,
    minAmount,
    amount: wanted = minAmount,
    isPrevScreenGamePlay,
  } = useScreenParameters<typeof ROUTES.Packs>();
  const page = useRef<ScrollView>(null);
  // Set when the checks refuse the amount and cleared by the next typed text, so the message does
  // not linger while the player corrects it.
  const [isTooLittle, setIsTooLittle] = useState(false);
  // The same minimum goes to the starting amount and to the checks, so the screen does not start
  // below what Continue would accept.
  const minimum = readRemoteNumber('add_cash_min_amount');
  const choice = usePackChoice(leastDepositFor(wanted, minimum));
  const { amount, chosen, hasFailed, isTooMuch } = choice;
  const urgency = useUrgency();
  const loadMethods = usePaymentPreparation();
  useLoadReport(urgency.isKnown, urgency.endsAt !== undefined);

  const reports = checkReports(source);
  // The pack is undefined while packs load, after a failure or with too high an amount, and is
  // passed on like that. The checks therefore have to cope without one.
  const checks = useDepositChecks({
    pack: chosen,
    minimum,
    reports,
    onTooLittle: () => setIsTooLittle(true),
  });
  const leave = useLeavePacks(chosen, !!isPrevScreenGamePlay);
  // The checks run even without a pack. Scrolling comes first because the button stands outside
  // the scrolled page, where the player may not see the notice.
  const goOn = () => {
    // What is wrong stands at the top.
    if (!chosen) page.current?.scrollTo({ y: 0 });
    void checks.goOn();
  };
  // Taps are handled while the keyboard is open, so a pack can be picked without closing it first.
  // A hundred more counts from 0 when there is no amount: nothing becomes 100, and 250 becomes
  // 350. Waiting is the state in which PackList shows its spinner, with no pack, no failure and no
  // excess. A retry loads the payment methods along with the packs.
  return (
    <FullScreenGradient>
      <Header
        title="LobbyNavigator.Lobby.AddCash"
        trustIcon
        customFlowOnBackPress={{ customBackPressFn: leave }}
      />
      <PacksHeaderStrip />
      <ScrollView
        ref={page}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        <OpenPaymentsNotice />
        <AmountField
          amount={amount}
          isTooLittle={isTooLittle}
          isTooMuch={isTooMuch}
          onType={(text) => {
            setIsTooLittle(false);
            choice.type(text);
          }}
          onAddHundred={() => choice.enter((amount ?? 0) + 100)}
        />
        <Separator heading={texts.orSelectPack} />
        <PackList
          choice={choice}
          offerEndsAt={urgency.endsAt}
          onRetry={() => {
            choice.load();
            loadMethods();
          }}
        />
      </ScrollView>
      <ContinueArea
        amount={chosen?.amount}
        isWaiting={!chosen && !hasFailed && !isTooMuch}
        onContinue={goOn}
      />
      <CheckSheets
        checks={checks}
        amount={chosen?.amount}
        reports={reports}
        onAddLess={choice.enter}
      />
      <AddCashDropModal selectedPack={chosen} onContinue={goOn} />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
});
