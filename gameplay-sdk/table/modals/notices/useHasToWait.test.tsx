import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { UserInfo } from '../../../foundation/UserInfo';
import { openTable, startStore } from '../../../testing/store';
import { InsufficientBalanceModal } from './InsufficientBalanceModal';
import { coverTable, setInsufficientBalance, setVerifyKYCModalVisibility } from './notices';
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
  let uncover = () => {};
  act(() => {
    uncover = coverTable();
  });
  act(() => void turnOf(me));
  act(() => {
    uncover();
    raise(true, why);
  });
  expect(screen.queryByText(why) !== null).toBe(isShownAtOnce);
  act(() => void turnOf(other));
  expect(screen.getByText(why)).toBeTruthy();
});
