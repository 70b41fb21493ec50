import { Image, StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/header/BackButton';
import { useGoBackWithEvents } from '@/components/header/useGoBackWithEvents';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { reportToEvent, useEventState } from '../eventState';
import { canShareEvent, shareEvent } from './shareEvent';

const textKeys = { share: 'WOW.Text.Share' } as const;

interface WOWHeaderProps {
  showBackButton?: boolean;
  /** Over the hall of fame by itself. */
  isHof?: boolean;
}

/** The bar over the pages of the event. */
export function WOWHeader({ showBackButton = false, isHof = false }: WOWHeaderProps) {
  const texts = useResourceController(textKeys);
  const goBack = useGoBackWithEvents();
  const canShare = canShareEvent(useEventState());
  const share = useOneAtATime(async () => {
    if (!(await shareEvent())) return;
    const { wowHallOfFameShareButtonClicked, wowShareButtonClicked } = ANALYTIC_EVENTS.MixPanel;
    reportToEvent(isHof ? wowHallOfFameShareButtonClicked : wowShareButtonClicked, {
      ctaText: texts.share,
    });
  });
  return (
    <View style={styles.bar}>
      {showBackButton ? <BackButton onPress={goBack} /> : <View />}
      {canShare ? (
        <TouchableView
          accessibilityRole="button"
          hitSlop={SIZES.s_10}
          onPress={share}
          style={styles.share}
        >
          <Image source={LobbyImages.whatsApp} style={styles.icon} />
          <Text style={styles.text}>{texts.share}</Text>
        </TouchableView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: SIZES.s_48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_16,
  },
  share: {
    height: SIZES.s_28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_6,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.primary3,
  },
  icon: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  text: { color: COLORS.white, fontSize: SIZES.s_12 },
});
