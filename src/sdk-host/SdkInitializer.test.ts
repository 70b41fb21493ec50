import { GamesController } from '@gameplay-sdk';
import { io } from 'socket.io-client';
import { askAheadForSdk } from './SdkInitializer';

jest.mock('socket.io-client');
jest.useFakeTimers();

it('tells the session to a game server over no open line, whatever address a reply names', () => {
  // Never settles, so no reply comes in during the test.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  // Has just enough of a socket for handlers to be attached without a connection.
  const socket = { on: jest.fn(), connect: jest.fn(), io: { on: jest.fn(), opts: {} } };
  jest.mocked(io).mockReturnValue(socket as never);
  askAheadForSdk();
  GamesController.getinitializedRoom('ws://games.example');
  expect(io).toHaveBeenCalledWith('wss://games.example', expect.anything());
});
