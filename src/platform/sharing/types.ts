export interface ShareContent {
  title?: string;
  message: string;
  url?: string;
  /** A picture as a data URL or a file's address. */
  image?: string;
}

export type ShareOutcome = 'shared' | 'dismissed';

export type ShareTarget =
  'whatsapp' | 'telegram' | 'facebook' | 'messenger' | 'instagram' | 'twitter';
