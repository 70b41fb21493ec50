import { SvgIcons } from '@/ui/icons/svgIcons';

/** The pages that are still to come, by what the player looks for on them. */
export const subjects = {
  addCash: {
    icon: SvgIcons.WalletDeposit,
    title: 'Add cash',
    text: 'Soon you add cash here by UPI, card, net banking or wallet. Practice tables are free to play.',
  },
  withdraw: {
    icon: SvgIcons.Walletwithdraw,
    title: 'Withdraw cash',
    text: 'Soon your winnings go from here to your bank account or UPI id. They are safe until then.',
  },
  earnMoney: {
    icon: SvgIcons.HowRewardsWorks,
    title: 'Earn money',
    text: 'Soon missions and offers wait here for you, with rewards for playing.',
  },
  rewards: {
    icon: SvgIcons.HowRewardsWorks,
    title: 'Your rewards',
    text: 'Soon your bonuses, tickets, scratch cards and wheels are all in this place.',
  },
  event: {
    icon: SvgIcons.GreenGemIcon,
    title: 'The big event',
    text: 'Soon its games, prizes and winners are here.',
  },
  referral: {
    icon: SvgIcons.Share,
    title: 'Play with friends',
    text: 'Soon you invite friends from here, and earn when they play.',
  },
  preferences: {
    icon: SvgIcons.InfoRounded,
    title: 'Your preferences',
    text: 'Soon you decide here about reminders in your calendar and about saved cards.',
  },
  kyc: {
    icon: SvgIcons.PanCardIcon,
    title: 'Complete your KYC',
    text: 'Soon you verify your PAN and your bank account here, in a few minutes.',
  },
  address: {
    icon: SvgIcons.PanCardIcon,
    title: 'Verify your address',
    text: 'Soon you show here with a document in which state you live.',
  },
  rules: {
    icon: SvgIcons.InfoRounded,
    title: 'Good to know',
    text: 'Soon you read here how Velquaron works and what you can rely on.',
  },
  help: {
    icon: SvgIcons.ContextualHelpIcon,
    title: 'We are here for you',
    text: 'Soon the answers to your questions are all here. Until then, give us a call.',
    canCall: true,
  },
} as const;

export type Subject = keyof typeof subjects;
