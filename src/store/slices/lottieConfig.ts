import { ELK_LOG_TYPES } from '@/constants/reports';
import { knownDevice } from '@/core/identity/DeviceData';
import { Logger } from '@/core/logger';
import type { AnimationConfig, LottieFeatureEntry } from '@/core/records/animations';

const switchedOff = (entry: LottieFeatureEntry): LottieFeatureEntry => ({
  ...entry,
  isEnabled: false,
});

/** Some phones cannot play the animations well; for them every one is switched off. */
export function checkAndUpdateLottieConfig(config: AnimationConfig): AnimationConfig {
  const { model = '', systemVersion = '' } = knownDevice() ?? {};
  Logger.writeToELK(
    ELK_LOG_TYPES.lottieConfig,
    'deviceModel, systemVersion: lottieConfig',
    model,
    systemVersion,
  );

  const { isEnabled, disableFor } = config.globalConfig ?? {};
  const isSupported =
    isEnabled &&
    !disableFor?.devices?.includes(model) &&
    !disableFor?.osVersions?.includes(systemVersion);
  if (isSupported) return config;

  const features = Object.entries(config.featureConfig ?? {}).map(([feature, entries]) => [
    feature,
    Array.isArray(entries) ? entries.map(switchedOff) : switchedOff(entries),
  ]);
  return { ...config, featureConfig: Object.fromEntries(features) };
}
