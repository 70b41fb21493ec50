import { pictures } from './pictures';

/** Invitations and what they bring. */
export const referralImages = pictures({
  LeaderBoardUpComing: require('@/assets/img/LeaderBoardUpcoming.png'),
  LbDefault: require('@/assets/img/LbDefault.png'),
  extraCash: require('@/assets/img/extra-cash.png'),
  raraZara: require('@/assets/img/free-cash-no-shine.png'),
  totalRewardsBackground: require('@/assets/img/total-rewards-background.png'),
  referralMilestone: require('@/assets/img/referral-milestone.png'),
  shareReminder: require('@/assets/img/share-reminder.png'),
  chevronRight: require('@/assets/img/chevron-right.png'),
  referralPending: require('@/assets/img/referral-pending.png'),
  referralLocked: require('@/assets/img/referral-locked.png'),
  whatsappReminderImage: require('@/assets/img/whatsapp-reminder-image.png'),
  whatsAppButton: require('@/assets/img/whatsapp-button.png'),
  facebookButton: require('@/assets/img/facebook-button.png'),
  telegramButton: require('@/assets/img/telegram-button.png'),
});
