/*
 * Checks that an unknown count looks different from zero: two dashes while the requests fail, two
 * zeros once the server has answered with empty lists.
 */
import { act, render, screen } from '@testing-library/react-native';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { SurprisesWidget } from './SurprisesWidget';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');

const Widget = withStore(SurprisesWidget);
const openTab = (tab: number) => act(async () => void store.dispatch(setCurrentLobbyTab(tab)));

it('counts no surprises before the servers have told of any', async () => {
  jest.mocked(httpRequest).mockRejectedValue(new Error('The server failed'));
  await openTab(LOBBY_TAB_INDEXES.earnMoney);
  render(<Widget />);
  // An empty asynchronous `act` lets the rejected requests settle, so the dashes are checked after
  // the failure and not merely before an answer.
  await act(async () => {});
  expect(screen.getAllByText('–')).toHaveLength(2);

  jest.mocked(httpRequest).mockResolvedValue({ data: { variableRewards: [] } } as never);
  // Leaving the tab and coming back makes the widget ask again, this time with success.
  await openTab(LOBBY_TAB_INDEXES.games);
  await openTab(LOBBY_TAB_INDEXES.earnMoney);
  expect(screen.getAllByText('0')).toHaveLength(2);
});
