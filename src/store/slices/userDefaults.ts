/*
 * Supplies the values that user slices hold before any reply, with empty strings and zeros so that
 * fields can be read without null checks.
 */
import type { UserAnalyticsData, UserDetails, UserSummary } from '@/core/records/user';
import { unknownUser as firstRecord } from '@/foundation/unknownUser';

export const unknownUser: UserSummary = firstRecord;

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
