import { CREATE_SUPPORT_TICEKT, SCHEDULE_CALLBACK } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import { upload } from '@/core/api/upload';

export const createTicket = (body: FormData) =>
  apiCreator({
    ...upload,
    action: CREATE_SUPPORT_TICEKT,
    url: '/_uploads/api/freshdesk/createTicket',
    body,
    extraParams: withCatch,
  });

export const scheduleCallback = (body: object) =>
  apiCreator({
    action: SCHEDULE_CALLBACK,
    url: '/ameyo/scheduleCallback',
    method: 'POST',
    body,
    extraParams: withCatch,
  });
