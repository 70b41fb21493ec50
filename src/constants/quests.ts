/*
 * Gives names to the numbers that quests and the daily-login offer are described with, and builds
 * the default offer from them. The terms page is one HTML string, put together while the module
 * loads from the static host of the build configuration, and the default offer carries it beside
 * its button's link code. Each table numbers its entries on its own, so a number has a meaning
 * only together with its table.
 */
import { buildConfig } from '@/platform/build';

/**
 * Not interchangeable with DLC_TASK_STATUS: 4 is READY_TO_CLAIM here but CLAIMED there, and 5 is
 * CLAIMED here but MISSED there.
 */
export const QUEST_STATUS = {
  UPCOMING: 1,
  ACTIVATE_NOW: 2,
  INPROGRESS: 3,
  READY_TO_CLAIM: 4,
  CLAIMED: 5,
  MISSED: 6,
} as const;

export const QUEST_ERROR = { CLAIM_LIMIT_REACHED: '1808' } as const;

export const DLC_TASK_STATUS = {
  UPCOMING: 1,
  ACTIVATED: 2,
  COMPLETED: 3,
  CLAIMED: 4,
  MISSED: 5,
} as const;

export const DLC_SUB_TASK_STATUS = { IN_PROGRESS: 1, COMPLETED: 2, MISSED: 3 } as const;

/**
 * The values double as keys of DLC_TASK_DETAILS: GAMEPLAY is 3, and entry 3 reads 'games played'.
 * A new action needs an entry there too, or its lookup gives undefined.
 */
export const DLC_ACTION_TYPE = {
  ADDCASH: 1,
  KYC: 2,
  GAMEPLAY: 3,
  VERIFYEMAIL: 4,
  REFERRAL: 5,
} as const;

export const DLC_AGGREGATOR_TYPE = { COUNT: 1, CUMMULATIVE: 2 } as const;

/** What stands after a task's progress, by its action type. */
export const DLC_TASK_DETAILS = {
  1: 'deposited',
  2: 'KYC',
  3: 'games played',
  4: 'Verify Email',
  5: 'Refer Friends',
} as const;

/**
 * Shares names with DLC_ACTION_TYPE but not its numbers: KYC is 10 here and 2 there. Only ADDCASH
 * is 1 in both.
 */
export const DLC_CTA_LINK = {
  ADDCASH: 1,
  KYC: 10,
  VERIFYEMAIL: 11,
  GAMEPLAY: 13,
  REFERRAL: 17,
  WHATSAPP: 18,
  TOURNAMENTS: 20,
  PRIVATE_TABLES: 22,
} as const;

export const USER_TYPE_ERROR_FOR_DLC = { KYC_REQUIRED: '7001' } as const;

const termsPage = `<!DOCTYPE html>
<html>
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>
      body { margin: 0; color: #fff; font-family: Barlow-Regular, Barlow, sans-serif; }
      .terms { padding: 12px; border-radius: 12px; background: rgba(0, 0, 0, 0.24); }
      .terms img { display: block; width: 100%; height: 420px; }
    </style>
  </head>
  <body>
    <div class="terms">
      <p>1. Unlock <i>Daily Rewards</i> up to &#8377; 750 by making your first ever deposit on Velquaron.</p>
      <img src="${buildConfig.hosts.static}/promotions/DLC-tnc-details-image-2x.png" alt="" />
      <p>2. Subsequently, login daily to get bigger rewards everyday.</p>
      <p>3. Terms of service are applicable to all services offered on Velquaron.</p>
      <p>4. Velquaron deserves the right to make a change in the offer structure at any time on its discretion.</p>
      <p>5. Terms of service are applicable to all services offered on Velquaron. Any violation of the terms at any stage may result.</p>
    </div>
  </body>
</html>`;

/** The daily-login offer for players without a deposit, until the server sends its own. */
export const defaultNonAddCashUserDlcData = {
  addCashCount: -1,
  title: 'Deposit your first ever cash and unlock Daily Rewards upto ₹750',
  days: ['Day 1', 'Day 2', 'Day 3', 'Day 4', 'Day 5'],
  ctaLink: DLC_CTA_LINK.ADDCASH,
  ctaText: 'Add Cash',
  tnc: termsPage,
} as const;

export const QuestsType = {
  EARNMONEY: 'EarnMoney',
  GAMEPLAY: 'GamePlay',
  PAYMENT_MODE: 'PaymentMode',
  BONUS_HOUR: 'BonusHour',
} as const;
