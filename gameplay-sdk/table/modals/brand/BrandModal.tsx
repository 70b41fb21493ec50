/*
 * Shows the host's profile component in a window over the table while the store says that it is
 * visible and of the profile type. Closing goes back through the store and is recorded with the
 * player's own id.
 */
import { useCallback, useState } from 'react';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { UserInfo } from '../../../foundation/UserInfo';
import { useSdkSelector } from '../../../store/hooks';
import { setBrandModalInfo } from '../../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../../components/GameplayInfoModal';
import { BRAND_MODAL_TYPE } from './brandModalType';

/** The profile of a player, as the host draws it. It makes way for the player's own turn. */
export function BrandModal() {
  const { isVisible, type } = useSdkSelector((state) => state.uiGamePlayReducer.brandModalInfo);
  const isProfile = type === BRAND_MODAL_TYPE.PLAYER_PROFILE;
  // The host is asked once, on mounting, so the component stays the same between renders and keeps
  // its state.
  const [Profile] = useState(() => getSDKCallbacks()?.getBrandModalComponent?.());

  const close = useCallback(() => {
    setBrandModalInfo({ isVisible: false });
    const playerUserId = UserInfo.getInstance().getUserId();
    recordMixpanelEvent('GTProfileClose', { playerUserId });
  }, []);

  // Stands after all hooks, as their order must not change between renders.
  if (!Profile) return null;
  return (
    <GameplayInfoModal
      isVisible={isVisible && isProfile}
      handleClose={() => isProfile && close()}
      contentwidth="50%"
      isTransparent
    >
      <Profile />
    </GameplayInfoModal>
  );
}
