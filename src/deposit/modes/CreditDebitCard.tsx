/*
 * Shows a row that leads to the form for a new card, and nothing at all while data is undefined;
 * an empty list still shows the row. A tap reports the step, runs the optional callback and then
 * opens the form with the amount and promotion code.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import type { PaymentMethod } from '../depositRecords';
import { PaymentModeImage } from '../PaymentModeImage';
import type { Deposit } from './deposit';
import { ModeRow } from './ModeRow';
import { reportStep } from './reports';

const textKeys = { title: 'AddCash.CreditCard.Title' } as const;

interface CreditDebitCardProps extends Deposit {
  data?: PaymentMethod[];
  handleAddCardCallback?: () => void;
}

/** The way to the form for a new card. */
export function CreditDebitCard({
  data,
  amount,
  promotionCode,
  handleAddCardCallback,
}: CreditDebitCardProps) {
  const { title } = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (!data) return null;
  const addCard = () => {
    reportStep({ toScreen: 'Credit/Debit form' });
    handleAddCardCallback?.();
    openScreen(ROUTES.CreditDebitForm, { amount, promotionCode });
  };
  return <ModeRow icon={<PaymentModeImage />} title={title} onPress={addCard} />;
}
