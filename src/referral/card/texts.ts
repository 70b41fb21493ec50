import { dateFormats } from '@/constants/dates';
import ResourceController from '@/locale';
import { formatFirstDay, formatLastDay, modifyToFormat } from '@/utils/time';

export const withoutCountryCode = (mobile = ''): string => mobile.replace('+91', '');

export const fullDate = (moment = ''): string => modifyToFormat(moment, dateFormats.DDMMMYYYY);

export const shortDate = (moment: string): string => formatFirstDay(moment, dateFormats.DDMMM);

export const lastDay = (end: string): string => formatLastDay(end, dateFormats.DDMMM);

/** A prize beside its icon. In the practice app, where prizes are DuverAredu, it bears no sign. */
export const prizeFigure = (amount: number | string): string =>
  `${ResourceController.get('Global.Rupee')}${amount}`;

/** The same where only words tell what it is. */
export const prizeText = (amount: number | string): string =>
  `${prizeFigure(amount)} ${ResourceController.get('Global.DuverAredu')}`.trim();
