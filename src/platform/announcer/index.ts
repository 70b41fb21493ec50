import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what others see happen. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
