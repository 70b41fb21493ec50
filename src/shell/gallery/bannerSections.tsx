import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { setAddCashUrgencyEndTimeAS, setAddCashUrgencyStartTimeAS } from '@/deposit/addCashUrgency';
import { DynamicBanners } from '@/lobby/banners/DynamicBanners';
import type { LobbyBanner } from '@/lobby/promotionsRecords';
import { buildConfig } from '@/platform/build';
import { useAnswer } from '@/utils/useAnswer';
import { Section } from './Section';

const picture = (name: string) => `${buildConfig.hosts.static}/app/${name}.png`;
const inHours = (hours: number) => Date.now() + hours * MILLISEC_IN_AN_HOUR;

const banner: LobbyBanner = {
  id: 0,
  subType: null,
  bannerImageUrl: '',
  ctaLink: null,
  title: '',
  type: 0,
  customizationInfo: null,
};

const banners: readonly Partial<LobbyBanner>[] = [
  { templateId: 1, bannerImageUrl: picture('banners/deposit-bonus-10') },
  { templateId: 2, bannerImageUrl: picture('banners/bring-a-friend') },
  {
    templateId: 3,
    customizationInfo: {
      bgImgUrl: picture('promotions/daily-login'),
      dlcDay: { number: 2, freeRewardClaimed: false },
      questExpiry: { type: 'day', value: 4 },
      mainTitle: 'Your reward for today',
      rewardTitle: '#BN_ICON#₹10',
      progressTitle: '2 of 10 claimed',
      progressPercent: 20,
    },
  },
  {
    templateId: 4,
    subType: 2,
    bannerImageUrl: picture('promotions/mission'),
    customizationInfo: {
      titleText: 'Five a day',
      subTitleText: 'Play 5 cash games today',
      data: {
        progress: { isVisible: true, text: '3/5', value: 3, total: 5 },
        endTime: inHours(6),
        status: 3,
      },
    },
  },
  {
    templateId: 4,
    subType: 4,
    bannerImageUrl: picture('promotions/bonus-hour'),
    customizationInfo: {
      titleText: 'Bonus hour',
      subTitleText: 'Play for an hour and earn a bonus',
      data: { progress: { isVisible: true, text: 'Ends in' }, endTime: inHours(1), status: 3 },
    },
  },
  {
    templateId: 6,
    customizationInfo: {
      bgImgUrl: picture('promotions/leaderboard'),
      rewardTitle: 'Win ₹5,000',
      rewardSubtitle: 'Bring the most friends',
      expiry: inHours(50),
    },
  },
  {
    templateId: 8,
    title: 'Extra on your next deposit',
    bannerImageUrl: picture('promotions/mission'),
  },
];

/** The last banner counts down to a moment that this phone remembers. */
async function beginOffer() {
  await setAddCashUrgencyStartTimeAS(Date.now());
  await setAddCashUrgencyEndTimeAS(inHours(2));
  return true;
}

function Banners() {
  const hasBegun = useAnswer(beginOffer);
  if (!hasBegun) return null;
  return (
    <Section title="Banners of the lobby">
      {banners.map((changes, id) => (
        <DynamicBanners
          key={`${changes.templateId} ${changes.subType}`}
          bannerItem={{ ...banner, ...changes, id }}
          screen={PROMOTION_BANNER_SOURCES.lobbyGamesTab}
        />
      ))}
    </Section>
  );
}

export const bannerSections = [Banners];
