interface AlertButton<Key extends string = string> {
  text: string;
  key: Key;
}

export interface AlertQuestion<Key extends string = string> {
  title: string;
  message: string;
  /** Without buttons the alert has a single "OK" with the key "ok". */
  buttons?: readonly AlertButton<Key>[];
  /** False leaves the buttons as the only way out. */
  dismissable?: boolean;
}

export const okButton: AlertButton = { text: 'OK', key: 'ok' };
