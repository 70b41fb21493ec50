import { io, type Socket } from 'socket.io-client';
import { onAppStateChange } from '@/platform/appState';
import { generateNanoId } from '@/platform/random/generateNanoId';
import { Logger } from '../../foundation/logger';
import { createThread } from '../../foundation/utils/time';
import {
  type Callback,
  CONNECTION_ERRORS,
  connectionError,
  isCutOff,
  isGone,
  isOffline,
  type RequestError,
  refusalIn,
} from './failures';
import {
  type CardGroups,
  type ClientToServerEvents,
  type ConnectionQuery,
  cardsToMelds,
  type GameAnswer,
  type GamePush,
  type GameRequest,
  type MeldsResult,
  type RequestFields,
  type RequestName,
  type RequestReply,
  type ServerToClientEvents,
  type TableSnapshot,
} from './messages';
import { type Join, OpenSeats } from './OpenSeats';
import { Punctuality } from './Punctuality';
import { PushOrder } from './PushOrder';
import type { UIResponse } from './UIResponse';

const answerTimeout = 10_000;
/** The button that asks for a seat rests at most so long. */
const seatTimeout = 20_000;
/** So soon after news of a table that the app does not hold, or an answer that stays out. */
const seekAfter = 1000;
/** News of a table that was left may go on for a while. */
const seekEvery = 5000;
/** For so long a wish that was cut off is taken up again instead of being made anew. */
const repeatedWithin = 30_000;
/** A window that was pushed aside looks this often whether the other one has gone. */
const returnEvery = 5000;

/** Answers to offers, some of which cost money. */
const OFFERS: readonly RequestName[] = ['rebuy', 'rejoin', 'rematch', 'split'];

const keyOf = (name: RequestName, fields: object) => JSON.stringify([name, fields]);

interface KnownTable {
  order: PushOrder;
  /** Counts the answers about this table, to tell whether one came while another was awaited. */
  answers: number;
  isHealing: boolean;
}

/** An old answer was given before the line broke: since then there may have been news. */
type Answered<Reply> = (
  failure: RequestError | null,
  reply?: Reply,
  sequence?: number,
  isOld?: boolean,
) => void;

export interface Sending {
  /** The server does what bears the same name once, and gives each delivery the same answer. */
  id?: string;
  isRepeated?: boolean;
  timeout?: number;
}

/**
 * The line to one game server. Each question is answered exactly once, and what the server tells of
 * a table arrives once and in order: where news were lost, the whole table is fetched.
 */
export class TarquelClient {
  readonly errors = CONNECTION_ERRORS;

  private readonly socket: Socket<ServerToClientEvents, ClientToServerEvents>;
  private readonly tables = new Map<number, KnownTable>();
  private readonly cutOff = new Map<string, { id: string; at: number }>();
  private readonly openSeats = new OpenSeats();
  private readonly stopFollowingApp: () => void;
  private readonly punctuality = new Punctuality();
  /** What waits for the line to come back. */
  private readonly waiting = new Set<() => void>();
  private openQuestions = 0;
  private isClosed = false;
  /** The player goes on in another window, which this one must not push aside by itself. */
  private isAside: boolean;
  private returning?: ReturnType<typeof setTimeout>;
  private seeking?: ReturnType<typeof setTimeout>;
  private soughtAt = 0;

  constructor(
    url: string,
    readonly callback: UIResponse,
    private readonly readQuery: () => Promise<ConnectionQuery>,
    /** The player only looks on from the lobby, and may be playing on another device. */
    private isWatching = false,
    /** Takes up the tables at which the player sits unawares. Whether their list could be read. */
    private readonly seekTables: () => Promise<boolean> = async () => false,
  ) {
    this.isAside = isWatching;
    this.socket = io(url, {
      transports: ['websocket'],
      forceNew: true,
      autoConnect: false,
      // The clock of a turn runs on, however long the line has been down.
      reconnectionDelay: 2000,
      reconnectionDelayMax: 2000,
      reconnectionAttempts: 100,
      // A handshake that was cut off is given up before the player gives up.
      timeout: 6000,
    });
    this.socket.on('ready', () => this.begin());
    this.socket.on('push', (push) => this.receive(push));
    this.socket.on('disconnect', () => {
      callback.initialized(false);
      callback.connected(false);
      this.returnLater();
    });
    this.socket.on('connect_error', ({ message }) => {
      Logger.write('TarquelClient', message);
      this.returnLater();
    });
    this.socket.io.on('reconnect_failed', () => {
      this.socket.disconnect();
      // With the session of that moment: the old one may be what the server refuses.
      void this.connect();
    });
    this.stopFollowingApp = onAppStateChange((activity) => {
      if (activity === 'background') this.rest();
      else void (this.isWatching ? this.connect() : this.claim());
    });
    this.connect();
  }

