import { GAME_PLAY_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';

/** How much of the screen the sheet takes. */
export const SHEET_SHARE = '65%';
export const SHEET_WIDTH = (GAME_PLAY_DIMENSIONS.width * Number.parseFloat(SHEET_SHARE)) / 100;

/** Free at both sides of what stands in the sheet. */
export const SHEET_MARGIN = SIZES.s_12;
