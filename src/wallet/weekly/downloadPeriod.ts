import { useSyncExternalStore } from 'react';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { createNotifier } from '@/platform/createNotifier';
import { store } from '@/store';
import { openPdf, savePdf } from '../savePdf';
import { downloadUserStatement } from '../walletApi';
import type { PeriodStatement } from '../walletRecords';

const { userStatementDownloadSuccessful, userStatementDownloadFail, downloadPDFBottomClick } =
  ANALYTIC_EVENTS.CleverTap;

/** "05 Feb 2024" as "05-Feb-2024" */
const dashed = (day: string): string =>
  [day.slice(0, 2), day.slice(3, 6), day.slice(7, 11)].join('-');

/** "05-Feb-2024-to-11-Feb-2024" */
export const nameOfPeriod = ({ from, to }: PeriodStatement): string =>
  `${dashed(from)}-to-${dashed(to)}`;

const asText = (error: unknown): string =>
  JSON.stringify(error instanceof Error ? { message: error.message } : error);

function fail(reason: string): void {
  tellCleverTap(userStatementDownloadFail, { reason });
  ToastMessage({
    message: ResourceController.get('WalletScreen.Text.DownloadFail'),
    duration: TOAST_DURATIONS.LONG,
  });
}

const { subscribe, tell } = createNotifier();
let isUnderWay = false;

function setIsUnderWay(is: boolean): void {
  isUnderWay = is;
  tell();
}

/** Whether a statement is on its way, also for who has left its screen and come back. */
export const useIsDownloading = (): boolean => useSyncExternalStore(subscribe, () => isUnderWay);

/** Fetches the statement of a week while the player goes on, and shows it. One comes at a time. */
export async function downloadPeriod(period: PeriodStatement): Promise<void> {
  if (isUnderWay) return;
  setIsUnderWay(true);
  const url = await askForLink(period);
  tellCleverTap(downloadPDFBottomClick);
  if (url) await save(url, `Velquaron-Statement-${nameOfPeriod(period)}.pdf`);
  setIsUnderWay(false);
}

async function askForLink({ fileName }: PeriodStatement): Promise<string | undefined> {
  try {
    const { data } = await store.dispatch(downloadUserStatement(fileName));
    if (!data) throw new Error('The link is missing');
    return data;
  } catch (error) {
    fail(asText(error));
    Logger.write('User Statement Download error', error);
    return undefined;
  }
}

async function save(url: string, fileName: string): Promise<void> {
  try {
    if ((await savePdf(url, fileName)) !== 200) {
      fail('statusCode not 200');
      return;
    }
  } catch (error) {
    fail(asText(error));
    Logger.write('failed in creating user statement pdf at user device', error);
    return;
  }
  tellCleverTap(userStatementDownloadSuccessful);
  ToastMessage({
    message: ResourceController.get('WalletScreen.Text.DownloadCompleted'),
    duration: TOAST_DURATIONS.SHORT,
  });
  openPdf(fileName).catch((error) => Logger.write('The statement was not shown', error));
}
