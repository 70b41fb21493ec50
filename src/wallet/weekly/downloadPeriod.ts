/*
 * Downloads the statement of one week and opens it, telling the player and analytics how it went.
 * downloadPeriod first asks the server for the link, then saves the file under a name made from
 * the period, and opens it last. Both steps catch their own errors and report them through `fail`,
 * so a failure gives one toast and ends the run.
 */
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { store } from '@/store';
import { underLoader } from '@/utils/underLoader';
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

/**
 * JSON.stringify gives "{}" for a plain Error, because its message is not enumerable. Picking it
 * out gives {"message":"timeout"} instead.
 */
const asText = (error: unknown): string =>
  JSON.stringify(error instanceof Error ? { message: error.message } : error);

function fail(reason: string): void {
  tellCleverTap(userStatementDownloadFail, { reason });
  ToastMessage({
    message: ResourceController.get('WalletScreen.Text.DownloadFail'),
    duration: TOAST_DURATIONS.LONG,
  });
}

/** Fetches the statement of a week and shows it. */
export const downloadPeriod = (period: PeriodStatement): Promise<void> =>
  underLoader(async () => {
    // Undefined means that the failure was already reported, so the saving is skipped without a
    // second toast.
    const url = await findStatement(period);
    tellCleverTap(downloadPDFBottomClick);
    if (url) await save(url, `Velquaron-Statement-${nameOfPeriod(period)}.pdf`);
  }, ResourceController.get('Loader.Message.Downloading'));

async function findStatement({ fileName }: PeriodStatement): Promise<string | undefined> {
  try {
    return (await store.dispatch(downloadUserStatement(fileName))).data;
  } catch (error) {
    fail(asText(error));
    Logger.write('User Statement Download error', error);
    return undefined;
  }
}

async function save(url: string, fileName: string): Promise<void> {
  try {
    // A download can finish with another status without throwing, so 404 has to be turned into a
    // failure here.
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
  // Not awaited, and a failure is only logged: the file is already saved, so the success told
  // above still holds.
  openPdf(fileName).catch((error) => Logger.write('The statement was not shown', error));
}
