/*
 * Gets the address of an invoice's PDF, saves the file on the device and opens it. The caller
 * waits for the address alone; saving goes on by itself and reports its end through toasts and
 * onSaved.
 */
import { isSuccess } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { store } from '@/store';
import { openPdf, savePdf } from '../savePdf';
import { getS3InvoiceStatementUrl } from '../walletApi';

/** Each invoice takes the place of the one before. */
const fileName = 'Velquaron-Invoice-Statement.pdf';

const tell = (key: string) => ToastMessage({ message: ResourceController.get(key) });
const tellFailure = () => tell('ToastMessage.unableToDownload');

/** Fetches an invoice and shows it. Resolves as soon as its address is known, with what follows. */
export async function downloadInvoice(invoiceNo: string, onSaved: () => void): Promise<void> {
  const link = await store.dispatch(getS3InvoiceStatementUrl(invoiceNo));
  if (!isSuccess(link) || !link.data) {
    tellFailure();
    Logger.write('User Statement Download error', link);
    return;
  }
  void save(link.data, onSaved);
}

/**
 * A status other than 200 and a thrown error both end in the failure toast, without onSaved. Once
 * the file is saved, a failure to open it is only logged, because the download itself succeeded.
 */
async function save(url: string, onSaved: () => void): Promise<void> {
  try {
    if ((await savePdf(url, fileName)) !== 200) {
      tellFailure();
      return;
    }
  } catch (error) {
    tellFailure();
    Logger.write('failed in creating user game detail pdf at user device', error);
    return;
  }
  tell('ToastMessage.downloadSuccessfully');
  onSaved();
  openPdf(fileName).catch((error) => Logger.write('The invoice was not shown', error));
}
