import type { HelpCenterIssue } from '@/constants/helpCenter';

/** What a player looks at while they ask for help, field by field as support reads it. */
export interface TicketFormFields {
  hcCategory: HelpCenterIssue;
  [field: string]: string | number | undefined;
}
