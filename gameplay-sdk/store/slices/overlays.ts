/*
 * Keeps the state of two things drawn over the table: the tooltip, and what is shown or hidden
 * before the toss. Tooltip updates build on the current tooltip until a reset restores the hidden
 * one. The toss state combines records by table with one animation shared by all tables.
 */
import { keepEqual } from '@/foundation/keepEqual';
import {
  HIDE_INFO_BEFORE_TOSS_ACTIONS,
  TOOLTIP_ACTIONS,
} from '../../foundation/constants/actionTypes';
import { TOOLTIP_DIRECTION, TOOLTIP_THEMES } from '../../foundation/constants/tooltips';
import type { PreTossTable, Tooltip } from '../records/overlays';
import { resetBy, slice } from '../slice';

const hiddenTooltip: Tooltip = {
  showTooltip: false,
  message: '',
  parentXCoordinate: 0,
  parentYCoordinate: 0,
  theme: TOOLTIP_THEMES.SUCCESS,
  direction: TOOLTIP_DIRECTION.BOTTOM,
  parentWidth: 0,
  parentHeight: 0,
  showCloseIcon: false,
  arrowPosition: 'center',
};

/**
 * Updates are partial and leave other fields standing, so an icon would stay on for the next
 * tooltip. The reset goes back to hiddenTooltip, which has no imageProperties.
 */
export const tooltipReducer = resetBy(
  TOOLTIP_ACTIONS.resetTooltip,
  slice(hiddenTooltip, { [TOOLTIP_ACTIONS.updateTooltip]: (change) => change }),
);

interface PreTossState {
  /** By table id. A record may hold only some fields until the table's first state is known. */
  tablesUiState: Record<string, Partial<PreTossTable>>;
  /** The "game starts" animation, and the picture that stands in for it. */
  gameStartsLottie: object | null;
  defaultGameStartsImageUri: string | null;
  gameStartsLottieFetchTried: boolean;
}

const initialPreToss: PreTossState = {
  tablesUiState: {},
  gameStartsLottie: null,
  defaultGameStartsImageUri: null,
  gameStartsLottieFetchTried: false,
};

export const hidingInfoBeforeTossReducer = slice(initialPreToss, {
  [HIDE_INFO_BEFORE_TOSS_ACTIONS.setTableUiProperty]: (payload, { tablesUiState }) => {
    const tableId = payload?.tableId ?? 0;
    // Spreading undefined adds nothing, so the first change for a table simply becomes its record.
    const table = { ...tablesUiState[tableId], ...payload?.data };
    return { tablesUiState: keepEqual(tablesUiState, { ...tablesUiState, [tableId]: table }) };
  },
  // An answer without an animation still counts as tried, which tells "none available" from "not
  // asked yet".
  [HIDE_INFO_BEFORE_TOSS_ACTIONS.setGameStartsLottie]: ({ lottie }) => ({
    gameStartsLottie: lottie ?? null,
    gameStartsLottieFetchTried: true,
  }),
  [HIDE_INFO_BEFORE_TOSS_ACTIONS.setDefaultGameStartsImageUri]: ({ imageUri }) => ({
    defaultGameStartsImageUri: imageUri,
  }),
});
