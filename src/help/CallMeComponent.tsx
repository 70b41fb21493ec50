import { useState } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CALL_ME_COMPONENT_THEME, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { useResourceController } from '@/locale';
import type { UploadFile } from '@/platform/files/types';
import { ButtonGeneric, ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { helpCenterImages } from '@/ui/images/helpCenterImages';
import { Text } from '@/ui/Text';
import { CALL_ME_COMPONENT_LIGHT_BUTTON_GRADIENT, COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { CallbackModal } from './callMe/CallbackModal';
import { CallLabel } from './callMe/CallLabel';
import { useSupportRequest } from './callMe/useSupportRequest';
import type { TicketFormFields } from './ticketFormFields';
import { useCallsBack } from './useHelpReport';
import './texts/ResourceControllerClasssHC';

const textKeys = {
  stillNeedHelp: 'HelpCenter.Call.Text.StillNeedHelp',
  contactUs: 'HelpCenter.Call.Text.ContactUs',
  callNow: 'HelpCenter.Call.Text.CallNow',
  scheduledFor: 'HelpCenter.Call.Text.CallRequestScheduledFor',
  today: 'Global.Today',
  failureText: 'HelpCenter.Callback.Failed.Text',
  supportNumber: 'Support.Text.CallUsNumber',
} as const;

const NO_FILES: readonly UploadFile[] = [];

interface CallMeComponentProps {
  /** What support gets to know. */
  formFields: TicketFormFields;
  attachments?: readonly UploadFile[];
  text?: string;
  ctaText?: string;
  disabled?: boolean;
  theme?: (typeof CALL_ME_COMPONENT_THEME)[keyof typeof CALL_ME_COMPONENT_THEME];
  containerStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  showCustomerSupportIcon?: boolean;
  showCallOutgoingIcon?: boolean;
  /** Called on each press that counts, before anything is sent. */
  onClick?: () => void;
  /** Called once support has it. */
  onSent?: () => void;
  /** False has the player call, even where support would call back. */
  showCallback?: boolean;
}

/** The way to somebody who helps: support calls back, or gets a ticket and is called. */
export function CallMeComponent({
  formFields,
  attachments = NO_FILES,
  text,
  ctaText,
  disabled,
  theme = CALL_ME_COMPONENT_THEME.dark,
  containerStyle,
  buttonTextStyle,
  showCustomerSupportIcon = false,
  showCallOutgoingIcon = false,
  onClick = noop,
  onSent = noop,
  showCallback = true,
}: CallMeComponentProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const callsBack = useCallsBack() && showCallback;
  const request = useSupportRequest({ formFields, attachments, onSent, ...texts });
  const [isConfirmationRead, setIsConfirmationRead] = useState(false);
  const press = useOneAtATime(async () => {
    onClick();
    await (callsBack ? request.askForCall() : request.callWithTicket());
  });

  const isLight = theme === CALL_ME_COMPONENT_THEME.light;
  const isScheduled = callsBack && request.callbackSlot !== '';
  const label = () => (
    <CallLabel
      text={ctaText ?? (callsBack ? texts.contactUs : texts.callNow)}
      isOutgoing={showCallOutgoingIcon}
      isBusy={request.isSending}
      isLight={isLight}
      textStyle={buttonTextStyle}
    />
  );
  const button = {
    size: 'xxxlg',
    fullWidth: true,
    disabled,
    onPress: () => void press(),
    renderTitle: label,
  } as const;
  return (
    <View style={[styles.box, isLight ? styles.light : styles.dark, containerStyle]}>
      <View style={styles.heading}>
        {showCustomerSupportIcon && !isScheduled ? (
          <Image
            source={helpCenterImages.customerSupport}
            style={styles.supportIcon}
            resizeMode="contain"
          />
        ) : null}
        <Text style={styles.headingText}>
          {isScheduled ? texts.scheduledFor : (text ?? texts.stillNeedHelp)}
        </Text>
      </View>
      {isScheduled ? (
        <View style={styles.heading}>
          <Image source={appImages.clock} style={styles.clock} resizeMode="contain" />
          <Text weight="bold" style={styles.slot}>
            {texts.today}, {request.callbackSlot}
          </Text>
        </View>
      ) : (
        <View style={[styles.action, isLight && styles.edged]}>
          {isLight ? (
            <ButtonGeneric {...button} bgGradientColors={CALL_ME_COMPONENT_LIGHT_BUTTON_GRADIENT} />
          ) : (
            <ButtonPrimary {...button} />
          )}
        </View>
      )}
      <CallbackModal
        isVisible={isScheduled && !isConfirmationRead}
        callbackSlot={request.callbackSlot}
        onClose={() => setIsConfirmationRead(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    borderTopLeftRadius: SIZES.s_16,
    borderTopRightRadius: SIZES.s_16,
  },
  light: { backgroundColor: COLORS.whiteAccentWithOpacity15 },
  dark: { backgroundColor: COLORS.support3 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
  },
  headingText: { color: COLORS.white, fontSize: SIZES.s_14 },
  supportIcon: { width: SIZES.s_24, height: SIZES.s_24 },
  clock: { width: SIZES.s_16, height: SIZES.s_16 },
  slot: { color: COLORS.white, fontSize: SIZES.s_16 },
  action: { flexDirection: 'row' },
  edged: {
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_28,
    borderColor: COLORS.whiteAccentWithOpacity32,
  },
});
