import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonTransparent } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { PanDetails } from './panDetails';

const textKeys = {
  heading: 'KYC.Text.PanDetails',
  edit: 'KYC.Text.EditDetails',
  name: 'KYC.Text.Name',
  dob: 'KYC.Text.DOB',
  panNumber: 'KYC.Text.PanNo',
} as const;

/** What will be submitted. */
export function PanDetailsBox({ details, onEdit }: { details: PanDetails; onEdit: () => void }) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.heading}
        </Text>
        <ButtonTransparent
          title={texts.edit}
          size="lg"
          color={COLORS.secondary1}
          onPress={onEdit}
        />
      </View>
      <Detail label={texts.name} value={details.name} />
      <View style={styles.row}>
        <Detail label={texts.dob} value={details.dob} />
        <Detail label={texts.panNumber} value={details.panNumber} />
      </View>
    </View>
  );
}

const Detail = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.detail}>
    <Text style={styles.label}>{label}</Text>
    <Text weight="bold" style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  heading: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
  detail: { flex: 1, gap: SIZES.s_2 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  value: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
