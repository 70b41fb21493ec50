import { defaultTable } from './src/locale/tables/default';
import { signedInTexts } from './src/locale/tables/default/signedIn';

// Screens find all their texts at once, as they do after signing in.
Object.assign(defaultTable, signedInTexts);

// Unit tests run without native modules; stand-ins for those that tests load belong here.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Loading the real one asks for a phone's push service.
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  setNotificationChannelAsync: jest.fn(async () => null),
  scheduleNotificationAsync: jest.fn(async () => ''),
}));
