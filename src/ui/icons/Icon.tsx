import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { upiAppIcons } from '../images/appImages';
import { COLORS, SIZES } from '../theme';
import { SvgIcons } from './svgIcons';

const styles = StyleSheet.create({
  defaultIconStyle: { width: SIZES.s_12, height: SIZES.s_12, aspectRatio: 1, alignSelf: 'center' },
  greyIconStyle: { position: 'absolute', opacity: 0.3 },
  greyIconColorStyle: { tintColor: COLORS.grey.dark },
});

const VECTOR_ICONS = {
  'wallet-coins': SvgIcons.CoinsWallet,
  'wallet-withdraw': SvgIcons.Walletwithdraw,
  'wallet-withdraw-small': SvgIcons.WithdrawSmall,
  'wallet-deposit': SvgIcons.WalletDeposit,
  'coins-icon': SvgIcons.Coins,
  'circle-right-solid': SvgIcons.CircleRightSolid,
  'alert-transparent': SvgIcons.AlertTransparent,
  'green-gem-icon': SvgIcons.GreenGemIcon,
  'close-icon': SvgIcons.Close,
  'green-tick-icon': SvgIcons.GreenTick,
  'big-green-tick-icon': SvgIcons.BigGreenTick,
  'half-down-arrow-icon': SvgIcons.HalfDownArrow,
  'dark-cross-icon': SvgIcons.DarkCross,
  'alert-red-icon': SvgIcons.Alert,
  'alert-orange-icon': SvgIcons.AlertOrange,
  'info-filled-icon': SvgIcons.InfoRounded,
  'close-grey-icon': SvgIcons.CloseGrey,
} as const;

// An app that cannot be chosen shows as a grey silhouette, most with a breath of their own colours.
const PLAIN = [undefined];
const SILHOUETTE = [styles.greyIconColorStyle];
const FADED = [styles.greyIconColorStyle, styles.greyIconStyle];

const PICTURE_ICONS = {
  PaytmWallet: { source: upiAppIcons.PaytmWallet, layers: PLAIN },
  PaytmWalletGrey: { source: upiAppIcons.PaytmWallet, layers: SILHOUETTE },
  UPIDefault: { source: upiAppIcons.UPIDefault, layers: PLAIN },
  UpiDefaultGrey: { source: upiAppIcons.UPIDefault, layers: FADED },
  PhonePeRound: { source: upiAppIcons.PhonePeRound, layers: PLAIN },
  PhonePeRoundGrey: { source: upiAppIcons.PhonePeRound, layers: FADED },
} as const;

interface IconProps {
  name?: string;
  /** Looks the name up among the pictures instead of the drawings. */
  pngIcon?: boolean;
  /** What to show when the name is none of the pictures. */
  pngSrc?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  iconViewStyle?: StyleProp<ViewStyle>;
}

export function Icon({ name, pngIcon = false, pngSrc, iconStyle, iconViewStyle }: IconProps) {
  return (
    <View style={iconViewStyle}>
      {pngIcon ? getPngIcon(name, pngSrc, iconStyle) : getIcon(name, iconStyle)}
    </View>
  );
}

function getIcon(name?: string, iconStyle?: StyleProp<ImageStyle>) {
  const Drawing = lookUp(VECTOR_ICONS, name);
  return Drawing ? <Drawing style={[styles.defaultIconStyle, iconStyle]} /> : null;
}

function getPngIcon(
  name?: string,
  pngSrc?: ImageSourcePropType,
  iconStyle?: StyleProp<ImageStyle>,
) {
  const { source, layers } = lookUp(PICTURE_ICONS, name) ?? { source: pngSrc, layers: PLAIN };
  if (source === undefined) return null;
  return layers.map((layer) => (
    <Image
      key={layer === styles.greyIconStyle ? 'colours' : 'shape'}
      source={source}
      style={[styles.defaultIconStyle, iconStyle, layer]}
    />
  ));
}
