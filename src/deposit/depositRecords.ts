import type {
  ACTIVATE_PAYMENT_MODE_PROMOTION,
  CHECK_ADD_CASH_LIMIT_BREACHED,
  CREATE_AUTHENTICATE,
  CREATE_ORDER,
  DELETE_SAVED_CARD,
  DELINK_WALLET,
  GET_CARD_TOKENIZATION_DATA,
  GET_JUSPAY_LIST,
  GET_PACKS,
  LINK_WALLET,
  PAYMENT_MODE_PROMOTIONS,
  PREFERRED_PAYMENT_MODES,
  RE_CREATE_AUTHENTICATE,
  REFRESH_WALLET_CUSTID,
  VALIDATE_CARD,
} from '@/core/actionTypes';
import type { Quest } from '@/quests/questsRecords';
import type { OfferSlab, TicketOffer } from './paymentOffers';

export interface PaymentOrder {
  params: {
    orderId: string;
    juspay: { client_auth_token: string };
    [parameter: string]: unknown;
  };
}

export interface PackTicket {
  ticketWorth: number;
  /** 2 is a tournament ticket. */
  type: number;
  numOfTickets: number;
  code: string;
  description?: string;
  tournamentName?: string;
  tournamentPrize?: string;
  tournamentStartTimeDesc?: string;
  validityInDays?: number;
}

export interface AddCashPack {
  amount: number;
  /** All that the player gets for the amount. */
  worth?: number;
  promoCode: string;
  instantCash: number;
  bonus: number;
  hideBonus?: boolean;
  scratchCard?: string;
  dailyReward?: { rewardTitle: string; rewardAmount: number };
  ticketList?: PackTicket[];
  selected?: boolean;
}

export interface SavedCard {
  cardToken: string;
  cardNumber: string;
  cardBrand: string;
  cardType: string;
  cardIssuer: string;
  nameOnCard: string;
  cardExpMonth: string;
  cardExpYear: string;
  token?: { tokenizationStatus?: boolean };
  [field: string]: unknown;
}

export interface PaymentMethod {
  paymentMethodType: string;
  paymentMethod: string;
  description: string;
}

export interface Downtime {
  isDisabled: boolean;
  message: string;
}

/** By method group, then by UPI app, wallet name or bank code. */
export type PaymentDowntimes = Partial<
  Record<'upi' | 'wallets' | 'netBanking', Record<string, Downtime>>
>;

/** The reply's `data` is an envelope of its own. */
export interface PaymentMethodList {
  data: {
    customerId: string;
    cards: SavedCard[];
    paymentModes: { paymentMethods: PaymentMethod[] };
    paymentDowntimes?: PaymentDowntimes;
  };
}

export interface PaymentMethodGroups {
  response: Record<'netBanking' | 'wallets' | 'upi' | 'card', PaymentMethod[]>;
  /** The types that have entries. */
  methods: string[];
  prefferedWalletsList: string[];
}

export interface LinkedWallet {
  wallet: string;
  linked: boolean;
  id?: string;
  token?: string;
  currentBalance?: number;
  [field: string]: unknown;
}

export interface WalletLink {
  walletId?: string;
  id?: string;
  linked?: boolean;
}

interface OfferedTicket extends TicketOffer {
  code?: string;
  numOfTickets?: number;
  expiryDate?: string;
}

interface PaymentModeOffer extends OfferSlab<OfferedTicket> {
  promotionText: string;
  questId: Quest['questId'];
  tnc: string;
}

export interface PaymentModeQuestData {
  /** HTML */
  tnc: string;
  expiryTime: string;
  /** Offers by the name of the payment mode. */
  paymentModeData: Record<string, PaymentModeOffer[]>;
}

/** A saved card, a linked wallet, a UPI id or a UPI app, by the kind of its group. */
export interface PreferredInstrument {
  id?: string | number;
  cardReference?: string;
  cardNumber?: string;
  cardIssuer?: string;
  cardBrand?: string;
  cardIsIn?: string;
  cardToken?: string;
  cardExpMonth?: string;
  cardExpYear?: string;
  nameOnCard?: string;
  saveToLocker?: boolean;
  wallet?: string;
  token?: string;
  linked?: boolean;
  currentBalance?: number;
  vpaId?: string;
  vpa?: string;
  vpaPackageName?: string;
  payerAppName?: string;
  vpaAppName?: string;
  vpaMode?: number;
}

export interface PreferredModeGroup {
  mode: string;
  config: {
    isEnabled: boolean;
    minItemsToShow?: number;
    maxItemsToShow?: number;
    order?: number;
    meta?: { mode?: string };
  };
  data: PreferredInstrument[];
  downtimes?: Record<string, Downtime>;
}

export const noGroup: PreferredModeGroup = { mode: '', config: { isEnabled: false }, data: [] };

export interface InstalledUpiApp {
  appName: string;
  packageName: string;
}

/** A payment that the gateway has got, as long as the player has not heard how it ended. */
export interface OpenPayment {
  orderId: string;
  requestId: string;
  action: string;
  /** Rupees. */
  amount: number;
  sentAt: number;
  /** The gateway has done its part. */
  isAnswered: boolean;
  /** A bank may be deciding about it. */
  isUndecided: boolean;
}

/** What goes to the gateway and comes back from it. */
export interface GatewayPayload {
  orderId?: string;
  [field: string]: unknown;
}

/** The gateway's last event, with the server's verdict once a payment has ended. */
export interface GatewayEvent {
  event?: string;
  requestId?: string;
  payload?: GatewayPayload;
  error?: boolean;
  errorCode?: string;
  errorMessage?: string;
  serverStatus?: string;
  displayErrorMessage?: string;
  showErrorResponse?: boolean;
  isTokenised?: boolean;
  [field: string]: unknown;
}

declare module '@/core/api/replies' {
  interface Replies {
    [CREATE_ORDER]: { 'POST /payment/initiate': PaymentOrder };
    [GET_PACKS]: { 'GET /v3/promotion/addChips': { packs: AddCashPack[] } };
    [CHECK_ADD_CASH_LIMIT_BREACHED]: { 'GET /payment/checkLimitBreached': unknown };
    [GET_JUSPAY_LIST]: { 'GET /juspay/list': PaymentMethodList };
    [PREFERRED_PAYMENT_MODES]: { 'GET /payment/preferred': PreferredModeGroup[] };
    [PAYMENT_MODE_PROMOTIONS]: { 'GET /v2/quests': PaymentModeQuestData };
    [ACTIVATE_PAYMENT_MODE_PROMOTION]: { 'POST /quests/paymentMode/activate': unknown };
    [GET_CARD_TOKENIZATION_DATA]: {
      'GET /payment/cardTokenisation': { data: { showCardTokenisationPopup: boolean } };
    };
    [VALIDATE_CARD]: { 'POST /payment/validateCard': unknown };
    [DELETE_SAVED_CARD]: { 'POST /payment/savedCard/delete': unknown };
    [REFRESH_WALLET_CUSTID]: {
      'POST /juspay/refreshByCustomerId': { data: { list: LinkedWallet[] } };
    };
    [CREATE_AUTHENTICATE]: { 'POST /juspay/createAuthenticate': { data: Omit<WalletLink, 'id'> } };
    [RE_CREATE_AUTHENTICATE]: {
      'POST /juspay/createAuthenticate': { data: Omit<WalletLink, 'id'> };
    };
    [LINK_WALLET]: { 'POST /juspay/link': { data: Omit<WalletLink, 'walletId'> } };
    [DELINK_WALLET]: { 'POST /juspay/delink': unknown };
  }
}
