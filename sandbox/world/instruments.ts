import { randomUUID } from 'node:crypto';
import { type Paise, toPaise, toRupees } from '@money';
import type { Account } from './accounts';
import { keep, type World } from './world';

export const instrumentKinds = ['card', 'wallet', 'upiApp', 'upiId', 'bank'] as const;

/** What the gateway tells about the instrument of a payment. No whole card number ever leaves the app. */
export interface Instrument {
  kind: (typeof instrumentKinds)[number];
  /** A masked card number, a wallet's token, a package, a UPI id or a bank's code. */
  name: string;
  /** The card is to be kept. */
  isToBeSaved: boolean;
  /** Of a card that is kept already. */
  cardToken: string;
}

export interface SavedCard {
  cardToken: string;
  cardReference: string;
  cardNumber: string;
  cardIsIn: string;
  cardBrand: string;
  cardType: string;
  cardIssuer: string;
  nameOnCard: string;
  cardExpMonth: string;
  cardExpYear: string;
  saveToLocker: boolean;
  token: { tokenizationStatus: boolean };
}

interface Wallet {
  id: string;
  wallet: string;
  token: string;
  linked: boolean;
  balance: Paise;
}

interface PlayersInstruments {
  cards: SavedCard[];
  wallet?: Wallet;
  /** Those that have paid, the latest first. */
  used: Instrument[];
}

/** Pays without a token. */
const phonePe = 'PHONEPE';
const balanceAtFirst = toPaise(2000);

const instruments = keep(() => new Map<number, PlayersInstruments>());

export function instrumentsOf(world: World, { userId }: Account): PlayersInstruments {
  const known = instruments(world).get(userId);
  if (known) return known;
  const none: PlayersInstruments = { cards: [], used: [] };
  instruments(world).set(userId, none);
  return none;
}

const brands: Record<string, string> = { 2: 'MASTERCARD', 4: 'VISA', 5: 'MASTERCARD', 6: 'RUPAY' };

const brandOf = (cardNumber: string): string => brands[cardNumber.charAt(0)] ?? 'MAESTRO';

export function saveCard(world: World, player: Account, cardNumber: string): SavedCard {
  const { cards } = instrumentsOf(world, player);
  const known = cards.find((card) => card.cardNumber === cardNumber);
  if (known) return known;
  const cardToken = randomUUID();
  const card: SavedCard = {
    cardToken,
    cardReference: cardToken,
    cardNumber,
    cardIsIn: cardNumber.slice(0, 6),
    cardBrand: brandOf(cardNumber),
    cardType: 'DEBIT',
    cardIssuer: 'Test Bank',
    nameOnCard: '',
    cardExpMonth: '',
    cardExpYear: '',
    saveToLocker: true,
    token: { tokenizationStatus: false },
  };
  cards.push(card);
  return card;
}

export function openWallet(world: World, player: Account, name: string): Wallet {
  const held = instrumentsOf(world, player);
  // Whoever asks for another code goes on linking the same wallet.
  held.wallet ??= {
    id: randomUUID(),
    wallet: name,
    token: '',
    linked: false,
    balance: balanceAtFirst,
  };
  return held.wallet;
}

export function linkWallet(wallet: Wallet) {
  wallet.linked = true;
  wallet.token = randomUUID();
}

/** As the gateway tells of them. */
export function linkedWallets(world: World, player: Account) {
  const { wallet } = instrumentsOf(world, player);
  if (!wallet?.linked) return [];
  const { balance, ...record } = wallet;
  return [{ ...record, currentBalance: toRupees(balance) }];
}

/** The wallet's money is the only one that the gateway can see beforehand. */
export function canPay(
  world: World,
  player: Account,
  instrument: Instrument | undefined,
  amount: Paise,
): boolean {
  const { wallet } = instrumentsOf(world, player);
  const isOwnWallet = instrument?.kind === 'wallet' && instrument.name === wallet?.token;
  return !isOwnWallet || wallet.balance >= amount;
}

/** Remembers what a charged payment was made with. */
export function noteUse(world: World, player: Account, instrument: Instrument, amount: Paise) {
  const held = instrumentsOf(world, player);
  const { kind, name, isToBeSaved, cardToken } = instrument;
  if (kind === 'card' && isToBeSaved && !cardToken) saveCard(world, player, name);
  if (kind === 'wallet' && held.wallet?.token === name) held.wallet.balance -= amount;
  held.used = [instrument, ...held.used.filter((each) => each.name !== name)];
}

/** What players pay to have a card secured. */
export const securingPrice = toPaise(1);

/** Puts a token in the place of a kept card's number, once. */
export function secureCard(world: World, player: Account, cardToken: string): boolean {
  const card = instrumentsOf(world, player).cards.find((each) => each.cardToken === cardToken);
  if (!card || card.token.tokenizationStatus) return false;
  card.token.tokenizationStatus = true;
  return true;
}

/** What the history of deposits tells about it. */
export function historyOf({ kind, name }: Instrument) {
  switch (kind) {
    case 'card':
      return {
        paymentMethodType: 'CARD',
        cardType: 'DEBIT',
        cardBrand: brandOf(name),
        last4digits: name.slice(-4),
      };
    case 'wallet':
      return { paymentMethodType: 'WALLET', wallet: name === phonePe ? name : 'PAYTM' };
    case 'upiApp':
      return { paymentMethodType: 'UPI', packageName: name };
    case 'upiId':
      return { paymentMethodType: 'UPI', upiId: name };
    case 'bank':
      return { paymentMethodType: 'NB', nbBank: name };
  }
}
