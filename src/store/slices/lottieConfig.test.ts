/*
 * Feeds success actions to `lottieAnimationConfigReducer` from its starting state and checks which
 * animations stay on for a given phone. The device is mocked, so each row of the table differs in
 * its `globalConfig` alone.
 */
import { knownDevice } from '@/core/identity/DeviceData';
import { lottieAnimationConfigReducer } from './login';

jest.mock('@/core/identity/DeviceData');

const phone = { model: 'Redmi Note 8', systemVersion: '9' } as ReturnType<typeof knownDevice>;
const on = { isEnabled: true };
const off = { isEnabled: false };
/**
 * Covers both shapes an entry can have, a list and a single one, since the configuration treats
 * them on separate paths.
 */
const featureConfig = { wow: [on, on], login: on };

const received = (payload: unknown) =>
  lottieAnimationConfigReducer(undefined, {
    type: '@LOTTIE_ACTIONS/getLottieAnimationConfig_SUCCEEDED',
    payload,
  });

it.each([
  ['on for a phone that is not named', { isEnabled: true, disableFor: { devices: ['Other'] } }, on],
  ['on when no phone is named', { isEnabled: true }, on],
  ['off for the model', { isEnabled: true, disableFor: { devices: ['Redmi Note 8'] } }, off],
  ['off for the system', { isEnabled: true, disableFor: { osVersions: ['9'] } }, off],
  ['off for everybody', { isEnabled: false }, off],
  ['off without a word about it', undefined, off],
])('animations are %s', (_what, globalConfig, entry) => {
  // Must be set before `received`, because the fold reads the device while it handles the reply.
  jest.mocked(knownDevice).mockReturnValue(phone);
  expect(received({ globalConfig, featureConfig }).lottieAnimationConfig.featureConfig).toEqual({
    wow: [entry, entry],
    login: entry,
  });
});

it('takes an empty reply for a failure', () => {
  const { lottieAnimationConfig, lottieAnimationConfigErrors } = received(null);
  expect(lottieAnimationConfig.featureConfig).toEqual({});
  expect(lottieAnimationConfigErrors).toEqual([]);
});
