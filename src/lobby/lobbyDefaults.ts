/*
 * Holds the lobby content that is built into the app, so that there is something to show before
 * promotions have been fetched. lobbyReducer takes the promotions, banners and widgets as the
 * initial data of its slices, which is why they are whole records with a code and not bare
 * banners. The onboarding image goes into the popup that the reducer makes itself.
 */
import { DEFAULT_STATIC_BANNER_URL, LOBBY_PROMO_TYPE } from '@/constants/banners';
import { CONTACTS } from '@/constants/contacts';
import { buildConfig } from '@/platform/build';
import type { LobbyBanner, LobbyPromotions, WidgetPromotions } from './promotionsRecords';

/**
 * Both the widget's picture and the onboarding image hang on this host from the build
 * configuration; the static banner has its own address.
 */
const files = buildConfig.hosts.static;

/**
 * The base of both lobby records: one adds lobbyBannerType, the other templateId.
 */
const staticBanner: LobbyBanner = {
  bannerImageUrl: DEFAULT_STATIC_BANNER_URL,
  id: 562,
  mobileTarget: '',
  targetUrl: '',
  title: '',
  type: 0,
  ctaLink: null,
  subType: null,
  customizationInfo: null,
};

const lobbyOf = (banner: LobbyBanner): LobbyPromotions => ({
  code: 200,
  data: { lobby: [banner] },
});

export const builtInPromotions = lobbyOf({
  ...staticBanner,
  lobbyBannerType: LOBBY_PROMO_TYPE.lobby,
});

export const builtInBanners = lobbyOf({ ...staticBanner, templateId: 1 });

/**
 * The entries go into the page as markup, unescaped. That is why the rupee sign can be written as
 * an entity, and why a literal ampersand or angle bracket has to be one.
 */
const bonusTerms = [
  'Velquaron gives its players cashback in the form of bonus.',
  'Every deposit can win you a bonus pack.',
  'At the end of each cash game, 10% of its value moves from your bonus to your withdrawable balance.',
  'An example: you have a bonus of &#8377;10 and play a Deals game with an entry fee of &#8377;50. When the game ends, 10% of &#8377;50, that is &#8377;5, moves from bonus to cash, whether you win or lose.',
  'Bonus expires 30 days after you receive it.',
  'The terms of service apply to all our services.',
  `Any questions? Call us on ${CONTACTS.supportPhone}.`,
];

/**
 * Put together once, when the module loads. The join sets breaks only between items: seven terms
 * give seven items and six breaks.
 */
const bonusTermsPage = `<!DOCTYPE html>
<html>
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>
      body { color: #fff; font-size: 14px; font-family: barlow-regular, Barlow, sans-serif; }
      li { font-size: 13px; }
    </style>
  </head>
  <body>
    <ul>
      ${bonusTerms.map((term) => `<li>${term}</li>`).join('<br />\n      ')}
    </ul>
  </body>
</html>`;

export const builtInWidgets: WidgetPromotions = {
  code: 200,
  data: {
    widgets: [
      {
        bannerImageUrl: `${files}/promotions/Offer 4_1597672141394 (1)_1597951451502.png`,
        creditMessage: '',
        ctaLink: '1',
        ctaText: 'Add Cash',
        endTime: '2030-07-03T18:30:00.000Z',
        id: 562,
        offerText: 'Best Bonus for our players',
        priority: 100,
        referralImageUrl: '',
        startTime: '2020-04-30T18:30:00.000Z',
        title: 'Best Bonus for our players',
        tnc: bonusTermsPage,
        type: 4,
      },
    ],
  },
};

export const onboardingImage = `${files}/beta/app/gifts/In-app-pop-up-Banner-image1.png`;
