/*
 * Checks listener order, removal during an emit, and an emit that nobody hears.
 */
import { appEventEmitter } from './appEventEmitter';

it('calls listeners in order until they are taken away', () => {
  const heard: string[] = [];
  const first = appEventEmitter.on('scrollLobby', ({ direction }) => heard.push(`1 ${direction}`));
  appEventEmitter.on('scrollLobby', ({ direction }) => {
    heard.push(`2 ${direction}`);
    // The first listener has already had 'up' by now, so its removal shows from 'down' on.
    first();
  });
  appEventEmitter.emit('scrollLobby', { direction: 'up' });
  appEventEmitter.emit('scrollLobby', { direction: 'down' });
  appEventEmitter.emit('goingBackToWithdrawal');
  expect(heard).toEqual(['1 up', '2 up', '2 down']);
});
