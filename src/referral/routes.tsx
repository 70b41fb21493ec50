/*
 * Wraps the referral screen in `laterScreen`; its module is imported when the given function is
 * called.
 */
import { laterScreen } from '@/components/laterScreen';

export const ReferralScreen = laterScreen(async () => (await import('./Referral')).Referral);
