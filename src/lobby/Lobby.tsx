import { StyleSheet, View } from 'react-native';
import { AddressPrompts } from '@/address/prompts/AddressPrompts';
import { AppFlavor } from '@/constants/appIdentity';
import { setDeactivatedUserType20ModalVisibility } from '@/core/api/userApi';
import { DisplayNameModal } from '@/overlays/DisplayNameModal';
import { DoubleWindow } from '@/overlays/DoubleWindow';
import { InsufficientBalanceModal } from '@/overlays/InsufficientBalanceModal';
import { VerifyKYCModal } from '@/overlays/VerifyKYCModal';
import { buildConfig } from '@/platform/build';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyAnimation } from './animations/LobbyAnimation';
import { DeactivatedUserType20Modal } from './prompts/DeactivatedUserType20Modal';
import { KYCVerificationModal } from './prompts/KYCVerificationModal';
import { useIsKycMandatory, useKycOnboarding } from './start/useKycOnboarding';
import { useLobbyStart } from './start/useLobbyStart';
import { useRouteParameters } from './start/useRouteParameters';
import { useSummaryPoll } from './start/useSummaryPoll';
import { EarnMoneyButton } from './tabs/EarnMoneyButton';
import { LobbyTabs } from './tabs/LobbyTabs';

/** The home of a signed-in player. */
export function Lobby() {
  useLobbyStart();
  useSummaryPoll();
  useRouteParameters();
  useKycOnboarding();
  const dispatch = useAppDispatch();
  const isKycMandatory = useIsKycMandatory();
  const isToldDeactivated = useAppSelector(
    (state) => state.deactivateUserType20ModalReducer.isVisible,
  );
  return (
    <View style={styles.fill}>
      <LobbyTabs />
      {buildConfig.FLAVOR === AppFlavor.cash ? (
        <>
          <EarnMoneyButton />
          <LobbyAnimation />
        </>
      ) : null}
      <DoubleWindow />
      <InsufficientBalanceModal />
      <DisplayNameModal />
      {isKycMandatory ? <KYCVerificationModal /> : <VerifyKYCModal />}
      <AddressPrompts />
      <DeactivatedUserType20Modal
        showModal={isToldDeactivated}
        closeModal={() => void dispatch(setDeactivatedUserType20ModalVisibility(false))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
