/*
 * Lets a player choose a display name, starting from one that the login may suggest.
 * `useFirstName` holds the name, its error and the saving, and the button and the keyboard both
 * end in its `save`. On opening, the screen also loads the player's summary and reports the visit,
 * and for newly registered players the variant of an experiment.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { ADD_CASH_FAILURE_VARIANT } from '@/constants/payments';
import type { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { DisplayNameField } from '@/profile/displayName/DisplayNameField';
import { isValidNameLength } from '@/profile/displayNameRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { SIZES } from '@/ui/theme';
import type { AuthScreens } from '../authNavigation';
import { reportToProduct } from '../report';
import { useFirstName } from './useFirstName';

const events = ANALYTIC_EVENTS.CleverTap;
const { newAddCashFailure, oldAddCashFailure } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

const textKeys = {
  placeholder: 'InitialProfileScreen.Text.UsernamePlaceHolder',
  continue: 'InitialProfileScreen.Button.Continue',
} as const;

/**
 * Maps the variant from the configuration to the action that analytics is told; the search itself
 * is left to `lookUp`.
 */
const failureVariants = {
  [ADD_CASH_FAILURE_VARIANT.VARIANT_A]: newAddCashFailure,
  [ADD_CASH_FAILURE_VARIANT.VARIANT_B]: oldAddCashFailure,
} as const;

/** New players are counted by the variant of the failed-deposit screen that they would see. */
function useExperimentReport(): void {
  // Set by the login when it found no account; a known player sent here for an unfit name does not
  // get it from that login.
  const isNewPlayer = useAppSelector((state) => state.managedSessionReducer.justRegistered);
  const variant = useAppSelector((state) => state.appConfigReducer.appConfig.addCashFailureVariant);
  // Runs again when the variant changes, so one that arrives after the first render is still
  // reported.
  useEffect(() => {
    // The control group is 0.
    if (!isNewPlayer || buildConfig.FLAVOR !== AppFlavor.cash || !variant) return;
    tellCleverTap(events.AddCashFailure, {
      addFailureVariantShown: lookUp(failureVariants, variant),
    });
  }, [isNewPlayer, variant]);
}

/** A player without a name of their own chooses one before they go on. */
export function InitialProfileRegistrationScreen({
  changeDisplayName = false,
  suggestedName = '',
}: NonNullable<AuthScreens[typeof ROUTES.InitProfileScreen]>) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { name, setName, save, isSaving, error } = useFirstName(suggestedName, changeDisplayName);
  // Shared by the button and the keyboard; `isSaving` keeps a second tap from saving again while
  // the first is under way.
  const canSave = !isSaving && isValidNameLength(name);
  useExperimentReport();

  // An effect event reads the props as they are when it runs and is no dependency, so the empty
  // list below means once per mount, even when `suggestedName` changes later.
  const begin = useEffectEvent(() => {
    // Not awaited, so the two reports below do not depend on whether the summary loads.
    void dispatch(getUserSummary());
    if (suggestedName) tellCleverTap(events.TruecallerNameAutoPopulated);
    reportToProduct('FirstTimeNameEntryScreenLoad');
  });
  useEffect(() => begin(), []);

  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.avatar}>
          <PlayerAvatar size={100} />
        </View>
        <DisplayNameField
          error={error}
          onChangeText={setName}
          onSubmitEditing={() => {
            // The keyboard's submit key goes past the disabled button, so the same condition is
            // checked here.
            if (canSave) void save();
          }}
          placeholder={texts.placeholder}
          value={name}
        />
        <View style={styles.button}>
          <ButtonPrimary
            title={texts.continue}
            size="xxxlg"
            fullWidth
            disabled={!canSave}
            onPress={save}
          />
        </View>
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_20, padding: SIZES.s_24 },
  avatar: { alignSelf: 'center' },
  button: { flexDirection: 'row', marginTop: SIZES.s_8 },
});
