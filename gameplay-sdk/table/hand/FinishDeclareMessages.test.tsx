/*
 * Renders the messages on a real store and checks which line a player gets, depending on the own
 * status and on the state of the table.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UserStatus } from '../../engine/protocol/enums';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { setPlayerMeAndRestPlayers } from '../../store/uiGamePlayActions';
import { openTable, startStore } from '../../testing/store';
import { useLine } from '../connection/useLine';
import { FinishDeclareMessages } from './FinishDeclareMessages';

// The automatic mock returns undefined, which counts as a bad line and hides the messages. Each
// case therefore sets 'good' before it renders.
jest.mock('../connection/useLine');

it.each<[UserStatus, 'declare' | 'settlement', string]>([
  ['playing', 'declare', GamePlayMessages.declarationSubHeading],
  ['Dropped', 'declare', GamePlayMessages.waitingForDeclaration],
  ['playing', 'settlement', GamePlayMessages.waitingForDeclaration],
])('tells a player who is %s what to do or wait for at %s', (state, currentState, text) => {
  jest.mocked(useLine).mockReturnValue('good');
  const store = startStore();
  // No scores are given, so at 'settlement' the waiting line must show.
  openTable({ currentState, common: { tableId: 7 } });
  // The player comes first, then the list of the others, here empty.
  setPlayerMeAndRestPlayers(7, [{ id: 1, state }, []]);
  render(
    <Provider store={store}>
      <FinishDeclareMessages />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
