/*
 * Shows a banner chosen by the beginning of the player's cohort name, with a help button that
 * opens a sheet of explanations. Without a matching banner the whole widget stays away, heading
 * and help included. The sheet's points come from the language resources, and the scoring formula
 * is set in after one of them.
 */
import { Fragment, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GAMEPLAY_LEADERBOARD_WIDGET_IMAGES } from '@/constants/webAddresses';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { onDark, ScoreMechanism } from '../details/ScoreMechanism';

const textKeys = {
  title: 'GameplayLB.Text.UpgradeWidget',
  question: 'GameplayLB.Text.HowUpgradeWork',
  ok: 'Global.Text.OK',
} as const;

/**
 * The name points is also compared as a plain string in Explanation to place the formula. Renaming
 * it here alone would compile and make the formula disappear.
 */
const pointKeys = {
  games: 'GameplayLB.Widget.point1',
  value: 'GameplayLB.Widget.point2',
  /** Ends in the formula. */
  points: 'GameplayLB.Widget.point3',
  support: 'GameplayLB.Widget.point4',
  terms: 'GameplayLB.Widget.point5',
} as const;

/** A cohort's name begins with that of its league. */
function getLbWidgetImage(cohort = ''): string {
  // Only the cohort is lowercased, so the names in the image map must be in lower case to match.
  // The first match wins: with a name 'gold', the cohort 'Gold 2' gets that image. If one name
  // began with another, their order in the map would decide.
  const league = Object.entries(GAMEPLAY_LEADERBOARD_WIDGET_IMAGES).find(([name]) =>
    cohort.toLowerCase().startsWith(name),
  );
  // The empty string stands for no image, which UpgradeWidget takes as the sign to render nothing.
  return league?.[1] ?? '';
}

/** The player's league, and how to get into a higher one. */
export function UpgradeWidget({ cohort }: { cohort: string | undefined }) {
  const texts = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  const image = getLbWidgetImage(cohort);
  // Stands after the hooks, since the cohort can change between renders and the hooks must still
  // run in the same order.
  if (!image) return null;
  const close = () => setIsOpen(false);
  return (
    <View style={styles.widget}>
      <View style={styles.heading}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        <TouchableView
          accessibilityLabel={texts.question}
          accessibilityRole="button"
          hitSlop={SIZES.s_12}
          onPress={() => setIsOpen(true)}
        >
          <SvgIcons.Help width={SIZES.s_20} height={SIZES.s_20} />
        </TouchableView>
      </View>
      <Image source={{ uri: image }} style={styles.banner} />
      <BottomSheetScrollable
        isVisible={isOpen}
        handleClose={close}
        backdropOpacity={0.6}
        headerContainer={() => (
          <View style={styles.sheetHeader}>
            <SheetHeading text={texts.question} onClose={close} />
          </View>
        )}
        closeBtnText={texts.ok}
      >
        <Explanation />
      </BottomSheetScrollable>
    </View>
  );
}

/** A language may leave points out. */
function Explanation() {
  const texts = useResourceController(pointKeys);
  // The formula hangs on its own point: where a language leaves that text empty, ScoreMechanism is
  // left out with it.
  return (
    <View style={styles.points}>
      {Object.entries(texts).map(([name, text]) =>
        text ? (
          <Fragment key={name}>
            <Text weight="regular" style={styles.point}>{`- ${text}`}</Text>
            {name === 'points' ? (
              <ScoreMechanism containerStyle={onDark.box} textStyle={onDark.text} hideExample />
            ) : null}
          </Fragment>
        ) : null,
      )}
    </View>
  );
}

/**
 * An image loaded from a web address has no size of its own in the layout, so the banner's height
 * follows from its width: 328 wide gives about 240 high.
 */
const styles = StyleSheet.create({
  widget: { gap: SIZES.s_8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  banner: { width: '100%', aspectRatio: 1.366, resizeMode: 'contain', borderRadius: SIZES.s_12 },
  sheetHeader: { paddingHorizontal: SIZES.s_16 },
  points: { gap: SIZES.s_12, paddingVertical: SIZES.s_12 },
  point: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
