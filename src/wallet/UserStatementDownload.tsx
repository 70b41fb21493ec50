import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/ui/BottomSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface UserStatementDownloadProps {
  userStatementModalVisiblity: boolean;
  closeModal: () => void;
}

/** The download of the account statement is still to come. */
export function UserStatementDownload({
  userStatementModalVisiblity,
  closeModal,
}: UserStatementDownloadProps) {
  return (
    <BottomSheet isVisible={userStatementModalVisiblity} handleClose={closeModal}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        Your statement as a PDF
      </Text>
      <Text style={styles.text}>
        Soon you choose the months here and get a file to keep. Until then, our support sends it to
        you.
      </Text>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_18 },
  text: {
    marginVertical: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
});
