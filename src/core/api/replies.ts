/**
 * What the servers reply, by the name of the request's actions and by the address that answers. Every
 * feature adds its own, beside its records:
 *
 *     declare module '@/core/api/replies' {
 *       interface Replies {
 *         [GET_HOF_DATA]: { 'GET /wow/hofData': HofData };
 *       }
 *     }
 *
 * The request, the slice that folds its reply and the sandbox's endpoint are all compared with it. A
 * static file has the word "file" in place of an address.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it.
export interface Replies {}

export type RequestName = keyof Replies;

export type AddressOf<Name extends RequestName> = keyof Replies[Name];

/** The `data` of a reply. */
export type ReplyTo<Name extends RequestName> = {
  [Each in Name]: Replies[Each][AddressOf<Each>];
}[Name];

export type UrlIn<Address> = Address extends `${string} ${infer Url}` ? Url : string;
