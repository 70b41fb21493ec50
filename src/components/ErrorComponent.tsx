import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  wrong: 'Global.Text.OopsSomethingWentWrong',
  advice: 'Global.Text.PleaseTryAgain',
  tryAgain: 'Global.Text.TryAgain',
} as const;

interface ErrorComponentProps {
  onTryAgain: () => void;
  /** Whose language the texts speak, if not the app's. */
  source?: string;
}

/** Stands where something would be that could not be fetched. */
export function ErrorComponent({ onTryAgain, source }: ErrorComponentProps) {
  const texts = useResourceController(textKeys, source);
  return (
    <View style={styles.panel}>
      <Picture source={appImages.brokenKing} width={SIZES.s_120} height={SIZES.s_120} />
      <Text style={styles.wrong}>{texts.wrong}</Text>
      <Text style={styles.advice}>{texts.advice}</Text>
      <OutlinedButton title={texts.tryAgain} size="xxlg" onPress={() => onTryAgain()} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_24,
  },
  wrong: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  advice: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_14, textAlign: 'center' },
});
