/*
 * Draws the location popup as a bottom sheet from a plain description of the occasion. The caller
 * supplies finished texts and handlers, and the card lays them out: picture, title and lines in
 * the scrolling part, the button and an optional link in the sheet's actions. Only the steps for
 * the system settings fetch their own texts, since they are the same for whichever occasion asks
 * for them.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { textKeys } from './locationTexts';

/**
 * A labelled way on from the popup, used for the main button and the link alike.
 */
interface Way {
  title: string;
  onPress: () => void;
}

/** What the location popup shows for one of its occasions. */
export interface Occasion {
  picture: ImageSourcePropType;
  title: string;
  text: string;
  /**
   * Further paragraphs below the text, in the same style. Each line is also its own React key, so
   * no two lines, the text included, may be equal.
   */
  details?: readonly string[];
  /** How to allow the location in the system settings. */
  hasSteps?: boolean;
  button: Way;
  /**
   * What stands before the link is plain text; only the title can be pressed. The caller has to
   * end it with a space, as nothing is put between the two.
   */
  link?: Way & { before?: string };
}

interface LocationCardProps extends Occasion {
  isVisible: boolean;
  onClose: () => void;
}

export function LocationCard({
  isVisible,
  onClose,
  picture,
  title,
  text,
  details = [],
  hasSteps,
  button,
  link,
}: LocationCardProps) {
  // Handed to the sheet as a function, apart from the children, so the button and link are not
  // part of the content that the margins below make room for.
  const actions = () => (
    <View style={styles.ways}>
      <View style={styles.button}>
        <ButtonPrimary title={button.title} size="xxxlg" fullWidth onPress={button.onPress} />
      </View>
      {link ? (
        <Text style={styles.beforeLink}>
          {link.before}
          <Text accessibilityRole="link" onPress={link.onPress} style={styles.link}>
            {link.title}
          </Text>
        </Text>
      ) : null}
    </View>
  );
  return (
    <BottomSheet
      isVisible={isVisible}
      // To close it is to refuse the location, which only the player does.
      isFilledIn
      handleClose={onClose}
      actions={actions}
      scrollContainerStyle={link ? styles.overButtonAndLink : styles.overButton}
    >
      <View style={styles.close}>
        <CloseButton onPress={onClose} />
      </View>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {[text, ...details].map((line) => (
        <Text key={line} style={styles.text}>
          {line}
        </Text>
      ))}
      {hasSteps ? <Steps /> : null}
    </BottomSheet>
  );
}

/**
 * Pairs an icon of appImages with a key of textKeys, in the order the player follows. The const
 * assertion keeps the names as literals, so a misspelt one fails to compile where it is looked up.
 */
const steps = [
  ['settings', 'goToSettings'],
  ['key', 'selectPermission'],
  ['toggleRight', 'choosePrecise'],
] as const;

/**
 * A component of its own, so that its hook runs only while the steps are shown, without breaking
 * the rule that hooks are not called conditionally.
 */
function Steps() {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.steps}>
      <Text style={styles.stepsTitle}>{texts.followSteps}</Text>
      {steps.map(([icon, step]) => (
        <View key={step} style={styles.step}>
          <Image source={appImages[icon]} style={styles.stepIcon} resizeMode="contain" />
          <Text style={styles.stepText}>{texts[step]}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The close button is taken out of the layout and raised by zIndex, since the picture comes later
 * and would otherwise be drawn over it. The bottom margin of the content depends on the actions:
 * s_80 over a button alone, s_110 when a link stands below it.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: SIZES.s_8, right: 0, zIndex: 1 },
  picture: { alignSelf: 'center', height: SIZES.s_98, aspectRatio: 1, marginTop: SIZES.s_8 },
  title: {
    marginTop: SIZES.s_12,
    color: COLORS.white,
    fontSize: SIZES.s_18,
    textAlign: 'center',
  },
  text: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  steps: {
    marginTop: SIZES.s_16,
    padding: SIZES.s_12,
    gap: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  stepsTitle: {
    paddingBottom: SIZES.s_8,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity10,
    color: COLORS.white,
    fontSize: SIZES.s_14,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  stepIcon: { width: SIZES.s_20, height: SIZES.s_20 },
  stepText: { flex: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
  overButton: { marginBottom: SIZES.s_80 },
  overButtonAndLink: { marginBottom: SIZES.s_110 },
  ways: { alignSelf: 'stretch', alignItems: 'center', gap: SIZES.s_12 },
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  beforeLink: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, textAlign: 'center' },
  link: { color: COLORS.accent5, textDecorationLine: 'underline' },
});
