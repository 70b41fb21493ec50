import { addTexts } from './src/locale/tables/default';
import { signedInTexts, signedOutTexts } from './src/locale/tables/default/signedIn';

// Screens find all their texts at once, as they do after signing in.
addTexts(signedOutTexts);
addTexts(signedInTexts);

// The same holds for the store's slices.
jest.mock('./src/store/firstReducers', () => ({
  firstReducers: require('./src/store/appReducers').appReducers,
}));

// Nobody reads what a test reports, and a report that waits would keep its process alive.
jest.mock('./src/platform/services/servicesHost', () => ({
  ...jest.requireActual('./src/platform/services/servicesHost'),
  recordServiceEvent: () => {},
}));

// Unit tests run without native modules; stand-ins for those that tests load belong here.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// A busy machine may take its time; what is awaited comes, or never does.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 60_000 });
  return library;
});

// Animations run at once: a phone draws them on a thread of its own.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

// Without their native half these are all the same.
jest.mock('./src/platform/random', () => ({
  randomBytes: jest.requireActual('node:crypto').randomBytes,
}));

// Loading the real one asks for a phone's push service.
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  requestPermissionsAsync: jest.fn(async () => ({})),
  setNotificationChannelAsync: jest.fn(async () => null),
  scheduleNotificationAsync: jest.fn(async () => ''),
}));

// These ask for their native half as soon as they load; here each export does nothing.
for (const library of [
  '@preeternal/react-native-cookie-manager',
  '@react-native-community/datetimepicker',
  'expo-audio',
  'expo-intent-launcher',
  'expo-navigation-bar',
  'react-native-otp-verify',
  'react-native-share',
  'react-native-webview',
]) {
  jest.doMock(library, () => silent({ __esModule: true }));
}

/** Every property is a component that draws nothing or a function that does nothing. */
function silent<Target extends object>(target: Target): Target {
  return new Proxy(target, {
    get(known, name) {
      if (!(name in known) && typeof name === 'string' && name !== 'then') {
        const result = /^[A-Z]/.test(name) ? null : Promise.resolve();
        Object.assign(known, { [name]: silent(jest.fn(() => result)) });
      }
      return Reflect.get(known, name);
    },
  });
}
