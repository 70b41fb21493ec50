/*
 * Records by which way a player invites friends; the modes allowed are the keys of the analytics
 * names, so a new way needs its entry there first.
 */
import {
  CLEVERTAP_PRIVATE_TABLE_INVITE_MODE,
  sdkAnalyticsEvents,
} from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';

export type InviteMode = keyof typeof CLEVERTAP_PRIVATE_TABLE_INVITE_MODE;

export const recordInvitation = (mode: InviteMode) =>
  recordEvent(sdkAnalyticsEvents.InviteFriendsPrivateTable, {
    inviteMode: CLEVERTAP_PRIVATE_TABLE_INVITE_MODE[mode],
  });
