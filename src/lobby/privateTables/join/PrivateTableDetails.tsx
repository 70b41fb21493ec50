import { GAME_TYPE, type PrivateTableInfo, TARQUEL_ERROR_CODES, VARIANT_TYPE } from '@gameplay-sdk';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LOBBY_TEXT_CONSTANTS } from '@/constants/lobby';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import ResourceController, { useResourceController } from '@/locale';
import { ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { GameTabIcons, LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { lookUp } from '@/utils/lookUp';
import { roundFee } from '@/utils/money';
import { asksForName } from '../../joining/asksForName';
import { explainRefusal, isKnown, type JoinRefusal } from '../../joining/explainRefusal';
import { goToPrivateTable } from '../goToPrivateTable';

const textKeys = {
  rummy: 'Global.Rummy',
  players: 'Global.Players',
  hostedBy: 'Global.HostedBy',
  another: 'Global.JoinAnotherTable',
  entryFee: 'LobbyScreen.Text.EntryFee',
  pointValue: 'LobbyScreen.Text.PointValue',
} as const;

const games = {
  [VARIANT_TYPE.Points]: { name: 'Global.Points', icon: GameTabIcons.Points },
  [VARIANT_TYPE.Pool101]: { name: 'Global.101Pool', icon: GameTabIcons.Pool101 },
  [VARIANT_TYPE.Pool201]: { name: 'Global.201Pool', icon: GameTabIcons.Pool201 },
  [VARIANT_TYPE.Deals]: { name: 'Global.Deals', icon: GameTabIcons.Deals },
};

/** The card repeats what a server says to the player. The app has words or a dialog for the rest. */
function isToldOnCard(refusal: JoinRefusal): boolean {
  const { name, code, message } = refusal;
  if (isKnown(refusal)) return false;
  return code === undefined ? !name : code !== TARQUEL_ERROR_CODES.userBlocked || !message;
}

interface PrivateTableDetailsProps {
  table: PrivateTableInfo;
  onJoinAnotherTable: () => void;
}

/** What is played at a friend's table, and the way to a seat there. */
export function PrivateTableDetails({ table, onJoinAnotherTable }: PrivateTableDetailsProps) {
  const texts = useResourceController(textKeys);
  const [error, setError] = useState('');
  const game = lookUp(games, table.variantType);
  const hasFee = table.joiningFee > 0;

  const join = () =>
    void goToPrivateTable({
      loaderText: 'Loader.Message.JoiningTable',
      event: ANALYTIC_EVENTS.CleverTap.JoinPrivateTable,
      place: 'PrivateTableDetails (Velquaron), inside handleJoinClick',
      askForSeat: (sdk, answer) => sdk.joinPrivateTable(answer, 0, 0, table.tableToken, false),
      tellRefusal: (refusal) => {
        if (isToldOnCard(refusal)) {
          setError(refusal.message || ResourceController.get('Global.Text.GenericError'));
        } else explainRefusal(refusal);
      },
    });
  // The player has chosen the name that the join had to wait for.
  const goOn = useEffectEvent(join);
  useEffect(() => appEventEmitter.on('joinPrivateTable', () => goOn()), []);

  return (
    <>
      <View style={styles.row}>
        {game ? <Image source={game.icon} style={styles.picture} /> : null}
        <View style={styles.words}>
          <Text weight="bold" style={styles.title}>
            {game ? ResourceController.get(game.name) : ''} {texts.rummy}
          </Text>
          <View style={styles.line}>
            <Text style={styles.text}>{hasFee ? texts.entryFee : texts.pointValue}</Text>
            {table.winType === GAME_TYPE.practice ? (
              <Image source={appImages.chips} style={styles.icon} />
            ) : null}
            <Text style={styles.text}>
              {table.winType === GAME_TYPE.practice ? '' : '₹'}
              {roundFee(hasFee ? table.joiningFee : table.pointDenom)} • {texts.players}{' '}
              {table.maxPlayers}
            </Text>
          </View>
          <View style={styles.line}>
            <Image source={LobbyIcons.Host} style={styles.icon} />
            <Text style={styles.text}>
              {texts.hostedBy} {table.hostName}
            </Text>
          </View>
        </View>
      </View>
      {error ? <Text style={styles.error}>{error}</Text> : null}
      <ButtonSuccess
        title={LOBBY_TEXT_CONSTANTS.JoinTableText}
        size="xxlg"
        onPress={() => {
          if (!asksForName({ eventName: 'joinPrivateTable', data: {} })) join();
        }}
      />
      <TouchableView accessibilityRole="button" hitSlop={SIZES.s_10} onPress={onJoinAnotherTable}>
        <Text style={styles.another}>{texts.another}</Text>
      </TouchableView>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  picture: { width: SIZES.s_60, height: SIZES.s_60, borderRadius: SIZES.s_10 },
  words: { flex: 1, gap: SIZES.s_4 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { flexShrink: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  error: { color: COLORS.danger1, fontSize: SIZES.s_12, textAlign: 'center' },
  another: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
