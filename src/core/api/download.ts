import { buildConfig } from '@/platform/build';
import { apiCreator, withCatch } from './apiCreator';
import type { AddressOf, Replies, RequestName, UrlIn } from './replies';

/** The requests that read a file of the static host. */
export type FileName = {
  [Name in RequestName]: 'file' extends keyof Replies[Name] ? Name : never;
}[RequestName];

/** Reads a file of the static host. */
export const download = <Name extends FileName>(action: Name, url: string, timeout?: number) =>
  apiCreator({
    action,
    baseURL: buildConfig.hosts.static,
    url: url as UrlIn<AddressOf<Name>>,
    timeout,
    retry: true,
    extraParams: withCatch,
  });
