import { tellCleverTap } from '@/core/analytics';
import {
  BUTTON_LOOKS,
  type ButtonManners,
  type ColoredButtonProps,
  GenericButton,
  type GenericButtonProps,
  GradientButton,
  TransparentButton,
  type TransparentButtonProps,
} from '@/foundation/ui/GradientButton';
import { Text } from './Text';
import { COLORS } from './theme';

const manners: ButtonManners = {
  Text,
  // Indian scripts reach further up and down than Latin letters.
  lineHeight: 1.5,
  recordEvent: tellCleverTap,
};

const LOOKS = {
  primary: { colors: [COLORS.secondary1, COLORS.secondary2], label: COLORS.primary3 },
  success: { colors: [COLORS.success1, COLORS.success2], label: '#fff' },
};

export const ButtonPrimary = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={LOOKS.primary} />
);
export const ButtonSuccess = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={LOOKS.success} />
);
export const ButtonWarning = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={BUTTON_LOOKS.warning} />
);
export const ButtonAccent = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={BUTTON_LOOKS.accent} />
);
export const ButtonDefault = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={BUTTON_LOOKS.default} />
);
export const ButtonTransparent = (props: TransparentButtonProps) => (
  <TransparentButton {...props} manners={manners} />
);
export const ButtonGeneric = (props: GenericButtonProps) => (
  <GenericButton {...props} manners={manners} />
);
