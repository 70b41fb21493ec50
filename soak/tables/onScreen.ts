/*
 * Looks up a table and its hand of cards. The store is fetched afresh at each call, so nothing
 * here holds on to one from an earlier start.
 */
import type { CardGroups } from '../../gameplay-sdk/engine/connection/messages';
import type { TableStateData } from '../../gameplay-sdk/engine/records/tableState';
import { GamePlayReduxStore } from '../../gameplay-sdk/store/storeHolder';

// What the app's screens would show.

const state = () => GamePlayReduxStore.getInstance().getState();

export const tableOnScreen = (tableId: number): TableStateData | undefined =>
  state().gamePlayReducer.tables[tableId];

/**
 * A table without a hand in the store gives an empty list.
 */
export const handOnScreen = (tableId: number): CardGroups =>
  state().gamePlayHandDeckReducer.tables[tableId]?.myCards ?? [];
