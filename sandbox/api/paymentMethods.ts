/*
 * Tells the client how it can pay, and keeps the player's saved cards and wallet. Linking a wallet
 * takes two calls: createAuthenticate opens it and sends a code by text message, then link redeems
 * that code and marks the wallet as linked. Both must name the code by the same purpose, which is
 * built from the user id. Cards and wallets are looked up among the player's own instruments, so
 * an id from elsewhere is answered with 404. Routes that stand for the gateway wrap their answer
 * in data.
 */
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { requireRight } from '../world/codes';
import { instrumentsOf, linkedWallets, linkWallet, openWallet } from '../world/instruments';
import { sendTextMessage } from '../world/messages';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { gatewayManners } from './gatewayManners';
import { preferredModes } from './preferredModes';

/**
 * Takes the type first and returns a maker for that type, so the list below states it once per
 * group.
 */
const method = (paymentMethodType: string) => (paymentMethod: string, description: string) => ({
  paymentMethodType,
  paymentMethod,
  description,
});
const upiApp = method('UPI');
const card = method('CARD');
const bank = method('NB');

/**
 * The same list goes to all players; what is out of order at the moment travels separately as
 * paymentDowntimes.
 */
const methods = [
  upiApp('com.phonepe.app', 'PhonePe'),
  upiApp('com.google.android.apps.nbu.paisa.user', 'Google Pay'),
  upiApp('net.one97.paytm', 'Paytm'),
  upiApp('in.org.npci.upiapp', 'Bhim'),
  upiApp('in.amazon.mShop.android.shopping', 'Amazon Pay'),
  upiApp('com.sbi.lotusintouch', 'Yono'),
  card('VISA', 'Visa'),
  card('MASTERCARD', 'Mastercard'),
  card('RUPAY', 'RuPay'),
  method('WALLET')('PAYTM', 'Paytm Wallet'),
  bank('NB_SBI', 'State Bank of India'),
  bank('NB_HDFC', 'HDFC Bank'),
  bank('NB_ICICI', 'ICICI Bank'),
  bank('NB_CANR', 'Canara Bank'),
  bank('NB_PNB', 'Punjab National Bank'),
];

/**
 * Stands for a bank whose cards are turned down: a number that begins with these digits fails
 * validateCard with 6020.
 */
const refusedCard = '400000';
const walletCodeLength = 6;

/** The gateway answers in a form of its own, which the reply carries whole. */
const gatewaySays = <Data>(data: Data) => ({ data });

export const paymentMethodRoutes = signedIn({
  'GET /juspay/list': ({ world, player }) =>
    gatewaySays({
      customerId: customerOf(player),
      cards: instrumentsOf(world, player).cards,
      paymentModes: { paymentMethods: methods },
      paymentDowntimes: gatewayManners(world).downtimes,
    }),

  'GET /payment/preferred': ({ world, player }) => preferredModes(world, player),

  'POST /payment/validateCard': ({ input }) => {
    // Six digits are enough, so a card can be checked before its whole number is typed; 400000 by
    // itself is already refused.
    const number = input.text('cardNumber', { pattern: /^[0-9]{6,19}$/ });
    if (number.startsWith(refusedCard)) {
      throw new Refusal('6020', 'Cards of this bank cannot add cash here. Please use another one.');
    }
    return {};
  },

  'POST /payment/savedCard/delete': ({ world, player, input }) => {
    const held = instrumentsOf(world, player);
    const cardToken = input.text('cardToken');
    const others = held.cards.filter((each) => each.cardToken !== cardToken);
    // Equal lengths mean that the filter removed nothing, so the token isn't among this player's
    // cards. Deleting a card twice therefore ends in 404.
    if (others.length === held.cards.length) throw new Refusal('404', 'There is no such card');
    // The shortened list has to be put back on the held object, since filter leaves the old array
    // as it was.
    held.cards = others;
    return {};
  },

  'POST /juspay/refreshByCustomerId': ({ world, player }) =>
    gatewaySays({ list: linkedWallets(world, player) }),

  'POST /juspay/createAuthenticate': ({ world, player, input }) => {
    const wallet = openWallet(world, player, input.text('gateway'));
    // A wallet that is linked already gets its answer here, before a code is issued or a message
    // sent.
    if (wallet.linked) return gatewaySays({ walletId: wallet.id, linked: true });
    // The purpose must stay the same as in the link route, or the code couldn't be redeemed there.
    // No code comes back when too many were asked for, and that ends in 429.
    const code = world.codes.issue(`wallet ${player.userId}`, walletCodeLength);
    if (!code) throw new Refusal('429', 'Too many codes were sent. Please try again later.');
    const text = `OTP: ${code} links your ${wallet.wallet} wallet to Velquaron.`;
    sendTextMessage(world, { to: player.mobile, text, code });
    return gatewaySays({ walletId: wallet.id, linked: false });
  },

  'POST /juspay/link': ({ world, player, input }) => {
    // The wallet is checked before the code, so a wrong wallet id is refused without redeeming
    // anything.
    const wallet = ownWallet(world, player, input.text('walletId'));
    // A code that isn't right has to stop the request here, because the next step links the wallet
    // without further questions.
    requireRight(world.codes.redeem(`wallet ${player.userId}`, input.text('otp')));
    linkWallet(wallet);
    return gatewaySays({ id: wallet.id, linked: true });
  },

  'POST /juspay/delink': ({ world, player, input }) => {
    // Clears just the flag; the wallet itself and its id stay with the player.
    ownWallet(world, player, input.text('walletId')).linked = false;
    return gatewaySays({});
  },
});

const customerOf = ({ userId }: Account) => `vq_${userId}`;

/**
 * A player without a wallet fails the same comparison, as undefined never equals the id. That is
 * also why the returned wallet needs no further check for being there.
 */
function ownWallet(world: World, player: Account, id: string) {
  const { wallet } = instrumentsOf(world, player);
  if (wallet?.id !== id) throw new Refusal('404', 'There is no such wallet');
  return wallet;
}
