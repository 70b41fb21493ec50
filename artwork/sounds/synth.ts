export const rate = 44_100;

/** One voice: its loudness at each moment, from -1 to 1. */
type Voice = (seconds: number) => number;

interface Event {
  at: number;
  lasts: number;
  voice: Voice;
}

const turns = (frequency: number, seconds: number) => Math.sin(2 * Math.PI * frequency * seconds);

/** Up within a few thousandths of a second, so that nothing clicks, then falling away. */
const struck = (seconds: number, fall: number, attack = 0.004) =>
  Math.min(1, seconds / attack) * Math.exp(-seconds / fall);

/** A wooden bar over a tube: warm, with a short bright knock. */
export const marimba =
  (frequency: number, loudness = 1, fall = 0.16): Voice =>
  (t) =>
    loudness *
    (turns(frequency, t) * struck(t, fall) +
      0.28 * turns(frequency * 3.93, t) * struck(t, fall / 5) +
      0.08 * turns(frequency * 9.2, t) * struck(t, fall / 12));

/** A small bell. */
export const bell =
  (frequency: number, loudness = 1, fall = 0.34): Voice =>
  (t) =>
    loudness *
    (0.8 * turns(frequency, t) * struck(t, fall) +
      0.32 * turns(frequency * 2.01, t) * struck(t, fall * 0.6) +
      0.14 * turns(frequency * 3.03, t) * struck(t, fall * 0.3) +
      0.07 * turns(frequency * 5.42, t) * struck(t, fall * 0.12));

/** A knock on wood, with hardly any pitch. */
export const knock =
  (frequency: number, loudness = 1): Voice =>
  (t) =>
    loudness * turns(frequency * (1 + 0.9 * Math.exp(-t / 0.012)), t) * struck(t, 0.035, 0.002);

/** Air moved by something flat: noise whose colour goes from dark to light. */
export function swish(length: number, loudness = 1): Voice {
  let state = 22_222;
  let slow = 0;
  let fast = 0;
  return (t) => {
    state = (state * 16_807) % 2_147_483_647;
    const noise = (state / 2_147_483_647) * 2 - 1;
    const part = Math.min(1, t / length);
    slow += (0.06 + 0.2 * part) * (noise - slow);
    fast += (0.3 + 0.4 * part) * (noise - fast);
    return loudness * (fast - slow) * Math.sin(Math.PI * part) ** 2;
  };
}

export const at = (seconds: number, voice: Voice, lasts = 1.4): Event => ({
  at: seconds,
  voice,
  lasts,
});

/** Sixteen-bit samples of everything together, its loudest moment at the given level. */
export function mix(events: readonly Event[], length: number, level: number): Int16Array {
  const samples = new Float64Array(Math.round(length * rate));
  for (const { at: start, lasts, voice } of events) {
    const first = Math.round(start * rate);
    const last = Math.min(samples.length, Math.round((start + lasts) * rate));
    for (let i = first; i < last; i += 1)
      samples[i] = (samples[i] ?? 0) + voice((i - first) / rate);
  }
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const ending = 0.03 * rate;
  return Int16Array.from(samples, (sample, i) => {
    const fadeOut = Math.min(1, (samples.length - i) / ending);
    return Math.round((sample / peak) * level * fadeOut * 32_767);
  });
}
