import type { StyleProp, ViewStyle } from 'react-native';

/** The app's letters, for pages that are not drawn by it. */
export interface PageTypeface {
  family: string;
  /** Says where the page finds it. */
  rules: string;
}

export interface HtmlViewProps {
  /** From a server: shown as it is, its scripts left out. */
  html: string;
  /** In px; the page's own styles come first. */
  fontSize?: number;
  color?: string;
  typeface?: PageTypeface;
  /** How high the page is with its text in full. */
  onHeight?: (height: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface WebPageProps {
  uri: string;
  /** The address of each page that the player comes to, the first one included. */
  onNavigate?: (address: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (error: Error) => void;
  /** A text that the page sends to the app. */
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
