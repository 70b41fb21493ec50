import type { Callback, RequestError } from '../engine/connection/failures';
import type { GamePush, GamePushes, PushName, TableSnapshot } from '../engine/connection/messages';
import type { Sending } from '../engine/connection/TarquelClient';
import { UIResponse } from '../engine/connection/UIResponse';
import { GAME_TYPE, SERVER_TABLE_STATES, VARIANT_TYPE } from '../engine/protocol/enums';
import { UserInfo } from '../foundation/UserInfo';
import type { Sketch } from './store';

export const url = 'ws://games';
export const me = 11;
export const ravi = 12;

/** A practice table for two that waits for its next deal. */
export const tableOf = (fields: Sketch<TableSnapshot> = {}): TableSnapshot =>
  ({
    type: 'table_data_response',
    tableId: 7,
    state: SERVER_TABLE_STATES.TIMER,
    currentTimer: { baseTime: 10_000, timerType: 'START_GAME' },
    variantType: VARIANT_TYPE.Points,
    winType: GAME_TYPE.practice,
    maxPlayers: 2,
    joker: '4c',
    playerList: [me, ravi].map((id, i) => ({
      id,
      displayName: id === ravi ? 'Ravi' : 'Asha',
      state: 'playing',
      amount: 80,
      position: i + 1,
    })),
    ...fields,
  }) as TableSnapshot;

type Answer = Callback<object>;

/** Stands in for the line to a game server: keeps what is asked, and says what a test wants. */
export function createGameServer() {
  UserInfo.getInstance().setUserId(me);
  const callback = new UIResponse(url);
  const questions: { name: string; fields: object; answer: Answer; sending?: Sending }[] = [];
  const ask = (name: string, fields: object, answer: Answer, sending?: Sending) => {
    questions.push({ name, fields, answer, sending });
  };

  return {
    sdk: {
      callback,
      ask,
      join: ask,
      fetchTable: (tableId: number, answer: Answer) => ask('getMyDetails', { tableId }, answer),
      connect: async () => {},
      play() {},
      close() {},
      forgetTable() {},
    },

    accept() {
      callback.initialized(true);
      callback.connected(true);
    },

    /** What was asked and has no answer yet. */
    asked: () => questions.map(({ name }) => name),

    /** With what the oldest of these questions came. */
    fields: () => questions[0]?.fields,
    /** Under which name. */
    sending: () => questions[0]?.sending,

    answer(reply: object) {
      questions.shift()?.answer(null, reply);
    },

    refuse(refusal: RequestError) {
      questions.shift()?.answer(refusal);
    },

    says<Name extends PushName>(name: Name, record: Sketch<GamePushes[Name]>, tableId = 7) {
      callback.push({ name, tableId, sequence: 0, sentAt: 0, record } as unknown as GamePush);
    },
  };
}
