/*
 * Shows the surprise popup when the store asks for it and the lobby's route parameters name a
 * reward; the popup's end clears the flag in the store.
 */
import { StyleSheet, View } from 'react-native';
import { laterScreen } from '@/components/laterScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { useAppDispatch, useAppSelector } from '@/store';
import { setLobbySurprisePopupVisibility } from './lobbyActions';

const SurpriseLobbyPopup = laterScreen(
  async () => (await import('@/rewards/SurpriseLobbyPopup')).SurpriseLobbyPopup,
);

/** The surprise that a link has promised, over the lobby. */
export function LinkedSurprise() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector((state) => state.lobbyReducer.surprisePopupVisibility);
  const { variableReward } = useScreenParameters<typeof ROUTES.Lobby>();
  // Both are needed: the parameter can outlast the popup, so the flag is what keeps it from
  // showing again.
  if (!isWanted || !variableReward) return null;
  // The key makes another reward start a fresh popup instead of reusing the state of the last.
  return (
    <View style={styles.layer}>
      <SurpriseLobbyPopup
        key={`${variableReward}`}
        type={`${variableReward}`}
        onEnd={() => void dispatch(setLobbySurprisePopupVisibility(false))}
      />
    </View>
  );
}

/**
 * The layer covers the lobby, and box-none lets touches outside the popup through.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
