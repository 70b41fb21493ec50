import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
} from 'react-native';
import { Gradient } from '@/platform/gradient';
import { recordEvent } from '../analytics/recordEvent';
import { COLORS, SIZES } from '../constants/style';
import { getColorGradient, THEME } from '../theme';
import { Ellipses, type EllipsesSize } from './Ellipses';
import { Text } from './Text';

const measures = (
  paddingHorizontal: number,
  borderRadius: number,
  height: number,
  font: number,
) => ({
  face: { paddingHorizontal, borderRadius, height },
  title: { fontSize: font, lineHeight: font * 1.1 },
});

const BUTTON_SIZES = {
  xs: measures(SIZES.s_8, SIZES.s_14, SIZES.s_16, SIZES.s_9),
  sm: measures(SIZES.s_8, SIZES.s_14, SIZES.s_20, SIZES.s_10),
  md: measures(SIZES.s_8, SIZES.s_16, SIZES.s_24, SIZES.s_12),
  lg: measures(SIZES.s_12, SIZES.s_18, SIZES.s_28, SIZES.s_12),
  xlg: measures(SIZES.s_12, SIZES.s_20, SIZES.s_32, SIZES.s_14),
  xxlg: measures(SIZES.s_16, SIZES.s_28, SIZES.s_40, SIZES.s_16),
  xxxlg: measures(SIZES.s_16, SIZES.s_28, SIZES.s_48, SIZES.s_16),
  tab: measures(SIZES.s_8, SIZES.s_16, SIZES.s_32, SIZES.s_11),
};

interface ButtonProps {
  /** Shown in capitals. */
  title?: string;
  size?: keyof typeof BUTTON_SIZES;
  loaderSize?: EllipsesSize;
  /** Takes all free width. */
  fullWidth?: boolean;
  disabled?: boolean;
  onPress: (event: GestureResponderEvent) => void;
  /** Recorded on each press, with `eventObject` as its properties. */
  eventName?: string;
  eventObject?: Record<string, unknown>;
  hitSlop?: Insets;
  removeHorizontalPadding?: boolean;
  testID?: string;
  /** Shows dots in place of the title. */
  showLoader?: boolean;
  renderTitle?: () => ReactNode;
}

interface BaseProps extends ButtonProps {
  bgGradientColors: readonly string[];
  textStyles: StyleProp<TextStyle>;
}

function Button({
  title,
  size,
  loaderSize = size,
  fullWidth = false,
  disabled = false,
  onPress,
  bgGradientColors,
  textStyles,
  eventName,
  eventObject,
  hitSlop,
  removeHorizontalPadding = false,
  testID = '',
  showLoader = false,
  renderTitle,
}: BaseProps) {
  const sized = size && BUTTON_SIZES[size];
  const press = (event: GestureResponderEvent) => {
    if (eventName) recordEvent(eventName, eventObject);
    onPress(event);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={showLoader}
      activeOpacity={0.7}
      delayPressIn={0}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={press}
      style={fullWidth && styles.fullWidth}
      testID={testID}
    >
      <Gradient
        colors={
          disabled ? [COLORS.buttonDisabledStart, COLORS.buttonDisabledEnd] : bgGradientColors
        }
        style={[styles.face, sized?.face, removeHorizontalPadding && styles.flush]}
      >
        {showLoader ? (
          <Ellipses size={loaderSize} color="ellipses1" />
        ) : (
          <>
            {renderTitle?.()}
            {title ? (
              <Text
                weight="bold"
                numberOfLines={1}
                style={[styles.title, sized?.title, textStyles]}
              >
                {title}
              </Text>
            ) : null}
          </>
        )}
      </Gradient>
    </TouchableOpacity>
  );
}

interface VariantProps extends ButtonProps {
  textStyle?: StyleProp<TextStyle>;
}

const DARK_TITLE = '#222B45';

// Functions, as the theme may change after this file has loaded.
const LOOKS = {
  default: () => ({ face: ['#E0E0E0', '#4A4A4A'], title: '#000000' }),
  primary: () => ({ face: THEME.buttons.primary, title: THEME.text.primary }),
  success: () => ({ face: THEME.buttons.success, title: THEME.text.success }),
  accent: () => ({ face: [COLORS.accent4, COLORS.accent5], title: DARK_TITLE }),
  warning: () => ({ face: [COLORS.warning3, COLORS.warning4], title: DARK_TITLE }),
};

function Variant({ look, textStyle, ...props }: VariantProps & { look: keyof typeof LOOKS }) {
  const { face, title } = LOOKS[look]();
  return <Button {...props} bgGradientColors={face} textStyles={[{ color: title }, textStyle]} />;
}

export const ButtonDefault = (props: VariantProps) => <Variant {...props} look="default" />;
export const ButtonPrimary = (props: VariantProps) => <Variant {...props} look="primary" />;
export const ButtonSuccess = (props: VariantProps) => <Variant {...props} look="success" />;
export const ButtonAccent = (props: VariantProps) => <Variant {...props} look="accent" />;
export const ButtonWarning = (props: VariantProps) => <Variant {...props} look="warning" />;

export const ButtonTransparent = ({
  color,
  textStyle,
  ...props
}: VariantProps & { color?: string }) => (
  <Button
    {...props}
    bgGradientColors={getColorGradient('transparent')}
    textStyles={[{ color }, textStyle]}
  />
);

export const ButtonGeneric = ({
  textStyles,
  ...props
}: ButtonProps & { bgGradientColors: readonly string[]; textStyles?: StyleProp<TextStyle>[] }) => (
  <Button {...props} textStyles={[{ color: DARK_TITLE }, textStyles]} />
);

const styles = StyleSheet.create({
  fullWidth: { flex: 1 },
  face: { alignItems: 'center', justifyContent: 'center' },
  flush: { paddingHorizontal: 0 },
  title: {
    textTransform: 'uppercase',
    letterSpacing: 0.3,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
});
