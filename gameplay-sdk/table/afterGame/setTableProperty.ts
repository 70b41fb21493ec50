import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { dispatchToStore } from '../../store/storeHolder';

type Flag =
  | 'isEliminatedFromPoolGame'
  | 'isRebuyVisible'
  | 'isRejoinVisible'
  | 'isSplitControlVisible'
  | 'rematchVisibility';

/** Other pieces of the table screen ask these flags who has the word after a game. */
export const setTableProperty = (tableId: number, property: Flag, value: boolean) =>
  dispatchToStore(UI_GAME_PLAY.setUIGamePlayProperty, { tableId, property, value });
