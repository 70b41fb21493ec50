import * as Updates from 'expo-updates';
import { Linking } from 'react-native';
import { initialUrl } from '../links';
import { checkForScriptUpdate } from '.';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => {},
  addUpdatesStateChangeListener: () => ({ remove() {} }),
  reloadAsync: jest.fn(),
}));

it('the app starts again with a new script, and not from the link that the player came by', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('https://velquaron.example/dl/lobby');
  const update = await checkForScriptUpdate();
  const script = await update?.download(() => {});
  await script?.install();
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
  expect(await initialUrl()).toBeNull();
});
