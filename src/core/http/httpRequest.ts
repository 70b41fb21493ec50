import { isSameHost, sendRequest } from '@/foundation/http/sendRequest';
import type { ApiResponse, HttpRequest } from '@/foundation/http/types';
import { buildConfig } from '@/platform/build';
import { generateNanoId } from '@/platform/random/generateNanoId';
import { HEADER_APP_TYPE, REQUEST_HEADERS } from '../api/headers';
import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { DeviceData } from '../identity/DeviceData';

const { api } = buildConfig.hosts;

/**
 * Every host learns which app is asking, and the API host on which device. A name of its own tells a
 * request from its repetition: browsers and phones send it again by themselves when the line breaks.
 */
export async function httpRequest<Data = unknown>({
  baseURL = `${api}/api`,
  headers,
  ...request
}: HttpRequest): Promise<ApiResponse<Data>> {
  return sendRequest({
    ...request,
    baseURL,
    headers: {
      ...(isSameHost(baseURL, api) && DeviceData.getInstance().getDeviceInfo()),
      ...(request.method && { [REQUEST_HEADERS.requestId]: generateNanoId() }),
      ...headers,
      [REQUEST_HEADERS.appType]: HEADER_APP_TYPE[buildConfig.FLAVOR],
      [REQUEST_HEADERS.bundleName]: BUNDLE_VERSION,
    },
  });
}
