import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { edit: 'KYC.Text.Edit' } as const;

/** While a document is being checked: how long that takes, and the way to send another. */
export function SubmittedNote({ text, onEdit }: { text: string; onEdit: () => void }) {
  const texts = useResourceController(textKeys);
  return (
    <>
      <Text style={styles.text}>{text}</Text>
      <ButtonPrimary title={texts.edit} size="xxxlg" onPress={onEdit} />
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
});
