/*
 * Composes the game's sounds from synthetic voices, each set to a start in seconds with at and
 * summed by mix into 16-bit samples when the module loads. The last two arguments of mix are the
 * length in seconds and the peak level, so loudness within a score only balances its voices
 * against each other. In myplayer_turn the second bell starts at 0.13 and is cut at 0.95, with a
 * short fade. Each key becomes a file name.
 */
import { at, bell, knock, marimba, mix, swish } from './synth';

/**
 * Pitches in hertz. An octave doubles the number, as from A4 at 440 to A5 at 880.
 */
const note = {
  G3: 196,
  C4: 261.6,
  E4: 329.6,
  G4: 392,
  A4: 440,
  C5: 523.3,
  D5: 587.3,
  E5: 659.3,
  G5: 784,
  A5: 880,
  C6: 1046.5,
  E6: 1318.5,
  G6: 1568,
};

/**
 * What is heard at the table, by file. The player's own turn is the one to hear across a room;
 * everything that others do stays below it.
 */
export const scores: Readonly<Record<string, Int16Array>> = {
  card_pick: mix([at(0, swish(0.07, 1), 0.07), at(0.052, knock(340, 0.5))], 0.16, 0.34),
  toss_win: mix(
    [at(0, marimba(note.C5)), at(0.09, marimba(note.E5)), at(0.18, marimba(note.G5, 1.1, 0.26))],
    0.75,
    0.55,
  ),
  myplayer_turn: mix([at(0, bell(note.E5)), at(0.13, bell(note.A5, 1.1, 0.42))], 0.95, 0.72),
  otherplayer_turn: mix([at(0, marimba(note.C5, 0.8, 0.05)), at(0, knock(520, 0.35))], 0.2, 0.24),
  grace_timer: mix(
    [0, 0.16, 0.32].flatMap((start) => [
      at(start, marimba(note.A5, 1, 0.07)),
      at(start, knock(900, 0.4)),
    ]),
    0.6,
    0.62,
  ),
  player_drop: mix(
    [at(0, marimba(note.C5, 1, 0.12)), at(0.13, marimba(note.G4, 1, 0.2))],
    0.55,
    0.4,
  ),
  other_player_declare: mix(
    [
      at(0, marimba(note.G4)),
      at(0.1, marimba(note.G4, 0.8)),
      at(0.2, marimba(note.D5, 1.1, 0.3)),
      at(0.2, bell(note.G5, 0.4)),
    ],
    0.85,
    0.58,
  ),
  player_won: mix(
    [
      ...[note.C5, note.E5, note.G5, note.C6].map((pitch, i) =>
        at(i * 0.1, marimba(pitch, 1, 0.24)),
      ),
      ...[note.C5, note.E5, note.G5, note.C6].map((pitch) => at(0.46, bell(pitch, 0.5, 0.5))),
      ...[note.E6, note.G6, note.E6 * 1.5].map((pitch, i) =>
        at(0.62 + i * 0.09, bell(pitch, 0.22, 0.2)),
      ),
    ],
    1.7,
    0.68,
  ),
  pn_join_tournament: mix(
    [
      at(0, bell(note.G5)),
      at(0.15, bell(note.C6)),
      at(0.3, bell(note.G5, 0.8)),
      at(0.45, bell(note.E6, 1, 0.5)),
    ],
    1.3,
    0.75,
  ),
};
