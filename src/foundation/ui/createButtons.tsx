import type { ComponentType, ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Ellipses, type EllipsesSize } from './Ellipses';
import { roomForHangingLetters } from './hangingLetters';
import { PALETTE } from './palette';
import { readable, SIZES } from './sizes';
import { TouchableView } from './TouchableView';

interface ButtonMeasures {
  height: number;
  padding: number;
  radius: number;
  font: number;
}

const BUTTON_SIZES = {
  xs: { height: SIZES.s_16, padding: SIZES.s_8, radius: SIZES.s_14, font: SIZES.s_9 },
  sm: { height: SIZES.s_20, padding: SIZES.s_8, radius: SIZES.s_14, font: SIZES.s_10 },
  md: { height: SIZES.s_24, padding: SIZES.s_8, radius: SIZES.s_16, font: SIZES.s_12 },
  lg: { height: SIZES.s_28, padding: SIZES.s_12, radius: SIZES.s_18, font: SIZES.s_12 },
  xlg: { height: SIZES.s_32, padding: SIZES.s_12, radius: SIZES.s_20, font: SIZES.s_14 },
  xxlg: { height: SIZES.s_40, padding: SIZES.s_16, radius: SIZES.s_28, font: SIZES.s_16 },
  xxxlg: { height: SIZES.s_48, padding: SIZES.s_16, radius: SIZES.s_28, font: SIZES.s_16 },
  tab: { height: SIZES.s_32, padding: SIZES.s_8, radius: SIZES.s_16, font: SIZES.s_11 },
} satisfies Record<string, ButtonMeasures>;

type ButtonSize = keyof typeof BUTTON_SIZES;

interface ButtonProps {
  /** Shown in capitals. */
  title?: string;
  /** For a button that is one of many with the same title. */
  accessibilityLabel?: string;
  size?: ButtonSize;
  loaderSize?: EllipsesSize;
  /** Takes all free space along the main axis of the parent. */
  fullWidth?: boolean;
  disabled?: boolean;
  disabledBgGradientColors?: readonly string[];
  onPress: (event: GestureResponderEvent) => void;
  /** Recorded on each press, with `eventObject` as its properties. */
  eventName?: string;
  eventObject?: Record<string, unknown>;
  hitSlop?: Insets;
  removeHorizontalPadding?: boolean;
  testID?: string;
  /** Shows dots in place of the label. Presses still count: pass `disabled` too to refuse them. */
  isLoading?: boolean;
  renderTitle?: () => ReactNode;
  /** For a button that is a tab: whether it is the one that shows. */
  isSelected?: boolean;
  /** Has to be read before a tap can be meant for it. */
  pays?: boolean;
}

export interface ColoredButtonProps extends ButtonProps {
  textStyle?: StyleProp<TextStyle>;
}

/** What the buttons of the app and those of the tables do each in their own way. */
interface ButtonManners {
  Text: ComponentType<TextProps & { weight?: 'bold' }>;
  recordEvent: (name: string, properties?: Record<string, unknown>) => void;
}

interface ButtonLook {
  colors: readonly string[];
  label?: string;
}

interface GradientButtonProps extends ColoredButtonProps {
  look: ButtonLook;
  manners: ButtonManners;
}

/** Less than this a thumb misses. */
const SMALLEST_TOUCH = SIZES.s_40;
const DARK_LABEL = '#222B45';
const DISABLED_COLORS = [PALETTE.buttonDisabledStart, PALETTE.buttonDisabledEnd];
const NO_COLORS = ['transparent', 'transparent'];

const BUTTON_LOOKS = {
  warning: { colors: [PALETTE.warning3, PALETTE.warning4], label: DARK_LABEL },
  accent: { colors: [PALETTE.accent4, PALETTE.accent5], label: DARK_LABEL },
  default: { colors: ['#E0E0E0', '#4A4A4A'], label: '#000000' },
} satisfies Record<string, ButtonLook>;

