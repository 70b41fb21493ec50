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
import { recordEvent } from '../analytics/recordEvent';
import { THEME } from '../theme';
import { Text } from './Text';

const manners: ButtonManners = { Text, lineHeight: 1.1, recordEvent };

// Asked at each drawing: the theme may change after this file has loaded.
const lookOf = (name: 'primary' | 'success') => ({
  colors: THEME.buttons[name],
  label: THEME.text[name],
});

export const ButtonPrimary = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={lookOf('primary')} />
);
export const ButtonSuccess = (props: ColoredButtonProps) => (
  <GradientButton {...props} manners={manners} look={lookOf('success')} />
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
