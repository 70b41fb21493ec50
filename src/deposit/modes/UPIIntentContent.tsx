/*
 * Draws one UPI app as a row with its icon and passes a tap on to handleUpiSelection; it keeps no
 * state and starts no payment itself.
 */
import { useResourceController } from '@/locale';
import type { InstalledUpiApp } from '../depositRecords';
import { PaymentModeImage } from '../PaymentModeImage';
import { ModeRow } from './ModeRow';

const textKeys = { unsteady: 'AddCash.PaymentModes.UpiDowntimeModal.Error' } as const;

interface UPIIntentContentProps {
  app: InstalledUpiApp;
  /**
   * Goes to the handler on a tap, even when labelText is what the row shows.
   */
  appName: string;
  isAppDisabled?: boolean;
  showAlert?: boolean;
  /**
   * Read only when showAlert is set; if it is missing or empty, a general warning takes its place.
   */
  downtimeMessage?: string;
  /** In place of the app's name. */
  labelText?: string;
  handleUpiSelection: (app: InstalledUpiApp, appName: string) => void;
  /**
   * Passed to the icon's onLoadEnd; UPIMode uses it to learn when its rows can be shown.
   */
  onIconEnd?: () => void;
}

/** A UPI app on the phone that pays with one tap. */
export function UPIIntentContent({
  app,
  appName,
  isAppDisabled = false,
  showAlert,
  downtimeMessage,
  labelText,
  handleUpiSelection,
  onIconEnd,
}: UPIIntentContentProps) {
  const { unsteady } = useResourceController(textKeys);
  return (
    <ModeRow
      icon={
        <PaymentModeImage
          paymentType="UPI"
          paymentInstrumentName={app.packageName}
          isDisabled={isAppDisabled}
          onLoadEnd={onIconEnd}
        />
      }
      title={labelText || appName}
      isDisabled={isAppDisabled}
      warning={showAlert ? downtimeMessage || unsteady : undefined}
      onPress={() => handleUpiSelection(app, appName)}
    />
  );
}
