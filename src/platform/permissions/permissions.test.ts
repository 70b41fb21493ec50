// biome-ignore lint/correctness/useReactNativePlatformComponents: this tests what phones do; browsers have a file of their own.
import { PermissionsAndroid } from 'react-native';
import { storage } from '../storage';
import { checkPermission, requestPermission } from '.';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const { DENIED, GRANTED, NEVER_ASK_AGAIN } = RESULTS;

it.each([
  ['goes back from the first question', [NEVER_ASK_AGAIN], 'denied'],
  ['refuses once', [DENIED], 'denied'],
  ['refuses twice', [DENIED, NEVER_ASK_AGAIN], 'blocked'],
  ['had refused in an earlier life of the app', [NEVER_ASK_AGAIN, NEVER_ASK_AGAIN], 'blocked'],
  ['agreed for one time only', [DENIED, GRANTED], 'denied'],
])('who %s is asked again as long as the system does', async (_way, answers, state) => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  await storage.multiRemove(await storage.getAllKeys());
  const request = jest.spyOn(PermissionsAndroid, 'requestMultiple');
  for (const answer of answers) {
    request.mockResolvedValueOnce({ [PERMISSIONS.CAMERA]: answer } as never);
    await requestPermission('camera');
  }
  expect(await checkPermission('camera')).toBe(state);
});
