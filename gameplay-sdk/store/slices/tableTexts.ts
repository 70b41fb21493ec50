/*
 * Keeps texts fetched from the server: information by table, and tips by language. The request's
 * extra parameters, not the reply, tell where an answer is filed.
 */
import { GAME_PLAY } from '../../foundation/constants/actionTypes';
import type { ApiFailure } from '../../foundation/http/types';
import type { ApiData } from '../payloads';
import { type ExtraParams, onRequest, slice } from '../slice';
import { type ByTable, setTable } from '../tables';

interface TableInfo {
  infoError: ApiFailure | null;
  /** Empty while it loads and after a failure. */
  infoData: ApiData[typeof GAME_PLAY.gameTableInfo];
}

/**
 * Builds a whole entry at each step, so loading clears the old text and error, a success clears
 * the error and a failure clears the text. Without a table id the entry goes under 0.
 */
const setInfo = (
  state: ByTable<TableInfo>,
  { tableId = 0 }: ExtraParams,
  info?: Partial<TableInfo>,
) => setTable(state, tableId, { infoError: null, infoData: {}, ...info });

export const gameTableInfoReducer = slice<ByTable<TableInfo>>(
  { tables: {} },
  onRequest(GAME_PLAY.gameTableInfo, {
    inProgress: (state, extras) => setInfo(state, extras),
    succeeded: (infoData, state, extras) => setInfo(state, extras, { infoData }),
    failed: (infoError, state, extras) => setInfo(state, extras, { infoError }),
  }),
);

interface TipsState {
  /** By language. */
  tips: Record<string, ApiData[typeof GAME_PLAY.tipsConfig]>;
}

export const tipsReducer = slice<TipsState>(
  { tips: {} },
  onRequest(GAME_PLAY.tipsConfig, {
    // Copies the other languages along, so switching back finds the earlier tips still there.
    succeeded: (data, { tips }, { lang = '' }) => ({ tips: { ...tips, [lang]: data } }),
  }),
);
