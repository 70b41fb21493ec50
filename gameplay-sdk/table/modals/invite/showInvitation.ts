import { UI_GAME_PLAY } from '../../../foundation/constants/actionTypes';
import { dispatchToStore } from '../../../store/storeHolder';

/** Opens or closes the window with the code of a private table. */
export const showInvitation = (tableId: number, showInviteModal: boolean) =>
  dispatchToStore(UI_GAME_PLAY.showPrivateTableInviteModal, { tableId, showInviteModal });
