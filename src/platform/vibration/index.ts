import { Vibration } from 'react-native';

/** A length in ms, or a list that starts with a pause: pause, buzz, pause, buzz … */
export const vibrate = (pattern: number | readonly number[]): void =>
  Vibration.vibrate(typeof pattern === 'number' ? pattern : [...pattern]);
