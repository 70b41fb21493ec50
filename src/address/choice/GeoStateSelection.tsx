/*
 * Loads the states through the store, lets the player pick an allowed one and leads on to the
 * choice of document. useStates turns the request's loading flag, errors and data into a list, a
 * failure text or neither, and the screen shows the page, a retry notice or a spinner to match.
 * The pick stays in local state until Continue is pressed. Only then does it reach the store,
 * where UploadAddressDocument and the request for the Aadhaar link read it.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { ADDRESS_VERIFICATION_PAGE_SOURCE } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getAppKycConfig, getGeoStatesData } from '@/core/api/appConfigApi';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getAddressVerificationReducer } from '@/store/selectors';
import { ButtonPrimary } from '@/ui/Button';
import { FailureNotice } from '@/ui/FailureNotice';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { reasonOf } from '@/utils/tellReason';
import { AddressPage } from '../AddressPage';
import { setUserAddressVerificationGeoState } from '../addressVerificationActions';
import { reportStep } from '../verificationReports';
import { BannedStates } from './BannedStates';
import { ChoiceMark } from './ChoiceMark';
import { ChoiceTile } from './ChoiceTile';

const textKeys = {
  note: 'AddressVerification.GeoStateSelection.StateMatchingDocument',
  continue: 'Global.Button.Continue',
  retry: 'Global.Text.Retry',
} as const;

const { StateSelectionPopUpLoaded, StateSelectionClicked } = ANALYTIC_EVENTS.MixPanel;

function useStates() {
  const dispatch = useAppDispatch();
  const { geoStatesData, geoStatesDataLoading, geoStatesDataErrors } = useAppSelector(
    (state) => state.geoStatesDataReducer,
  );
  const load = useCallback(() => {
    // The catch only logs; the screen learns of a failure from the errors in the reducer.
    dispatch(getGeoStatesData()).catch((error) =>
      Logger.write('Error while fetching states data', error),
    );
  }, [dispatch]);
  // A reply such as {} or one with an empty allowedStates counts as no states, since it leaves
  // nothing to choose.
  const hasStates = !!geoStatesData?.allowedStates?.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one try; after it the player decides.
  useEffect(() => {
    // Skips the request when the store already holds states, for example from an earlier visit.
    if (!hasStates) load();
  }, []);
  // Before the first request there is neither data nor an error, so failure is undefined and the
  // spinner shows. After a reply of {} there is data but no states, so the text from reasonOf
  // shows. While loading, failure is undefined again, which brings the spinner back during a
  // retry.
  return {
    states: hasStates ? geoStatesData : undefined,
    failure:
      !geoStatesDataLoading && (geoStatesDataErrors || geoStatesData)
        ? reasonOf(geoStatesDataErrors)
        : undefined,
    load,
  };
}

/** Has the player say in which state they live. */
export function GeoStateSelection() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { source } = useScreenParameters<typeof ROUTES.GeoStateSelection>();
  const { states, failure, load } = useStates();
  // Empty means no choice yet and keeps Continue disabled. A state stored earlier is not
  // preselected.
  const [chosen, setChosen] = useState('');
  useEffect(() => {
    reportStep(StateSelectionPopUpLoaded, {
      source: source ?? ADDRESS_VERIFICATION_PAGE_SOURCE.default,
    });
  }, [source]);
  // The list does not wait for this, and a failure is only logged, so the player can still choose.
  useEffect(() => {
    dispatch(getAppKycConfig()).catch((error) =>
      Logger.write('Error while fetching kyc config in GeoStateSelection', error),
    );
  }, [dispatch]);

  const goOn = () => {
    // Read on the press instead of subscribed to, so the report gets the type held at that moment.
    const docType = getAddressVerificationReducer().addressVerificationDocType;
    reportStep(StateSelectionClicked, { source, geoState: chosen, docType });
    // Dispatched before the next screen opens, because that screen shows the state from the store.
    void dispatch(setUserAddressVerificationGeoState(chosen));
    openScreen(ROUTES.UploadAddressDocument);
  };
  if (!states) {
    return (
      <FullScreenGradient>
        {failure ? (
          <FailureNotice text={failure} retry={texts.retry} onRetry={load} />
        ) : (
          <Spinner />
        )}
      </FullScreenGradient>
    );
  }
  return (
    <AddressPage
      footer={
        <ButtonPrimary title={texts.continue} size="xxxlg" disabled={!chosen} onPress={goOn} />
      }
    >
      <Text style={styles.text}>{texts.note}</Text>
      {states.allowedStates.map((state) => (
        <ChoiceTile
          key={state}
          name={state}
          mark={<ChoiceMark isChosen={state === chosen} />}
          isChosen={state === chosen}
          onPress={() => setChosen(state)}
        />
      ))}
      {states.bannedStates?.length ? <BannedStates states={states.bannedStates} /> : null}
    </AddressPage>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
