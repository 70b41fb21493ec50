/*
 * Puts one running experiment and two older ones through bucketNameOf and compares the whole text,
 * so the order of the names and the separators count too.
 */
import { bucketNameOf } from './experimentBuckets';

it('names the group of each experiment', () => {
  const config = {
    ulmarcExperiments: {
      VQ_hofExperiment: { isRunning: true, value: 'TEST_A' },
    },
    locationPermissionNewUIEnabled: true,
    addCashDropOfferVisible: true,
  };
  const older = ['locationPermissionNewUIEnabled', 'addCashUserDropOffervisible'];
  expect(bucketNameOf(config, older, 0)).toBe(
    'VQ_hofExperiment_TEST_A | locationPermissionNewUIEnabled_TEST_A | addCashUserDropOffervisible_TEST_A',
  );
});
