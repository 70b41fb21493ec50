/*
 * Draws the lobby's header with a tickets button and an add-cash button inside the frame of
 * LobbyHeader. The store's current tab and wow state decide whether it shows, and a press on the
 * tickets opens the rewards history with tickets as its type.
 */
import { useNavigation } from '@react-navigation/native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { RewardType } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { WOW_STATES } from '@/constants/wow';
import { useAppSelector } from '@/store';
import { AddCashButton } from './AddCashButton';
import { LobbyHeader } from './LobbyHeader';
import { TicketsButton } from './TicketsButton';

const { earnMoney, referral, support } = LOBBY_TAB_INDEXES;

/** The lobby's header in the cash app. */
export function AppHeader() {
  const navigation = useNavigation();
  const tab = useAppSelector((state) => state.lobbyReducer.currentLobbyTab);
  const isWowLive = useAppSelector(
    (state) => state.wowStateReducer.wowState?.wowState === WOW_STATES.live,
  );
  // A live wow hides the header on earnMoney alone; referral and support hide it regardless.
  const isHidden = tab === referral || tab === support || (tab === earnMoney && isWowLive);
  return (
    <LobbyHeader isHidden={isHidden}>
      <TicketsButton
        onPress={() =>
          navigation.navigate(ROUTES.RewardsHistory, { rewardsType: RewardType.TICKETS })
        }
      />
      <AddCashButton />
    </LobbyHeader>
  );
}
