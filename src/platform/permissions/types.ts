export type PermissionName =
  | 'location'
  | 'storage'
  | 'phone'
  | 'camera'
  | 'microphone'
  | 'contacts'
  | 'calendarRead'
  | 'calendarWrite';

/** "denied" may be asked again, "blocked" can only be changed in the settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';
