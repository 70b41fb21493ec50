/*
 * Applies a change the player makes to a setting and reports it to analytics on the way. Device
 * settings are merged into the current ones and saved here, while server settings are only sent,
 * so the store keeps the old value until the server answers. Both paths go through recordChange
 * first, which joins the change with the state of the current table.
 */
import type { GameSettings } from '../../../engine/connection/messages';
import type { MIXPANEL_EVENTS } from '../../../foundation/analytics/names';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { MISS_MOVE_COUNT } from '../../../foundation/constants/gameTypes';
import type { GameplaySystemSettings } from '../../../store/records/table';
import {
  getCurrentTableId,
  getGamePlaySystemSettings,
  getTableStateData,
} from '../../../store/selectors/tables';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { type FamilyKeys, familyOf, sendSettings, settingsAt } from './serverSettings';
import { saveSystemSettings } from './useGameplaySettings';

type Change = Partial<GameplaySystemSettings & GameSettings>;

/**
 * The partial change is merged into the full current settings because saveSystemSettings writes
 * every system setting and replaces the whole set in the store.
 */
export function changeSystemSetting(change: Partial<GameplaySystemSettings>) {
  recordChange(change);
  saveSystemSettings({ ...getGamePlaySystemSettings(), ...change });
}

export function changeServerSetting(WSUrl: string, change: Partial<GameSettings>) {
  recordChange(change);
  sendSettings(WSUrl, change);
}

/** Turns the drop after missed moves on or off. Whoever turns it on starts with three of them. */
export function switchDrop(WSUrl: string, { autoPlay, missMoves }: FamilyKeys) {
  // The drop and autoPlay are opposites. A stored autoPlay of true becomes false here, which turns
  // the drop on and carries on to the count below; a stored false becomes true and ends at the
  // return.
  const isAutoPlay = !settingsAt(WSUrl)[autoPlay];
  changeServerSetting(WSUrl, { [autoPlay]: isAutoPlay });
  if (isAutoPlay) return;
  const threeMoves = { [missMoves]: MISS_MOVE_COUNT.three };
  recordChange(threeMoves);
  // For the points family this sends autoPlayPoints false together with pointsMissMoveCount three.
  // Going through changeServerSetting instead would record autoPlay a second time, as the call
  // above has already done so.
  sendSettings(WSUrl, { [autoPlay]: false, ...threeMoves });
}

const TOGGLED: Readonly<Partial<Record<keyof Change, keyof typeof MIXPANEL_EVENTS>>> = {
  soundEnabled: 'SoundToggleOnGameTableClicked',
  vibrateEnabledByUser: 'VibrationToggleOnGameTableClicked',
  autoPlayDeal: 'MissedMovesToggleOnGameTableClicked',
  autoPlayPoints: 'MissedMovesToggleOnGameTableClicked',
  autoPlayPool: 'MissedMovesToggleOnGameTableClicked',
  dealMissMoveCount: 'MissedMovesToggleOnGameTableClicked',
  pointsMissMoveCount: 'MissedMovesToggleOnGameTableClicked',
  poolMissMoveCount: 'MissedMovesToggleOnGameTableClicked',
};

/** To be called before the change takes effect. */
function recordChange(change: Change) {
  const { WSUrl = '', common } = getTableStateData(getCurrentTableId());
  const settings = settingsAt(WSUrl);
  const family = familyOf(common?.variantType ?? 0);
  // The change is spread last so that it wins over the stored values: with sound stored as true
  // and a change to false, the event says false. A tournament has no family, and spreading
  // undefined adds no key.
  recordEvent(sdkAnalyticsEvents.GameplaySettingsUpdated, {
    ...getGamePlaySystemSettings(),
    gameConfig: settings.gameConfig,
    ...(family && { [family.autoPlay]: settings[family.autoPlay] }),
    ...change,
  });
  for (const [name, value] of Object.entries(change)) {
    const event = TOGGLED[name as keyof Change];
    // Settings without an entry in TOGGLED, such as chatConfig, get no Mixpanel event.
    if (event) recordMixpanelEvent(event, { value });
  }
}
