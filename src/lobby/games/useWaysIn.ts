/*
 * Decides, for each stake of a group, the title of its button and what a press does: join a table,
 * open the deposit packs, or tell the player how much is missing. useWaysIn gathers the balance,
 * the setting and the actions once per render and returns a plain function, which can thus be
 * called for many stakes in a loop without breaking the rules of hooks.
 */
import { GAME_TYPE_NAME_MAP, type Stake } from '@gameplay-sdk';
import { BALANCE_TYPE, LOBBY_TEXT_CONSTANTS } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { INSUFFICIENT_BALANCE_MODAL_SOURCE } from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import {
  ANALYTIC_EVENTS,
  MIX_PANEL_ACTION_VALUE_CONSTANTS,
  NAVIGATION_SCREENS,
} from '@/core/analytics/events';
import { ToastMessage } from '@/core/toast';
import { setInsufficientBalanceVisibility } from '@/deposit/promptActions';
import { lookUp } from '@/foundation/lookUp';
import ResourceController from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getLobbyDataFromState } from '@/store/selectors';
import { chosenGame } from '@/utils/chosenGame';
import { type Recommendation, useJoinGame } from '../joining/useJoinGame';
import { useBalanceToPlay } from '../useBalanceToPlay';
import { useOpenPacks } from '../useOpenPacks';
import { missingFor, shortfallText } from './shortfall';

const { PlayButtonText, AddCashButtonText } = LOBBY_TEXT_CONSTANTS;
const { PlayGameAddCashPopUp } = ANALYTIC_EVENTS.MixPanel;

/** What the button of a stake says and does. */
export interface WayIn {
  title: string;
  /** Leads to a seat, rather than to a deposit first. */
  isOpen: boolean;
  onPress: () => void;
}

interface Group {
  gameType: number;
  players: string;
  isPractice: boolean;
  recommendation?: Recommendation;
}

/** The way to a seat for each stake, for those who can pay for it and for those who can't. */
export function useWaysIn({ gameType, players, isPractice, recommendation }: Group) {
  const join = useJoinGame(recommendation);
  const balance = useBalanceToPlay();
  const isPlayAlwaysOffered = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.isUpdatedGameitemsPlayButtonEnabled,
  );
  const openPacks = useOpenPacks(NAVIGATION_SCREENS[ROUTES.Lobby]);
  const tellShortfall = useShortfall(gameType);

  return (stake: Stake, isFree: boolean): WayIn => {
    const { variantId, value, needed } = stake;
    // Comes before the check of money, so a stake without a variantId never leads to a deposit; a
    // press just shows the generic error.
    if (variantId === undefined) {
      const message = ResourceController.get('Global.Text.GenericError');
      return { title: PlayButtonText, isOpen: true, onPress: () => ToastMessage({ message }) };
    }
    // The balance matters only for cash stakes that are not free, and an exact match is enough:
    // needed 50 joins with a balance of 50, but not with 49.
    if (isPractice || isFree || needed <= balance) {
      const onPress = () => join({ variantId, value, players, isCash: !isPractice });
      return { title: PlayButtonText, isOpen: true, onPress };
    }
    // With the setting on, the button keeps its Play title and the press tells what is missing;
    // otherwise the title already asks for cash and the press opens the packs for the missing sum.
    return isPlayAlwaysOffered
      ? { title: PlayButtonText, isOpen: false, onPress: () => tellShortfall(stake, balance) }
      : {
          title: AddCashButtonText,
          isOpen: false,
          onPress: () => openPacks(missingFor(stake, balance)),
        };
  };
}

/** Tells a player what they lack for a stake. */
function useShortfall(gameType: number): (stake: Stake, balance: number) => void {
  const dispatch = useAppDispatch();
  return (stake, balance) => {
    // A game type without a name puts an empty one into the text instead of undefined.
    const message = shortfallText(stake, lookUp(GAME_TYPE_NAME_MAP, gameType) ?? '', balance);
    const { GameItems } = INSUFFICIENT_BALANCE_MODAL_SOURCE;
    void dispatch(
      setInsufficientBalanceVisibility(
        true,
        message,
        BALANCE_TYPE.cash,
        stake.value,
        GameItems,
        missingFor(stake, balance),
      ),
    );
    // The selection is read at the press, not at render, so the event carries what is chosen at
    // that moment.
    tellMixPanel(PlayGameAddCashPopUp, {
      ...chosenGame(),
      buyin: stake.value,
      maxPlayersSelected: getLobbyDataFromState().currentGameVariant,
      clickSource: MIX_PANEL_ACTION_VALUE_CONSTANTS.lobby,
    });
  };
}
