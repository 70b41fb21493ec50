import { AddressPrompts } from '@/address/AddressPrompts';
import { AppFlavor } from '@/constants/appIdentity';
import { setDeactivatedUserType20ModalVisibility } from '@/core/api/userApi';
import { AddCashModal } from '@/deposit/AddCashModal';
import { CardTokenizationPopup } from '@/deposit/CardTokenizationPopup';
import { InsufficientBalanceModal } from '@/deposit/InsufficientBalanceModal';
import { KycPrompt } from '@/kyc/KycPrompt';
import { Apart, Run } from '@/overlays/Apart';
import { DoubleWindow } from '@/overlays/DoubleWindow';
import { buildConfig } from '@/platform/build';
import { DisplayNameModal } from '@/profile/DisplayNameModal';
import { useAppDispatch, useAppSelector } from '@/store';
import { useEventPhases } from '@/wow/eventPhases';
import { LobbyAnimation } from './animations/LobbyAnimation';
import { DeactivatedUserType20Modal } from './joining/DeactivatedUserType20Modal';
import { LinkedSurprise } from './LinkedSurprise';
import { useLobbyStart } from './start/useLobbyStart';
import { Welcome } from './welcome/Welcome';

/** What the lobby fetches, greets with and asks once the player has its games in front of them. */
export function LobbyExtras() {
  const dispatch = useAppDispatch();
  const isToldDeactivated = useAppSelector(
    (state) => state.deactivateUserType20ModalReducer.isVisible,
  );
  const isCash = buildConfig.FLAVOR === AppFlavor.cash;
  return (
    <Apart>
      {isCash && <LobbyAnimation />}
      {isCash && <Welcome />}
      {isCash && <LinkedSurprise />}
      {isCash && <CardTokenizationPopup />}
      <DoubleWindow />
      <InsufficientBalanceModal />
      <AddCashModal />
      <DisplayNameModal />
      <KycPrompt />
      <AddressPrompts />
      <DeactivatedUserType20Modal
        showModal={isToldDeactivated}
        closeModal={() => void dispatch(setDeactivatedUserType20ModalVisibility(false))}
      />
      <Run hook={useLobbyStart} />
      <Run hook={useEventPhases} />
    </Apart>
  );
}
