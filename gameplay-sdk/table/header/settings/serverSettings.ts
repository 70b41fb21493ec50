import type { GameSettings } from '../../../engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { VARIANT_TYPE, type VariantType } from '../../../engine/protocol/enums';
import { MISS_MOVE_COUNT } from '../../../foundation/constants/gameTypes';
import { useSdkSelector } from '../../../store/hooks';
import { getGamePlayRoomReducer } from '../../../store/selectors/tables';

/** What a game server does for players who have never told it otherwise. */
const DEFAULTS: GameSettings = {
  autoPlayPoints: false,
  autoPlayPool: false,
  autoPlayDeal: false,
  pointsMissMoveCount: MISS_MOVE_COUNT.three,
  poolMissMoveCount: MISS_MOVE_COUNT.three,
  dealMissMoveCount: MISS_MOVE_COUNT.three,
  gameConfig: false,
  chatConfig: false,
};

export const settingsAt = (WSUrl: string): GameSettings => ({
  ...DEFAULTS,
  ...getGamePlayRoomReducer().settings[WSUrl],
});

/** The same for a screen, which is drawn again once the game server has confirmed a change. */
export const useSettingsAt = (WSUrl: string): GameSettings => ({
  ...DEFAULTS,
  ...useSdkSelector((state) => state.gamePlayRoomReducer.settings[WSUrl]),
});

/** The settings that hold for one family of games. */
export interface FamilyKeys {
  /** Whether missed moves never drop the player. */
  autoPlay: 'autoPlayPoints' | 'autoPlayPool' | 'autoPlayDeal';
  /** Otherwise, how many of them do. */
  missMoves: 'pointsMissMoveCount' | 'poolMissMoveCount' | 'dealMissMoveCount';
}

const POOL: FamilyKeys = { autoPlay: 'autoPlayPool', missMoves: 'poolMissMoveCount' };
const FAMILIES: Readonly<Record<number, FamilyKeys>> = {
  [VARIANT_TYPE.Points]: { autoPlay: 'autoPlayPoints', missMoves: 'pointsMissMoveCount' },
  [VARIANT_TYPE.Pool101]: POOL,
  [VARIANT_TYPE.Pool201]: POOL,
  [VARIANT_TYPE.Pool61]: POOL,
  [VARIANT_TYPE.Deals]: { autoPlay: 'autoPlayDeal', missMoves: 'dealMissMoveCount' },
} satisfies Record<Exclude<VariantType, typeof VARIANT_TYPE.Tournament>, FamilyKeys>;

export const ALL_FAMILIES = [...new Set(Object.values(FAMILIES))];

/** Tournaments have rules of their own. */
export const familyOf = (variantType: number): FamilyKeys | undefined => FAMILIES[variantType];

/** The game server keeps them. The screen shows the change once the server has confirmed it. */
export const sendSettings = (WSUrl: string, change: Partial<GameSettings>) =>
  engineBus.emit(EM_EVENTS.processRoomRequest, {
    requestType: 'requestUpdateMySettings',
    WSUrl,
    data: change,
  });
