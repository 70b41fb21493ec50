/*
 * Checks the small helpers that word things for players and servers: moments, tournament names,
 * versions, places and refusals, and the test for belonging to a table. They are called directly,
 * and the one state involved is the user id in the shared UserInfo instance.
 */
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { getOrdinalIndicator } from '../constants/display';
import { getErrorMessage } from '../constants/errors';
import { UserInfo } from '../UserInfo';
import { getAppVersionForTarquelInitialisation } from './client';
import { modifyToFormat } from './formats';
import { isPartOfTable } from './ids';

it.each([
  [undefined, '03:43 am, 15 Nov 2023'],
  ['hh:mm a', '03:43 am'],
  ['ddd h:mm a', 'Wed 3:43 am'],
])('writes a moment as %p', (pattern, expected) => {
  // The date is built from local parts, month 10 being November, so the result holds in any time
  // zone.
  expect(modifyToFormat(new Date(2023, 10, 15, 3, 43), pattern)).toBe(expected);
});

it('reads the names of tournaments and versions', () => {
  expect(parseTournamentDisplayName('Diwali_Special-Cup.final')).toBe('Diwali Special Cup');
  expect(getAppVersionForTarquelInitialisation()).toBe('9.00');
  // What follows the major number is joined without dots: '1' and '12' give 112.
  expect(getAppVersionForTarquelInitialisation('9.1.12')).toBe('9.112');
  expect(getAppVersionForTarquelInitialisation('9.1')).toBe('9.1');
});

it('counts 11th, 12th and 13th like their neighbours', () => {
  const places = [1, 2, 3, 4, 10, 11, 12, 13, 21, 22, 111];
  expect(places.map((place) => place + getOrdinalIndicator(place)).join(' ')).toBe(
    '1st 2nd 3rd 4th 10th 11th 12th 13th 21st 22nd 111th',
  );
});

it('knows a player of the table by a number, not by its text', () => {
  UserInfo.getInstance().setUserId(42);
  // The 42 among the viewers is enough, though the one player has another id.
  expect(isPartOfTable([{ id: 7 }], [42], [])).toBe(true);
  expect(isPartOfTable([{ id: '42' }], [], undefined)).toBe(false);
});

// 'constructor' is a name that plain objects inherit, so a bare lookup by code could find a
// function there.
it.each([
  ['TRY_AGAIN', '', 'We are trying to connect. Please check internet connection and try again'],
  ['INVALID_INPUT', 'Which table?', 'Which table?'],
  ['INTERNAL_ERROR', undefined, ''],
  ['constructor', undefined, ''],
])('words the refusal %s', (code, message, expected) => {
  const refusal = getErrorMessage(code, message);
  expect(refusal).toMatchObject({ name: code, message: expected });
  // The message of an ordinary Error is not enumerable and would be lost in JSON; here name and
  // message must both survive.
  expect(JSON.parse(JSON.stringify(refusal))).toEqual({ name: code, message: expected });
});
