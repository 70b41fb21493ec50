/*
 * Describes the requests of the address check as apiCreator actions, among them the question that
 * useTaskStatus repeats. The reply types at the end are keyed by action and then by method and
 * path, so a changed URL has to change there as well.
 */
import { GET_TASK_STATUS, PERSIST_DOC, UPLOAD_ADDRESS_DOC } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import { upload } from '@/core/api/upload';
import type { DocumentType } from '@/kyc/kycApi';

/**
 * The keys after the spread win over those of upload; without an argument the timeout stays that
 * of upload.
 */
export const uploadAddressDoc = (
  docType: DocumentType,
  body: FormData,
  timeout: number = upload.timeout,
) =>
  apiCreator({
    ...upload,
    action: UPLOAD_ADDRESS_DOC,
    url: '/_uploads/api/user/uploadAddressDoc',
    params: { docType },
    body,
    timeout,
    isQuiet: true,
    extraParams: withCatch,
  });

export const persistDocument = () =>
  apiCreator({
    action: PERSIST_DOC,
    url: '/user/persistDocument',
    method: 'POST',
    retry: true,
    isQuiet: true,
    extraParams: withCatch,
  });

interface AddressTaskStatus {
  /** Present once the server has a result. */
  userDocument?: {
    documentStatus: number;
    /**
     * useTaskStatus stores an empty object in place of null.
     */
    registeredDetails: Record<string, unknown> | null;
    rejectionMessage?: string;
  };
}

/**
 * The default applies when the app config has no timeout, as useTaskStatus then passes undefined.
 */
export const getTaskStatus = (timeout = 1500) =>
  apiCreator({
    action: GET_TASK_STATUS,
    url: '/user/getTaskStatus',
    timeout,
    retry: true,
    isQuiet: true,
    extraParams: withCatch,
  });

declare module '@/core/api/replies' {
  interface Replies {
    [UPLOAD_ADDRESS_DOC]: { 'POST /_uploads/api/user/uploadAddressDoc': unknown };
    [PERSIST_DOC]: { 'POST /user/persistDocument': unknown };
    [GET_TASK_STATUS]: { 'GET /user/getTaskStatus': AddressTaskStatus };
  }
}
