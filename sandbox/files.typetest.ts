// biome-ignore-all lint/style/noRestrictedImports: a test of types may see both sides.
import type * as actions from '../src/core/actionTypes';
import type { ReplyTo } from '../src/core/api/replies';
import dailyLogin from './files/app/dlc/nonAddCashUserDlcDetails.json';
import practiceAnimations from './files/app/lotties/lottieAnimationConfigPracticeV3.json';
import animations from './files/app/lotties/lottieAnimationConfigV3.json';
import practiceBanners from './files/app/practice/practiceAppBanners.json';
import practiceTerms from './files/app/practice/practiceReferralTnC.json';
import scratchCards from './files/app/surprises/scratchCardsInfo.json';
import spins from './files/app/surprises/spinTheWheelInfo.json';

// Never run: the type checker compares the files with what the app expects in them.

dailyLogin.data satisfies ReplyTo<typeof actions.GET_NON_ADD_CASH_USER_DLC_DETAILS>;
animations.data satisfies ReplyTo<typeof actions.LOTTIE_ACTIONS.getLottieAnimationConfig>;
practiceAnimations.data satisfies ReplyTo<typeof actions.LOTTIE_ACTIONS.getLottieAnimationConfig>;
practiceBanners.data satisfies ReplyTo<typeof actions.GET_PRACTICE_WALLET_BANNERS>;
practiceTerms.data satisfies ReplyTo<typeof actions.GET_PRACTICE_REFERRAL_TNC>;
scratchCards.data satisfies ReplyTo<typeof actions.SCRATCH_CARDS.infoContent>;
spins.data satisfies ReplyTo<typeof actions.VARIABLE_REWARDS.spinTheWheelModalInfo>;
