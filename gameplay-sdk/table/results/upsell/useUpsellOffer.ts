import { useEffect } from 'react';
import { quietly } from '@/foundation/http/followRequest';
import { sdkUserApi } from '../../../api/sdkUserApi';
import { GAME_TYPE_NAME_MAP } from '../../../foundation/constants/gameTypes';
import { PLAYER_WIN_STATUS, REMATCH_VISIBILITY } from '../../../foundation/constants/postGame';
import { UPSELL_VISIBILITY_DELAY } from '../../../foundation/constants/uiTimes';
import { Logger } from '../../../foundation/logger';
import { getNormalisedGameType } from '../../../lobby/gameLists';
import { useCurrentTable, useCurrentTableId, useCurrentUiTable } from '../../../store/hooks';
import { getNextVariant, getVariantDetails } from '../../../store/selectors/variants';
import { setUIGamePlayProperty } from '../../../store/uiGamePlayActions';
import { mayHaveRematch } from '../../stages';

interface Game {
  variantId: number;
  value: number;
}

/** The game that has ended, and the same one for a higher stake. */
export interface UpsellOffer {
  shortName: string;
  same: Game;
  next: Game | undefined;
}

/** What the player may go on with, as the lists of games have it. */
export function useUpsellOffer(): UpsellOffer | undefined {
  const variantId = useCurrentTable((table) => table.common.variantId);
  const variant = getVariantDetails(variantId);
  const value = variant?.entryFee ?? variant?.pointValue;
  if (!variant || value === undefined) return undefined;
  const { gameId, maxPlayers } = variant;
  return {
    shortName: GAME_TYPE_NAME_MAP[getNormalisedGameType(Number(gameId))],
    same: { variantId, value },
    next: getNextVariant(gameId, maxPlayers, variantId),
  };
}

/** Other questions come first: a rematch, a shared prize, a way back into the game. */
function useIsFree(): boolean {
  const hasRematches = useCurrentTable(({ common }) => mayHaveRematch(common));
  return useCurrentUiTable(
    (ui) =>
      ui.playerWinStatus !== PLAYER_WIN_STATUS.unknown &&
      !(hasRematches && ui.rematchVisibility !== REMATCH_VISIBILITY.invisible) &&
      !ui.isSplitControlVisible &&
      !ui.isRejoinVisible,
  );
}

export function useIsUpsellVisible(): boolean {
  const tableId = useCurrentTableId();
  const isFree = useIsFree();
  useEffect(() => {
    const show = (isVisible: boolean) =>
      setUIGamePlayProperty(tableId, 'isUpsellVisible', isVisible);
    if (!isFree) return show(false);
    // The game that has ended may have been the free one: from now on it has its price.
    quietly(sdkUserApi.getFreeVariants).catch((failure) =>
      Logger.write('Free games could not be read', failure),
    );
    const timer = setTimeout(() => show(true), UPSELL_VISIBILITY_DELAY);
    return () => {
      clearTimeout(timer);
      show(false);
    };
  }, [tableId, isFree]);
  return useCurrentUiTable((ui) => ui.isUpsellVisible);
}
