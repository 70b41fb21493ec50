import { Image, StyleSheet, View } from 'react-native';
import { Ellipses } from '@/foundation/ui/Ellipses';
import { GamePlayImages } from '../../foundation/assets';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { SPLIT_BUTTON_GRADIENT } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { ControlButton } from '../components/ControlButton';
import { PostGameRow, PostGameText } from './PostGameRow';

export interface Confirmation {
  /** A question has buttons, waiting shows dots, and what is done a green tick. */
  kind: 'question' | 'message' | 'waiting' | 'done';
  message: string;
}

interface PostGameConfirmationProps extends Confirmation {
  handleSuccess?: () => void;
  handleReject?: () => void;
  positiveActionCTA?: string;
}

/** One line for what can be decided between two games, or for what has become of it. */
export function PostGameConfirmation({
  kind,
  message,
  handleSuccess,
  handleReject,
  positiveActionCTA = sdkLocale.get('Gameplay.ScoreWindow.PositiveCtaYes'),
}: PostGameConfirmationProps) {
  return (
    <PostGameRow>
      {kind === 'done' && <Image source={GamePlayImages.BigGreenTick} style={styles.tick} />}
      <PostGameText text={message} />
      {kind === 'waiting' && (
        <View style={styles.dots}>
          <Ellipses size="xs" />
        </View>
      )}
      {kind === 'question' && handleReject && handleSuccess && (
        <>
          <ControlButton
            gradientColors={SPLIT_BUTTON_GRADIENT.reject}
            buttonText={sdkLocale.get('Gameplay.ScoreWindow.NegativeCtaNo')}
            textColor="#000"
            onPress={handleReject}
          />
          <ControlButton
            gradientColors={SPLIT_BUTTON_GRADIENT.success}
            buttonText={positiveActionCTA}
            textColor="#000"
            onPress={handleSuccess}
          />
        </>
      )}
    </PostGameRow>
  );
}

const styles = StyleSheet.create({
  tick: { width: 0.4 * CONTROLS_HEIGHT, height: 0.4 * CONTROLS_HEIGHT },
  dots: { width: 0.8 * CONTROLS_HEIGHT, height: 0.5 * CONTROLS_HEIGHT },
});
