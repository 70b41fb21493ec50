export interface DateQuestion {
  value: Date;
  latest?: Date;
  /** Wheels to turn in place of the month's page. */
  spinner?: boolean;
}
