/*
 * Checks how the controller picks a text, changes the language and takes in downloads. Requests
 * are held open until a test answers them, so the order of a choice and a late download can be set
 * by hand. The storage, the first screen and the fake store are shared, but each test gets a new
 * controller with small tables of its own.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { holdStore } from '@/core/storeHolder';
import { firstScreen, hideSplash } from '@/platform/app';
import { buildConfig } from '@/platform/build';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { textsOf } from './localeTable';
import { ResourceControllerClass } from './ResourceControllerClass';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const dispatch = jest.fn();
/**
 * The open requests by address; calling an entry answers that request.
 */
const replies = new Map<string, (reply: unknown) => void>();
let controller: ResourceControllerClass;

// Downloads begin once the first screen is there.
beforeAll(() => {
  // Downloads wait for the first screen, so without this no request would ever be made.
  hideSplash();
  return firstScreen;
});

beforeEach(async () => {
  holdStore({ dispatch, getState: () => ({}) });
  dispatch.mockClear();
  replies.clear();
  jest
    .mocked(httpRequest)
    .mockImplementation(
      ({ url }) => new Promise((resolve) => replies.set(url, resolve as (reply: unknown) => void)),
    );
  // The stored language outlives a test and would decide what the next init loads.
  await storage.removeItem('VQ.LANG.PREFS.KEY');
  // Not the shared instance: its current language, tables and count of choices would carry over
  // from test to test.
  controller = new ResourceControllerClass();
  controller.languages = {
    en: async () => textsOf({ 'A.Word': 'built-in English' }),
    hi: async () => textsOf({ 'A.Word': 'built-in Hindi' }),
    ta: async () => textsOf({ 'A.Word': 'built-in Tamil' }),
  };
});
// Takes back the storage spies and the replaced flavour.
afterEach(() => jest.restoreAllMocks());

/**
 * Promise callbacks that are already due run before setImmediate fires, so chains that wait for no
 * timer are through by then.
 */
const settle = () => new Promise(setImmediate);
const download = async (name: string, reply: unknown) => {
  replies.get(`/locales/${name}.json`)?.(reply);
  await settle();
};

describe('get', () => {
  const P = 'PracticeApp.';

  // The three tables stand in the order in which they are searched. In the row where the practice
  // text waits, the language table lacks "PracticeApp.K" but has "K", so "lang" is returned before
  // the downloaded table is looked at.
  it.each([
    ['the language comes first', 'cash', { K: 'lang' }, { K: 'down' }, { K: 'built-in' }, 'lang'],
    ['then the downloaded default', 'cash', {}, { K: 'down' }, { K: 'built-in' }, 'down'],
    ['then the built-in default', 'cash', {}, {}, { K: 'built-in' }, 'built-in'],
    ['an empty text is a text', 'cash', { K: '' }, { K: 'down' }, {}, ''],
    ['a practice row wins in its table', 'practice', {}, {}, { K: 'a', [`${P}K`]: 'b' }, 'b'],
    [
      'a practice row waits for its table',
      'practice',
      { K: 'lang' },
      { [`${P}K`]: 'b' },
      {},
      'lang',
    ],
    ['a cash build has no practice rows', 'cash', {}, {}, { K: 'a', [`${P}K`]: 'b' }, 'a'],
    ['a key without a text shows', 'practice', {}, {}, {}, 'K'],
  ] as const)('%s', (_why, flavour, rss, defaultLoadRss, defaultRss, expected) => {
    jest.replaceProperty(buildConfig, 'FLAVOR', flavour);
    // Sets the tables directly, so that the search is tested without any loading.
    Object.assign(controller, {
      rss: textsOf(rss),
      defaultLoadRss: textsOf(defaultLoadRss),
      defaultRss: textsOf(defaultRss),
    });
    expect(controller.get('K')).toBe(expected);
  });

  it('finds only rows of the tables', () => {
    // Each plain object inherits a "constructor", so a lookup that doesn't check for own rows
    // would return a function here.
    expect(controller.get('constructor')).toBe('constructor');
    expect(controller.get('')).toBe('');
  });
});

