import {
  friendsStakeOf,
  GAME_TYPE,
  type PrivateTableInfo,
  type Refusal,
  TARQUEL_ERROR_CODES,
  VARIANT_TYPE,
} from '@gameplay-sdk';
import { useEffect, useEffectEvent, useState } from 'react';
import { LOBBY_TEXT_CONSTANTS } from '@/constants/lobby';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { lookUp } from '@/foundation/lookUp';
import { FriendsTable } from '@/foundation/ui/games/FriendsTable';
import ResourceController, { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { GameTabIcons, LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { roundFee } from '@/utils/money';
import { missingFor, shortfallText } from '../../games/shortfall';
import { asksForName } from '../../joining/asksForName';
import { explainRefusal, isKnown } from '../../joining/explainRefusal';
import { useBalanceToPlay } from '../../useBalanceToPlay';
import { useOpenPacks } from '../../useOpenPacks';
import { goToPrivateTable } from '../goToPrivateTable';

const textKeys = {
  rummy: 'Global.Rummy',
  players: 'Global.Players',
  hostedBy: 'Global.HostedBy',
  another: 'Global.JoinAnotherTable',
  entryFee: 'LobbyScreen.Text.EntryFee',
  pointValue: 'LobbyScreen.Text.PointValue',
  buyIn: 'LobbyScreen.Text.BuyIn',
} as const;

const games = {
  [VARIANT_TYPE.Points]: { name: 'Global.Points', icon: GameTabIcons.Points },
  [VARIANT_TYPE.Pool101]: { name: 'Global.101Pool', icon: GameTabIcons.Pool101 },
  [VARIANT_TYPE.Pool201]: { name: 'Global.201Pool', icon: GameTabIcons.Pool201 },
  [VARIANT_TYPE.Deals]: { name: 'Global.Deals', icon: GameTabIcons.Deals },
};

/** The card repeats what a server says to the player. The app has words or a dialog for the rest. */
function isToldOnCard(refusal: Refusal): boolean {
  const { name, code, message } = refusal;
  if (isKnown(refusal)) return false;
  return code === undefined ? !name : Number(code) !== TARQUEL_ERROR_CODES.userBlocked || !message;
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
  const isPerPoint = !(table.joiningFee > 0);
  const isPractice = table.winType === GAME_TYPE.practice;
  const stake = friendsStakeOf(table);
  const balance = useBalanceToPlay();
  const isSeated = useAppSelector(({ joinedGamesReducer: { joinedGames } }) =>
    Object.hasOwn(joinedGames ?? {}, table.tableId),
  );
  const isOpen = isPractice || isSeated || stake.needed <= balance;
  const openPacks = useOpenPacks();

  const join = () =>
    void goToPrivateTable({
      loaderText: 'Loader.Message.JoiningTable',
      event: ANALYTIC_EVENTS.CleverTap.JoinPrivateTable,
      place: 'PrivateTableDetails (Velquaron), inside handleJoinClick',
      tableId: `${table.tableId}`,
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

  const gameName = game ? ResourceController.get(game.name) : '';
  const money = (amount: number) => `${isPractice ? '' : '₹'}${roundFee(amount)}`;
  return (
    <FriendsTable
      Text={Text}
      picture={game?.icon}
      title={`${gameName} ${texts.rummy}`}
      caption={isPerPoint ? texts.pointValue : texts.entryFee}
      mark={isPractice ? appImages.chips : undefined}
      amount={money(stake.value)}
      facts={[
        ...(isPerPoint ? [`${texts.buyIn} ${money(stake.needed)}`] : []),
        `${texts.players} ${table.maxPlayers}`,
      ]}
      host={{ icon: LobbyIcons.Host, text: `${texts.hostedBy} ${table.hostName}` }}
      error={isOpen ? error : shortfallText(stake, gameName, balance)}
      button={
        isOpen ? (
          <ButtonSuccess
            title={LOBBY_TEXT_CONSTANTS.JoinTableText}
            size="xxlg"
            onPress={() => {
              if (!asksForName({ eventName: 'joinPrivateTable', data: {} })) join();
            }}
            pays
          />
        ) : (
          <ButtonPrimary
            title={LOBBY_TEXT_CONSTANTS.AddCashButtonText}
            size="xxlg"
            onPress={() => openPacks(missingFor(stake, balance))}
          />
        )
      }
      another={{ title: texts.another, onPress: onJoinAnotherTable }}
    />
  );
}
