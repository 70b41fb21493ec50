export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
  /** From 1, silent and out of the way, to 5, heard and seen at once. */
  importance: number;
  showBadge: boolean;
  /** File name of a sound of the app's package; the system's own sound when empty. */
  sound: string;
}

export interface Notice {
  channel: string;
  title: string;
  body: string;
}
