/*
 * Asks for the registration gift when the lobby mounts and raises a flag in the store if it may be
 * offered. The list and the flag are shared through the store, while the last gift seen is kept
 * locally. Hiding only lowers the flag; postponing also stores the time, which keeps later mounts
 * quiet for six hours.
 */
import { useEffect, useState } from 'react';
import { quietly } from '@/foundation/http/followRequest';
import { serverNow } from '@/foundation/serverClock';
import { getUserGift, USER_GIFT_TYPE } from '@/rewards/rewardsApi';
import type { UserGift } from '@/rewards/rewardsRecords';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { setRegistrationGiftModalVisibility } from '../lobbyActions';
import { getCheckRegistrationGiftLater, setCheckRegistrationGiftLater } from './giftPostponement';

/**
 * A date that cannot be parsed gives NaN, and the comparison is then false: such a gift counts as
 * not expired.
 */
export const isExpired = ({ expiresAt }: UserGift): boolean => serverNow() > Date.parse(expiresAt);

/** The gift for a new player, offered whenever the lobby opens until it is claimed or put off. */
export function useGiftOffer() {
  const dispatch = useAppDispatch();
  const listed = useAppSelector(
    (state) => state.userGiftReducer[USER_GIFT_TYPE.registration].userGift[0],
  );
  // Once it is claimed the list lacks it, and the player still reads what it was.
  const [gift, setGift] = useState(listed);
  // Setting state while rendering makes React render again at once; the comparison with the kept
  // gift ends that loop.
  if (listed && listed !== gift) setGift(listed);
  const isOffered = useAppSelector((state) => state.lobbyReducer.isRegistrationGiftModalVisible);

  useEffect(() => {
    let isLobbyOpen = true;
    const offer = async () => {
      const [found] = (await quietly(() => dispatch(getUserGift()))).data;
      if (!found || isExpired(found) || (await getCheckRegistrationGiftLater())) return;
      // The answers may come after the lobby has gone, and must not raise the flag then.
      if (isLobbyOpen) void dispatch(setRegistrationGiftModalVisibility(true));
    };
    offer().catch(noop);
    return () => {
      isLobbyOpen = false;
    };
  }, [dispatch]);

  const hide = () => void dispatch(setRegistrationGiftModalVisibility(false));
  const postpone = async () => {
    hide();
    // Has to be asked before the new time is stored, or the answer would be yes each time and the
    // list would not be fetched again.
    if (!(await getCheckRegistrationGiftLater()))
      quietly(() => dispatch(getUserGift())).catch(noop);
    await setCheckRegistrationGiftLater();
  };
  return { gift, isOffered, hide, postpone };
}
