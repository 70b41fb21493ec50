/*
 * Handles both ways to reach support from a filled-in form: asking for a callback, and filing a
 * ticket before the dialer opens. A callback request runs under a loader and, once accepted,
 * leaves a time slot to show. The ticket path takes its ticket from a memory that outlives the
 * screen, so a repeated attempt with the same content keeps its request id, and a ticket that has
 * arrived is not sent again. Both paths call `onSent` on success and report how they ended to
 * analytics.
 */
import { useRef, useState } from 'react';
import { keepFilesFor } from '@/components/uploadSheet/filesInUse';
import { DEFAULT_LANGUAGE } from '@/constants/appIdentity';
import { CALLBACK_WINDOW, ISSUE_TO_SELF_SERVER_MENU } from '@/constants/helpCenter';
import { CUSTOM_SERVER_ERROR_CODES } from '@/constants/serverCodes';
import { MILLISEC_IN_A_MIN, TOAST_DURATIONS } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError, refusalReason } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { quietly } from '@/foundation/http/followRequest';
import { settleRepeatable } from '@/foundation/http/settle';
import { serverNow } from '@/foundation/serverClock';
import { addFileToForm } from '@/platform/files';
import type { UploadFile } from '@/platform/files/types';
import { useAppDispatch, useAppSelector } from '@/store';
import { isPhoneNumber, openDialer } from '@/utils/appLinks';
import { tellUnsettled } from '@/utils/tellReason';
import { modifyToFormat } from '@/utils/time';
import { underLoader } from '@/utils/underLoader';
import { useIsOpen } from '@/utils/useIsOpen';
import { createTicket, scheduleCallback } from '../supportApi';
import type { TicketFormFields } from '../ticketFormFields';
import { type Ticket, ticketOf } from './ticketMemory';

const { CallMeAPISuccessful, CallMeAPIFailed } = ANALYTIC_EVENTS.MixPanel;

interface SupportRequest {
  formFields: TicketFormFields;
  attachments: readonly UploadFile[];
  onSent: () => void;
  supportNumber: string;
  /**
   * Shown when the errors of a failed callback request give no reason.
   */
  failureText: string;
}

/**
 * Adds the files first, one after another, as each is awaited. A field that is null or undefined
 * goes out as an empty string, while 0 and false become "0" and "false".
 */
async function toForm(fields: object, files: readonly UploadFile[]): Promise<FormData> {
  const form = new FormData();
  for (const file of files) await addFileToForm(form, 'file', file);
  for (const [name, value] of Object.entries(fields)) form.append(name, `${value ?? ''}`);
  return form;
}

/**
 * The window begins now by the server's clock, not the device's. With 30 minutes, a start of
 * 3:05pm is joined to an end of 3:35pm.
 */
function slotFromNow(minutes: number): string {
  const start = serverNow();
  const end = start + minutes * MILLISEC_IN_A_MIN;
  return [start, end].map((time) => modifyToFormat(time, 'h:mma')).join(' - ');
}

/** Brings the player and the support desk together: by a call of theirs, or by the player's own. */
export function useSupportRequest(request: SupportRequest) {
  const { formFields, attachments, onSent, supportNumber, failureText } = request;
  const dispatch = useAppDispatch();
  const isUserHvp = useAppSelector((state) => !!state.appConfigReducer.appConfig.isUserHvp);
  const language =
    useAppSelector((state) => state.langReducer.helpCenterLanguage) ?? DEFAULT_LANGUAGE;
  // Empty until a callback has been accepted; a later success replaces it.
  const [callbackSlot, setCallbackSlot] = useState('');
  const isOpen = useIsOpen();
  const [isSending, setIsSending] = useState(false);
  // The ticket that has arrived, kept while this form is mounted. Later presses find it here after
  // the shared memory has dropped it.
  const sentTicket = useRef<Ticket>(undefined);
  const issueType = formFields.hcCategory;

  const sendCallbackRequest = async () => {
    const selfServiceMenu = ISSUE_TO_SELF_SERVER_MENU[issueType];
    const ask = () =>
      dispatch(scheduleCallback({ isUserHvp, selfServiceMenu, language, ...formFields }));
    // Whoever asks again gets the same call.
    const outcome = await quietly(() => settleRepeatable(ask));
    if (outcome.is === 'done') {
      onSent();
      tellMixPanel(CallMeAPISuccessful, { issueType, callbackEnabled: true });
      setCallbackSlot(slotFromNow(isUserHvp ? CALLBACK_WINDOW.short : CALLBACK_WINDOW.long));
      return;
    }
    // Only a refusal is searched for the blocking code; any other outcome is reported as not
    // blocked.
    const blocked =
      outcome.is === 'refused' &&
      firstError(outcome.errors)?.code === CUSTOM_SERVER_ERROR_CODES.CALLBACK_BLOCKED;
    tellUnsettled(outcome, (errors) => {
      const message = refusalReason(errors) || failureText;
      ToastMessage({ message, duration: TOAST_DURATIONS.LONG });
    });
    Logger.write('HelpCenter callback failed', outcome);
    tellMixPanel(CallMeAPIFailed, { issueType, blocked, callbackEnabled: true });
  };

  // A failed send is logged and not thrown, so `callWithTicket` still goes on to the dialer.
  // `hasArrived` then stays false, and the next attempt with the same content uses the same
  // request id.
  const sendTicket = async (ticket: Ticket) => {
    setIsSending(true);
    try {
      const form = await toForm({ language, ...formFields }, attachments);
      await keepFilesFor(dispatch(createTicket(form, ticket.requestId)));
      // Set before `onSent` and the report, so that an error in either does not make an arrived
      // ticket count as unsent.
      ticket.hasArrived = true;
      onSent();
      tellMixPanel(CallMeAPISuccessful, { issueType, callbackEnabled: false });
    } catch (failure) {
      const { code, message } = firstError(failure) ?? {};
      Logger.write('HelpCenter ticket creation failed', { code, message });
      tellMixPanel(CallMeAPIFailed, { issueType, callbackEnabled: false });
    }
    setIsSending(false);
  };

  return {
    /** When support calls, once it has said that it will. */
    callbackSlot,
    askForCall: () => underLoader(sendCallbackRequest),
    /** A ticket is on its way. Pictures may take a minute, in which the player can go on. */
    isSending,
    /** One ticket is enough; the call goes out each time, unless the player has left by then. */
    callWithTicket: async () => {
      // Once the ref is set it wins, even over fields changed since, so no further ticket is sent
      // from here.
      const ticket = sentTicket.current ?? ticketOf(formFields, attachments);
      if (!ticket.hasArrived) await sendTicket(ticket);
      // Sending may outlast the screen. Stopping here keeps the dialer shut and leaves an arrived
      // ticket in the shared memory, where the same content finds it later and is not sent again.
      if (!isOpen()) return;
      if (ticket.hasArrived) {
        // The ticket moves from the shared memory to this form. The player has now seen it
        // through, so the same words on a later visit make a new ticket.
        sentTicket.current = ticket;
        ticket.forget();
      }
      if (isPhoneNumber(supportNumber)) openDialer(supportNumber);
    },
  };
}
