import { holdSameCards } from '@rummy';
import { updateGamePlay } from '../store/updateGamePlay';
import { type Answer, type Callback, callBack, isCutOff } from './connection/failures';
import type { CardGroups, MeldsResult } from './connection/messages';
import { EM_EVENTS, engineBus, type HandDeckRequest } from './eventBus';
import {
  type HandDeckStateData,
  initialHandDeckState,
  removeEmptyGroupsFromCards,
} from './records/handDeckState';
import type { TableController } from './TableController';
import { nameOfEvent } from './TableLogger';

/** What may tell of the player's cards, by the kind of the news. */
type HandNews = {
  type?: string;
  playerCards?: CardGroups;
  myCards?: CardGroups;
  /** The one that the player has picked. */
  card?: string;
} & Partial<MeldsResult>;

type Regrouping = Extract<HandDeckRequest, { requestType: 'requestSendNewCardGrouping' }>;
type Judgement = Extract<HandDeckRequest, { requestType: 'requestGetCardsToMelds' }>;

/** The hand after these news; nothing when they are not about the hand. */
function foldHand(hand: HandDeckStateData, news: HandNews): HandDeckStateData | undefined {
  const holding = (cards?: CardGroups) =>
    cards ? { ...hand, myCards: removeEmptyGroupsFromCards(cards) } : hand;
  switch (news.type) {
    case 'table_data_response':
    case 'table_data_tournament_response':
    case 'start_game_response':
    case 'start_game_tournament_response':
      return holding(news.playerCards);
    case 'sync_cards_response':
    case 'finish_response':
    case 'discard_card_response':
      return holding(news.myCards);
    case 'pick_card_response':
      // The card still flies: the screen takes it into the hand as it lands, and arranges that anew.
      return hand;
    case 'cards_to_melds_response':
      return { ...hand, cardsToMelds: { points: news.points ?? 0, melds: news.melds ?? [] } };
    default:
      return undefined;
  }
}

/** The player's hand at one table, as the server knows it. */
export class HandDeckController {
  handDeckStateData = initialHandDeckState();
  private tableId = 0;
  /** How the player arranged the hand last, while the server has yet to answer that. */
  private newestCards?: CardGroups;
  /** Picked since the server has stated the hand. */
  private pickedCard?: string;
  /** How many cards the player has parted with. */
  private partings = 0;
  /** The line broke before the server could answer. */
  private isUnheard = false;

  constructor(private readonly table: TableController) {}

  init(tableId: number) {
    this.tableId = tableId;
    engineBus.on(EM_EVENTS.processHandDeckRequest, this.processUIRequest);
  }

  removeListeners() {
    engineBus.removeListener(EM_EVENTS.processHandDeckRequest, this.processUIRequest);
  }

  processUIResponse({ tableId, data }: { tableId?: number; data: HandNews }) {
    if (tableId !== this.tableId) return;
    const stated = foldHand(this.handDeckStateData, data);
    if (!stated) return;
    if (data.type === 'discard_card_response' || data.type === 'finish_response') this.partings++;
    if (data.type === 'pick_card_response') this.pickedCard = data.card;
    else if (data.type !== 'cards_to_melds_response') this.pickedCard = undefined;
    const hand = this.show(stated);
    this.table.tableLogger.logEvent('Updated handDeckStateData', hand);
    if (this.isUnheard && hand.myCards === this.newestCards) this.repeatArrangement(hand.myCards);
  }

  private show(stated: HandDeckStateData): HandDeckStateData {
    const hand = { ...stated, myCards: this.asArrangedLast(stated.myCards) };
    this.handDeckStateData = hand;
    updateGamePlay('updateHandDeck', { tableId: this.tableId, data: hand });
    return hand;
  }

  /** An answer to an earlier arrangement must not undo a later one. */
  private asArrangedLast(cards: CardGroups): CardGroups {
    const arranged = this.newestCards?.flat() ?? [];
    const hand = cards.flat();
    const isKnown =
      holdSameCards(arranged, hand) ||
      (this.pickedCard && holdSameCards(arranged, [...hand, this.pickedCard]));
    return (isKnown && this.newestCards) || cards;
  }

  private processUIRequest = (request: HandDeckRequest) => {
    const { tableId, requestType, callback: _callback, ...fields } = request;
    if (tableId !== this.tableId) return;
    this.table.tableLogger.logEvent(nameOfEvent(requestType), fields);
    if (request.requestType === 'requestGetCardsToMelds') this.judge(request);
    else this.regroup(request);
  };

  private repeatArrangement(cards: CardGroups) {
    this.regroup({ requestType: 'requestSendNewCardGrouping', tableId: this.tableId, cards });
  }

  /** The server keeps the hand as the player has arranged it. */
  private regroup({ requestType, tableId, cards, callback }: Regrouping) {
    const { roomController, tableControllerHealer } = this.table;
    this.newestCards = cards;
    this.isUnheard = false;
    // Whoever looks at another table and comes back before the answer finds the hand as they left it.
    this.show(this.handDeckStateData);
    const { partings } = this;
    roomController.sdk.ask('groupMyCards', { tableId, cards }, (...answer) => {
      const [failure] = answer;
      if (this.newestCards === cards) {
        this.isUnheard = isCutOff(failure);
        if (!this.isUnheard) this.newestCards = undefined;
      }
      // The answer may still hold a card that has gone meanwhile.
      const isOld = this.partings !== partings;
      const [error] = this.take('sync_cards_response', callback, answer, isOld);
      roomController.handleConnectionError(error, requestType);
      tableControllerHealer.processRequestCallback({ requestType, error });
    });
  }

  /** Judged on the device, which says nothing about the connection. */
  private judge({ tableId, cards, joker, winRule, fullDropPoints, callback }: Judgement) {
    const { sdk } = this.table.roomController;
    const melds = sdk.getCardsToMelds(cards, joker, winRule, fullDropPoints);
    this.take('cards_to_melds_response', callback, [!melds, { tableId, ...melds }]);
  }

  private take<Reply extends HandNews>(
    type: 'sync_cards_response' | 'cards_to_melds_response',
    callback: Callback<Reply> | undefined,
    answer: Answer<Reply>,
    isOld = false,
  ): Answer<Reply> {
    const [failure, reply] = this.table.tableChaosMonkey.responseWithChaos(answer);
    callBack(callback, failure, reply);
    if (!failure && reply && !isOld && !this.table.getIsDisposed()) {
      this.processUIResponse({ tableId: this.tableId, data: { ...reply, type } });
    }
    this.table.tableLogger.logEvent(nameOfEvent(type), reply);
    return [failure, reply];
  }
}
