import { StyleSheet, View } from 'react-native';
import { AddressPrompts } from '@/address/AddressPrompts';
import { AppFlavor } from '@/constants/appIdentity';
import { setDeactivatedUserType20ModalVisibility } from '@/core/api/userApi';
import { AddCashModal } from '@/deposit/AddCashModal';
import { InsufficientBalanceModal } from '@/deposit/InsufficientBalanceModal';
import { KycPrompt } from '@/kyc/KycPrompt';
import { DoubleWindow } from '@/overlays/DoubleWindow';
import { buildConfig } from '@/platform/build';
import { DisplayNameModal } from '@/profile/DisplayNameModal';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyAnimation } from './animations/LobbyAnimation';
import { DeactivatedUserType20Modal } from './joining/DeactivatedUserType20Modal';
import { LinkedSurprise } from './LinkedSurprise';
import { useLobbyStart } from './start/useLobbyStart';
import { useRouteParameters } from './start/useRouteParameters';
import { useSummaryPoll } from './start/useSummaryPoll';
import { EarnMoneyButton } from './tabs/EarnMoneyButton';
import { LobbyTabs, type TabScreens } from './tabs/LobbyTabs';
import { Welcome } from './welcome/Welcome';

/** The home of a signed-in player. */
export function Lobby({ tabScreens }: { tabScreens: TabScreens }) {
  useLobbyStart();
  useSummaryPoll();
  useRouteParameters();
  const dispatch = useAppDispatch();
  const isToldDeactivated = useAppSelector(
    (state) => state.deactivateUserType20ModalReducer.isVisible,
  );
  return (
    <View style={styles.fill}>
      <LobbyTabs screens={tabScreens} />
      {buildConfig.FLAVOR === AppFlavor.cash ? (
        <>
          <EarnMoneyButton />
          <LobbyAnimation />
          <Welcome />
        </>
      ) : null}
      <DoubleWindow />
      <LinkedSurprise />
      <InsufficientBalanceModal />
      <AddCashModal />
      <DisplayNameModal />
      <KycPrompt />
      <AddressPrompts />
      <DeactivatedUserType20Modal
        showModal={isToldDeactivated}
        closeModal={() => void dispatch(setDeactivatedUserType20ModalVisibility(false))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
