import { AccessibilityInfo } from 'react-native';
import { setToast } from './current';

/**
 * A new toast takes the place of the one on show. The system would lay its own over the player's cards, and
 * cut it after two lines.
 */
export function showToast(text: string, durationMs: number): void {
  setToast(text, durationMs);
  AccessibilityInfo.announceForAccessibility(text);
}
