import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { WOWShareImages } from '@/constants/webAddresses';
import { WOW_STATES } from '@/constants/wow';
import { lookUp } from '@/foundation/lookUp';
import ResourceController, { formatText } from '@/locale';
import { shareOffer } from '@/referral/shareOffer';
import { getWowStateDataFromStore } from '@/store/selectors';

const shares = {
  [WOW_STATES.preLive]: { text: 'WOW.Share.Text.PreLive', image: WOWShareImages.PRELIVE },
  [WOW_STATES.live]: { text: 'WOW.Share.Text.Live', image: WOWShareImages.LIVE },
  [WOW_STATES.postLive]: { text: 'WOW.Share.Text.PostLive', image: WOWShareImages.POSTLIVE },
} as const;

/** There is nothing to tell friends where no event is near. */
export const canShareEvent = (eventState: string | undefined): boolean =>
  lookUp(shares, eventState) !== undefined;

/** Tells friends of the event, with the player's own link. Whether that worked. */
export async function shareEvent(): Promise<boolean> {
  const share = lookUp(shares, getWowStateDataFromStore().wowState);
  if (!share) return false;
  const text = formatText(ResourceController.get(share.text), '<<Link>>');
  return shareOffer(text, share.image, WIDGET_PROMOTIONS.whatsapp);
}
