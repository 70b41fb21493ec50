import { LOBBY_BANNERS_TEMPLATE, WIDGET_PROMOTIONS } from '@/constants/banners';
import type { LobbyBanner } from '@/lobby/promotionsRecords';

const { addCash, referralOffer } = WIDGET_PROMOTIONS;
const { TYPE_ONE, TYPE_EIGHT } = LOBBY_BANNERS_TEMPLATE;

export const isPlain = ({ templateId }: LobbyBanner): boolean => templateId === TYPE_ONE;

/** What brings money first: offers on deposits, then those for friends, then the plain others. */
export const orderOffers = (promotions: readonly LobbyBanner[]): LobbyBanner[] => [
  ...promotions.filter(({ type, templateId }) => type === addCash && templateId !== TYPE_EIGHT),
  ...promotions.filter(({ type }) => type === referralOffer),
  ...promotions.filter(
    (promotion) =>
      promotion.type !== addCash && promotion.type !== referralOffer && isPlain(promotion),
  ),
];
