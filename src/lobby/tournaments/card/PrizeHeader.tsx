/*
 * Lays out the head of a tournament's display: a column with the deals, the countdown and the
 * prize, and the cup to its right. The record supplies deals, prize and cup, while the countdown
 * gets just the id. Callers can add something next to the prize and must supply what goes below
 * it.
 */
import type { TournamentRecord } from '@gameplay-sdk';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { TournamentCountDownTimer } from '../info/TournamentCountDownTimer';
import { TournamentDenomination } from '../info/TournamentDenomination';
import { CupImage } from './CupImage';

const textKeys = { deals: 'Global.Deals' } as const;

/**
 * The id and the record must belong to the same tournament, or the countdown would not fit the
 * prize beside it.
 */
interface PrizeHeaderProps {
  id: number;
  tournament: TournamentRecord;
  besidePrize?: ReactNode;
  /** Stands below the prize. */
  children: ReactNode;
}

/** What can be won, in how many deals, and what happens next; beside it the cup. */
export function PrizeHeader({ id, tournament, besidePrize, children }: PrizeHeaderProps) {
  const texts = useResourceController(textKeys);
  // The defaults step in for undefined but not for null, so the denomination gets a number and a
  // string even if the record has no prize fields.
  const { maxDealsPerRound, prizeType, prize = 0, prizeString = '' } = tournament;
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.pill}>
            <Text style={styles.deals}>
              {maxDealsPerRound} {texts.deals}
            </Text>
          </View>
          <TournamentCountDownTimer id={id} />
        </View>
        <View style={styles.line}>
          <TournamentDenomination
            weight="bold"
            prizeType={prizeType}
            prize={prize}
            prizeString={prizeString}
          />
          {besidePrize}
        </View>
        {children}
      </View>
      <CupImage {...tournament} />
    </View>
  );
}

/**
 * The texts take the width that the cup leaves over, as the cup has a fixed size; long contents
 * therefore do not push it off the edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  pill: {
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_20,
    backgroundColor: COLORS.black,
  },
  deals: { color: COLORS.white, fontSize: readable(SIZES.s_8), lineHeight: SIZES.s_14 },
});
