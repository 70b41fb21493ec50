/** What `require` gives for a sound file, or an address. */
export type SoundSource = number | string;

export interface Sound {
  /** From the start, also while it still sounds. */
  play(): void;
  stop(): void;
  release(): void;
}