  /** Starts afresh where the line has been given up or was closed by the server. */
  async connect() {
    const query = await this.readQuery();
    if (this.isClosed) return;
    this.socket.io.opts.query = { ...query, ...(this.isAside && { givesWay: 'true' }) };
    // While it is active the socket connects by itself, from now on with this query.
    if (!this.socket.active) this.socket.connect();
  }

  /** Takes the line even if another window of the player has it. */
  claim(): Promise<void> {
    this.isWatching = false;
    this.isAside = false;
    return this.connect();
  }

  /** Whoever only looked on until now plays here. */
  play() {
    if (this.isWatching) void this.claim();
  }

  close() {
    this.isClosed = true;
    this.openSeats.clear();
    this.stopFollowingApp();
    this.socket.disconnect();
    clearTimeout(this.returning);
    clearTimeout(this.seeking);
  }

  /**
   * Nothing comes for who has no table here, but staying in touch keeps a phone's radio awake. Whoever is
   * back in the app has the line again.
   */
  private rest() {
    // Somebody waits for a line that is still being opened, perhaps to take a seat.
    if (this.socket.active && !this.callback.getInitialized()) return;
    const hasTable = [...this.tables.values()].some(({ order }) => order.isFollowed);
    if (hasTable || this.openQuestions > 0 || this.waiting.size > 0 || this.openSeats.areDue)
      return;
    this.socket.disconnect();
    clearTimeout(this.returning);
  }

  /** Asks about a table that the player has, or about the player's settings. */
  ask<Name extends Exclude<RequestName, Join | 'getMyDetails'>>(
    name: Name,
    fields: RequestFields<Name>,
    callback: Callback<RequestReply<Name>>,
    sending?: Sending,
  ) {
    const answered: Answered<RequestReply<Name>> = (failure, reply, sequence) => {
      callback(failure, reply);
      const { tableId = 0 } = fields as { tableId?: number };
      // The server may have done it all the same, which the table tells.
      if (failure?.name === 'REQUEST_TIMEOUT') this.heal(tableId);
      if (failure) return;
      if (name === 'leaveTable') this.forgetTable(tableId);
      const table = this.tables.get(tableId);
      if (!table || sequence === undefined) return;
      table.answers++;
      // The answer came before news that belong before it, or after news that belong after it.
      if (!table.order.isAt(sequence)) this.heal(tableId);
    };
    if (OFFERS.includes(name)) return this.sendUntilHeard(name, fields, answered);
    if (name !== 'leaveTable') return this.send(name, fields, answered, sending);
    // Whoever has not heard that they left asks again.
    const { keep, ...wish } = this.nameWish(name, fields);
    const leave: typeof answered = (...answer) => {
      keep(answer[0]);
      answered(...answer);
    };
    this.send(name, fields, leave, wish);
  }

  /** Takes a seat, or watches. Nobody pays for a second seat because they have not heard of the first. */
  join<Name extends Join>(
    name: Name,
    fields: RequestFields<Name>,
    callback: Answered<TableSnapshot>,
  ) {
    let isAnswered = false;
    const answer: typeof callback = (...given) => {
      isAnswered = true;
      callback(...given);
    };
    const seat = this.openSeats.open(name, fields, [...this.tables.keys()], (table) => {
      if (isAnswered) return;
      seat.settle();
      answer(null, table);
    });
    const heard: typeof callback = (failure, reply, sequence = 0, isOld = false) => {
      // The player went to a table that had come up meanwhile, and may have this one as well.
      if (isAnswered) return void (reply && this.seekTables());
      if (isCutOff(failure)) return answer(connectionError('SEAT_NOT_KNOWN_YET'));
      seat.settle();
      // That was the answer to an earlier tap.
      if (failure && seat.isRepeated) return this.join(name, fields, callback);
      if (!reply) return answer(failure);
      const { tableId } = reply;
      if (this.tables.get(tableId)?.order.isFollowed) {
        // The app knows more of the table than this answer.
        return this.fetchTable(tableId, (lost, latest) =>
          answer(lost && connectionError('SEAT_NOT_KNOWN_YET'), latest),
        );
      }
      answer(null, reply);
      this.sitDown(reply);
      this.deliver(this.knownTable(tableId).order.continueAfter(sequence));
      if (isOld) this.heal(tableId);
    };
    this.seekWhileDue();
    const sending = { ...seat, timeout: seatTimeout };
    this.sendUntilHeard(name, fields, heard as Answered<RequestReply<Name>>, sending);
  }

