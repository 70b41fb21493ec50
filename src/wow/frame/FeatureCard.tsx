/*
 * Draws one card of the event page: a row with icon, texts and a button, and under it whatever
 * children the caller adds. The texts follow from the feature, while the caller supplies what
 * changes: an action, a count of new things and a countdown. A press on the row explains the
 * feature through onCardPress. A press on the button runs the action, or explains as well when
 * there is none. Both handlers act first and then report, with the feature and its rank.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { reportToEvent, type WowFeature } from '../eventState';
import { WOW_IMAGE_MAP } from '../featureImages';
import { useFeatureTexts } from '../featureTexts';
import { CardCornerImage } from './CardCornerImage';
import { CardPanel } from './CardPanel';
import { WOWCardButton } from './WOWCardButton';

const textKeys = { knowMore: 'WOW.Text.KnowMore', news: 'WOW.Text.New' } as const;

/** What the event page gives each of its cards. */
export interface CardProps<Data = unknown> {
  data: Data | null;
  /** As the operator ranks it, for reports. */
  priority: number;
  /** Explains a feature. */
  onCardPress: (feature: WowFeature) => void;
}

/**
 * Leaves out data, which this card does not read; what changes with it has to come in through
 * action, newCount, countdown or children.
 */
export interface FeatureCardProps extends Omit<CardProps, 'data'> {
  feature: WowFeature;
  /** What the player can do right now; without it the button explains the feature. */
  action?: { title: string; isBusy?: boolean; onPress: () => unknown };
  /** How many new things wait here. */
  newCount?: number;
  /** A line under the texts. */
  countdown?: ReactNode;
  /** Below the card's own row, out of reach of its press. */
  children?: ReactNode;
}

/** One feature of the event, with one button. */
export function FeatureCard({
  feature,
  priority,
  onCardPress,
  action,
  newCount = 0,
  countdown,
  children,
}: FeatureCardProps) {
  const texts = useResourceController(textKeys);
  const { header, headline } = useFeatureTexts(feature);
  // Without an action the button says that it explains, which matches the fallback in its press.
  // An empty action title is kept, since ?? replaces just null and undefined, and WOWCardButton
  // then draws nothing.
  const title = action?.title ?? texts.knowMore;
  const { wowCardClicked, wowCtaClicked } = ANALYTIC_EVENTS.MixPanel;
  // A press on the row passes no ctaText, which tells the two kinds of press apart beside their
  // event names.
  const report = (event: string, ctaText?: string) =>
    reportToEvent(event, { sectionName: feature, cardRank: priority, ctaText });
  const explain = () => onCardPress(feature);
  return (
    <CardPanel>
      <TouchableView
        activeOpacity={1}
        accessibilityRole="link"
        onPress={() => {
          explain();
          report(wowCardClicked);
        }}
        style={styles.row}
      >
        <Image source={WOW_IMAGE_MAP[feature]} style={styles.icon} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Text style={styles.header}>{header}</Text>
            {newCount > 0 ? (
              <>
                <View style={styles.dot} />
                <Text style={styles.news}>{`${newCount} ${texts.news}`}</Text>
              </>
            ) : null}
          </View>
          <Text weight="bold" style={styles.headline}>
            {headline}
          </Text>
          {countdown}
        </View>
        <WOWCardButton
          title={title}
          disabled={action?.isBusy}
          onPress={() => {
            // The chosen function is called on its own, without action as its this, so onPress
            // must not rely on this. Its result is dropped: when it returns a promise, the report
            // below goes out without waiting for it.
            void (action?.onPress ?? explain)();
            report(wowCtaClicked, title);
          }}
        />
        <CardCornerImage />
      </TouchableView>
      {children}
    </CardPanel>
  );
}

/**
 * The texts take the width that icon and button leave, so a long headline wraps instead of pushing
 * the button out. The dot is round because its radius is half its side, 2 for 4.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.s_88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_12,
  },
  icon: { width: SIZES.s_40, height: SIZES.s_40, resizeMode: 'contain' },
  texts: { flex: 1, gap: SIZES.s_2 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZES.s_4 },
  header: { color: COLORS.white, opacity: 0.6, fontSize: SIZES.s_12 },
  dot: {
    width: SIZES.s_4,
    height: SIZES.s_4,
    borderRadius: SIZES.s_2,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  news: { color: 'rgba(242, 74, 119, 1)', fontSize: SIZES.s_12 },
  headline: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_18 },
});
