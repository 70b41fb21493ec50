// biome-ignore lint/correctness/useReactNativePlatformComponents: every phone here runs Android; browsers have a file of their own.
import { ToastAndroid } from 'react-native';
import { windowSize } from '../screen';

const longestShortToast = 2000;

/**
 * The system knows two lengths only; the nearer one is taken. At the table the lower half of the
 * screen is the player's hand, so there the toast belongs on top.
 */
export function showToast(text: string, durationMs: number): void {
  const { width, height } = windowSize();
  ToastAndroid.showWithGravity(
    text,
    durationMs > longestShortToast ? ToastAndroid.LONG : ToastAndroid.SHORT,
    width > height ? ToastAndroid.TOP : ToastAndroid.BOTTOM,
  );
}
