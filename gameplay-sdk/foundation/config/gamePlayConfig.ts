import {
  GAMEPLAY_JOINED_GAMES_REFRESH_INTERVAL,
  GAMES_REFRESH_INTERVAL,
  JOINED_GAMES_REFRESH_INTERVAL,
  TOURNAMENTS_REFRESH_INTERVAL,
} from '../constants/tableTimes';

export type GamePlayFeature =
  'rematch' | 'split' | 'rejoin' | 'switchTable' | 'rebuy' | 'autoDrop' | 'drop';

interface FeatureEnablement {
  isEnabled: boolean;
  featureDisabledMessage: string;
}

/** What a table shows in place of the players while it hides them before the toss. */
export interface HidingInfoBeforeTossConfig {
  isEnabled?: boolean;
  /** By variant id. Without the list the feature applies to every variant. */
  applicableVariants?: Record<string, boolean>;
  messagesData?: {
    messages?: Record<string, string[]>;
    duration?: number;
    intervals?: number[];
  };
  progressBarData?: { preFillRandomAmount?: number[] };
  showInfoInLastXSeconds?: number;
  gameStartsLottieUri?: string;
  defaultGameStartsImageUri?: string;
}

/** What the server can tune while the SDK runs. Intervals are milliseconds. */
export interface GamePlayConfig {
  gamesPollInterval: number;
  joinedGamesPollInterval: number;
  tournamentsPollInterval: number;
  gamePlayJoinedGamesPollInterval: number;
  enableChaosMonkey: boolean;
  hidingInfoBeforeTossConfig: HidingInfoBeforeTossConfig | null;
  gamePlayFeaturesEnablementConfig: Record<GamePlayFeature, FeatureEnablement>;
  enableMarkAsLastGame: boolean;
  lottieConfig: {
    isEnabled: boolean;
    disableFor: { devices: string[]; osVersions: string[] };
  };
}

export type GamePlayConfigChange = Partial<
  Omit<GamePlayConfig, 'gamePlayFeaturesEnablementConfig'>
> & {
  gamePlayFeaturesEnablementConfig?: Partial<GamePlayConfig['gamePlayFeaturesEnablementConfig']>;
};

const enabled: FeatureEnablement = { isEnabled: true, featureDisabledMessage: '' };

let config: GamePlayConfig = {
  gamesPollInterval: GAMES_REFRESH_INTERVAL,
  joinedGamesPollInterval: JOINED_GAMES_REFRESH_INTERVAL,
  tournamentsPollInterval: TOURNAMENTS_REFRESH_INTERVAL,
  gamePlayJoinedGamesPollInterval: GAMEPLAY_JOINED_GAMES_REFRESH_INTERVAL,
  enableChaosMonkey: true,
  hidingInfoBeforeTossConfig: null,
  gamePlayFeaturesEnablementConfig: {
    rematch: enabled,
    split: enabled,
    rejoin: enabled,
    switchTable: enabled,
    rebuy: enabled,
    autoDrop: enabled,
    drop: enabled,
  },
  enableMarkAsLastGame: false,
  lottieConfig: { isEnabled: false, disableFor: { devices: [], osVersions: [] } },
};

export const getGamePlayConfig = (): GamePlayConfig => config;

/** Lays the given fields over the configuration in force; features it doesn't name stay as they are. */
export function setGamePlayConfig(change?: GamePlayConfigChange | null) {
  config = {
    ...config,
    ...change,
    gamePlayFeaturesEnablementConfig: {
      ...config.gamePlayFeaturesEnablementConfig,
      ...change?.gamePlayFeaturesEnablementConfig,
    },
  };
}
