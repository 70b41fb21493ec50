import { StyleSheet } from 'react-native';
import { MIN_ITEMS_IN_HOF_LB, WOW_FEATURES } from '@/constants/wow';
import { lookUp } from '@/foundation/lookUp';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { COLORS, HOF_BORDER_GRADIANT, SIZES } from '@/ui/theme';
import type { WowFeature } from '../eventState';
import type { TopRank } from '../wowRecords';
import { HofRow } from './HofRow';
import { TYPE_TO_ICON_MAP, TYPE_TO_TITLE_MAP } from './hofTitles';

const textKeys = {
  congratulations: 'HOF.Leaderboard.CongratulationsText',
  won: 'HOF.Text.Won',
} as const;

interface TopRanksCardProps {
  rows: readonly TopRank[];
  /** A tap on a place leads to the list in which it was won. */
  onRowClick: (feature: WowFeature) => void;
}

/** Congratulates the player on their best places. */
export function TopRanksCard({ rows, onRowClick }: TopRanksCardProps) {
  const texts = useResourceController(textKeys);
  const titles = useResourceController(TYPE_TO_TITLE_MAP);
  return (
    <Gradient colors={HOF_BORDER_GRADIANT} style={styles.border}>
      <PictureBackground source={eventImages.userTopRankCardBg} style={styles.card}>
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.congratulations}
        </Text>
        {rows.slice(0, MIN_ITEMS_IN_HOF_LB).map((row) => {
          const feature = lookUp(WOW_FEATURES, row.key);
          return feature ? (
            <HofRow
              key={feature}
              row={row}
              title={titles[feature]}
              icon={TYPE_TO_ICON_MAP[feature]}
              prefix={`${texts.won} `}
              onPress={() => onRowClick(feature)}
            />
          ) : null;
        })}
      </PictureBackground>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  border: { marginHorizontal: SIZES.s_16, padding: SIZES.s_1, borderRadius: SIZES.s_12 },
  card: {
    overflow: 'hidden',
    paddingVertical: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_11,
  },
  heading: { paddingBottom: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_14 },
});
