import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { CleverTapEvents } from '@/core/analytics/cleverTap';
import { Gradient } from '@/platform/gradient';
import { Ellipses, type EllipsesSize } from './Ellipses';
import { Text } from './Text';
import { TouchableView } from './TouchableView';
import { BG_DISABLED_GRADIENT_COLORS, COLORS, NULL_GRADIENT, SIZES } from './theme';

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

export interface ButtonProps {
  title?: string;
  size?: ButtonSize;
  loaderSize?: EllipsesSize;
  /** Takes all free space along the main axis of the parent. */
  fullWidth?: boolean;
  disabled?: boolean;
  disabledBgGradientColors?: readonly string[];
  onPress: (event: GestureResponderEvent) => void;
  /** Recorded with the engagement service on each press, with `eventObject` as its properties. */
  eventName?: string;
  eventObject?: Record<string, unknown>;
  hitSlop?: Insets;
  removeHorizontalPadding?: boolean;
  testID?: string;
  /** Shows dots in place of the label. Presses still count: pass `disabled` too to refuse them. */
  isLoading?: boolean;
  renderTitle?: () => ReactNode;
}

interface GradientButtonProps extends ButtonProps {
  colors: readonly string[];
  labelStyles: StyleProp<TextStyle>;
}

const sizeStyles = (size: ButtonSize | undefined) => {
  if (size === undefined || !Object.hasOwn(BUTTON_SIZES, size)) return undefined;
  const { height, padding, radius, font } = BUTTON_SIZES[size];
  return {
    body: { height, paddingHorizontal: padding, borderRadius: radius },
    // Indian scripts reach further up and down than Latin letters.
    label: { fontSize: font, lineHeight: font * 1.5 },
  };
};

function GradientButton({
  title,
  size,
  loaderSize = size,
  fullWidth = false,
  disabled = false,
  disabledBgGradientColors = BG_DISABLED_GRADIENT_COLORS,
  onPress,
  eventName,
  eventObject,
  hitSlop,
  removeHorizontalPadding = false,
  testID = '',
  isLoading = false,
  renderTitle,
  colors,
  labelStyles,
}: GradientButtonProps) {
  const sized = sizeStyles(size);
  const press = (event: GestureResponderEvent) => {
    if (eventName) CleverTapEvents.recordEvent(eventName, eventObject);
    onPress(event);
  };
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={isLoading}
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={press}
      style={fullWidth && styles.fullWidth}
      testID={testID}
    >
      <Gradient
        colors={disabled ? disabledBgGradientColors : colors}
        style={[styles.body, sized?.body, removeHorizontalPadding && styles.flush]}
      >
        {isLoading ? (
          <Ellipses color="ellipses1" size={loaderSize} />
        ) : (
          <>
            {renderTitle?.()}
            {title ? (
              <Text
                weight="bold"
                numberOfLines={1}
                style={[styles.label, sized?.label, labelStyles]}
              >
                {title}
              </Text>
            ) : null}
          </>
        )}
      </Gradient>
    </TouchableView>
  );
}

interface VariantProps extends ButtonProps {
  textStyle?: StyleProp<TextStyle>;
}

const DARK_LABEL = '#222B45';

const LOOKS = {
  primary: { colors: [COLORS.secondary1, COLORS.secondary2], label: { color: COLORS.primary3 } },
  success: { colors: [COLORS.success1, COLORS.success2], label: { color: '#fff' } },
  warning: { colors: [COLORS.warning3, COLORS.warning4], label: { color: DARK_LABEL } },
  accent: { colors: [COLORS.accent4, COLORS.accent5], label: { color: DARK_LABEL } },
  default: { colors: ['#E0E0E0', '#4A4A4A'], label: { color: '#000000' } },
};

function Variant({ look, textStyle, ...props }: VariantProps & { look: keyof typeof LOOKS }) {
  const { colors, label } = LOOKS[look];
  return <GradientButton {...props} colors={colors} labelStyles={[label, textStyle]} />;
}

export const ButtonPrimary = (props: VariantProps) => <Variant {...props} look="primary" />;
export const ButtonSuccess = (props: VariantProps) => <Variant {...props} look="success" />;
export const ButtonWarning = (props: VariantProps) => <Variant {...props} look="warning" />;
export const ButtonAccent = (props: VariantProps) => <Variant {...props} look="accent" />;
export const ButtonDefault = (props: VariantProps) => <Variant {...props} look="default" />;

export function ButtonTransparent({
  color,
  textStyle,
  ...props
}: VariantProps & { color?: string }) {
  return <GradientButton {...props} colors={NULL_GRADIENT} labelStyles={[{ color }, textStyle]} />;
}

export function ButtonGeneric({
  bgGradientColors,
  textStyles = [],
  ...props
}: ButtonProps & { bgGradientColors: readonly string[]; textStyles?: StyleProp<TextStyle>[] }) {
  return (
    <GradientButton
      {...props}
      colors={bgGradientColors}
      labelStyles={[{ color: DARK_LABEL }, ...textStyles]}
    />
  );
}

const styles = StyleSheet.create({
  fullWidth: { flex: 1 },
  body: { alignItems: 'center', justifyContent: 'center' },
  flush: { paddingHorizontal: 0 },
  label: {
    textTransform: 'uppercase',
    letterSpacing: 0.3,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
});
