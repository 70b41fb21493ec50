/*
 * Describes one practice wallet banner and types the reply to the banner request as a `file`
 * holding a list.
 */
import type { GET_PRACTICE_WALLET_BANNERS } from '@/core/actionTypes';

export interface PracticeWalletBanner {
  bannerImageUrl: string;
  ctaLink: number;
  /** For players who have deposited before. */
  addCash: boolean;
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_PRACTICE_WALLET_BANNERS]: { file: PracticeWalletBanner[] };
  }
}
