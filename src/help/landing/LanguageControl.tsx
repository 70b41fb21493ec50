/*
 * Draws the button that shows the help center's language and wraps it in a tooltip that can appear
 * after a first choice. The language comes from the store, while the parent supplies both the
 * cause for the tooltip and what a press does. The tooltip hook decides about showing; its result
 * drives the bubble, and its onClose also serves the cross inside the bubble.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { useResourceController } from '@/locale';
import { useArbitratedTooltip } from '@/overlays/tooltips/useArbitratedTooltip';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { codeToLanguage } from '@/ui/theme/languages';
import { noop } from '@/utils/callbacks';

const textKeys = {
  header: 'HelpCenter.LanguageTooltip.Header',
  text: 'HelpCenter.LanguageTooltip.Text',
} as const;

interface LanguageControlProps {
  /** The player has just chosen a language for the first time. */
  isNew: boolean;
  /**
   * The control changes no language by itself; a press is handed to the parent, which has to do
   * the asking.
   */
  onPress: () => void;
}

/** Stands in the language itself, so that whoever reads no other finds it. */
export function LanguageControl({ isNew, onPress }: LanguageControlProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // The help center's own language wins, and the app's language fills in while that one is null or
  // undefined. The label therefore has a language to show even before anything has been chosen for
  // the help center.
  const language = useAppSelector(
    ({ langReducer }) => langReducer.helpCenterLanguage ?? langReducer.appLanguage,
  );
  // isNew is merely the cause put forward to the hook, not an order to show the bubble. The
  // control counts as in sight for as long as it is mounted, and nothing needs to happen here once
  // the tooltip has been shown.
  const tooltip = useArbitratedTooltip(TOOLTIP_TYPES.HELP_CENTER_LANGUAGE_TOOLTIP, {
    hasCause: isNew,
    isInSight: true,
    onShown: noop,
  });
  // The hook's result is spread before content, so the content given here stands even if the hook
  // were to return one. A language code without an entry in codeToLanguage leaves the label empty
  // instead of throwing.
  return (
    <TooltipBubble
      {...tooltip}
      content={
        <View style={styles.tooltip}>
          <View style={styles.texts}>
            <Text weight="bold" style={styles.heading}>
              {texts.header}
            </Text>
            <Text style={styles.text}>{texts.text}</Text>
          </View>
          <TouchableView
            accessibilityLabel="Close"
            accessibilityRole="button"
            hitSlop={TOUCHABLE_HIT_SLOP}
            onPress={tooltip.onClose}
          >
            <Image source={appImages.closeCircle} resizeMode="contain" style={styles.close} />
          </TouchableView>
        </View>
      }
    >
      <TouchableView
        accessibilityRole="button"
        hitSlop={SIZES.s_8}
        onPress={onPress}
        style={styles.control}
        testID="help-language"
      >
        <Image source={appImages.languageSelect} resizeMode="contain" style={styles.icon} />
        <Text style={styles.language}>{codeToLanguage[language]?.display}</Text>
        <SvgIcons.HalfDownArrow width={SIZES.s_14} />
      </TouchableView>
    </TooltipBubble>
  );
}

/**
 * The tooltip's width is capped, and its texts may shrink, so long translations wrap and leave the
 * cross its place beside them.
 */
const styles = StyleSheet.create({
  control: {
    minHeight: SIZES.s_32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_6,
    paddingHorizontal: SIZES.s_10,
    borderRadius: SIZES.s_16,
    backgroundColor: COLORS.whiteAccentWithOpacity15,
  },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  language: { color: COLORS.white, fontSize: SIZES.s_13 },
  tooltip: { flexDirection: 'row', gap: SIZES.s_8, maxWidth: SIZES.s_220 },
  close: { width: SIZES.s_18, height: SIZES.s_18 },
  texts: { flexShrink: 1, gap: SIZES.s_4 },
  heading: { color: COLORS.primary3, fontSize: SIZES.s_13 },
  text: { color: COLORS.primary3, fontSize: SIZES.s_12 },
});
