import { randomUUID } from 'node:crypto';
import { type Route, signedIn } from '../http/routes';
import { update } from '../records';
import type { Account } from '../world/accounts';
import { sendTextMessage } from '../world/messages';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

const methods = [
  { paymentMethodType: 'UPI', paymentMethod: 'com.phonepe.app', description: 'PhonePe' },
  {
    paymentMethodType: 'UPI',
    paymentMethod: 'com.google.android.apps.nbu.paisa.user',
    description: 'Google Pay',
  },
  { paymentMethodType: 'UPI', paymentMethod: 'net.one97.paytm', description: 'Paytm' },
  { paymentMethodType: 'CARD', paymentMethod: 'VISA', description: 'Visa' },
  { paymentMethodType: 'CARD', paymentMethod: 'MASTERCARD', description: 'Mastercard' },
  { paymentMethodType: 'CARD', paymentMethod: 'RUPAY', description: 'RuPay' },
  { paymentMethodType: 'WALLET', paymentMethod: 'PAYTM', description: 'Paytm Wallet' },
  { paymentMethodType: 'NB', paymentMethod: 'NB_SBI', description: 'State Bank of India' },
  { paymentMethodType: 'NB', paymentMethod: 'NB_HDFC', description: 'HDFC Bank' },
  { paymentMethodType: 'NB', paymentMethod: 'NB_ICICI', description: 'ICICI Bank' },
];
const walletBalance = 2000;

interface Wallet {
  id: string;
  wallet: string;
  token: string;
  linked: boolean;
}

const walletsIn = keep(() => new Map<number, Wallet>());

/** The gateway answers in a form of its own, which the reply carries whole. */
const gatewaySays = (data: unknown) => ({ data });

export const paymentMethodRoutes: Route[] = signedIn({
  'GET /juspay/list': ({ player }) =>
    gatewaySays({
      customerId: customerOf(player),
      cards: [],
      paymentModes: { paymentMethods: methods },
      paymentDowntimes: { upi: {}, wallets: {}, netBanking: {} },
    }),

  'GET /payment/preferred': () => [],
  'POST /payment/validateCard': ({ input }) => {
    input.text('cardNumber', { pattern: /^[0-9]{6,19}$/ });
    return {};
  },
  'POST /payment/savedCard/delete': () => ({}),

  'POST /juspay/refreshByCustomerId': ({ world, player }) => {
    const wallet = walletsIn(world).get(player.userId);
    return gatewaySays({
      list: wallet?.linked ? [{ ...wallet, currentBalance: walletBalance }] : [],
    });
  },

  'POST /juspay/createAuthenticate': ({ world, player, input }) => {
    const wallet = { id: randomUUID(), wallet: input.text('gateway'), token: '', linked: false };
    const code = world.codes.issue(`wallet ${player.userId}`);
    if (!code) throw new Refusal('429', 'Too many codes were sent. Please try again later.');
    walletsIn(world).set(player.userId, wallet);
    const text = `OTP: ${code} links your ${wallet.wallet} wallet to Velquaron.`;
    sendTextMessage(world, { to: player.mobile, text, code });
    return gatewaySays({ walletId: wallet.id, linked: false });
  },

  'POST /juspay/link': ({ world, player, input }) => {
    const wallet = ownWallet(world, player, input.text('walletId'));
    if (world.codes.redeem(`wallet ${player.userId}`, input.text('otp')) !== 'right') {
      throw new Refusal('1002', 'Incorrect OTP. Please try again.');
    }
    update(wallet, { linked: true, token: randomUUID() });
    return gatewaySays({ id: wallet.id, linked: true });
  },

  'POST /juspay/delink': ({ world, player, input }) => {
    ownWallet(world, player, input.text('walletId')).linked = false;
    return gatewaySays({});
  },
});

const customerOf = ({ userId }: Account) => `vq_${userId}`;

function ownWallet(world: World, { userId }: Account, id: string): Wallet {
  const wallet = walletsIn(world).get(userId);
  if (wallet?.id !== id) throw new Refusal('404', 'There is no such wallet');
  return wallet;
}
