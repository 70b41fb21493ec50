import { LOTTIE_ACTIONS } from '@/core/actionTypes';
import { setterOf } from '@/core/api/apiCreator';
import { download, type FileName } from '@/core/api/download';

/** Which animations play where, and on which phones none do. */
export const getLottieAnimationConfig = (isCash: boolean) =>
  download(
    LOTTIE_ACTIONS.getLottieAnimationConfig,
    `/app/lotties/lottieAnimationConfig${isCash ? '' : 'Practice'}V3.json`,
  );

const fromUrl =
  <Name extends FileName>(action: Name) =>
  (url: string) =>
    download(action, url);

export const getEarnMoneyLottie = fromUrl(LOTTIE_ACTIONS.getEarnMoneyLottie);
export const getLobbyLottie = fromUrl(LOTTIE_ACTIONS.getLobbyLottie);
export const getReferralSuccessLottie = fromUrl(LOTTIE_ACTIONS.getReferralSuccessLottie);

export const setLottiePlayStatus = setterOf(LOTTIE_ACTIONS.setLottiePlayStatus);

/** How often each animation has played, by its key. */
export const setLottieAnimationPlayCount = setterOf(LOTTIE_ACTIONS.setLottieAnimationPlayCount);
