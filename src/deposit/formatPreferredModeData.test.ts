/*
 * Checks which instruments a deposit recommends, out of four places and three installed apps.
 * Groups are written as short texts and parsed into the server's shape, and the result is
 * flattened back into a line of names, so a case reads as input and outcome. Remote settings are
 * mocked, which fixes the number of places and the app names.
 */
import { readRemoteJson, readRemoteNumber } from '@/core/remoteConfig';
import type { PreferredInstrument, PreferredModeGroup } from './depositRecords';
import { formatPreferredModeData } from './formatPreferredModeData';

jest.mock('@/core/remoteConfig');

/**
 * Each key equals the card reference or id of its entry, so the names in a case's text come back
 * unchanged in the result. App two gives its package as payerAppName to cover the second field.
 */
const known: Record<string, PreferredInstrument> = {
  visa: { cardReference: 'visa', cardBrand: 'VISA' },
  rupay: { cardReference: 'rupay', cardBrand: 'RUPAY' },
  amex: { cardReference: 'amex', cardBrand: 'AMEX' },
  paytm: { id: 'paytm', wallet: 'Paytm' },
  one: { id: 'one', vpaPackageName: 'app.one' },
  two: { id: 'two', payerAppName: 'app.two' },
  three: { id: 'three', vpaPackageName: 'app.three' },
  absent: { id: 'absent', vpaPackageName: 'app.absent' },
  'asha@ok': { id: 'asha@ok', vpaId: 'asha@ok' },
};
/**
 * app.absent is left out on purpose, to stand for an app that this phone lacks.
 */
const apps = ['one', 'two', 'three'].map((name) => ({
  packageName: `app.${name}`,
  appName: `App ${name}`,
}));

/** "cards 1-2: visa rupay" holds at least one and at most two of these cards. */
const group = (text: string, order: number): PreferredModeGroup => {
  // "lastUsed 0-1 cards: visa" gives the mode lastUsed, the limits 0 and 1, the kind cards and one
  // instrument.
  const [head = '', names = ''] = text.split(': ');
  const [mode = '', limits = '', kind] = head.split(' ');
  const [minItemsToShow, maxItemsToShow] = limits.split('-').map(Number);
  return {
    mode,
    config: { isEnabled: true, minItemsToShow, maxItemsToShow, order, meta: { mode: kind } },
    data: names.split(' ').map((name) => known[name] ?? {}),
    downtimes: {
      AMEX: { isDisabled: true, message: '' },
      PAYTM: { isDisabled: false, message: 'Slow today' },
    },
  };
};

const nameOf = (each: PreferredInstrument) => each.cardReference ?? each.id;
/**
 * map passes the index as the order, so groups come out as the case lists them. Empty groups add
 * no name.
 */
const recommended = (groups: string[]) =>
  formatPreferredModeData(groups.map(group), apps)
    .flatMap(({ data }) => data.map(nameOf))
    .join(' ');

beforeEach(() => {
  jest.mocked(readRemoteNumber).mockReturnValue(4);
  jest.mocked(readRemoteJson).mockReturnValue({ 'app.two': 'Second App' });
});

// In the case of a UPI id in the place of an app, two cards and two apps fill all four places; the
// second app then gives way to asha@ok. With three apps, two give way for one id, so only three
// places are used.
it.each([
  ['cards that work', ['cards 0-2: amex visa rupay'], 'visa rupay'],
  ['no unsteady wallet', ['wallets 0-1: paytm'], ''],
  ['apps of this phone', ['upiIntent 0-4: absent one two'], 'one two'],
  [
    'fewer of the kind that paid last',
    ['lastUsed 0-1 cards: visa', 'cards 0-2: rupay visa'],
    'visa rupay',
  ],
  ['the least number all the same', ['lastUsed 0-1 cards: visa', 'cards 1-1: rupay'], 'visa rupay'],
  ['nothing of an unknown kind', ['lastUsed 0-3 coins: visa', 'cards 0-1: rupay'], 'rupay'],
  [
    'a UPI id in the place of an app',
    ['cards 0-2: visa rupay', 'upiIntent 0-2: one two', 'upiCollect 0-1: asha@ok'],
    'visa rupay one asha@ok',
  ],
  [
    'one of many apps, and a place stays empty',
    ['cards 0-1: visa', 'upiIntent 0-3: one two three', 'upiCollect 0-1: asha@ok'],
    'visa one asha@ok',
  ],
  [
    'the app that paid last, and a UPI id',
    [
      'lastUsed 0-1 upiIntent: two',
      'cards 0-2: visa rupay',
      'upiIntent 0-2: one',
      'upiCollect 0-1: asha@ok',
    ],
    'two visa rupay asha@ok',
  ],
  [
    'no UPI id when no app can go',
    ['lastUsed 0-4 cards: visa rupay visa rupay', 'upiCollect 0-1: asha@ok'],
    'visa rupay visa rupay',
  ],
])('recommends %s', (_what, groups, expected) => {
  expect(recommended(groups)).toBe(expected);
});

it('names an app as players know it, and keeps the order of the server', () => {
  const groups = [group('cards 0-1: visa', 2), group('upiIntent 0-2: one two', 1)];
  // The three modes without a group come first, then the apps with order 1 and the card with order
  // 2.
  const [, , , first, second] = formatPreferredModeData(groups, apps);
  // The remote name wins over the phone's own 'App two'; app one has no remote name and keeps its
  // own.
  expect(first?.data).toMatchObject([{ vpaAppName: 'App one' }, { vpaAppName: 'Second App' }]);
  expect(second?.data).toEqual([known.visa]);
});
