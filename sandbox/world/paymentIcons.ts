/**
 * Builds lookup tables from payment instruments to icon paths, for UPI apps, cards, wallets and
 * netbanking. Each table is written with its coloured icons alone; withGrey copies it and adds a
 * second entry per name, with the ending on the key and a "disabled" folder after the first slash
 * of the path. So VISA also yields VISA_DISABLED, which leads to
 * card-icons/disabled/card-visa.png. The ending is in capitals except for the UPI apps, whose keys
 * take "_disabled". A new icon needs one entry here but two pictures.
 */
type Icons = Readonly<Record<string, string>>;

/** Beside each icon lies the grey one that shows while the instrument is down. */
const withGrey = (icons: Icons, ending = '_DISABLED'): Icons => ({
  ...icons,
  ...Object.fromEntries(
    Object.entries(icons).map(([name, path]) => [name + ending, path.replace('/', '/disabled/')]),
  ),
});

/** Each takes the place of the app's own table, so it names all that the app knows. */
export const paymentIcons = {
  upi_app_mapping: withGrey(
    {
      'com.google.android.apps.nbu.paisa.user': 'upi-icons/googlepay.png',
      'net.one97.paytm': 'upi-icons/paytm-upi.png',
      'in.org.npci.upiapp': 'upi-icons/bhim-upi.png',
      'com.phonepe.app': 'upi-icons/phonepe.png',
      'com.sbi.lotusintouch': 'upi-icons/yono-sbi.png',
      'com.csam.icici.bank.imobile': 'upi-icons/icici-upi.png',
      'com.sbi.sbifreedomplus': 'upi-icons/yono-lite-sbi.png',
      'com.enstage.wibmo.hdfc': 'upi-icons/hdfc-payzapp.png',
      'in.amazon.mshop.android.shopping': 'upi-icons/amazon-pay-upi.png',
    },
    '_disabled',
  ),
  card_icon_mapping: withGrey({
    AMEX: 'card-icons/card-amex.png',
    DINERS_CLUB: 'card-icons/card-dinersclub.png',
    DISCOVER: 'card-icons/card-discover.png',
    JCB: 'card-icons/card-jcb.png',
    MAESTRO: 'card-icons/card-maestro.png',
    MASTERCARD: 'card-icons/card-mastercard.png',
    RUPAY: 'card-icons/card-rupay.png',
    VISA: 'card-icons/card-visa.png',
  }),
  wallet_icon_mapping: withGrey({ PAYTM: 'wallet-icons/paytm.png' }),
  netbanking_icon_mapping: withGrey({
    NB_SBI: 'withdrawal-bank-upi-icons/SBIN.png',
    NB_HDFC: 'withdrawal-bank-upi-icons/HDFC.png',
    NB_ICICI: 'withdrawal-bank-upi-icons/ICIC.png',
    NB_PNB: 'withdrawal-bank-upi-icons/PUNB.png',
    NB_CANR: 'withdrawal-bank-upi-icons/CNRB.png',
  }),
};
