export interface CalendarDetails {
  title: string;
  name: string;
  color: string;
  source: { name: string; isLocalAccount: boolean };
  ownerAccount: string;
}

export interface DeviceCalendar {
  id: string;
  title: string;
  /** Whose calendar it is: the name of its source. */
  accountName: string;
}

export interface EventDetails {
  title: string;
  description: string;
  start: Date;
  end: Date;
  alarmMinutesBefore: number;
}

export interface CalendarEvent {
  id: string;
  description: string;
}
