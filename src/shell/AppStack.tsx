import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { logoutSession } from '@/core/actions/authActions';
import { analyticManager } from '@/core/analytics';
import { ToastMessage } from '@/core/api/apiCreator';
import ResourceController from '@/locale';
import { hideSplash, restartScript, showSplash } from '@/platform/app';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** What a player has in front of them once they are in. */
export function AppStack() {
  const name = useAppSelector((state) => state.userSummaryReducer.userSummary.displayName);
  const dispatch = useAppDispatch();
  useEffect(hideSplash, []);

  const logOut = useOneAtATime(async () => {
    analyticManager.MixPanelEvents.resetUser();
    try {
      await dispatch(logoutSession());
      showSplash();
      restartScript();
    } catch {
      ToastMessage({ message: ResourceController.get('Global.Text.GenericError') });
    }
  });

  return (
    <FullScreenGradient containerStyle={styles.screen}>
      <PlayerAvatar size={SIZES.s_80} />
      <Text weight="bold" style={styles.name} testID="player-name">
        {name}
      </Text>
      <ButtonPrimary title="Log out" size="xxlg" onPress={logOut} />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: SIZES.s_24 },
  name: { color: COLORS.white, fontSize: SIZES.s_24 },
});
