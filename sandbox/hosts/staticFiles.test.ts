/*
 * Asks the static host of one shared sandbox for texts, pictures and paths that must lead nowhere.
 */
import { startTestSandbox, type TestSandbox } from '../testing';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await startTestSandbox();
});
afterAll(() => sandbox.stop());

const get = (path: string) => fetch(sandbox.urls.static + path);

test.each(['default', 'en'])('the texts of "%s" are whole and finished', async (language) => {
  const texts: Record<string, string> = await (await get(`/locales/${language}.json`)).json();
  expect(Object.keys(texts).length).toBeGreaterThan(1500);
  // Comparing the list itself with an empty one makes a failure print the texts that still hold a
  // placeholder.
  expect(Object.values(texts).filter((text) => text.includes('{{'))).toEqual([]);
});

// `constructor` is a name that plain objects inherit, so a careless lookup would find it. Writing
// the slashes as `%2f` keeps fetch from resolving the `..` before the request leaves.
test.each([
  ['a picture', '/app/banners/welcome.png', 200, 'image/png'],
  [
    'a picture under the name the app has built in',
    '/sdk/images/gamePlay/close.png',
    200,
    'image/png',
  ],
  ['no language that there is not', '/locales/constructor.json', 404, 'application/json'],
  ['no file that there is not', '/chaos-monkey/79.json', 404, 'application/json'],
  ['nothing outside its folders', '/..%2f..%2fpackage.json', 404, 'application/json'],
])('the static host gives %s', async (_what, path, status, type) => {
  const reply = await get(path);
  expect([reply.status, reply.headers.get('content-type')?.split(';')[0]]).toEqual([status, type]);
});
