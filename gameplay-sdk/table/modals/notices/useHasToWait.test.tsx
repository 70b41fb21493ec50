import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { UserInfo } from '../../../foundation/UserInfo';
import { openTable, startStore } from '../../../testing/store';
import { InsufficientBalanceModal } from './InsufficientBalanceModal';
import { setInsufficientBalance, setVerifyKYCModalVisibility, showLoader } from './notices';
import { VerifyKYCModal } from './VerifyKYCModal';

const [me, other] = [1, 2];
const why = 'This is missing';

it.each([
  ['proof', 'covers no turn that began on the way to a seat', other, false],
  ['proof', 'answers at once whoever sought a seat during their turn', me, true],
  ['money', 'covers no turn that began on the way to a seat', other, false],
])('a notice about missing %s %s', (what, _how, onTurnAtFirst, isShownAtOnce) => {
  const raise = what === 'money' ? setInsufficientBalance : setVerifyKYCModalVisibility;
  const store = startStore();
  UserInfo.getInstance().userId = me;
  const turnOf = (currentPlayer: number) =>
    openTable({ common: { tableId: 7 }, currentState: 'running', running: { currentPlayer } });
  turnOf(onTurnAtFirst);
  render(
    <Provider store={store}>
      <VerifyKYCModal />
      <InsufficientBalanceModal />
    </Provider>,
  );
  act(() => void showLoader(true));
  act(() => void turnOf(me));
  act(() => {
    showLoader(false);
    raise(true, why);
  });
  expect(screen.queryByText(why) !== null).toBe(isShownAtOnce);
  act(() => void turnOf(other));
  expect(screen.getByText(why)).toBeTruthy();
});