describe('the language', () => {
  it('is English at the first start, and the stored one afterwards', async () => {
    await controller.init();
    await settle();
    expect(await storage.getItem('VQ.LANG.PREFS.KEY')).toBe('en');
    // The default table is requested first although the language's load starts first, because that
    // load must store the choice and fetch its built-in table before it downloads.
    expect([...replies.keys()]).toEqual(['/locales/default.json', '/locales/en.json']);

    await storage.setItem('VQ.LANG.PREFS.KEY', 'ta');
    await controller.init();
    await settle();
    expect(controller.get('A.Word')).toBe('built-in Tamil');
    expect(dispatch).toHaveBeenLastCalledWith({ type: 'LANGUAGE_UPDATE', payload: { lang: 'ta' } });
  });

  it('reaches the game tables, whose code comes later than the choice', async () => {
    await controller.load('hi');
    const tellGames = jest.fn();
    controller.connectGames(tellGames);
    await controller.load('ta');
    // "hi" is told on connecting, as the language already in use, and "ta" by the change.
    expect(tellGames.mock.calls).toEqual([['hi'], ['ta']]);
  });

  it('changes although the storage fails', async () => {
    // With reading broken, init falls back to its argument; with writing broken, the choice still
    // goes through.
    jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('full'));
    jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
    await controller.init('hi');
    await settle();
    expect(controller.get('A.Word')).toBe('built-in Hindi');
    expect(replies.has('/locales/default.json')).toBe(true);
  });

  it('is the one chosen last, however long each choice takes to store', async () => {
    const stored: (() => void)[] = [];
    jest
      .spyOn(storage, 'setItem')
      .mockImplementation(() => new Promise((resolve) => stored.push(resolve)));
    const choices = [controller.load('hi'), controller.load('ta')];
    // Answers in reverse: "ta" is stored first and "hi" last. By then the count of choices is 2,
    // so "hi", which was choice 1, gives up.
    for (const resolve of stored.reverse()) resolve();
    await Promise.all(choices);
    expect(controller.currentLanguage).toBe('ta');
  });
});

it('speaks as before until the texts of another language are there', async () => {
  // The pauses between the tries are 2 and then 4 seconds, which no test should wait for.
  jest.useFakeTimers();
  await controller.load('hi');
  const tamil = controller.languages.ta;
  const fetchTamil = jest.fn().mockRejectedValue(new Error('offline'));
  controller.languages = { ...controller.languages, ta: fetchTamil };
  const choice = controller.load('ta');
  // By now the tries at 0 and 2 seconds have failed, and the next is due at 6.
  await jest.advanceTimersByTimeAsync(5000);
  expect([controller.currentLanguage, controller.get('A.Word')]).toEqual(['hi', 'built-in Hindi']);
  // One toast for two failures: it is shown before the retries begin, not with each of them.
  expect(jest.mocked(showToast).mock.calls).toEqual([[expect.stringContaining('internet'), 3000]]);

  fetchTamil.mockImplementation(async () => tamil?.());
  await jest.advanceTimersByTimeAsync(10_000);
  await choice;
  expect(controller.get('A.Word')).toBe('built-in Tamil');
  // Later tests settle by setImmediate, which would never fire by itself on fake timers.
  jest.useRealTimers();
});

describe('a download', () => {
  it('takes the place of the built-in table and is announced', async () => {
    await controller.load('hi');
    await download('hi', { 'A.Word': 'new Hindi' });
    expect(controller.get('A.Word')).toBe('new Hindi');
    // Once for the built-in table and once for the downloaded one.
    expect(dispatch).toHaveBeenCalledTimes(2);
  });

  it('that comes after another language was chosen changes nothing', async () => {
    await controller.load('hi');
    await controller.load('ta');
    // The request for Hindi is still open, but its table is dropped because Hindi is no longer the
    // current language.
    await download('hi', { 'A.Word': 'new Hindi' });
    expect(controller.get('A.Word')).toBe('built-in Tamil');
    expect(dispatch).toHaveBeenLastCalledWith({ type: 'LANGUAGE_UPDATE', payload: { lang: 'ta' } });
  });

  // These replies arrive as successes, so it is the check of the table's shape, not a caught
  // error, that has to refuse them.
  it.each([
    ['nothing', null],
    ['an empty reply', {}],
    ['an error page', '<html>'],
    ['an error record', { message: 'Not found' }],
    ['nested texts', { 'A.Word': { text: 'x' } }],
  ])('of %s leaves the texts as they are', async (_what, reply) => {
    await controller.load('hi');
    await download('hi', reply);
    expect(controller.get('A.Word')).toBe('built-in Hindi');
  });
});
