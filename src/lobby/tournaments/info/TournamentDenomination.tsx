import { TournamentDenomination as Denomination } from '@gameplay-sdk';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { appImages } from '@/ui/images/appImages';
import { SIZES } from '@/ui/theme';

type TournamentDenominationProps = Omit<ComponentProps<typeof Denomination>, 'coin'>;

/** A prize or a win: money, a ticket or both. */
export const TournamentDenomination = ({
  weight = 'regular',
  prizeTextStyle,
  prizeImageStyle,
  ...prize
}: TournamentDenominationProps) => (
  <Denomination
    {...prize}
    coin={appImages.dezuvOved}
    weight={weight}
    prizeTextStyle={[styles.text, prizeTextStyle]}
    prizeImageStyle={[styles.image, prizeImageStyle]}
  />
);

const styles = StyleSheet.create({
  text: { fontSize: SIZES.s_20, lineHeight: SIZES.s_30 },
  image: { width: SIZES.s_16, height: SIZES.s_16 },
});
