import { useEffect } from 'react';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppSelector } from '@/store';
import { offerId, reportStep } from '../modes/reports';
import { isReadyToPay, type TypedCard } from './typedCard';

const { CardScreenloads, SaveCardsTicktoggle } = ANALYTIC_EVENTS.MixPanel;

/** Tells how players get on with the form; nothing of the card itself. */
export function useCardReports(amount: number, card: TypedCard, typing?: keyof TypedCard) {
  const methods = useAppSelector((state) => state.paymentReducer.juspayList.list.data);

  const report = (event: string) =>
    tellMixPanel(event, {
      addCashValue: amount,
      addCashPromoApplied: offerId(),
      ExistingSavedCard: (methods?.cards ?? []).length > 0,
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each list.
  useEffect(() => {
    if (methods) report(CardScreenloads);
  }, [methods, amount]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: leaving a field counts as well.
  useEffect(() => {
    if (!isReadyToPay(card)) reportStep({ action: 'Invalid Card Details' });
  }, [card, typing]);

  return { reportSaveTick: () => report(SaveCardsTicktoggle) };
}
