import { dateFormats } from '@/constants/dates';
import { convertAmountToINRCurrency } from '@/utils/money';
import { formatLastDay, modifyToFormat } from '@/utils/time';

export const withoutCountryCode = (mobile = ''): string => mobile.replace('+91', '');

export const fullDate = (moment = ''): string => modifyToFormat(moment, dateFormats.DDMMMYYYY);

export const shortDate = (moment: string): string => modifyToFormat(moment, dateFormats.DDMMM);

export const lastDay = (end: string): string => formatLastDay(end, dateFormats.DDMMM);

export const amountText = (amount: number): string => convertAmountToINRCurrency(amount);
