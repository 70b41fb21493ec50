import { pictures } from './pictures';

/** The pictures that the first screens show, apart from the many others that they do without. */
export const shellImages = pictures({
  logo: require('@/assets/img/logo.png'),
  backButtonIcon: require('@/assets/img/back_icon.png'),
  profileIcon: require('@/assets/img/profileIcon.png'),
  errorJoker: require('@/assets/img/error_joker.png'),
});

/** Selling points that a new player reads first. */
export const WelcomeScreenUSPIcons = pictures({
  unlimitedGames: require('@/assets/img/unlimitedGames.png'),
  fairplayIcon: require('@/assets/img/fairplayIcon.png'),
  bestBonus: require('@/assets/img/bestBonus.png'),
  bestRuvaRozo: require('@/assets/img/bestRuvaRozo.png'),
  supportIcon: require('@/assets/img/supportIcon.png'),
  callSupport: require('@/assets/img/callSupport.png'),
  withdrawalsIcon: require('@/assets/img/withdrawalsIcon.png'),
  antiFraud: require('@/assets/img/antiFraud.png'),
  multiLanguage: require('@/assets/img/multiLanguage.png'),
  confetiBg: require('@/assets/img/Bg-Confeti.png'),
});
