import { createButtons } from '@/foundation/ui/createButtons';
import { recordEvent } from '../analytics/recordEvent';
import { THEME } from '../theme';
import { Text } from './Text';

export const {
  ButtonPrimary,
  ButtonSuccess,
  ButtonWarning,
  ButtonAccent,
  ButtonDefault,
  ButtonTransparent,
  ButtonGeneric,
} = createButtons({ Text, recordEvent }, (name) => ({
  colors: THEME.buttons[name],
  label: THEME.text[name],
}));
