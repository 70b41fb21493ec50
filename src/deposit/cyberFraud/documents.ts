import { depositImages } from '@/ui/images/depositImages';

/** Where the deposited money came from. */
export const CYBER_FRAUD_DOCUMENTS_TYPE = { NET_BANKING: 1, WALLET: 2, CREDIT_CARD: 3 } as const;
export type DepositSource =
  (typeof CYBER_FRAUD_DOCUMENTS_TYPE)[keyof typeof CYBER_FRAUD_DOCUMENTS_TYPE];

export const WALLET_MODE = { PAYTM: 'PAYTM', PHONEPE: 'PHONEPE' } as const;

const { docBank, docSelect, docVerified } = depositImages;

export const STEPS = ['first', 'second', 'third'] as const;

/** The ways to the documents that support asks for, in three steps each. */
export const DOCUMENT_STEPS = {
  netBanking: {
    images: { first: docBank, second: docSelect, third: docVerified },
    textKeys: {
      first: 'CyberFraudModal.Text.NetBankingDocsContent1',
      second: 'CyberFraudModal.Text.NetBankingDocsContent2',
      third: 'CyberFraudModal.Text.NetBankingDocsContent3',
    },
  },
  creditCard: {
    images: { first: docBank, second: docSelect, third: docVerified },
    textKeys: {
      first: 'CyberFraudModal.Text.CreditCardDocsContent1',
      second: 'CyberFraudModal.Text.CreditCardDocsContent2',
      third: 'CyberFraudModal.Text.CreditCardDocsContent3',
    },
  },
  [WALLET_MODE.PAYTM]: {
    images: {
      first: depositImages.docPaytm1,
      second: depositImages.docPaytm2,
      third: depositImages.docPaytm3,
    },
    textKeys: {
      first: 'CyberFraudModal.Text.PaytmDocsContent1',
      second: 'CyberFraudModal.Text.PaytmDocsContent2',
      third: 'CyberFraudModal.Text.WalletDocsContent3',
    },
  },
  [WALLET_MODE.PHONEPE]: {
    images: {
      first: depositImages.docPhonepe1,
      second: depositImages.docPhonepe2,
      third: depositImages.docPhonepe3,
    },
    textKeys: {
      first: 'CyberFraudModal.Text.PhonepeDocsContent1',
      second: 'CyberFraudModal.Text.PhonepeDocsContent2',
      third: 'CyberFraudModal.Text.WalletDocsContent3',
    },
  },
} as const;