  /** Fetches a table. The answer is not older than what the app knows by the time it comes. */
  fetchTable(tableId: number, callback: Answered<TableSnapshot>) {
    const { answers } = this.knownTable(tableId);
    this.send('getMyDetails', { tableId }, (failure, reply, sequence = 0) => {
      const table = this.knownTable(tableId);
      if (!failure && (table.order.isPast(sequence) || table.answers !== answers)) {
        return this.fetchTable(tableId, callback);
      }
      const isNew = !table.order.isFollowed;
      callback(failure, reply);
      if (!reply) return;
      if (isNew) this.sitDown(reply);
      this.deliver(table.order.continueAfter(sequence));
    });
  }

  /** Judges a hand here, without asking the server. */
  getCardsToMelds(
    cards: CardGroups,
    joker: string,
    _winRule: string,
    fullDropPoints: number,
  ): MeldsResult | undefined {
    return cards.flat().length > 0 ? cardsToMelds(cards, joker, fullDropPoints) : undefined;
  }

  /** The app holds this table no more. */
  forgetTable(tableId: number) {
    this.tables.delete(tableId);
    this.openSeats.leave(tableId);
    // Last news of tables that were left, and of others that the app never took up.
    for (const [id, { order }] of this.tables) if (!order.isFollowed) this.tables.delete(id);
  }

  private sitDown(table: TableSnapshot) {
    // The server would take the next wish to leave for the one that it has fulfilled already.
    this.cutOff.delete(keyOf('leaveTable', { tableId: table.tableId }));
    this.openSeats.find(table);
  }

  /** Once for all news that come meanwhile, unless they have told of the table itself. */
  private seekSoon() {
    const wait = Math.max(seekAfter, this.soughtAt + seekEvery - Date.now());
    this.seeking ??= setTimeout(async () => {
      this.seeking = undefined;
      const isNamed = [...this.tables.values()].some(({ order }) => !order.isFollowed);
      if (!isNamed && !this.openSeats.areAny) return;
      this.soughtAt = Date.now();
      if (await this.seekTables()) this.openSeats.settleOld();
    }, wait);
  }

  /** And once more when what was asked for is no longer due. */
  private seekWhileDue() {
    const timer = setInterval(() => {
      if (this.openSeats.areAny) this.seekSoon();
      if (!this.openSeats.areDue) clearInterval(timer);
    }, answerTimeout);
  }

  private returnLater() {
    clearTimeout(this.returning);
    // A handshake that still gave way may be refused after the player has come back.
    if (this.isAside || !this.socket.active) {
      this.returning = setTimeout(() => this.connect(), returnEvery);
    }
  }

  private begin() {
    this.isAside = this.isWatching;
    this.callback.initialized(true);
    this.callback.connected(true);
    for (const goOn of [...this.waiting]) goOn();
    for (const tableId of this.tables.keys()) this.heal(tableId);
    if (this.openSeats.areAny) this.seekSoon();
  }

  private receive(push: GamePush) {
    const { tableId, record } = push;
    if (push.name === 'showDoubleWindow') this.isAside = true;
    if (tableId === 0) return this.deliver([push]);
    const { order } = this.knownTable(tableId);
    // The app hears of a seat at a following table before it has that table.
    if (!order.isFollowed && 'prevTableId' in record) this.deliver([push]);
    this.deliver(order.take(push));
    if (order.hasGap) this.heal(tableId);
    if (!order.isFollowed) this.seekSoon();
  }

  private deliver(pushes: GamePush[]) {
    for (const push of pushes) {
      const record = this.punctuality.correct(push.record, push.sentAt);
      this.callback.push({ ...push, record } as GamePush);
    }
  }

