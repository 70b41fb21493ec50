import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { readable, SIZES } from '../../foundation/constants/style';
import type { TournamentRecord } from '../../store/records/tournaments';
import { TournamentDenomination } from '../TournamentDenomination';
import { CupImage } from './CupImage';
import { TournamentCountDownTimer } from './TournamentCountDownTimer';
import { useTournamentTexts } from './useTournamentTexts';

/** A longer prize would need a second line beside the cup. */
const MOST_LARGE_LETTERS = 12;

interface PrizeHeaderProps {
  tournament: TournamentRecord;
  besidePrize?: ReactNode;
  /** Stands below the prize. */
  children: ReactNode;
}

/** What can be won, in how many deals, and what happens next; beside it the cup. */
export function PrizeHeader({ tournament, besidePrize, children }: PrizeHeaderProps) {
  const textOf = useTournamentTexts();
  const { maxDealsPerRound, prizeType, prize = 0, prizeString = '' } = tournament;
  const isLong = `${prize}${prizeString}`.length > MOST_LARGE_LETTERS;
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.pill}>
            <Text style={styles.deals}>
              {maxDealsPerRound} {textOf('Deals')}
            </Text>
          </View>
          <TournamentCountDownTimer tournament={tournament} />
        </View>
        <View style={[styles.line, styles.above]}>
          <TournamentDenomination
            weight="bold"
            prizeType={prizeType}
            prize={prize}
            prizeString={prizeString}
            prizeTextStyle={isLong ? styles.longPrize : styles.prize}
            prizeImageStyle={styles.icon}
          />
          {besidePrize}
        </View>
        {children}
      </View>
      <CupImage {...tournament} />
    </View>
  );
}

const styles = StyleSheet.create({
  // What explains the prize hangs over all that follows.
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, zIndex: 1 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  above: { zIndex: 1 },
  pill: {
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_20,
    backgroundColor: '#000000',
  },
  deals: { color: '#ffffff', fontSize: readable(SIZES.s_8), lineHeight: SIZES.s_14 },
  prize: { fontSize: SIZES.s_20, lineHeight: SIZES.s_30 },
  longPrize: { fontSize: SIZES.s_15, lineHeight: SIZES.s_30 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
});
