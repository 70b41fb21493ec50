import { namesOf } from '@/foundation/namesOf';

/** What the host can show of its own over the table. */
export const BRAND_MODAL_TYPE = namesOf(['PLAYER_PROFILE']);
