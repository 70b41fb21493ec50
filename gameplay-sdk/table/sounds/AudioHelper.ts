/*
 * Plays the sounds of the tables, each loaded once and kept for later. A request passes only if
 * sound is on and the gate of its table is open, and it shuts that gate behind it. The gates are
 * opened elsewhere, by events on the engine bus, so callers may ask as often as they like.
 */
import { loadSound, type Sound } from '@/platform/sounds';
import { packagedSounds } from '@/platform/sounds/packaged';
import {
  type GameplaySoundKey,
  SHOULD_PLAY_SOUND,
} from '../../foundation/constants/gameplayEvents';
import { Logger } from '../../foundation/logger';
import { getGamePlaySystemSettings } from '../../store/selectors/tables';
import { GametableSoundsController } from './GametableSoundsController';

const FILES: Readonly<Record<GameplaySoundKey, keyof typeof packagedSounds>> = {
  CardPick: 'card_pick.mp3',
  TossWin: 'toss_win.mp3',
  MyPlayerTurn: 'myplayer_turn.mp3',
  OtherPlayerTurn: 'otherplayer_turn.mp3',
  graceTimer: 'grace_timer.mp3',
  playerDrop: 'player_drop.mp3',
  otherPlayerDeclare: 'other_player_declare.mp3',
  playerWon: 'player_won.mp3',
};

/** The sounds of the tables. */
export class AudioHelper {
  private static instance?: AudioHelper;

  static getInstance(): AudioHelper {
    AudioHelper.instance ??= new AudioHelper();
    return AudioHelper.instance;
  }

  /**
   * Taking the controller here also subscribes it to the bus, if nobody has done so before.
   */
  private readonly gates = GametableSoundsController.getInstance();
  private readonly GameplaySounds = new Map<GameplaySoundKey, Sound>();

  /** Loads what is not loaded yet, so that the first sound comes in time. */
  initializeSounds() {
    for (const key of Object.keys(FILES) as GameplaySoundKey[]) this.find(key);
  }

  /** Plays when something new has happened at the table. A muted table keeps its news. */
  playSound(key: GameplaySoundKey, soundEnabled: boolean, tableId: number) {
    if (!soundEnabled) return;
    const isNew = this.gates.getControls(tableId, SHOULD_PLAY_SOUND);
    // The gate shuts before the sound is looked up, so a sound that cannot be loaded still uses up
    // the event.
    this.gates.setControls(tableId, SHOULD_PLAY_SOUND, false);
    if (isNew) this.find(key)?.play();
  }

  private find(key: GameplaySoundKey): Sound | undefined {
    const loaded = this.GameplaySounds.get(key);
    if (loaded) return loaded;
    try {
      const sound = loadSound(packagedSounds[FILES[key]], (error) => {
        Logger.write('sound_initialize_error', error);
        // Forgetting the broken sound lets the next request load it afresh.
        this.GameplaySounds.delete(key);
      });
      this.GameplaySounds.set(key, sound);
      return sound;
    } catch (error) {
      Logger.write('error_playing_sound', error);
      // Nothing was stored, so the next request tries again; this one stays silent.
      return undefined;
    }
  }
}

/** As loud as the player wants it. */
export const playTableSound = (tableId: number, key: GameplaySoundKey) =>
  AudioHelper.getInstance().playSound(key, getGamePlaySystemSettings().soundEnabled, tableId);
