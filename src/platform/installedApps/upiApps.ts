/**
 * Holds the fixed list of payment apps from which both forms of listUpiApps choose: one keeps the
 * entries whose package is installed, the other takes the first six, so there the order of the
 * entries decides.
 */
export interface InstalledApp {
  appName: string;
  packageName: string;
}

/** The payment apps that players in India use most. */
export const knownUpiApps: readonly InstalledApp[] = [
  { appName: 'Google Pay', packageName: 'com.google.android.apps.nbu.paisa.user' },
  { appName: 'PhonePe', packageName: 'com.phonepe.app' },
  { appName: 'Paytm', packageName: 'net.one97.paytm' },
  { appName: 'Bhim', packageName: 'in.org.npci.upiapp' },
  { appName: 'Amazon Pay', packageName: 'in.amazon.mShop.android.shopping' },
  { appName: 'Yono', packageName: 'com.sbi.lotusintouch' },
  { appName: 'Yono Lite', packageName: 'com.sbi.SBIFreedomPlus' },
  { appName: 'iMobile Pay', packageName: 'com.csam.icici.bank.imobile' },
  { appName: 'PayZapp', packageName: 'com.enstage.wibmo.hdfc' },
];
