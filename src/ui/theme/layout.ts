import { SIZES } from '@/foundation/ui/sizes';

/** Room beneath the last row of a lobby's tab: the golden button and the bubbles hang over its end. */
export const LOBBY_TAB_END = SIZES.s_100;
