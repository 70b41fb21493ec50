/*
 * Builds the three support requests: a ticket with files, a callback and feedback. Callers
 * dispatch the result, as the feedback form does.
 */
import { CREATE_SUPPORT_TICEKT, SCHEDULE_CALLBACK, SUBMIT_FEEDBACK } from '@/core/actionTypes';
import { apiCreator, post, withCatch } from '@/core/api/apiCreator';
import { REQUEST_HEADERS } from '@/core/api/headers';
import { upload } from '@/core/api/upload';
import { buildConfig } from '@/platform/build';

/**
 * The headers come after the spread and repeat the upload's own, so the request id is added to
 * them instead of replacing them.
 */
export const createTicket = (body: FormData, requestId: string) =>
  apiCreator({
    ...upload,
    headers: { ...upload.headers, [REQUEST_HEADERS.requestId]: requestId },
    action: CREATE_SUPPORT_TICEKT,
    url: '/_uploads/api/freshdesk/createTicket',
    body,
    extraParams: withCatch,
  });

export const scheduleCallback = (body: object) =>
  post(SCHEDULE_CALLBACK, '/ameyo/scheduleCallback', body);

/**
 * Names its host itself, and wraps the text in the nested payload the endpoint is sent.
 */
export const sendFeedback = (feedback: string, userId: number) =>
  apiCreator({
    action: SUBMIT_FEEDBACK,
    baseURL: buildConfig.hosts.api,
    url: '/Zenvor/v1/sendUserFeedbacks',
    method: 'POST',
    body: { payload: { baseParams: { userId, feedback } } },
    extraParams: withCatch,
  });

/**
 * The keys repeat method and path from above, so both places change together.
 */
declare module '@/core/api/replies' {
  interface Replies {
    [CREATE_SUPPORT_TICEKT]: { 'POST /_uploads/api/freshdesk/createTicket': unknown };
    [SCHEDULE_CALLBACK]: { 'POST /ameyo/scheduleCallback': unknown };
    [SUBMIT_FEEDBACK]: { 'POST /Zenvor/v1/sendUserFeedbacks': unknown };
  }
}
