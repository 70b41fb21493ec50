import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { UserInfo } from '../../foundation/UserInfo';
import { getFormattedMessage, roundFee } from '../../foundation/utils/formats';
import { useCurrentTable } from '../../store/hooks';
import { inCurrency } from '../inCurrency';

/** Tells the players that stay what they wait for: somebody else may come back into the game. */
export function OthersRejoin() {
  const eligible = useCurrentTable((table) => table.settlement.rejoinResponse.playersEligible);
  const isSplitOffered = useCurrentTable((table) => !!table.common.askSplit);
  const players = useCurrentTable((table) => table.common.playerList);
  const fee = useCurrentTable((table) => roundFee(table.common.joiningFee));
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const isMe = eligible.includes(`${UserInfo.getInstance().userId}`);
  if (eligible.length === 0 || isSplitOffered || isMe) return null;

  const isOne = eligible.length === 1;
  const name = isOne && players.find(({ id }) => `${id}` === eligible[0])?.displayName;
  const entryFee = getFormattedMessage(GamePlayMessages.otherPlayerEntryFee, [
    isPracticeGame ? `${fee} ${GamePlayMessages.chips}` : inCurrency(fee),
  ]);
  return (
    <View style={styles.note}>
      <Text weight="semi-bold" numberOfLines={1} style={styles.text}>
        {getFormattedMessage(GamePlayMessages.PlayersRejoinEligibility, [
          name || GamePlayMessages.players,
        ])}
      </Text>
      <Text weight="semi-bold" numberOfLines={1} style={styles.text}>
        {isOne ? entryFee : `${entryFee} ${GamePlayMessages.each}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexShrink: 1 },
  text: { color: '#ffffff', fontSize: 0.25 * CONTROLS_HEIGHT, textAlign: 'right' },
});
