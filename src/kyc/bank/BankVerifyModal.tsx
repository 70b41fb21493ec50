/*
 * Lists the ways to be paid under a heading and leads to the screen of the one that is tapped. A
 * tap closes the sheet, opens the route and then reports the choice. The owner keeps control of
 * whether the sheet is open, and hands in handleClose for both the heading and the options.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { withdrawalIcons } from '@/ui/images/appImages';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SheetOption } from '@/ui/modals/SheetOption';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';

const textKeys = {
  title: 'KYC.Text.BankAccountVerifyModalTitle',
  UPI: 'KYC.Text.UPI',
  IMPS: 'KYC.Text.IMPSAccount',
} as const;

/**
 * The type is used three times: as React key, as name of the text and as the value reported. A new
 * method therefore also needs an entry in textKeys under the same name.
 */
const methods = [
  { type: BANK_VERIFY_METHODS.upi, icon: withdrawalIcons.UPI, route: ROUTES.UpiVerification },
  { type: BANK_VERIFY_METHODS.imps, icon: withdrawalIcons.IMPS, route: ROUTES.ImpsVerification },
] as const;

interface BankVerifyModalProps {
  handleClose: () => void;
  /** From where the player came to KYC. */
  kycMainSource?: string;
}

/** What a bottom sheet holds that asks how the player wants to be paid. */
export function BankVerifyModal({ handleClose, kycMainSource }: BankVerifyModalProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const choose = ({ type, route }: (typeof methods)[number]) => {
    handleClose();
    // The source tells the next screen that this is a step of KYC, so isForWithdrawals is false
    // there. kycMainSource is only passed on.
    openScreen(route, { source: NAVIGATION_SOURCE.kyc, kycMainSource });
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.PaymentModeSelected, {
      ...getKycPropertiesForMixpanelEvents(false),
      paymentMethod: type,
    });
  };
  return (
    <>
      <SheetHeading text={texts.title} onClose={handleClose} />
      {methods.map((method) => (
        <SheetOption
          key={method.type}
          text={texts[method.type]}
          icon={method.icon}
          onPress={() => choose(method)}
        />
      ))}
    </>
  );
}
