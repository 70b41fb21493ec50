/*
 * Builds the line of text in the results header: masked id, speed icon, game title, and then
 * either the tournament round or the stake. Everything comes from the current table, and the
 * variant type decides both which id is shown and how the line ends. The id of an ordinary game is
 * taken from the settlement's header data, not from the live table fields.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getMaskedGameId, getMaskedTournamentId } from '@/foundation/gameNames';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableCommon as Common, TableStateData } from '../../engine/records/tableState';
import { Text } from '../../foundation/components/Text';
import { HEADER_HEIGHT as H } from '../../foundation/constants/layout';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { roundFee } from '../../foundation/utils/formats';
import { useCurrentTable } from '../../store/hooks';
import { CurrencyMark } from '../components/CurrencyMark';
import { gameTitle } from '../header/gameTitle';
import { speedIcon } from '../header/speedIcon';

const isTournament = ({ variantType }: Common) => variantType === VARIANT_TYPE.Tournament;

/** The table may play the next game already. */
const endedGameId = ({ common, settlement }: TableStateData): number =>
  isTournament(common)
    ? getMaskedTournamentId(common.tournamentId)
    : getMaskedGameId(settlement.scoreWindowHeaderData.gameId);

/** Which game has ended, and what it was about. */
export function ScoreWindowTitle() {
  // An id of 0 hides the number together with its separator. The double negation in the markup
  // matters, because a bare 0 inside a View would be rendered as text outside a Text and fail in
  // React Native.
  const id = useCurrentTable(endedGameId);
  const title = useCurrentTable(gameTitle);
  const common = useCurrentTable((table) => table.common);
  const icon = speedIcon(common.speedVariant);
  return (
    <View style={styles.title}>
      {!!id && (
        <>
          <Text style={styles.text}>#{id}</Text>
          <View style={styles.separator} />
        </>
      )}
      {icon && <Image source={icon} resizeMode="contain" style={styles.speedIcon} />}
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {title}
      </Text>
      <View style={styles.separator} />
      {isTournament(common) ? <Round {...common} /> : <Stake {...common} />}
    </View>
  );
}

/**
 * Round 2 of 5 ends in "- 2/5".
 */
const Round = ({ round, totalRound }: Common) => (
  <Text style={styles.text}>
    {sdkLocale.get('Tournament.Text.Trn')} {sdkLocale.get('Tournament.Text.Round')} - {round}/
    {totalRound}
  </Text>
);

/**
 * Points tables show the value of a point, the other variants their joining fee.
 */
const Stake = ({ variantType, pointDenom, joiningFee, isPracticeGame }: Common) => (
  <View style={styles.stake}>
    <CurrencyMark isPracticeGame={isPracticeGame} height={0.5 * H} textStyle={styles.text} />
    <Text style={styles.text}>
      {roundFee(variantType === VARIANT_TYPE.Points ? pointDenom : joiningFee)}
    </Text>
  </View>
);

/**
 * Just the name may shrink, so a long title is cut to one line while the id and the stake keep
 * their width.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 0.5 * H },
  text: { color: '#ffffff', fontSize: 0.44 * H },
  name: { flexShrink: 1 },
  separator: { width: 1, height: 0.5 * H, marginHorizontal: 0.4 * H, backgroundColor: '#ffffff4D' },
  speedIcon: { width: 0.35 * H, height: 0.5 * H, marginRight: 0.2 * H },
  stake: { flexDirection: 'row', alignItems: 'center', gap: 0.15 * H },
});
