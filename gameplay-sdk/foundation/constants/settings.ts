import { namesOf } from '@/foundation/namesOf';

export const AppFlavor = { practice: 'practice', cash: 'cash' } as const;

/** A player's table settings. The device keeps its own two under these same keys. */
export const GameplaySettingKeys = namesOf([
  'gameConfig',
  'autoPlayDeal',
  'autoPlayPool',
  'autoPlayPoints',
  'soundEnabled',
  'vibrateEnabledByUser',
  'poolMissMoveCount',
  'pointsMissMoveCount',
  'dealMissMoveCount',
]);

/** Who keeps a setting: the device or the game server. */
export const GameplaySettingTypes = { System: 'System', Server: 'Server' } as const;

export const GameplaySettlementMessageType = { timer: 'timer', message: 'message' } as const;
