import { pictures } from './pictures';

/** Quests and the reward for each day’s login. */
export const questImages = pictures({
  whiteTick: require('@/assets/img/white-tick.png'),
  dlcGift: require('@/assets/img/dlc-gift-image-small.png'),
  lock: require('@/assets/img/lock.png'),
  greyLock: require('@/assets/img/grey-lock.png'),
  earnExtra: require('@/assets/img/earn-extra.png'),
  winningPrize: require('@/assets/img/winning-prize.png'),
  winningPrizeWithoutBg: require('@/assets/img/winning-prize-without-bg.png'),
  bonusQuestIcon: require('@/assets/img/quest-bonus-icon.png'),
  ruvaRozoQuestIcon: require('@/assets/img/quest-gc-icon.png'),
  icQuestIcon: require('@/assets/img/quest-ic-icon.png'),
  raraZaraQuestIcon: require('@/assets/img/quest-fc-icon.png'),
  ticketQuestIcon: require('@/assets/img/quest-tickets-icon.png'),
  questWidgetShadow: require('@/assets/img/quest-widget-shadow.png'),
  shareArrow: require('@/assets/img/share-arrow.png'),
  zeroStateDlcReward: require('@/assets/img/zero-state-dlc-reward.png'),
  missions: require('@/assets/img/missions.png'),
});
