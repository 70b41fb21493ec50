/*
 * Draws the wallet section of the deposit screen, one row for each name in `wallets`, with a
 * PhonePe row last where `hasPhonePe` is set. The names decide which rows there are; the store
 * only adds whether each is linked, and the downtimes whether it can be used now. The deposit
 * itself passes through to the rows unchanged. Linking goes on in the store, and each change there
 * has the linked wallets fetched again, so a row follows without being told.
 */
import { useEffect } from 'react';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { refreshWalletByCustomerId } from '../depositApi';
import type { LinkedWallet, PaymentDowntimes, PaymentMethod } from '../depositRecords';
import { DirectDebitWallet } from './DirectDebitWallet';
import type { PayingProps } from './deposit';
import { Ruled } from './ModeRow';
import { PhonePeQcLite } from './PhonePeQcLite';
import { Section } from './Section';

const textKeys = { title: 'AddCash.Wallet.title' } as const;

interface WalletsContainerProps extends PayingProps {
  data?: PaymentMethod[];
  /** The names of those that pay without leaving the app. */
  wallets: readonly string[];
  downtimes?: PaymentDowntimes['wallets'];
  hasPhonePe: boolean;
}

export function WalletsContainer({
  data,
  wallets,
  downtimes,
  hasPhonePe,
  ...deposit
}: WalletsContainerProps) {
  const texts = useResourceController(textKeys);
  const { list, customerId, loading } = useLinkedWallets();
  // Stands after the hooks, since React needs the same hooks called on every render; the wallets
  // are therefore looked up even while there is no data.
  if (!data) return null;
  // A name the gateway has no record of still gets a row, as an unlinked wallet. Names must match
  // exactly, case included.
  const recordOf = (name: string): LinkedWallet =>
    list.find(({ wallet }) => wallet === name) ?? { wallet: name, linked: false };
  return (
    <Section title={texts.title} amount={deposit.amount} paymentMode="wallet">
      <Ruled>
        {wallets.map((name) => {
          const downtime = lookUp(downtimes ?? {}, name);
          return (
            <DirectDebitWallet
              key={name}
              {...deposit}
              walletDetails={recordOf(name)}
              customerId={customerId}
              loading={loading}
              isDisabled={downtime?.isDisabled}
              outageMessage={downtime?.message}
            />
          );
        })}
        {hasPhonePe ? <PhonePeQcLite {...deposit} isDeviceReady downtimes={downtimes} /> : null}
      </Ruled>
    </Section>
  );
}

/** The wallets as the gateway knows them, looked up again at each step of linking one. */
function useLinkedWallets() {
  const dispatch = useAppDispatch();
  const { walletList, linkWallet, createWallet, juspayList } = useAppSelector(
    (state) => state.paymentReducer,
  );
  const customerId = juspayList.list.data?.customerId ?? '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is a step of linking.
  useEffect(() => {
    // Without a customer id nothing is fetched. `walletList` is no dependency, so a change of the
    // list alone starts no new lookup.
    if (customerId) dispatch(refreshWalletByCustomerId(customerId)).catch(noop);
  }, [customerId, createWallet, linkWallet, dispatch]);

  return {
    list: walletList.list,
    customerId,
    loading: walletList.loading || linkWallet.loading || createWallet.loading,
  };
}
