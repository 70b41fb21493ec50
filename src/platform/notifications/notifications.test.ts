import { requestPermissionsAsync } from 'expo-notifications';
import { currentAppState } from '../appState';
import { askForNotifications } from '.';

jest.mock('../appState');

it('asks once, and not while the system asks for something else', async () => {
  jest.mocked(currentAppState).mockReturnValueOnce('background').mockReturnValue('active');
  await askForNotifications();
  expect(requestPermissionsAsync).not.toHaveBeenCalled();
  await askForNotifications();
  await askForNotifications();
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(1);
});
