/** Taking a picture and running a camera are one permission on a phone and two in a browser. */
export type PermissionName =
  | 'location'
  | 'storage'
  | 'phone'
  | 'camera'
  | 'liveCamera'
  | 'microphone'
  | 'contacts'
  | 'calendarRead'
  | 'calendarWrite';

/** "denied" may be asked again, "blocked" can only be changed in the settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';
