/*
 * Runs `createOrder` against a mocked request and checks which actions reach the store.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { createOrder } from './depositApi';

jest.mock('@/core/http/httpRequest');

test('a new order starts without the failure of the one before', async () => {
  const order = { params: { orderId: '8' } };
  jest.mocked(httpRequest).mockResolvedValue({ data: order });
  const dispatch = jest.fn();
  await createOrder(100, '', 9)(dispatch);
  // Comparing the whole list fixes the order as well: the reset comes before the request starts.
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual([
    'ORDER_RESET',
    'CREATE_ORDER_IN_PROGRESS',
    'CREATE_ORDER_SUCCEEDED',
  ]);
});
