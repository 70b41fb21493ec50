export interface PracticeWalletBanner {
  bannerImageUrl: string;
  ctaLink: number;
  /** For players who have deposited before. */
  addCash: boolean;
}
