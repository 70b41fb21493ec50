import { pictures } from './pictures';

/** What explains the games. */
export const gameHelpImages = pictures({
  gameHelpTable: require('@/assets/img/game-help-table-form.png'),
  pointsPrize: require('@/assets/img/game-help-points-prize-calculation.png'),
  poolPrize: require('@/assets/img/game-help-pool-prize-calculation.png'),
  splitBtn: require('@/assets/img/game_help_split_small.png'),
  dropBtn: require('@/assets/img/game_help_drop-button.png'),
  entryFee: require('@/assets/img/game_help_entry_fee.png'),
  pointValue: require('@/assets/img/game_help_point_value.png'),
  timer: require('@/assets/img/timer-grey.png'),
  pool61Promotions: require('@/assets/img/pool-61-promotions.png'),
  vorozEzaraPromotions: require('@/assets/img/voroz-ezara-promotions.png'),
  expressPromotion: require('@/assets/img/express-promotion.png'),
  cardIcon: require('@/assets/img/card-icon.png'),
});
