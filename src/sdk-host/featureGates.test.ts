// Shared by all runs of the app that the tests begin.
const mockRequest = jest.fn();
const mockIsBundleAtLeast = jest.fn();
const mockLibraries = { applyAndroidAPILevel30Fix: jest.fn(), hasAllRequiredSOFiles: jest.fn() };

// Jest lifts these calls above the constants. That works because their names begin with mock, and
// because the factories read them only once gates() requires the module.
jest.mock('@/core/http/httpRequest', () => ({ httpRequest: mockRequest }));
jest.mock('@/core/remoteConfig', () => ({
  isBundleAtLeast: mockIsBundleAtLeast,
  // Resolves at once, so a gate goes straight on to read its threshold.
  untilKnown: async () => {},
}));
jest.mock('@/platform/nativeLibraries', () => ({ nativeLibraries: mockLibraries }));
jest.mock('@/platform/roomService', () => ({ hasRoomService: true }));
jest.mock('@/core/identity/UserInfo', () => ({
  UserInfo: { getInstance: () => ({ getUserId: () => 7 }) },
}));
jest.mock('@/core/identity/DeviceData', () => ({
  DeviceData: {
    getInstance: () => ({
      getDeviceInformation: async () => ({ brand: 'Nova', manufacturer: 'Acme' }),
    }),
  },
}));

const nobody = {
  brands: [],
  buildNumbers: [],
  deviceIds: [],
  manufacturers: [],
  systemVersions: [],
  userIds: [],
};

/** The gates as a new run of the app finds them; without a file the static host does not answer. */
function gates({ isOn = true, file }: { isOn?: boolean; file?: object }) {
  // One answer serves every threshold, so isOn: false switches off each gate that asks for a
  // bundle version.
  mockIsBundleAtLeast.mockReturnValue(isOn);
  if (file) mockRequest.mockResolvedValue({ data: file });
  else mockRequest.mockRejectedValue(new Error('Network Error'));
  let fresh!: typeof import('./featureGates');
  // A gate made with once() keeps its first answer for the life of its module. Without a fresh
  // copy, the second row of a table would get the answer of the first.
  jest.isolateModules(() => {
    fresh = require('./featureGates');
  });
  return fresh;
}

beforeEach(() => mockLibraries.applyAndroidAPILevel30Fix.mockResolvedValue(true));

it.each([
  ['off below the threshold', { isOn: false, file: { restrictedUserIds: [] } }, false],
  ['on above it', { file: { restrictedUserIds: [8] } }, true],
  ['off for a restricted player', { file: { restrictedUserIds: [7] } }, false],
  ['up to the threshold alone without the file', {}, true],
])('private tables are %s', async (_when, world, expected) => {
  expect(await gates(world).isPrivateTableEnabled()).toBe(expected);
});

it.each([
  ['on', { file: nobody }, true],
  ['off below the threshold', { isOn: false, file: nobody }, false],
  ['off for a blocked make', { file: { ...nobody, manufacturers: ['Acme'] } }, false],
  ['off for a blocked player', { file: { ...nobody, userIds: [7] } }, false],
  ['off without the file', {}, false],
])('audio and video are %s', async (_when, world, expected) => {
  expect(await gates(world).isAudioVideoEnabled()).toBe(expected);
});

// This file maps names to booleans where the other two hold lists, so Nova: false is listed and
// still lets the make through. A file that cannot be read leaves the calendar on, while audio and
// video go off.
it.each([
  ['on for a make that is listed but not blocked', { file: { brands: { Nova: false } } }, true],
  ['off for a blocked make', { file: { brands: { Nova: true } } }, false],
  ['off for a restricted player', { file: { restrictedUserIds: { 7: true } } }, false],
  ['on without the file', {}, true],
])('calendar reminders are %s', async (_when, world, expected) => {
  expect(await gates(world).isCalendarFunctionalityEnabled()).toBe(expected);
});

it('a private table opens without audio and video, but not without their libraries', async () => {
  // Audio and video are off here, so the check answers true before it gets to the libraries.
  expect(await gates({ isOn: false }).preStartPrivateTableChecks()).toBe(true);
  expect(mockLibraries.hasAllRequiredSOFiles).not.toHaveBeenCalled();

  // With audio and video on, the answer comes from the library check, and its rejection has to end
  // as false and not as an error.
  mockLibraries.hasAllRequiredSOFiles.mockRejectedValue(new Error('No storage'));
  expect(await gates({ file: nobody }).preStartPrivateTableChecks()).toBe(false);
});
