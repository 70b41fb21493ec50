import { FriendsTable } from '@/foundation/ui/games/FriendsTable';
import { balanceToPlay } from '@/foundation/unknownUser';
import { GAME_TYPE, VARIANT_TYPE } from '../../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { GamePlayImages, GameRoomLobbyIcons } from '../../../foundation/assets';
import { ButtonPrimary, ButtonSuccess } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { GAME_ROOM_LOBBY_TEXT_CONSTANTS } from '../../../foundation/constants/display';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { getFormattedMessage, roundFee } from '../../../foundation/utils/formats';
import { joinPrivateTable } from '../../../host/privateTables';
import type { PrivateTableInfo } from '../../../lobby/gameLists';
import { friendsStakeOf } from '../../../lobby/stakes';
import { useSdkSelector } from '../../../store/hooks';
import { goToPrivateTable } from '../../joining/goToPrivateTable';
import { hideAddTableModal } from '../addTable';
import { addCash, shortfallOf } from '../rows/addCash';

const GAMES: Readonly<Record<number, { name: string; picture: keyof typeof GameRoomLobbyIcons }>> =
  {
    [VARIANT_TYPE.Points]: { name: 'Points', picture: 'Points' },
    [VARIANT_TYPE.Pool101]: { name: '101Pool', picture: 'Pool101' },
    [VARIANT_TYPE.Pool201]: { name: '201Pool', picture: 'Pool201' },
    [VARIANT_TYPE.Deals]: { name: 'Deals', picture: 'Deals' },
  };

interface PrivateTableDetailsProps {
  tableDetails: PrivateTableInfo;
  onJoinAnotherTable: () => void;
}

/** What is played at a friend's table, and the way to a seat there. */
export function PrivateTableDetails({
  tableDetails,
  onJoinAnotherTable,
}: PrivateTableDetailsProps) {
  const { variantType, joiningFee, winType, maxPlayers, hostName } = tableDetails;
  const text = (name: string) => sdkLocale.get(`Global.${name}`);
  const game = GAMES[variantType];
  const lobbyText = (name: string) => sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`);
  const isPerPoint = !(joiningFee > 0);
  const isPractice = winType === GAME_TYPE.practice;
  const { value, needed } = friendsStakeOf(tableDetails);
  const balance = useSdkSelector((state) => balanceToPlay(state.userSummaryReducer.userSummary));
  const isSeated = useSdkSelector(({ joinedGamesReducer: { joinedGames } }) =>
    Object.hasOwn(joinedGames ?? {}, tableDetails.tableId),
  );
  const missing = isPractice || isSeated ? 0 : Math.max(0, shortfallOf(needed, balance));
  const money = (amount: number) => `${isPractice ? '' : UNICODE_SYMBOLS.rupee}${roundFee(amount)}`;
  return (
    <FriendsTable
      Text={Text}
      picture={game && GameRoomLobbyIcons[game.picture]}
      title={`${game ? text(game.name) : ''} ${text('Rummy')}`}
      caption={lobbyText(isPerPoint ? 'PointValue' : 'EntryFee')}
      mark={isPractice ? GamePlayImages.Chips : undefined}
      amount={money(value)}
      facts={[
        ...(isPerPoint ? [`${lobbyText('BuyIn')} ${money(needed)}`] : []),
        `${text('Players')} ${maxPlayers}`,
      ]}
      host={
        hostName
          ? { icon: GamePlayImages.Host, text: `${text('HostedBy')} ${hostName}` }
          : undefined
      }
      error={
        missing > 0
          ? getFormattedMessage(lobbyText('InsufficientBalance'), [
              money(value),
              game ? text(game.name) : '',
              money(missing),
            ])
          : undefined
      }
      button={
        missing > 0 ? (
          <ButtonPrimary
            size="xxlg"
            title={GAME_ROOM_LOBBY_TEXT_CONSTANTS.AddCashButtonText}
            onPress={() => addCash(undefined, missing)}
          />
        ) : (
          <ButtonSuccess size="xxlg" title="Join" onPress={() => join(tableDetails)} pays />
        )
      }
      another={{ title: text('JoinAnotherTable'), onPress: onJoinAnotherTable }}
    />
  );
}

function join({ tableId, tableToken, winType }: PrivateTableInfo) {
  hideAddTableModal();
  goToPrivateTable({
    loaderText: 'Loader.Message.JoiningTable',
    event: sdkAnalyticsEvents.JoinPrivateTable,
    isCash: winType === GAME_TYPE.cash,
    tableId: `${tableId}`,
    askForSeat: (answer) => joinPrivateTable(answer, 0, 0, tableToken),
  });
}
