/**
 * How players reach us. Texts name these in double braces ("{{supportPhone}}"), so a new number or
 * address is changed here alone.
 */
export const CONTACTS = {
  supportPhone: '08001234567',
  supportEmail: 'support@velquaron.example',
  escalationEmail: 'escalation@velquaron.example',
  missedCallNumber: '08007654321',
  website: 'www.velquaron.example',
} as const;
