/*
 * Keeps the reward data in the store: the chosen rewards tab, the bonuses, the tickets, the free
 * variants and the gifts. Most slices are made by shared helpers that are told which action to
 * follow and what to call their fields. Gifts need a reducer of their own on top, which hands each
 * action to the state of the gift type it names.
 */
import { YOUR_REWARDS_TAB_INDEXES } from '@/constants/lobby';
import {
  GET_FREE_VARIANTS,
  GET_USER_BONUS,
  GET_USER_GIFT,
  GET_USER_TICKETS,
} from '@/core/actionTypes';
import { SET_CURRENT_REWARDS_TAB } from '@/core/actionTypes/uiActionTypes';
import { apiSlice } from '@/store/apiSlice';
import { fieldSlice, type Slice } from '@/store/slice';
import { USER_GIFT_TYPE } from './rewardsApi';
import type { FreeVariantsData, UserBonusData, UserGift, UserTicketsData } from './rewardsRecords';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    /** An index of `YOUR_REWARDS_TAB_INDEXES`. */
    [SET_CURRENT_REWARDS_TAB]: number;
  }
}

/**
 * Has every list in place, so that readers can go through them before a reply has come.
 */
const noBonuses: UserBonusData = {
  instantCashes: [],
  bonuses: [],
  miniStatement: [],
  status: {},
};

/**
 * The cast widens the starting index to any number, so that other tabs can be stored in the same
 * field.
 */
export const yourRewardsReducer = fieldSlice(
  { currentRewardsTab: YOUR_REWARDS_TAB_INDEXES.lifetimeBonus as number },
  { [SET_CURRENT_REWARDS_TAB]: 'currentRewardsTab' },
);

export const userBonusReducer = apiSlice(GET_USER_BONUS, {
  loading: 'userBonusLoading',
  data: 'userBonusData',
  errors: 'userBonusErrors',
  initial: noBonuses,
  fillsGaps: true,
});

export const userTicketsReducer = apiSlice(GET_USER_TICKETS, {
  loading: 'userTicketsLoading',
  data: 'userTicketsData',
  errors: 'userTicketsErrors',
  initial: { tickets: [] } as UserTicketsData,
  fillsGaps: true,
});

export const freeVariantReducer = apiSlice(GET_FREE_VARIANTS, {
  loading: 'freeVariantsLoading',
  data: 'freeVariantsData',
  errors: 'freeVariantsErrors',
  initial: { extraRaraZaraGame: [], raraZaraGame: [] } as FreeVariantsData,
  fillsGaps: true,
});

const giftsOfOneKind = apiSlice(GET_USER_GIFT, {
  loading: 'userGiftLoading',
  data: 'userGift',
  errors: 'userGiftErrors',
  initial: [] as UserGift[],
});

type GiftsOfOneKind = ReturnType<typeof giftsOfOneKind>;

/**
 * Running the slice once without a state yields its starting state, which then serves for every
 * kind that has none yet.
 */
const noGifts = giftsOfOneKind(undefined, { type: '' });

type UserGifts = Record<string, GiftsOfOneKind> &
  Record<typeof USER_GIFT_TYPE.registration, GiftsOfOneKind>;

/** Gifts of different kinds are asked for side by side, so each kind has a place of its own. */
export const userGiftReducer: Slice<UserGifts> = (
  state = { [USER_GIFT_TYPE.registration]: noGifts },
  action,
) => {
  const kind = action.extraParams?.giftType;
  // Actions that name no gift type, so nearly all other traffic, leave the gifts alone.
  if (typeof kind !== 'string') return state;
  // Asks for an own property because a plain object also inherits names such as "toString", which
  // would otherwise pass for held gifts.
  const held = (Object.hasOwn(state, kind) && state[kind]) || noGifts;
  const changed = giftsOfOneKind(held, action);
  // Returning the same object when nothing changed spares subscribers a needless update. When a
  // kind did change, only its entry is replaced and the other kinds keep their identity.
  return changed === held ? state : { ...state, [kind]: changed };
};
