/*
 * Shows the profile of one winner in a sheet that is open while userId is not 0. On a new id it
 * asks for the profile unless the store has it, and the store then decides between the card and
 * the view for loading and errors. A failed request is logged here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logger } from '@/core/logger';
import { PlayerProfileCard } from '@/players/PlayerProfileCard';
import { PlayerProfileErrorOrLoading } from '@/players/PlayerProfileErrorOrLoading';
import { getPlayerProfile } from '@/players/playersApi';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { BareSheet } from '@/ui/modals/BareSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { SIZES } from '@/ui/theme';

interface HofProfileSheetProps {
  /** Whose profile shows; 0 for nobody's. */
  userId: number;
  handleClose: () => void;
}

/** What players may know of a winner. */
export function HofProfileSheet({ userId, handleClose }: HofProfileSheetProps) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Read directly and not through a selector, so the effect depends on the id alone and does not
    // run again whenever some profile arrives.
    const { playerProfileData } = store.getState().playerProfileReducer;
    // A profile that is already in the store is shown as it is, without a new request.
    if (userId === 0 || playerProfileData[userId]) return;
    dispatch(getPlayerProfile([userId], true)).catch((error) =>
      Logger.write('Error while getPlayerProfile in the hall of fame', error),
    );
  }, [userId, dispatch]);
  // The last one stays while the sheet moves out of sight.
  const [player, setPlayer] = useState(userId);
  // For the ids 7, 0, 9 the player is 7, 7, 9. Set during render, so a newly chosen winner does
  // not first appear with the profile of the one before.
  if (userId !== 0 && userId !== player) setPlayer(userId);
  // Looks up player, not userId, since userId is already 0 while the sheet closes and the card
  // would give way to the loading view.
  const hasProfile = useAppSelector(
    (state) => !!state.playerProfileReducer.playerProfileData[player],
  );
  return (
    <BareSheet isVisible={userId !== 0} handleClose={handleClose}>
      <View style={styles.page}>
        <View style={styles.close}>
          <CloseButton onPress={handleClose} />
        </View>
        {hasProfile ? (
          <PlayerProfileCard userId={player} alignCelebrationAtStart />
        ) : (
          <PlayerProfileErrorOrLoading userId={player} />
        )}
      </View>
    </BareSheet>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, padding: SIZES.s_16 },
  close: { alignSelf: 'flex-end' },
});
