/*
 * Checks which accounts get a remote icon and which fall back to the general one, with known,
 * unknown and missing input.
 */
import { withdrawalIcons } from '@/ui/images/appImages';
import { getBankIconFromRemote, getUpiIconFromRemote } from './payoutIcons';

/**
 * Compares only the end of the address, so the cases hold whatever base it is built on.
 */
const remote = (file: string) => ({ uri: expect.stringMatching(new RegExp(`/${file}$`)) });

it.each([
  ['bank', getBankIconFromRemote, 'HDFC0001234', remote('HDFC.png')],
  ['bank', getBankIconFromRemote, 'ABCD0001234', withdrawalIcons.IMPS],
  ['bank', getBankIconFromRemote, undefined, withdrawalIcons.IMPS],
  ['UPI', getUpiIconFromRemote, 'asha@ybl', remote('ybl.png')],
  ['UPI', getUpiIconFromRemote, 'paytm', remote('paytm.png')],
  ['UPI', getUpiIconFromRemote, 'asha@upi', withdrawalIcons.UPI],
])('%s icon %#', (_kind, iconOf, account, expected) => {
  expect(iconOf(account)).toEqual(expected);
});
