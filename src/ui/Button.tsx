/*
 * Binds the shared button factory to this app: its Text, its analytics recorder, and a lookup that
 * gives the factory the body colors and label color for a look's name.
 */
import { tellCleverTap } from '@/core/analytics';
import { createButtons } from '@/foundation/ui/createButtons';
import { Text } from './Text';
import { COLORS } from './theme';

const LOOKS = {
  primary: { colors: [COLORS.secondary1, COLORS.secondary2], label: COLORS.primary3 },
  success: { colors: [COLORS.success1, COLORS.success2], label: '#fff' },
};

export const {
  ButtonPrimary,
  ButtonSuccess,
  ButtonWarning,
  ButtonAccent,
  ButtonDefault,
  ButtonTransparent,
  ButtonGeneric,
} = createButtons({ Text, recordEvent: tellCleverTap }, (name) => LOOKS[name]);
