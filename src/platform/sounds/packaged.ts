import type { SoundSource } from './types';

/** Sounds that come with the app, by file name. */
export const packagedSounds = {
  'card_pick.mp3': require('@/assets/sounds/card_pick.mp3'),
  'toss_win.mp3': require('@/assets/sounds/toss_win.mp3'),
  'myplayer_turn.mp3': require('@/assets/sounds/myplayer_turn.mp3'),
  'otherplayer_turn.mp3': require('@/assets/sounds/otherplayer_turn.mp3'),
  'grace_timer.mp3': require('@/assets/sounds/grace_timer.mp3'),
  'player_drop.mp3': require('@/assets/sounds/player_drop.mp3'),
  'other_player_declare.mp3': require('@/assets/sounds/other_player_declare.mp3'),
  'player_won.mp3': require('@/assets/sounds/player_won.mp3'),
} satisfies Record<string, SoundSource>;
