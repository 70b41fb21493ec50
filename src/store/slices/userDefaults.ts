import type { UserAnalyticsData, UserDetails, UserSummary } from '@/core/records/user';

export const unknownUser: UserSummary = {
  userId: 0,
  displayName: '',
  practiceChips: 0,
  isPromotionAvailable: false,
  location: null,
  floatingIcons: null,
  realChips: { withdrawable: 0, added: 0, addCashCount: 0 },
  club: null,
  bonus: null,
  referral: null,
  effectiveBalance: 0,
  tickets: { active: 0, used: 0 },
};

export const noDetails: UserDetails = {
  userId: 0,
  status: 0,
  referralCode: '',
  displayName: '',
  firstName: '',
  lastName: '',
  email: '',
  emailStatus: '',
  mobile: '',
  mobileStatus: '',
};

export const noAnalyticsData: Partial<UserAnalyticsData> = {};
