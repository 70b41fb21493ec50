import { Image, type StyleProp, type TextStyle } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';

interface CurrencyMarkProps {
  isPracticeGame: boolean;
  /** Of the picture that stands for chips and coins. */
  height: number;
  textStyle: StyleProp<TextStyle>;
}

/** What an amount at a table is counted in. */
export function CurrencyMark({ isPracticeGame, height, textStyle }: CurrencyMarkProps) {
  if (!isPracticeGame && ConfigController.isCashApp()) {
    return <Text style={textStyle}>{UNICODE_SYMBOLS.rupee}</Text>;
  }
  return (
    <Image
      source={isPracticeGame ? GamePlayImages.Chips : GamePlayImages.DezuvOved}
      resizeMode="contain"
      style={{ height, width: height }}
    />
  );
}
