import { balanceToPlay } from '@/foundation/unknownUser';
import { showToast } from '@/platform/toast';
import { GAME_TYPE } from '../../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SDK_FEATURE } from '../../../foundation/config/initParams';
import { GAME_ROOM_LOBBY_TEXT_CONSTANTS } from '../../../foundation/constants/display';
import { SUBMIT_LOCATION_ACTIONS } from '../../../foundation/constants/host';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { validateLocation } from '../../../host/location';
import { createTable } from '../../../host/privateTables';
import type { PrivateGameListEntry } from '../../../lobby/gameLists';
import { factsOf, isPoints, privateStakeOf } from '../../../lobby/stakes';
import { useSdkSelector } from '../../../store/hooks';
import { goToPrivateTable } from '../../joining/goToPrivateTable';
import { explainRefusal } from '../../modals/notices/explainRefusal';
import { hideAddTableModal } from '../addTable';
import { addCash, shortfallOf } from '../rows/addCash';
import { RenderBadge } from '../rows/RenderBadge';
import { isInRupees, SheetRow, type WayIn } from '../rows/SheetRow';

const { PlayButtonText, AddCashButtonText, CreateTableText } = GAME_ROOM_LOBBY_TEXT_CONSTANTS;

interface PrivateTableItemsProps {
  game: PrivateGameListEntry;
  /** Of `GAME_TYPES_IDENTIFIER`. */
  gameType: number;
  isPractice: boolean;
}

/** The private tables of one kind of rummy that a player can open, for chips or for money. */
export function PrivateTableItems({ game, gameType, isPractice }: PrivateTableItemsProps) {
  const balance = useSdkSelector((state) => balanceToPlay(state.userSummaryReducer.userSummary));
  const text = (name: string) => sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`);
  const words = {
    players: `${sdkLocale.get('Global.Text.Max')} ${sdkLocale.get('Global.Text.Players')}`,
    buyIn: text('BuyIn'),
    deals: sdkLocale.get('Tournament.Text.Deals'),
  };
  return game.variants.map((variant) => {
    const { variantId, maxPlayers } = variant;
    const stake = privateStakeOf(variant, gameType);
    const players = `${maxPlayers}`;
    return (
      <SheetRow
        key={variantId}
        game={game.displayName}
        caption={text(isPoints(gameType) ? 'PointValue' : 'EntryFee')}
        value={stake.value}
        isPractice={isPractice}
        facts={factsOf(
          { stake, gameType, players, isInRupees: isInRupees(isPractice), isFree: false },
          words,
        )}
        badge={isPractice ? <RenderBadge badgeId="practice" /> : null}
        wayIn={
          isPractice || stake.needed <= balance
            ? {
                title: CreateTableText,
                isOpen: true,
                onPress: () => create(variantId, !isPractice),
              }
            : wayToCash(variantId, shortfallOf(stake.needed, balance))
        }
      />
    );
  });
}

const wayToCash = (variantId: number, shortfall: number): WayIn =>
  ConfigController.isFeatureEnabled(SDK_FEATURE.AddCash)
    ? { title: AddCashButtonText, isOpen: false, onPress: () => addCash(variantId, shortfall) }
    : {
        title: PlayButtonText,
        isOpen: false,
        onPress: () =>
          showToast(sdkLocale.get('Alert.Text.InsufficientBalance'), TOAST_DURATIONS.LONG),
      };

/** The server starts the game when the host says so. */
const OPTIONS = { autoStart: 0 };

function create(variantId: number, cashGame: boolean) {
  const event = sdkAnalyticsEvents.CreatePrivateTable;
  hideAddTableModal();
  recordEvent(event, { variantId, cashGame });
  goToPrivateTable({
    loaderText: 'GameRoomLobbyScreen.Text.CreatingTable',
    event,
    isCash: cashGame,
    isOpen: () => {
      const question = {
        gameType: cashGame ? GAME_TYPE.cash : GAME_TYPE.practice,
        action: SUBMIT_LOCATION_ACTIONS.playGame,
        place: 'Velquaron, PrivateTableItems',
      };
      return validateLocation(question, (refusal) => explainRefusal(refusal, cashGame));
    },
    askForSeat: (answer) => createTable(answer, variantId, OPTIONS),
  });
}
