import { ELK_LOG_TYPES } from '@/constants/reports';
import { knownDevice } from '@/core/identity/DeviceData';
import { Logger } from '@/core/logger';
import type { AnimationConfig, LottieFeatureEntry } from '@/core/records/animations';
import { withoutNulls } from '@/foundation/withoutNulls';

const switchedOff = (entry: LottieFeatureEntry | null): LottieFeatureEntry => ({
  ...entry,
  isEnabled: false,
});

/**
 * Some phones cannot play the animations well; for them every one is switched off. So is an empty entry,
 * which keeps its place: the event's screens know their animations by it.
 */
export function checkAndUpdateLottieConfig(received: AnimationConfig): AnimationConfig {
  const config = withoutNulls(received, { keepsPlaces: true });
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
  const asPlayed = (entry: LottieFeatureEntry | null) =>
    entry && isSupported ? entry : switchedOff(entry);
  const features = Object.entries(config.featureConfig ?? {}).map(([feature, entries]) => [
    feature,
    Array.isArray(entries) ? entries.map(asPlayed) : asPlayed(entries),
  ]);
  return { ...config, featureConfig: Object.fromEntries(features) };
}
