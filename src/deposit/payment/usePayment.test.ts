import { act, renderHook } from '@testing-library/react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { runPayment } from './runPayment';
import { usePayment } from './usePayment';

jest.mock('@react-navigation/native');
jest.mock('@/components/useOpenScreen');
jest.mock('./runPayment');

it('nobody pays again or leaves before the success screen knows all that it shows', async () => {
  addGameSlices();
  const openScreen = jest.fn();
  jest.mocked(useOpenScreen).mockReturnValue(openScreen);
  jest.mocked(runPayment).mockResolvedValue({ how: 'paid', result: {} });
  let claim = (_reward: object) => {};
  const successParams = () => new Promise<object>((resolve) => (claim = resolve));
  const { result } = renderHook(usePayment);
  const payment = { amount: 1, promotionCode: '', mode: 'creditCards' } as const;
  await act(async () => void result.current({ ...payment, requestFor: jest.fn(), successParams }));
  expect(store.getState().loadingReducer.isLoading).toBe(true);
  expect(openScreen).not.toHaveBeenCalled();

  await act(async () => claim({ isTokenised: true }));
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  expect(openScreen).toHaveBeenCalledWith(
    ROUTES.PaymentSuccess,
    expect.objectContaining({ amount: 1, isTokenised: true }),
  );
});
