/*
 * Draws the lobby's header with the tickets button alone, and puts a refusal in the way where the
 * wallet is withheld. The config flag decides what a press does: it either navigates to the
 * rewards history or opens the restriction modal, which stays until its close handler resets the
 * local state.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { RewardType } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { PracticeRestrictionModal } from '@/overlays/PracticeRestrictionModal';
import { useAppSelector } from '@/store';
import { LobbyHeader } from './LobbyHeader';
import { TicketsButton } from './TicketsButton';

const textKeys = { walletRestricted: 'PracticeApp.Text.WalletRestricted' } as const;
const { referral, support } = LOBBY_TAB_INDEXES;

/** The lobby's header in the practice app. */
export function PracticeHeader() {
  const texts = useResourceController(textKeys);
  const navigation = useNavigation();
  const tab = useAppSelector((state) => state.lobbyReducer.currentLobbyTab);
  // A flag that is missing counts as false, so the tickets stay reachable unless the config
  // withholds them.
  const isWalletWithheld = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.practiceAppDisableWallet,
  );
  const [isRefusing, setIsRefusing] = useState(false);
  // The same flag goes to the button as leadsToTickets, so no tooltip invites a press that would
  // be refused.
  const openTickets = () => {
    if (isWalletWithheld) setIsRefusing(true);
    else navigation.navigate(ROUTES.RewardsHistory, { rewardsType: RewardType.TICKETS });
  };
  return (
    <>
      <LobbyHeader isHidden={tab === referral || tab === support}>
        <TicketsButton leadsToTickets={!isWalletWithheld} onPress={openTickets} />
      </LobbyHeader>
      <PracticeRestrictionModal
        header={texts.walletRestricted}
        isVisible={isRefusing}
        handleClose={() => setIsRefusing(false)}
      />
    </>
  );
}
