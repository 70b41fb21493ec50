/*
 * Shows a net banking section whose call to action opens the full list of banks, and nothing while
 * data is undefined. The banks are sorted at the tap and travel to the next screen as route
 * parameters, together with the amount and promotion code.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { TouchableView } from '@/ui/TouchableView';
import type { PaymentMethod } from '../depositRecords';
import { BlueCall } from './BlueCall';
import type { Deposit } from './deposit';
import { reportStep } from './reports';
import { Section } from './Section';

const textKeys = {
  title: 'AddCash.NetBanking.Title',
  viewBanks: 'AddCash.NetBanking.MoreBanks',
} as const;

/**
 * Compares plain strings, so capitals come before small letters: "Zeta" stands ahead of "alpha".
 */
const byDescription = (one: PaymentMethod, other: PaymentMethod) =>
  one.description > other.description ? 1 : -1;

/** The way to the list of banks, where the deposit is paid. */
export function NetBanking({ data, amount, promotionCode }: Deposit & { data?: PaymentMethod[] }) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  if (!data) return null;
  const viewBanks = () => {
    reportStep({ toScreen: 'NetBanking List' });
    // Sorted as a copy, because sort works in place and would reorder the array that the parent
    // passed in.
    const banks = [...data].sort(byDescription);
    openScreen(ROUTES.NetBankingList, { data: banks, promotionCode, amount });
  };
  return (
    <Section
      title={texts.title}
      amount={amount}
      paymentMode="netBanking"
      call={
        <TouchableView accessibilityRole="button" hitSlop={12} onPress={viewBanks}>
          <BlueCall text={texts.viewBanks} />
        </TouchableView>
      }
    />
  );
}
