import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appImages } from '@/ui/images/appImages';
import { SIZES } from '@/ui/theme';
import { BackButton } from './BackButton';
import { HeaderBar } from './HeaderBar';
import { PromptOnBackIconPressModal } from './PromptOnBackIconPressModal';
import { type PromptOnBackDetails, useBackPrompt } from './useBackPrompt';
import { useBackWhileFocused } from './useBackWhileFocused';
import { useGoBackWithEvents } from './useGoBackWithEvents';

export interface HeaderProps {
  /** A locale key, or a text to show as it is. */
  title?: string;
  subTitle?: ReactNode;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** Whose texts hold the title, if not the app's. */
  source?: string;
  /** Shows that payments are safe here. */
  trustIcon?: boolean;
  /** What the screen's feature adds to the bar. */
  buttons?: ReactNode;
  renderRightComponent?: ReactNode;
  /** Asks before the player leaves. */
  promptOnBackDetails?: PromptOnBackDetails;
  /** Takes the place of going back. */
  customFlowOnBackPress?: { customBackPressFn?: () => void };
}

/** The title bar of the screens behind the lobby. */
export function Header({
  title,
  subTitle,
  headerContainerStyle,
  source,
  trustIcon,
  buttons,
  renderRightComponent,
  promptOnBackDetails,
  customFlowOnBackPress,
}: HeaderProps) {
  const goBack = useGoBackWithEvents();
  const { ask, prompt } = useBackPrompt(promptOnBackDetails, goBack);
  const customBack = customFlowOnBackPress?.customBackPressFn;
  const isPromptForPhone = promptOnBackDetails?.handleHardwareBackPress;
  useBackWhileFocused(isPromptForPhone ? ask : customBack);
  return (
    <HeaderBar
      title={title}
      source={source}
      subTitle={subTitle}
      style={headerContainerStyle}
      left={<BackButton onPress={promptOnBackDetails ? ask : (customBack ?? goBack)} />}
    >
      {trustIcon ? (
        <Image source={appImages.trust} style={styles.trust} resizeMode="contain" />
      ) : null}
      {buttons}
      {renderRightComponent ? <View style={styles.right}>{renderRightComponent}</View> : null}
      <PromptOnBackIconPressModal {...prompt} />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  trust: { width: SIZES.s_110, height: SIZES.s_32 },
  right: { maxWidth: '40%' },
});
