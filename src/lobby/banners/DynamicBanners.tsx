import type { ComponentType } from 'react';
import { BANNER_TEMPLATE_TYPES_BY_ID, LOBBY_PROMO_SUB_TYPE } from '@/constants/banners';
import { lookUp } from '@/foundation/lookUp';
import type { LobbyBanner } from '../promotionsRecords';
import type { BannerProps } from './BannerFrame';
import type { BannerSource } from './bannerClicks';
import { BonusHourBanner } from './templates/BonusHourBanner';
import { DlcBannerTemplate } from './templates/DlcBannerTemplate';
import { PlainBanner } from './templates/PlainBanner';
import { ReferralLeaderboardTemplate } from './templates/ReferralLeaderboardTemplate';
import { RefferalBannerTemplate } from './templates/RefferalBannerTemplate';
import { TypeEightTemplate } from './templates/TypeEightTemplate';
import { TypeTwoTemplate } from './templates/TypeTwoTemplate';

const ids = BANNER_TEMPLATE_TYPES_BY_ID;

const templates: Readonly<Record<number, ComponentType<BannerProps>>> = {
  [ids.DEFAULT_BANNERS]: PlainBanner,
  [ids.BANNER_WITH_CUSTOM_CTA_LINK]: TypeTwoTemplate,
  [ids.DLC_BANNER]: DlcBannerTemplate,
  [ids.REFFERAL_AND_QUEST_BANNER]: RefferalBannerTemplate,
  [ids.REFERRAL_LEADERBOARD_BANNERS]: ReferralLeaderboardTemplate,
  [ids.TIMER_AND_TEXT_BANNERS]: TypeEightTemplate,
};

function templateOf({ templateId, subType }: LobbyBanner) {
  const isBonusHour =
    templateId === ids.REFFERAL_AND_QUEST_BANNER && subType === LOBBY_PROMO_SUB_TYPE.bonusHourQuest;
  return isBonusHour ? BonusHourBanner : lookUp(templates, templateId);
}

/** A banner as its template draws it. */
export function DynamicBanners({
  bannerItem,
  screen,
}: {
  bannerItem: LobbyBanner;
  screen: BannerSource;
}) {
  const Template = templateOf(bannerItem);
  return Template ? <Template data={bannerItem} screen={screen} /> : null;
}