function sizeStyles(size: ButtonSize | undefined) {
  if (size === undefined || !Object.hasOwn(BUTTON_SIZES, size)) return undefined;
  const { height, padding, radius, ...measures } = BUTTON_SIZES[size];
  const font = readable(measures.font);
  const reach = Math.max(0, (SMALLEST_TOUCH - height) / 2);
  return {
    hitSlop: { top: reach, bottom: reach },
    body: { height, paddingHorizontal: padding, borderRadius: radius },
    label: { fontSize: font, lineHeight: font * 1.35, ...roomForHangingLetters(font) },
  };
}

function GradientButton({
  title,
  accessibilityLabel = title,
  size,
  loaderSize = size,
  fullWidth = false,
  disabled = false,
  disabledBgGradientColors = DISABLED_COLORS,
  onPress,
  eventName,
  eventObject,
  hitSlop,
  removeHorizontalPadding = false,
  testID = '',
  isLoading = false,
  renderTitle,
  isSelected,
  pays,
  textStyle,
  look,
  manners: { Text, recordEvent },
}: GradientButtonProps) {
  const sized = sizeStyles(size);
  const press = (event: GestureResponderEvent) => {
    if (eventName) recordEvent(eventName, eventObject);
    onPress(event);
  };
  const labelStyle = [
    styles.label,
    sized?.label,
    { color: look.label },
    textStyle,
    disabled && styles.disabledLabel,
  ];
  const content = (
    <>
      {renderTitle?.()}
      {title ? (
        <Text weight="bold" numberOfLines={1} style={labelStyle}>
          {title}
        </Text>
      ) : null}
    </>
  );
  return (
    <TouchableView
      accessibilityRole={isSelected === undefined ? 'button' : 'tab'}
      aria-selected={isSelected}
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={hitSlop ?? sized?.hitSlop}
      onPress={press}
      pays={pays}
      style={fullWidth && styles.fullWidth}
      testID={testID}
    >
      <Gradient
        colors={disabled ? disabledBgGradientColors : look.colors}
        style={[styles.body, sized?.body, removeHorizontalPadding && styles.flush]}
      >
        {isLoading ? (
          <>
            {/* It keeps the button's width, so that nothing beside it moves. */}
            <View aria-hidden style={styles.hidden}>
              {content}
            </View>
            <View style={StyleSheet.absoluteFill}>
              <Ellipses size={loaderSize} color={StyleSheet.flatten<TextStyle>(labelStyle).color} />
            </View>
          </>
        ) : (
          content
        )}
      </Gradient>
    </TouchableView>
  );
}

interface TransparentButtonProps extends ColoredButtonProps {
  color?: string;
}

interface GenericButtonProps extends ButtonProps {
  bgGradientColors: readonly string[];
  textStyles?: StyleProp<TextStyle>[];
}

/** Makes the buttons. `lookOf` is asked at each drawing: a theme may change after this file has loaded. */
export function createButtons(
  manners: ButtonManners,
  lookOf: (name: 'primary' | 'success') => ButtonLook,
) {
  const draw = (look: ButtonLook, props: ColoredButtonProps) => (
    <GradientButton {...props} manners={manners} look={look} />
  );
  return {
    ButtonPrimary: (props: ColoredButtonProps) => draw(lookOf('primary'), props),
    ButtonSuccess: (props: ColoredButtonProps) => draw(lookOf('success'), props),
    ButtonWarning: (props: ColoredButtonProps) => draw(BUTTON_LOOKS.warning, props),
    ButtonAccent: (props: ColoredButtonProps) => draw(BUTTON_LOOKS.accent, props),
    ButtonDefault: (props: ColoredButtonProps) => draw(BUTTON_LOOKS.default, props),
    ButtonTransparent: ({ color, ...props }: TransparentButtonProps) =>
      draw({ colors: NO_COLORS, label: color }, props),
    ButtonGeneric: ({ bgGradientColors, textStyles, ...props }: GenericButtonProps) =>
      draw({ colors: bgGradientColors, label: DARK_LABEL }, { ...props, textStyle: textStyles }),
  };
}

const styles = StyleSheet.create({
  fullWidth: { flex: 1 },
  body: { alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  flush: { paddingHorizontal: 0 },
  label: {
    textTransform: 'uppercase',
    letterSpacing: 0.3,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  disabledLabel: { color: PALETTE.white },
});
