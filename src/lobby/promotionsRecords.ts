/** What a banner shows depends on its template; each reads its own few fields. */
interface BannerContent {
  titleText?: string;
  subTitleText?: string;
  subTitleText2?: string;
  bgImgUrl?: string;
  mainTitle?: string;
  rewardTitle?: string;
  rewardSubtitle?: string;
  dlcDay?: { number: number; freeRewardClaimed: boolean };
  questExpiry?: { type: 'day' | 'timer'; value?: number };
  progressTitle?: string;
  progressPercent?: number;
  expiry?: string | number;
  isUpcomingStatus?: boolean;
  bottomTitle?: string;
  data?: {
    progress?: { isVisible?: boolean; text?: string; value?: number; total?: number };
    endTime?: string | number;
    status?: number;
  };
}

export interface LobbyBanner {
  id: number;
  templateId?: number;
  subType: number | null;
  bannerImageUrl: string;
  ctaLink: number | null;
  title: string;
  type: number;
  lobbyBannerType?: number;
  mobileTarget?: string;
  targetUrl?: string;
  customizationInfo: BannerContent | null;
}

export interface PromotionWidget {
  id: number;
  /** 1 marks an offer on deposits. */
  type: number;
  title: string;
  offerText: string;
  bannerImageUrl: string;
  referralImageUrl: string;
  creditMessage: string;
  priority: number;
  startTime: string;
  endTime: string;
  /** A whole HTML page. */
  tnc: string;
  ctaText: string;
  /** The number of a destination, as text. */
  ctaLink: string;
  sharing?: { primaryText: string; primaryImage: string }[];
}

/** The reply's `data` is an envelope of its own. */
export interface LobbyPromotions {
  code: number;
  data: { lobby: LobbyBanner[] };
}

export interface WidgetPromotions {
  code: number;
  data: { widgets: PromotionWidget[] };
}

export interface OnboardingPopup {
  imageCdnPath: string;
  isPopup: boolean;
  promoType: string;
  preClaimed?: boolean;
}

declare module '@/core/api/replies' {
  interface Replies {
    GET_PROMOTION_lobby: {
      'GET /v6/marketing/promotions': LobbyPromotions;
      'GET /v7/marketing/promotions': LobbyPromotions;
    };
    GET_PROMOTION_widgets: {
      'GET /v6/marketing/promotions': WidgetPromotions;
      'GET /v7/marketing/promotions': WidgetPromotions;
    };
  }
}