  private knownTable(tableId: number): KnownTable {
    const table = this.tables.get(tableId) ?? {
      order: new PushOrder(),
      answers: 0,
      isHealing: false,
    };
    this.tables.set(tableId, table);
    return table;
  }

  /** Fetches a table that may have missed news. */
  private heal(tableId: number) {
    const table = this.tables.get(tableId);
    if (!table?.order.isFollowed || table.isHealing) return;
    table.isHealing = true;
    this.fetchTable(tableId, (failure, record) => {
      table.isHealing = false;
      if (record) return this.tell('updateTable', record);
      if (failure?.name === 'REQUEST_TIMEOUT') return this.heal(tableId);
      if (!isGone(failure)) return;
      this.forgetTable(tableId);
      this.tell('closeTable', { type: 'table_close_response', tableId });
    });
  }

  /** A wish that the line cut off a moment ago keeps its name. `keep` holds on to it for the next time. */
  private nameWish(name: RequestName, fields: object) {
    const wish = keyOf(name, fields);
    const cutOff = this.cutOff.get(wish);
    const isRepeated = cutOff !== undefined && Date.now() - cutOff.at < repeatedWithin;
    const id = isRepeated ? cutOff.id : generateNanoId();
    this.cutOff.delete(wish);
    const keep = (failure: RequestError | null) => {
      if (isCutOff(failure)) this.cutOff.set(wish, { id, at: Date.now() });
    };
    return { id, isRepeated, keep };
  }

  /**
   * For what must neither be done twice nor get lost. When the answer stays out, the same question goes out
   * once more, as soon as there is a line, and the server tells what became of it.
   */
  private sendUntilHeard<Name extends RequestName>(
    name: Name,
    fields: RequestFields<Name>,
    answered: Answered<RequestReply<Name>>,
    { id = generateNanoId(), isRepeated = false, timeout = answerTimeout }: Sending = {},
  ) {
    const deadline = Date.now() + timeout;
    const timeLeft = () => deadline - Date.now();
    const attempt = (isAgain: boolean) =>
      this.send(
        name,
        fields,
        (failure, ...answer) => {
          if (!isCutOff(failure) || timeLeft() <= 0) return answered(failure, ...answer);
          if (!isOffline(failure)) return attempt(true);
          this.whenBack(timeLeft(), (isBack) => (isBack ? attempt(true) : answered(failure)));
        },
        { id, isRepeated: isAgain, timeout: Math.min(timeLeft(), answerTimeout) },
      );
    attempt(isRepeated);
  }

  private whenBack(longest: number, goOn: (isBack: boolean) => void) {
    const end = (isBack: boolean) => {
      clearTimeout(timer);
      this.waiting.delete(back);
      goOn(isBack);
    };
    const back = () => end(true);
    const timer = setTimeout(() => end(false), longest);
    this.waiting.add(back);
  }

  private send<Name extends RequestName>(
    name: Name,
    fields: RequestFields<Name>,
    answered: Answered<RequestReply<Name>>,
    { id = generateNanoId(), isRepeated = false, timeout = answerTimeout }: Sending = {},
  ) {
    if (!this.socket.connected) {
      createThread(() => answered(connectionError('NOT_CONNECTED')));
      return;
    }
    // A repeated question may get an answer that is older than itself.
    const askedAt = isRepeated ? undefined : Date.now();
    this.openQuestions++;
    this.socket
      .timeout(timeout)
      .emit('request', { id, name, fields } as GameRequest, (lost, given) => {
        this.openQuestions--;
        if (lost) {
          const isUp = this.socket.connected;
          return answered(connectionError(isUp ? 'REQUEST_TIMEOUT' : 'NOT_CONNECTED'));
        }
        const answer = given as GameAnswer<Name>;
        if ('refusal' in answer) return answered(answer.refusal);
        const { reply, sentAt, sequence } = answer;
        const refusal = refusalIn(name, reply);
        if (refusal) return answered(refusal);
        answered(null, this.punctuality.correct(reply, sentAt, askedAt), sequence, isRepeated);
      });
  }

  private tell<Name extends 'updateTable' | 'closeTable'>(
    name: Name,
    record: Extract<GamePush, { name: Name }>['record'],
  ) {
    const { tableId } = record;
    this.callback.push({ name, tableId, sequence: 0, sentAt: Date.now(), record } as GamePush);
  }
}
