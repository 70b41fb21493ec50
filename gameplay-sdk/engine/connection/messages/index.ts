/**
 * Everything that travels between the app and a game server.
 *
 * One socket.io connection serves all tables that a player holds on that server. Its query names
 * the session (`sessionId`, `deviceId`, `brandId`, `platform`, `appVersion`); the server takes the
 * player from the session alone. A connection that may not come in is refused with a
 * `connect_error` whose `data` is a `Refusal`; one that may hears `ready` as soon as it can ask.
 *
 * - The app asks with `request`; the acknowledgement answers exactly that request. A request that
 *   is delivered again with the same `id`, on this connection or a later one, is done once and gets
 *   the first answer again, so whoever missed an answer may simply ask again.
 * - The server tells news with `push`. Pushes of a table are numbered without a gap for each player.
 *   A number seen before is a repeat. A gap means that news was lost: ask for `getMyDetails`. Its
 *   answer names the last push that went before it, and the table it holds contains all of them.
 * - All times are durations in milliseconds, counted from the moment of sending. Pushes and answers
 *   say when that was on the server's clock, so that the app can tell how late they come.
 * - Amounts are rupees (or chips at practice tables), never with grouping commas.
 */
export * from '../../protocol/enums';
export { cardsToMelds } from '../melds';
export type * from './common';
export * from './envelopes';
export type * from './moves';
export type * from './offers';
export type * from './pushes';
export type * from './requests';
export type * from './results';
export type * from './settings';
export type * from './tables';
export type * from './tournaments';
