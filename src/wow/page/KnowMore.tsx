import { Image, StyleSheet, View } from 'react-native';
import { ListItem } from '@/ui/ListItem';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { isEmptyString } from '@/utils/empty';
import { useFeatureEntry, useIsEventLive, type WowFeature } from '../eventState';
import { WOW_IMAGE_MAP } from '../featureImages';
import { useFeatureTexts } from '../featureTexts';
import { CardCornerImage } from '../frame/CardCornerImage';

/** What a feature of the event is about, and its conditions. */
export function KnowMore({ type }: { type?: WowFeature }) {
  const { header, subHeader, headline, points } = useFeatureTexts(type);
  const terms = useTerms(type);
  if (!type) return null;
  return (
    <View style={styles.page}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {header}
      </Text>
      <View style={styles.box}>
        <Image source={WOW_IMAGE_MAP[type]} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.subHeader}>{subHeader}</Text>
          <Text weight="bold" style={styles.headline}>
            {headline}
          </Text>
        </View>
        <CardCornerImage />
      </View>
      {terms ? (
        <ServerHtml html={terms} />
      ) : (
        points.map((point) => (
          <ListItem key={point} text={point} weight="regular" style={styles.text} />
        ))
      )}
    </View>
  );
}

/** The offer on deposits has terms of its own while it runs. */
function useTerms(type?: WowFeature): string {
  const isLive = useIsEventLive();
  const { tnc } = useFeatureEntry('addCash')?.data ?? {};
  return isLive && type === 'addCash' && !isEmptyString(tnc) ? `${tnc}` : '';
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_12 },
  title: { color: COLORS.white, fontSize: SIZES.s_18, textTransform: 'uppercase' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  icon: { width: SIZES.s_40, height: SIZES.s_40, resizeMode: 'contain' },
  texts: { flex: 1, gap: SIZES.s_2 },
  subHeader: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  headline: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
