/*
 * Holds the pictures and text keys that `DocumentSteps` draws, as plain data. The wallet entries
 * are keyed by the values of `WALLET_MODE`, so callers pass those constants as `of`. Both wallets
 * share the text of their third step, so an edit to it shows in both tabs.
 */
import { WALLET_MODE } from '@/constants/payments';
import { depositImages } from '@/ui/images/depositImages';

/**
 * Net banking and credit card share these three pictures and differ in their texts alone.
 */
const { docBank, docSelect, docVerified } = depositImages;

/**
 * The order on screen. Each entry below needs a picture and a text key for each name, and
 * `DocumentSteps` takes 'third' as the last step, so a longer list means a change there too.
 */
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
