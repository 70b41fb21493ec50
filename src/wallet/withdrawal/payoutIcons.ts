/*
 * Picks the icon of a payout account: a remote image when its bank or UPI handle is in a fixed
 * list, else the general one from the app's images.
 */
import type { ImageSourcePropType } from 'react-native';
import { BANK_UPI_ICONS } from '@/constants/webAddresses';
import { withdrawalIcons } from '@/ui/images/appImages';
import { getBankNameFromIfsc } from './payoutAccounts';

/**
 * Names are matched exactly, so upper and lower case count.
 */
const banksWithIcon = new Set(
  'ANDB AUBL BARB BKID CBIN CITI HDFC HSBC ICIC KKBK LAVB PUNB SBIN SCBL UBIN UTIB YESB'.split(' '),
);
const upiHandlesWithIcon = new Set([
  'ybl',
  'paytm',
  'okhdfc',
  'okaxis',
  'oksbi',
  'okicici',
  'okhdfcbank',
]);

const remoteIcon = (name: string): ImageSourcePropType => ({
  uri: `${BANK_UPI_ICONS}/${name}.png`,
});

export function getBankIconFromRemote(ifsc = ''): ImageSourcePropType {
  const bank = getBankNameFromIfsc(ifsc);
  return banksWithIcon.has(bank) ? remoteIcon(bank) : withdrawalIcons.IMPS;
}

export function getUpiIconFromRemote(upiId = ''): ImageSourcePropType {
  // In 'asha@ybl' the "@" is at 4, so the text from 5 on is 'ybl'. Without an "@" it is -1 + 1,
  // which keeps all of 'paytm'.
  const handle = upiId.slice(upiId.indexOf('@') + 1);
  return upiHandlesWithIcon.has(handle) ? remoteIcon(handle) : withdrawalIcons.UPI;
}
