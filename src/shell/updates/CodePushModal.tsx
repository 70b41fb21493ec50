/*
 * Blocks the app with a sheet while the script is older than the server demands. The demand comes
 * from the config and the app's version; as soon as it stands, the update starts by itself and its
 * progress takes the place of the button. When no update is under way and the sheet is still up,
 * the button starts another.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { readDeviceInfo } from '@/platform/device';
import { canUpdateScript } from '@/platform/scriptUpdates';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { DownloadProgress } from './DownloadProgress';
import { isScriptTooOld } from './mandatoryScript';
import { useScriptUpdate } from './useScriptUpdate';

const textKeys = {
  ready: 'CodePushModal.UpdateText',
  retry: 'CodePushModal.MultipleFailText',
  install: 'Global.Text.Install',
} as const;

/**
 * Once a newer script is demanded, only the restart with it ends the demand. An app that no server sends
 * scripts to could never meet it.
 */
function useIsUpdateDemanded(): boolean {
  // Goes from false to true and not back: a later config with a lower demand does not take the
  // sheet away.
  const [isDemanded, setIsDemanded] = useState(false);
  const demanded = useAppSelector(
    (state) => state.appConfigReducer.appConfig.mandatoryCodepushVersion,
  );
  useEffect(() => {
    // Without this check such an app would be shut behind a sheet that no update could lift.
    if (!canUpdateScript()) return;
    readDeviceInfo()
      .then(({ appVersion }) => {
        // There is no branch for the other case, as setting false here would withdraw a demand
        // already made.
        if (isScriptTooOld(demanded, appVersion)) setIsDemanded(true);
      })
      .catch((error) => Logger.write('CodePushModal', 'App version not read', error));
  }, [demanded]);
  return isDemanded;
}

/** Brings the script that the server demands, and lets nobody play on without it. */
export function CodePushModal() {
  const texts = useResourceController(textKeys);
  const isVisible = useIsUpdateDemanded();
  const { isUpdating, progress, update } = useScriptUpdate();
  // Starts without a press as soon as the sheet is due. The effect also depends on update, so a
  // new function there would start it again.
  useEffect(() => {
    if (isVisible) void update();
  }, [isVisible, update]);

  // With isUpdating true the player sees only the bar and cannot press for a second update; with
  // false, only the button.
  const actions = () =>
    isUpdating ? (
      <DownloadProgress percent={progress} />
    ) : (
      <View style={styles.install}>
        <ButtonPrimary title={texts.install} size="xlg" fullWidth onPress={() => void update()} />
      </View>
    );
  // The sheet gets no swipe direction and no close handler, so a player has no gesture or button
  // here to dismiss it.
  return (
    <BottomSheet
      isVisible={isVisible}
      modalImportance={MODAL_IMPORTANCE.high}
      swipeDirection={[]}
      actions={actions}
    >
      <Image source={appImages.updateAppModal} style={styles.picture} resizeMode="contain" />
      <Text weight="bold" accessibilityRole="header" style={styles.ready}>
        {texts.ready}
      </Text>
      <Text style={styles.retry}>{texts.retry}</Text>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  install: { alignSelf: 'stretch', flexDirection: 'row' },
  picture: { height: SIZES.s_64, alignSelf: 'center', marginTop: SIZES.s_8 },
  ready: { marginTop: SIZES.s_16, color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  retry: {
    marginTop: SIZES.s_4,
    marginBottom: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
});
