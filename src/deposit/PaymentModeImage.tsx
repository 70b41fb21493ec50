/*
 * Picks and draws the icon of a payment instrument. The hook looks the name up in a remote-config
 * table chosen by payment type and returns both the instrument's image and a default for the type;
 * the component decides between the two. A failed load switches it to the default for as long as
 * it stays mounted.
 */
import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { PAYMENT_METHOD_TYPE, PREFERRED_PAYMENT_MODES } from '@/constants/paymentModes';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { buildConfig } from '@/platform/build';
import { upiAppIcons } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';

type PaymentType = keyof typeof PAYMENT_METHOD_TYPE;

const iconTables = {
  UPI: 'upi_app_mapping',
  CARD: 'card_icon_mapping',
  WALLET: 'wallet_icon_mapping',
  NETBANKING: 'netbanking_icon_mapping',
} as const;

interface PaymentModeImageProps {
  paymentType?: PaymentType;
  /** A card's brand, a UPI app's package, a wallet's name or a bank's code. */
  paymentInstrumentName?: string;
  isDisabled?: boolean;
  /** A UPI id belongs to no app. */
  upiMode?: string;
  /** Shows the general icon of the type. */
  isError?: boolean;
  style?: StyleProp<ImageStyle>;
  onError?: () => void;
  onLoadEnd?: () => void;
}

/** The icon of an instrument; its type's own until one is known, and when the other cannot be loaded. */
export function PaymentModeImage({
  paymentType = PAYMENT_METHOD_TYPE.CARD,
  paymentInstrumentName = '',
  isDisabled = false,
  upiMode,
  isError = false,
  style,
  onError = noop,
  onLoadEnd = noop,
}: PaymentModeImageProps) {
  const name = paymentInstrumentName.trim();
  // Disabled instruments have table entries of their own: a disabled "VISA" is looked up as
  // "visa_disabled". Without such an entry the default icon comes back, not the enabled one.
  const { imagePath, defaultIcon } = usePaymentInstrumentImage(
    isDisabled ? `${name}_DISABLED` : name,
    paymentType,
  );
  const [hasFailed, setHasFailed] = useState(false);
  // A name of nothing but spaces has been trimmed to nothing by now and so gets the default icon
  // as well.
  const hasOwnIcon =
    name !== '' && upiMode !== PREFERRED_PAYMENT_MODES.upiCollect && !isError && !hasFailed;
  return (
    <Image
      source={hasOwnIcon ? imagePath : defaultIcon}
      resizeMode="contain"
      style={[styles.icon, style]}
      onError={() => {
        setHasFailed(true);
        onError();
      }}
      onLoadEnd={onLoadEnd}
    />
  );
}

export function usePaymentInstrumentImage(name: string, type: PaymentType) {
  // The initialiser runs once for each mount, which spares reading and lowercasing the table on
  // every render; the table is the one for the type given at first.
  const [icons] = useState(() => {
    const table = readRemoteJson(iconTables[type]);
    const entries = Object.entries(table).map(([key, path]) => [key.toLowerCase(), path]);
    return Object.fromEntries(entries) as Record<string, string>;
  });
  const defaultIcon =
    type === PAYMENT_METHOD_TYPE.UPI ? upiAppIcons.UPIDefault : depositImages.cardDefault;
  // Keys and name are both lowercased, so they match whatever case either side uses. Without a
  // match imagePath is the default icon, so it can be used as a source in either case.
  const path = lookUp(icons, name.toLowerCase());
  return {
    imagePath: path ? { uri: `${buildConfig.hosts.static}/app/${path}` } : defaultIcon,
    defaultIcon,
  };
}

const styles = StyleSheet.create({
  icon: { width: SIZES.s_32, height: SIZES.s_32 },
});
