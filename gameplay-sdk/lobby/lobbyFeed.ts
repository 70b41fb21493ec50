import ReconnectingWebSocket from 'reconnecting-websocket';
import { ENDPOINT } from '../foundation/config/endpoints';
import {
  API_STATE,
  GET_JOINED_GAMES_VIA_WS,
  GET_REAL_GAMES_VIA_WS,
} from '../foundation/constants/actionTypes';
import { secured } from '../foundation/http/secured';
import { Logger } from '../foundation/logger';
import { SDKCookies } from '../foundation/sdkCookies';
import { GamePlayReduxStore } from '../store/storeHolder';

const maxRetries = 10;

/** What the feed tells, with the action that brings it into the store. */
const news = { games: GET_REAL_GAMES_VIA_WS, joinedGames: GET_JOINED_GAMES_VIA_WS } as const;

function readFrame(text: string): { event?: string; data?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

function takeFrame(text: string) {
  const { event = '', data: payload } = readFrame(text);
  if (!payload || !Object.hasOwn(news, event)) return;
  const type = news[event as keyof typeof news] + API_STATE.succeeded;
  GamePlayReduxStore.getInstance().dispatch({ type, payload });
}

/** The address holds the session, so it must never be logged. */
function feedAddress(): string {
  const { sessionId, deviceId } = SDKCookies;
  const [session, device] = [sessionId, deviceId].map(encodeURIComponent);
  return secured(`${ENDPOINT.WS_API}/lobby?sessionId=${session}&deviceId=${device}`);
}

class NodeWsSdk {
  private readonly socket = new ReconnectingWebSocket(feedAddress(), [], {
    // A weak line may need seconds to connect; giving up sooner, the feed would never open on it.
    connectionTimeout: 10_000,
    maxRetries,
    // Soon, but not everybody in the same moment.
    minReconnectionDelay: 500 + Math.random() * 500,
  });

  constructor() {
    this.socket.onopen = () =>
      Logger.write('VQG WS Api Client', 'Successfully connected with VQ Gateway Websocket API ..');
    this.socket.onmessage = ({ data }) => takeFrame(data);
    this.socket.onerror = () =>
      Logger.write('Updated Error Handling, should try to reconnect automatically .. ');
  }

  /** The socket stops for good after its last attempt to reconnect. */
  hasGivenUp(): boolean {
    const { readyState, retryCount, CLOSED } = this.socket;
    return readyState === CLOSED && retryCount >= maxRetries;
  }

  sendMessage(message: object) {
    const { readyState, OPEN } = this.socket;
    if (readyState === OPEN) this.socket.send(JSON.stringify(message));
    else {
      Logger.write('Failed to send Node Websocket message. Socket Ready state = ', readyState);
    }
  }

  async closeSocket() {
    this.socket.close();
  }
}

/** Keeps the lists of games fresh: each question is answered with a whole list. */
export const NodeWsSdkController = {
  instance: undefined as NodeWsSdk | undefined,

  /** Opens the feed, or opens it again when it has given up. */
  init() {
    if (NodeWsSdkController.instance?.hasGivenUp()) NodeWsSdkController.dispose();
    NodeWsSdkController.instance ??= new NodeWsSdk();
  },

  getRealGamesViaWs() {
    NodeWsSdkController.instance?.sendMessage({ event: 'refreshGamesV2', data: {} });
  },

  getJoinedGamesViaWs() {
    NodeWsSdkController.instance?.sendMessage({ event: 'refreshJoinedGames', data: {} });
  },

  dispose() {
    void NodeWsSdkController.instance?.closeSocket();
    NodeWsSdkController.instance = undefined;
  },
};
