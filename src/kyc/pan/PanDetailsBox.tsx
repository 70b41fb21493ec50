/*
 * Shows the name on a row of its own and the date of birth beside the PAN number below it. The
 * values are passed on as they come, without formatting, and changing them is left to onEdit.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { SIZES } from '@/ui/theme';
import { Detail, DetailsBox, DetailsHeading } from '../DetailsBox';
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
    <DetailsBox>
      <DetailsHeading title={texts.heading} edit={texts.edit} onEdit={onEdit} />
      <Detail label={texts.name} value={details.name} />
      <View style={styles.halves}>
        <View style={styles.half}>
          <Detail label={texts.dob} value={details.dob} />
        </View>
        <View style={styles.half}>
          <Detail label={texts.panNumber} value={details.panNumber} />
        </View>
      </View>
    </DetailsBox>
  );
}

/**
 * Equal flex makes the two columns share the row evenly, whatever the length of their values.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: 'row', gap: SIZES.s_12 },
  half: { flex: 1 },
});
