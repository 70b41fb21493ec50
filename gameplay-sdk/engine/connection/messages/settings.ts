export interface GameSettings {
  /** True when missed moves never drop the player. */
  autoPlayPoints: boolean;
  autoPlayPool: boolean;
  autoPlayDeal: boolean;
  /** Missed moves after which the player is dropped. */
  pointsMissMoveCount: '1' | '3';
  poolMissMoveCount: '1' | '3';
  dealMissMoveCount: '1' | '3';
  /** Hints at practice tables. */
  gameConfig: boolean;
  chatConfig: boolean;
}

export interface SettingsRecord extends GameSettings {
  type: 'sync_user_preferences' | 'update_settings';
}
