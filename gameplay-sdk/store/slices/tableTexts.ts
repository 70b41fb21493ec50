import { GAME_PLAY } from '../../foundation/constants/actionTypes';
import type { ApiFailure } from '../../foundation/http/types';
import { createSlice, type ExtraParams, onRequest } from '../createSlice';
import type { ApiData } from '../payloads';
import { type ByTable, setTable } from '../tables';

interface TableInfo {
  infoError: ApiFailure | null;
  /** Empty while it loads and after a failure. */
  infoData: ApiData[typeof GAME_PLAY.gameTableInfo];
}

const setInfo = (
  state: ByTable<TableInfo>,
  { tableId = 0 }: ExtraParams,
  info?: Partial<TableInfo>,
) => setTable(state, tableId, { infoError: null, infoData: {}, ...info });

export const gameTableInfoReducer = createSlice<ByTable<TableInfo>>({ tables: {} }, [
  onRequest(GAME_PLAY.gameTableInfo, {
    inProgress: (state, extras) => setInfo(state, extras),
    succeeded: (state, infoData, extras) => setInfo(state, extras, { infoData }),
    failed: (state, infoError, extras) => setInfo(state, extras, { infoError }),
  }),
]);

interface TipsState {
  /** By language. */
  tips: Record<string, ApiData[typeof GAME_PLAY.tipsConfig]>;
}

export const tipsReducer = createSlice<TipsState>({ tips: {} }, [
  onRequest(GAME_PLAY.tipsConfig, {
    succeeded: ({ tips }, data, { lang = '' }) => ({ tips: { ...tips, [lang]: data } }),
  }),
]);
