import { StyleSheet, View } from 'react-native';
import { DEFAULT_WOW_CARDS_LENGTH, WOW_STATES } from '@/constants/wow';
import { lookUp } from '@/foundation/lookUp';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { FailureNotice } from '@/ui/FailureNotice';
import { eventImages } from '@/ui/images/eventImages';
import { Picture } from '@/ui/images/Picture';
import { SIZES } from '@/ui/theme';
import { featureCards } from '../cards/featureCards';
import { useEventState, type WowFeature } from '../eventState';
import { WOWCardLoader } from '../frame/WOWCardLoader';
import type { Answer } from './useEventFeatures';

const textKeys = {
  failure: 'WOW.Text.Error.MainMessage',
  reason: 'WOW.Text.Error.SecondaryMessage',
  retry: 'WOW.Text.Error.TryAgain',
} as const;

interface FeatureListProps {
  answer: Answer;
  onRetry: () => void;
  onCardPress: (feature: WowFeature) => void;
}

/** A card for each feature, in the servers' order. */
export function FeatureList({ answer, onRetry, onCardPress }: FeatureListProps) {
  const eventState = useEventState();
  const { wowData } = useAppSelector((state) => state.wowDataReducer);
  if (eventState !== WOW_STATES.live && eventState !== WOW_STATES.preLive) return null;
  if (wowData.length === 0 && answer === 'missing') return <Failure onRetry={onRetry} />;
  return (
    <View style={styles.list}>
      {wowData.length === 0 && answer === 'awaited' ? placeholders : null}
      {wowData.map((entry) => {
        const Card = lookUp(featureCards, entry?.feature);
        return Card && entry.isEnabled ? (
          <Card
            key={entry.feature}
            data={entry.data}
            priority={entry.priority}
            onCardPress={onCardPress}
          />
        ) : null;
      })}
      {/* What has been claimed goes down the list, and another card comes under the thumb. */}
      <HastyTapShield key={wowData.map((entry) => entry?.feature).join()} />
    </View>
  );
}

const placeholders = Array.from({ length: DEFAULT_WOW_CARDS_LENGTH }, (_, place) => (
  // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
  <WOWCardLoader key={place} />
));

function Failure({ onRetry }: { onRetry: () => void }) {
  const texts = useResourceController(textKeys);
  return (
    <FailureNotice
      icon={<Picture source={eventImages.errorCard} width={SIZES.s_120} height={SIZES.s_120} />}
      title={texts.failure}
      text={texts.reason}
      retry={texts.retry}
      onRetry={onRetry}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: SIZES.s_12 } });
