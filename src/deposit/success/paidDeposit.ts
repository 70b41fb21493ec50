import type { PAYMENT_MODES } from '@/constants/payments';
import type { UserBonus } from '@/rewards/rewardsRecords';

/** What the payment modes tell the success screen. */
export interface PaidDeposit {
  /** Rupees. */
  amount: number | string;
  promotionCode: string;
  paymentMode: keyof typeof PAYMENT_MODES | '';
  orderId?: string;
  /** The deposit was made to put a token in the place of a card's number. */
  isTokenizationFlow?: boolean;
  isTokenised?: boolean;
  tokenizationBonusAmount?: number;
  tokenizationUserBonus?: Partial<UserBonus>;
  rewardAlreadyAllocated?: boolean;
}
