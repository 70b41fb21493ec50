import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { HelpCenter } from './HelpCenter';

jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => () => {} }));
jest.mock('@/components/header/Header', () => ({
  Header: (props: { renderRightComponent: unknown }) => props.renderRightComponent,
}));
jest.mock('./RotatingIssue', () => ({ RotatingIssue: () => null }));
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: () => {},
  useRoute: () => ({ params: undefined }),
}));
jest.mock('@/core/http/httpRequest', () => ({ httpRequest: jest.fn().mockRejectedValue('') }));

const Screen = withStore(HelpCenter);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('answers in the language that the player chooses at the first visit', async () => {
  store.dispatch({
    type: 'GET_APP_CONFIG_SUCCEEDED',
    payload: { isHelpCenterLanguageEnabled: true },
  } as never);
  render(<Screen />);
  await press('हिंदी');
  expect(await screen.findByText('मैं KYC कैसे पूरा करूँ?')).toBeOnTheScreen();
  expect(store.getState().langReducer.helpCenterLanguage).toBe('hi');
});
