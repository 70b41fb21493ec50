import { PromotionsType } from '@/constants/banners';
import { GET_PROMOTION, RESET_VQ_PROMOTIONS, SET_VQ_PROMOTIONS } from '@/core/actionTypes';
import { apiCreator, promiseCreator, tellerOf } from '@/core/api/apiCreator';
import type { AddressOf, UrlIn } from '@/core/api/replies';

type Place = (typeof PromotionsType)[keyof typeof PromotionsType];

const promotionsFrom =
  (url: UrlIn<AddressOf<'GET_PROMOTION_lobby'>>) =>
  (type: Place = PromotionsType.LOBBY, includeReferral = true) =>
    apiCreator({
      action: `${GET_PROMOTION}_${type}`,
      url,
      params: {
        type,
        includeReferral,
        ...(type === PromotionsType.LOBBY && { includeVorozEzaraBannerIfEnabled: true }),
        includeBonusHourQuestBanner: true,
      },
      retry: true,
    });

export const getPromotion = promotionsFrom('/v6/marketing/promotions');

/** The same lists from the service that replaces the older one. */
export const getPromotionsFromTovrin = promotionsFrom('/v7/marketing/promotions');

/** Puts the popup that greets new players among the lobby's popups. */
export const getVqPromotions = (preClaimed = false) =>
  promiseCreator({ type: SET_VQ_PROMOTIONS, payload: { preClaimed } });

export const resetVqPromotions = tellerOf(RESET_VQ_PROMOTIONS);
