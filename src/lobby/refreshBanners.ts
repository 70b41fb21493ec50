import { store } from '@/store';
import { askAtEnds } from '@/utils/askAtEnds';
import { getPromotionsFromTovrin } from './promotionsApi';

let request: Promise<unknown> | undefined;

/** Asks for the banners. Whoever does so while an answer is still awaited gets that one. */
export function refreshBanners(): Promise<unknown> {
  request ??= store.dispatch(getPromotionsFromTovrin()).finally(() => {
    request = undefined;
  });
  return request;
}

const hasBannerUntil = (end: number): boolean =>
  !!store
    .getState()
    .lobbyBannersReducer.lobbyBannersData?.data?.lobby?.some(({ customizationInfo }) =>
      [customizationInfo?.data?.endTime, customizationInfo?.expiry].some(
        (moment) => moment !== undefined && new Date(moment).getTime() === end,
      ),
    );

/** For banners that count down: asks until the server has taken the one that ended away. */
export const refreshAtEnd = askAtEnds(refreshBanners, (end) => !hasBannerUntil(end));
