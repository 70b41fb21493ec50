import { buildConfig } from '@/platform/build';
import type { AnimationDocument } from '../records/animations';
import { apiCreator, withCatch } from './apiCreator';

/** Reads a file of the static host, an animation unless told otherwise. */
export const download = <Data = AnimationDocument>(action: string, url: string, timeout?: number) =>
  apiCreator<Data>({
    action,
    baseURL: buildConfig.hosts.static,
    url,
    timeout,
    retry: true,
    extraParams: withCatch,
  });
