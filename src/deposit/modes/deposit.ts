import type { Pay } from '../payment/usePayment';

/** What every way to pay needs to know of the deposit. */
export interface Deposit {
  amount: number;
  promotionCode: string;
}

export interface PayingProps extends Deposit {
  pay: Pay;
}
