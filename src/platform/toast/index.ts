// biome-ignore lint/correctness/useReactNativePlatformComponents: every phone here runs Android; browsers have a file of their own.
import { ToastAndroid } from 'react-native';

const longestShortToast = 2000;

/** The system knows two lengths only; the nearer one is taken. */
export function showToast(text: string, durationMs: number): void {
  ToastAndroid.show(text, durationMs > longestShortToast ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
