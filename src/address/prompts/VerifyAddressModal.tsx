/*
 * Shows the prompt that asks for a proof of address, filled from verifyAddressModalReducer, and
 * reports its showing and how it was left. Both ways out go through `leave`, which reports the
 * action and hides the record; only the button then opens the state selection.
 */
import { useEffect } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ListItem } from '@/ui/ListItem';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { setVerifyAddressModalVisibility } from '../promptActions';
import { PromptSheet, promptStyles } from './PromptSheet';

const textKeys = {
  title: 'AddressVerification.Modal.Header',
  message: 'AddressVerification.Modal.Dec',
  whoMust: 'AddressVerification.Modal.Dec2',
  goOn: 'Global.Button.Continue',
} as const;

const { AddressBlockerPopUpLoaded, AddressBlockerPopUpClicked } = ANALYTIC_EVENTS.MixPanel;

/**
 * Properties are spread last, so one with the same name as a KYC status field would replace it.
 */
const report = (event: string, properties = {}) =>
  tellMixPanel(event, {
    ...getKycStatusForMixpanelEvents(),
    ...properties,
  });

/** Asks for a proof of the player's address before money is at stake. */
export function VerifyAddressModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { isVisible, message, title } = useAppSelector((state) => state.verifyAddressModalReducer);
  // Depends on isVisible alone, so a new title or message in an open prompt is not reported as a
  // second showing.
  useEffect(() => {
    if (isVisible) report(AddressBlockerPopUpLoaded);
  }, [isVisible]);

  const leave = (action: 'close' | 'continue') => {
    report(AddressBlockerPopUpClicked, { action });
    void dispatch(setVerifyAddressModalVisibility(false));
  };
  // The title and the first line fall back to the default texts when the record holds empty ones;
  // the second line is fixed. Lines are keyed by their text, so the two must differ.
  return (
    <PromptSheet
      isVisible={isVisible}
      title={title || texts.title}
      buttonTitle={texts.goOn}
      onPress={() => {
        leave('continue');
        openScreen(ROUTES.GeoStateSelection);
      }}
      onClose={() => leave('close')}
    >
      {[message || texts.message, texts.whoMust].map((line) => (
        <ListItem key={line} text={line} style={promptStyles.text} />
      ))}
    </PromptSheet>
  );
}
