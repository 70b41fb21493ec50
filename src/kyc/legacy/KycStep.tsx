/*
 * Draws a collapsible card whose header is a button and whose body holds the children. It keeps no
 * state: the parent owns `isOpen` and changes it in answer to `onPress`. Two statuses meet here
 * and may differ: `status` decides between the icon and the sample picture with its seal, while
 * `line.status` only colours the text under the title.
 */
import type { ComponentType, ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { isInProcess } from '@/utils/kycStatusHelpers';
import type { StatusLine } from './useStatusLine';

/**
 * When the lookup in this table yields nothing, the sample is drawn without a seal.
 */
const seals = {
  [KYC_STATUS.verified]: SvgIcons.VerifiedIcon,
  [KYC_STATUS.rejected]: SvgIcons.RejectAlert,
};

interface KycStepProps {
  title: string;
  /** Stands for the step before anything was sent. */
  icon: ComponentType<{ width: number; height: number }>;
  /**
   * Seen only while the step is closed and its status is not pending; otherwise the icon takes its
   * place.
   */
  sample: ImageSourcePropType;
  /** Of the document that the closed step shows. */
  status: number;
  /**
   * When this is missing or its text is empty, the header shows the title alone.
   */
  line?: StatusLine;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Mounted even while the step is closed, so their hooks and effects run from the first render of
   * the card.
   */
  children: ReactNode;
}

/** One step of KYC, which opens to its form. */
export function KycStep(props: KycStepProps) {
  const { title, icon: Icon, sample, status, line, isOpen, onPress, children } = props;
  const Seal = lookUp(seals, status);
  const Arrow = isOpen ? SvgIcons.UpArrowWithBG : SvgIcons.DownArrowWithBG;
  return (
    <View style={styles.step}>
      <TouchableView
        aria-expanded={isOpen}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.header}
      >
        {isOpen || status === KYC_STATUS.pending ? (
          <Icon width={SIZES.s_32} height={SIZES.s_32} />
        ) : (
          <View>
            <Image source={sample} style={styles.sample} resizeMode="contain" />
            {Seal ? (
              <View style={styles.seal}>
                <Seal width={SIZES.s_16} height={SIZES.s_16} />
              </View>
            ) : null}
          </View>
        )}
        <View style={styles.texts}>
          <Text weight="bold" style={styles.title}>
            {title}
          </Text>
          {line?.text ? (
            <Text style={[styles.line, { color: colorOf(line.status) }]}>{line.text}</Text>
          ) : null}
        </View>
        <Arrow width={SIZES.s_24} height={SIZES.s_24} />
      </TouchableView>
      {/* A closed step keeps what the player has typed. */}
      <View style={[styles.body, !isOpen && styles.closed]}>{children}</View>
    </View>
  );
}

/**
 * The in-process check comes first, then verified. Whatever is left gets the danger colour, so a
 * status that this code does not know looks like trouble and not like success.
 */
function colorOf(status: number): string {
  if (isInProcess(status)) return COLORS.support2;
  return status === KYC_STATUS.verified ? COLORS.greenHighlight : COLORS.danger1;
}

/**
 * `closed` follows `body` in the style array and hides the children without unmounting them. The
 * negative offsets let the seal hang over the lower right corner of the sample, and `flex: 1` on
 * the texts keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  step: { borderRadius: SIZES.s_12, backgroundColor: COLORS.whiteAccentWithOpacity08 },
  header: {
    minHeight: SIZES.s_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
  },
  sample: { width: SIZES.s_44, height: SIZES.s_32 },
  seal: { position: 'absolute', right: -SIZES.s_6, bottom: -SIZES.s_6 },
  texts: { flex: 1, gap: SIZES.s_4 },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  line: { fontSize: SIZES.s_12 },
  closed: { display: 'none' },
  body: { gap: SIZES.s_12, padding: SIZES.s_12, paddingTop: 0 },
});
