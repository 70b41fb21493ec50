import { buildConfig } from '@/platform/build';
import { getASReferralCode } from '@/referral/referralStorage';
import { DeepLinkController, getCurrentDynamicLink, handleDynamicLink } from '.';
import { destinationOf, toParameters } from './destinationOf';

const website = 'https://velquaron.example';

beforeEach(() => DeepLinkController.getInstance().clearLink());
afterEach(() => jest.restoreAllMocks());

it('keeps the last link for the time after the login, and a referral code of any', async () => {
  handleDynamicLink({ url: `${website}/dl/wow?code=ABC123&code=XYZ789` });
  handleDynamicLink({ url: `${website}/dl/lobby?lobbyTab=referral&dealTab=1&dealTab=2` });
  handleDynamicLink(null);
  expect(getCurrentDynamicLink()).toEqual({
    path: '/dl/lobby',
    query: { lobbyTab: 'referral', dealTab: ['1', '2'] },
  });
  expect(await getASReferralCode()).toBe('ABC123');
});

it('gives screens one text for each name, whatever a link or a message holds', () => {
  const given = { amount: 500, source: ['email', 'sms'], showPopup: true, empty: '' };
  const nothing = { isOff: false, none: null, noneOf: [], record: { amount: 1 } };
  expect(toParameters({ ...given, ...nothing })).toEqual({
    amount: '500',
    source: 'email',
    showPopup: 'true',
    empty: '',
  });
});

it.each([
  ['/dl/helpCenter/withdrawals', { route: '@ROUTES/HelpWithTxns', params: { source: 'SMS' } }],
  [
    '/dl/helpCenter/addCash',
    { route: '@ROUTES/HelpWithTxns', params: { txnType: 'addCash', source: 'SMS' } },
  ],
  ['/dl/lobby/', undefined],
  ['constructor', undefined],
])('where the path %s leads', (path, destination) => {
  expect(destinationOf(path, { source: 'SMS' })).toEqual(destination);
});

it.each([
  ['/dl/add-cash/packs', undefined],
  ['/dl/withdraw', undefined],
  ['/dl/helpCenter/withdrawals', undefined],
  ['/dl/helpCenter/others', undefined],
  ['/dl/rewards', '@ROUTES/RewardsHistory'],
])('in the practice app, where no money moves, the path %s leads to %s', (path, route) => {
  expect(destinationOf(path, {})).toBeDefined();
  jest.replaceProperty(buildConfig, 'FLAVOR', 'practice');
  expect(destinationOf(path, {})?.route).toBe(route);
});

it('does without an address that is none', () => {
  handleDynamicLink({ url: 'no address' });
  expect(getCurrentDynamicLink()).toBeNull();
});
