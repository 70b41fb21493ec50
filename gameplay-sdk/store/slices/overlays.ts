import { keepEqual } from '@/foundation/keepEqual';
import {
  HIDE_INFO_BEFORE_TOSS_ACTIONS,
  TOOLTIP_ACTIONS,
} from '../../foundation/constants/actionTypes';
import { TOOLTIP_DIRECTION, TOOLTIP_THEMES } from '../../foundation/constants/tooltips';
import { createSlice, on } from '../createSlice';
import type { PreTossTable, Tooltip } from '../records/overlays';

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

export const tooltipReducer = createSlice(hiddenTooltip, [
  on(TOOLTIP_ACTIONS.updateTooltip, (state, change) => ({ ...state, ...change })),
  on(TOOLTIP_ACTIONS.resetTooltip, () => hiddenTooltip),
]);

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

export const hidingInfoBeforeTossReducer = createSlice(initialPreToss, [
  on(HIDE_INFO_BEFORE_TOSS_ACTIONS.setTableUiProperty, (state, payload) => {
    const tableId = payload?.tableId ?? 0;
    const table = { ...state.tablesUiState[tableId], ...payload?.data };
    return keepEqual(state, {
      ...state,
      tablesUiState: { ...state.tablesUiState, [tableId]: table },
    });
  }),
  on(HIDE_INFO_BEFORE_TOSS_ACTIONS.setGameStartsLottie, (state, { lottie }) => ({
    ...state,
    gameStartsLottie: lottie ?? null,
    gameStartsLottieFetchTried: true,
  })),
  on(HIDE_INFO_BEFORE_TOSS_ACTIONS.setDefaultGameStartsImageUri, (state, { imageUri }) => ({
    ...state,
    defaultGameStartsImageUri: imageUri,
  })),
]);
