/*
 * Keeps whether the leave question is open, and returns a function that opens it together with the
 * props that draw it. Both answers take one path: the question is hidden first, then the player
 * leaves or stays, and last the choice goes to Mixpanel with the name of the screen.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getAddressVerificationReducer } from '@/store/selectors';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';

const { ExitFlowWarningPopUpLoaded, ExitFlowWarningPopUpCTAClicked } = ANALYTIC_EVENTS.MixPanel;

export interface PromptOnBackDetails {
  modalHeading?: string;
  modalDescription?: string;
  /** Also the phone's back button asks. */
  handleHardwareBackPress?: boolean;
  /** After the player has left. */
  onCloseAction?: () => void;
  /**
   * Runs when the player stays, which includes closing the question without picking an answer.
   */
  onSuccessAction?: () => void;
}

/** The question whether the player really wants to leave. */
export function useBackPrompt(details: PromptOnBackDetails | undefined, leave: () => void) {
  const { name: screenName } = useRoute();
  const [isVisible, setIsVisible] = useState(false);

  const answer = (action: 'close' | 'continue') => {
    setIsVisible(false);
    if (action === 'close') {
      // Leaving comes first, so onCloseAction runs when going back has already been requested.
      leave();
      details?.onCloseAction?.();
    } else {
      details?.onSuccessAction?.();
    }
    tellMixPanel(ExitFlowWarningPopUpCTAClicked, {
      ...getKycStatusForMixpanelEvents(),
      screenName,
      action,
    });
  };
  return {
    ask: () => {
      setIsVisible(true);
      tellMixPanel(ExitFlowWarningPopUpLoaded, {
        ...getKycStatusForMixpanelEvents(),
        screenName,
        docType: getAddressVerificationReducer().addressVerificationDocType,
      });
    },
    prompt: {
      isVisible,
      heading: details?.modalHeading ?? '',
      description: details?.modalDescription ?? '',
      // Here "close" means giving up the flow; hiding the question alone counts as "continue".
      handleActionClose: () => answer('close'),
      handleActionSuccess: () => answer('continue'),
    },
  };
}
