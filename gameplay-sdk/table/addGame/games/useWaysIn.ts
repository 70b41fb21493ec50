/*
 * Decides what the button of each stake says and does. useWaysIn reads the balance and returns a
 * function that sorts a stake into one of several cases: join, an error, a notice of too little
 * money, or adding cash. Joining closes the sheet, starts the join and reports its outcome; the
 * other ways leave the player without a seat and say why or offer to pay.
 */
import { balanceToPlay } from '@/foundation/unknownUser';
import { showToast } from '@/platform/toast';
import { CLEVERTAP_EVENTS_ACTIONS, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { reportGameJoinFailureFromGameItemsAnomaly } from '../../../foundation/anomalyReports';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SDK_FEATURE } from '../../../foundation/config/initParams';
import { GAME_ROOM_LOBBY_TEXT_CONSTANTS } from '../../../foundation/constants/display';
import { BALANCE_TYPE, GAME_TYPE_NAME_MAP } from '../../../foundation/constants/gameTypes';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { readRefusal } from '../../../foundation/refusal';
import { getFormattedMessage, roundFee } from '../../../foundation/utils/formats';
import { getNormalisedGameType } from '../../../lobby/gameLists';
import type { Stake } from '../../../lobby/stakes';
import { useSdkSelector } from '../../../store/hooks';
import { joinAnotherGame } from '../../joining/joinAnotherGame';
import { explainRefusal } from '../../modals/notices/explainRefusal';
import { setInsufficientBalance } from '../../modals/notices/notices';
import { hideAddTableModal } from '../addTable';
import { addCash, describeVariant, shortfallOf } from '../rows/addCash';
import type { WayIn } from '../rows/SheetRow';

const { PlayButtonText, AddCashButtonText } = GAME_ROOM_LOBBY_TEXT_CONSTANTS;

const say = (textKey: string) => showToast(sdkLocale.get(textKey), TOAST_DURATIONS.LONG);

/** The way to a seat for each stake, for those who can pay for it and for those who can't. */
export function useWaysIn(
  gameType: number,
  isPractice: boolean,
): (stake: Stake, isFree: boolean) => WayIn {
  const balance = useSdkSelector((state) => balanceToPlay(state.userSummaryReducer.userSummary));
  // The order of the cases matters: first a stake that can't be joined at all, then those that may
  // be, and only then the ways of dealing with a shortfall.
  return ({ variantId, value, needed }, isFree) => {
    const play = (isOpen: boolean, onPress: () => void) => ({
      title: PlayButtonText,
      isOpen,
      onPress,
    });
    // Without a variantId there is nothing to join. The button still looks open, and the press
    // answers with an error. The check also narrows the type for join and addCash below.
    if (variantId === undefined) return play(true, () => say('Global.Text.GenericError'));
    // Practice and free stakes skip the balance. For the rest an exact match is enough: a balance
    // of 50 opens a stake that needs 50, while one that needs 60 goes on to the cases below.
    if (isPractice || isFree || needed <= balance) {
      return play(true, () => join(variantId, isPractice));
    }
    // Where adding cash is switched off, the player is only told of the lack, with no offer to
    // pay.
    if (!ConfigController.isFeatureEnabled(SDK_FEATURE.AddCash)) {
      return play(false, () => say('Alert.Text.InsufficientBalance'));
    }
    const shortfall = shortfallOf(needed, balance);
    // The config picks between two buttons for the same lack: one keeps the play title and
    // explains the shortfall when pressed, the other is titled for adding cash and goes there
    // directly.
    return ConfigController.getLobbyGamesConfig('isUpdatedGameitemsPlayButtonEnabled')
      ? play(false, () => tellShortfall(gameType, value, shortfall))
      : {
          title: AddCashButtonText,
          isOpen: false,
          onPress: () => addCash(variantId, shortfall),
        };
  };
}

const record = (properties: object) =>
  recordEvent(sdkAnalyticsEvents.GameplayAddTable, { ...properties });

/**
 * The sheet closes and the press is recorded before the join starts, so the outcome arrives when
 * the sheet is already gone. A second event then records success or failure.
 */
function join(variantId: number, isPractice: boolean) {
  const { play, success, failed } = CLEVERTAP_EVENTS_ACTIONS;
  hideAddTableModal();
  record({ action: play, ...describeVariant(variantId) });
  joinAnotherGame(variantId, (isSuccess, refusal) => {
    record({ response: isSuccess ? success : failed });
    if (isSuccess) return;
    // The refusal is used twice: its code and message go to the anomaly report, and the refusal
    // itself to the explanation the player sees.
    const { code, message } = readRefusal(refusal);
    reportGameJoinFailureFromGameItemsAnomaly({ isSuccess, code, message });
    // The second argument is true for cash tables, also for those entered free, because join knows
    // only whether the stake is practice.
    explainRefusal(refusal, !isPractice);
  });
}

function tellShortfall(gameType: number, value: number, shortfall: number) {
  const rupees = (amount: string | number) => UNICODE_SYMBOLS.rupee + amount;
  // The values fill the text by position: the stake, the name of the game, the missing amount. A
  // translation with another order of placeholders would need care here.
  const message = getFormattedMessage(
    sdkLocale.get('GameRoomLobbyScreen.Text.InsufficientBalance'),
    [
      rupees(value),
      GAME_TYPE_NAME_MAP[getNormalisedGameType(gameType)],
      rupees(roundFee(shortfall)),
    ],
  );
  // Passes on the shortfall as it was computed; roundFee is applied only to the amount in the
  // text.
  setInsufficientBalance(true, message, BALANCE_TYPE.cash, shortfall);
}
