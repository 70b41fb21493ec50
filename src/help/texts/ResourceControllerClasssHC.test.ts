/*
 * Checks the help center's language choice against the shared store while httpRequest is mocked to
 * reject, first with no stored preference and then with 'hi'.
 */
import ResourceController from '@/locale';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { ResourceControllerClasssHC } from './ResourceControllerClasssHC';

jest.mock('@/core/http/httpRequest', () => ({ httpRequest: jest.fn().mockRejectedValue('') }));

/**
 * init does not wait for the loads that it starts, so the test gives their promises a turn to
 * finish before it looks at the store.
 */
const settle = () => new Promise(setImmediate);

it('speaks the language that was chosen in the help center, and leaves the app its own', async () => {
  await ResourceControllerClasssHC.init();
  await settle();
  expect(store.getState().langReducer.helpCenterLanguage).toBeNull();
  expect(ResourceControllerClasssHC.get('Global.Today')).toBe('Today');

  await storage.setItem('VQ.LANG.PREFS.KEY.HC', 'hi');
  await ResourceControllerClasssHC.init();
  await settle();
  expect(store.getState().langReducer).toEqual({ appLanguage: 'en', helpCenterLanguage: 'hi' });
  expect(ResourceControllerClasssHC.get('Global.Today')).toBe('आज');
  expect(ResourceController.get('Global.Today')).toBe('Today');
});
