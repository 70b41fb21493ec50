import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableCommon as Common } from '../../engine/records/tableState';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages, GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { ConfigController } from '../../foundation/config/ConfigController';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { APP_HEADER_LOGO_ASPECT_RATIO } from '../../foundation/constants/display';
import { HEADER_HEIGHT as H } from '../../foundation/constants/layout';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { THEME } from '../../foundation/theme';
import { roundFee } from '../../foundation/utils/formats';
import { getMaskedGameId, getMaskedTournamentId } from '../../foundation/utils/ids';
import {
  useCurrentSeats,
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
} from '../../store/hooks';
import { getTableStateData } from '../../store/selectors/tables';
import { dispatchToStore } from '../../store/storeHolder';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { hitSlops } from '../components/hitSlops';
import { BatteryAndNetworkIcons } from '../header/BatteryAndNetworkIcons';
import { gameTitle } from '../header/gameTitle';
import { leaveTable, moveOn } from '../modals/leaving/leaveTable';
import { useIsLeaveAllowed } from '../modals/leaving/useIsLeaveAllowed';
import { showLoader } from '../modals/notices/notices';
import { isDoneHere } from './closing';

/** Which game has ended, and the ways out of its results. */
export function ScoreWindowHeader() {
  const { borderColor } = THEME.gamePlay.topBar;
  return (
    <Gradient colors={THEME.top_bar} style={[styles.header, { borderBottomColor: borderColor }]}>
      <Image source={GamePlayImages.Logo} resizeMode="contain" style={styles.logo} />
      <Title />
      <BatteryAndNetworkIcons />
      <LeaveButton />
      <CloseButton />
    </Gradient>
  );
}

const SPEED_ICONS: Readonly<Record<string, 'VorozEzaraIcon' | 'ExpressIcon'>> = {
  turbo: 'VorozEzaraIcon',
  ultra: 'ExpressIcon',
};

function Title() {
  const table = useCurrentTable((current) => current);
  const { common, settlement } = table;
  const isTournament = common.variantType === VARIANT_TYPE.Tournament;
  const id = isTournament
    ? getMaskedTournamentId(common.tournamentId)
    : getMaskedGameId(settlement.scoreWindowHeaderData.gameId);
  const speedIcon = SPEED_ICONS[common.speedVariant];
  return (
    <View style={styles.title}>
      {!!id && (
        <>
          <Text style={styles.text}>#{id}</Text>
          <View style={styles.separator} />
        </>
      )}
      {speedIcon && (
        <Image
          source={GameRoomLobbyIcons[speedIcon]}
          resizeMode="contain"
          style={styles.speedIcon}
        />
      )}
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {gameTitle(table)}
      </Text>
      <View style={styles.separator} />
      {isTournament ? <Round {...common} /> : <Stake {...common} />}
    </View>
  );
}

const Round = ({ round, totalRound }: Common) => (
  <Text style={styles.text}>
    {sdkLocale.get('Tournament.Text.Trn')} {sdkLocale.get('Tournament.Text.Round')} - {round}/
    {totalRound}
  </Text>
);

function Stake({ variantType, pointDenom, joiningFee, isPracticeGame }: Common) {
  const amount = roundFee(variantType === VARIANT_TYPE.Points ? pointDenom : joiningFee);
  if (!isPracticeGame && ConfigController.isCashApp()) {
    return (
      <Text style={styles.text}>
        {UNICODE_SYMBOLS.rupee} {amount}
      </Text>
    );
  }
  return (
    <View style={styles.stake}>
      <Image
        source={isPracticeGame ? GamePlayImages.Chips : GamePlayImages.DezuvOved}
        resizeMode="contain"
        style={styles.coin}
      />
      <Text style={styles.text}>{amount}</Text>
    </View>
  );
}

/** Only Points players can leave between two games without losing anything. */
function LeaveButton() {
  const tableId = useCurrentTableId();
  const isOffered = useCurrentTable(
    ({ common }) => common.variantType === VARIANT_TYPE.Points && !common.isLastGame,
  );
  const isAllowed = useIsLeaveAllowed();
  if (!isOffered) return null;
  return (
    <TouchDown
      disabled={!isAllowed}
      onPress={() => pressLeave(tableId)}
      style={[styles.leave, !isAllowed && styles.disabled]}
    >
      <Text weight="bold" style={styles.leaveText}>
        Leave
      </Text>
      <Image source={GamePlayImages.LeaveIcon} resizeMode="contain" style={styles.icon} />
    </TouchDown>
  );
}

function pressLeave(tableId: number) {
  const { common, currentState } = getTableStateData(tableId);
  recordEvent(sdkAnalyticsEvents.GameplayPromptLeaveTableFromScoreWindow, {
    gameVariant: common?.variantType,
    gameState: currentState,
    isReallocationInProgress: common?.isReallocationInProgress,
  });
  showLoader(true);
  leaveTable(tableId, () => showLoader(false));
}

function CloseButton() {
  const tableId = useCurrentTableId();
  const [{ state: myStatus }] = useCurrentSeats();
  const isSplitOpen = useCurrentUiTable((ui) => ui.splitScreenVisibility);
  const ui = useCurrentUiTable((current) => current);
  const isDone = useCurrentTable((table) => isDoneHere(table, ui, myStatus));

  const close = () => {
    if (isSplitOpen) {
      return dispatchToStore(UI_GAME_PLAY.setSplitScreenVisibility, {
        tableId,
        splitScreenVisibility: false,
      });
    }
    if (isDone) moveOn();
    else {
      dispatchToStore(UI_GAME_PLAY.setScoreWindowVisibility, {
        tableId,
        scoreWindowVisibility: false,
      });
    }
    recordMixpanelEvent('CrossButtonOnScorecardClicked');
  };
  return (
    <Pressable
      accessibilityLabel="Close"
      accessibilityRole="button"
      hitSlop={hitSlops.closeScoreWindow}
      onPress={close}
      style={styles.close}
    >
      <Image source={GamePlayImages.CloseIcon} resizeMode="contain" style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: H,
    paddingLeft: 0.5 * H,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  logo: { height: 0.6 * H, aspectRatio: APP_HEADER_LOGO_ASPECT_RATIO },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 0.5 * H },
  text: { color: '#ffffff', fontSize: 0.44 * H },
  name: { flexShrink: 1 },
  separator: { width: 1, height: 0.5 * H, marginHorizontal: 0.4 * H, backgroundColor: '#ffffff4D' },
  speedIcon: { width: 0.35 * H, height: 0.5 * H, marginRight: 0.2 * H },
  stake: { flexDirection: 'row', alignItems: 'center', gap: 0.15 * H },
  coin: { width: 0.5 * H, height: 0.5 * H },
  leave: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 0.2 * H,
    width: 3 * H,
    height: H,
  },
  disabled: { opacity: 0.5 },
  leaveText: { color: '#ffffff', fontSize: 0.42 * H, textTransform: 'uppercase' },
  close: { width: 1.7 * H, height: H, alignItems: 'center', justifyContent: 'center' },
  icon: { height: 0.47 * H, width: 0.57 * H },
});
