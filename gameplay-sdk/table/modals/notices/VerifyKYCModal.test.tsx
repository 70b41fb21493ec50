import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { UserInfo } from '../../../foundation/UserInfo';
import { openTable, startStore } from '../../../testing/store';
import { setVerifyKYCModalVisibility, showLoader } from './notices';
import { VerifyKYCModal } from './VerifyKYCModal';

const [me, other] = [1, 2];
const why = 'Prove who you are';

it.each([
  ['covers no turn that began on the way to a seat', other, false],
  ['answers at once whoever sought a seat during their turn', me, true],
])('%s', (_what, onTurnAtFirst, isShownAtOnce) => {
  const store = startStore();
  UserInfo.getInstance().userId = me;
  const turnOf = (currentPlayer: number) =>
    openTable({ common: { tableId: 7 }, currentState: 'running', running: { currentPlayer } });
  turnOf(onTurnAtFirst);
  render(
    <Provider store={store}>
      <VerifyKYCModal />
    </Provider>,
  );
  act(() => void showLoader(true));
  act(() => void turnOf(me));
  act(() => {
    showLoader(false);
    setVerifyKYCModalVisibility(true, why);
  });
  expect(screen.queryByText(why) !== null).toBe(isShownAtOnce);
  act(() => void turnOf(other));
  expect(screen.getByText(why)).toBeTruthy();
});
