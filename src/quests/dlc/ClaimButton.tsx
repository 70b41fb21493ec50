/*
 * Shows the claim button, or a spinner while a claim runs. The parent owns both the claim and its
 * flag; the button only adds the id of its reward. ClaimProps holds the part that sections pass
 * through unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonSuccess } from '@/ui/Button';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';

const textKeys = { claimNow: 'DLC.text.ClaimNow' } as const;

export interface ClaimProps {
  isClaiming: boolean;
  onClaim: (rewardId: string | number) => unknown;
}

interface ClaimButtonProps extends ClaimProps {
  rewardId: string | number;
}

export function ClaimButton({ rewardId, isClaiming, onClaim }: ClaimButtonProps) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.place}>
      {isClaiming ? (
        <Spinner size="small" />
      ) : (
        <ButtonSuccess
          title={texts.claimNow}
          size="xxlg"
          fullWidth
          onPress={() => onClaim(rewardId)}
        />
      )}
    </View>
  );
}

/**
 * The fixed height keeps the layout still when button and spinner change places.
 */
const styles = StyleSheet.create({ place: { height: SIZES.s_40, flexDirection: 'row' } });
