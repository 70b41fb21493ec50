import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RouteName } from '@/constants/routes';
import { SIZES } from '@/ui/theme';
import { useOpenScreen } from '../useOpenScreen';
import { HeaderBar, HeaderCloseButton } from './HeaderBar';

interface CloseHeaderProps {
  /** A locale key; empty for no title. */
  title: string;
  /** Where closing leads, if not one screen back. */
  source?: RouteName;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title bar of screens that are closed rather than left. */
export function CloseHeader({ title, source, containerStyle }: CloseHeaderProps) {
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  const close = () => {
    if (source) openScreen(source);
    else if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <HeaderBar title={title} style={containerStyle}>
      <HeaderCloseButton size={SIZES.s_28} onPress={close} />
    </HeaderBar>
  );
}
