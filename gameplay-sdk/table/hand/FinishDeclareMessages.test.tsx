import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UserStatus } from '../../engine/protocol/enums';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { setPlayerMeAndRestPlayers } from '../../store/uiGamePlayActions';
import { openTable, startStore } from '../../testing/store';
import { useLine } from '../connection/useLine';
import { FinishDeclareMessages } from './FinishDeclareMessages';

jest.mock('../connection/useLine');

it.each<[UserStatus, string]>([
  ['playing', GamePlayMessages.declarationSubHeading],
  ['Dropped', GamePlayMessages.waitingForDeclaration],
])('tells a player who is %s what there is to do once somebody has declared', (state, text) => {
  jest.mocked(useLine).mockReturnValue('good');
  const store = startStore();
  openTable({ currentState: 'declare', common: { tableId: 7 } });
  setPlayerMeAndRestPlayers(7, [{ id: 1, state }, []]);
  render(
    <Provider store={store}>
      <FinishDeclareMessages />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
