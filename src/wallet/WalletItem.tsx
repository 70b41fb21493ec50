import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { WALLET_ITEM_GRADIENT_COLORS } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { ButtonGeneric, ButtonPrimary } from '@/ui/Button';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';

interface WalletIcon {
  iconName: string;
  /** Takes `pngSrc` instead of a drawing. */
  pngIcon?: boolean;
  pngSrc?: ImageSourcePropType;
}

interface WalletItemProps extends WalletIcon {
  labelText: string;
  amount: string;
  btnText?: string;
  /** The pill leads to a list, the primary button moves money. */
  buttonGradient?: boolean;
  buttonprimary?: boolean;
  btnHandler?: () => void;
  btnDisabled?: boolean;
  btnSubText?: string;
  /** Lines under the row. */
  itemContent?: readonly { icon: WalletIcon; labelText: string }[];
}

/** One balance of the wallet, with what can be done about it. */
export function WalletItem({
  labelText,
  amount,
  btnText,
  buttonGradient = false,
  buttonprimary = false,
  btnHandler = () => {},
  btnDisabled = false,
  btnSubText,
  itemContent = [],
  ...icon
}: WalletItemProps) {
  const longestWord = Math.max(...labelText.split(' ').map((word) => word.length));
  // The label has smaller letters.
  const besideButton = Math.max(amount.length, longestWord - 1);
  const isTight = besideButton + (btnText?.length ?? 0) > ROOMY_LENGTH;
  const isLong = amount.length > LONG_AMOUNT;
  const isVeryLong = amount.length > LAKHS;
  const button = {
    title: btnText,
    disabled: btnDisabled,
    onPress: btnHandler,
    size: isTight ? 'lg' : 'xlg',
  } as const;
  return (
    <Gradient colors={WALLET_ITEM_GRADIENT_COLORS} style={styles.item}>
      <View style={styles.row}>
        <WalletItemIcon {...icon} size={SIZES.s_28} />
        <View style={[styles.balance, (isTight ? isVeryLong : isLong) && styles.largeBalance]}>
          <Text style={styles.label}>{labelText}</Text>
          <Text
            weight="bold"
            style={[styles.amount, (isVeryLong || (isTight && isLong)) && styles.tightAmount]}
          >
            {amount}
          </Text>
        </View>
        {btnText ? (
          <View style={styles.button}>
            {buttonGradient ? (
              <ButtonGeneric {...button} bgGradientColors={PILL} textStyles={[styles.pillText]} />
            ) : null}
            {buttonprimary ? <ButtonPrimary {...button} /> : null}
            {btnSubText ? <Text style={styles.subText}>{btnSubText}</Text> : null}
          </View>
        ) : null}
      </View>
      {itemContent.length > 0 ? (
        <View style={styles.content}>
          {itemContent.map((line) => (
            <InfoLine
              key={line.labelText}
              icon={<WalletItemIcon {...line.icon} size={SIZES.s_16} />}
            >
              {line.labelText}
            </InfoLine>
          ))}
        </View>
      ) : null}
    </Gradient>
  );
}

/**
 * Of the button together with the amount or the longest word above it. A longer button shrinks, so that
 * all stay whole beside it on a small phone.
 */
const ROOMY_LENGTH = 25;

/** Longer amounts are written smaller, with or without a long button. */
const LAKHS = 11;

/** Longer amounts may need the whole row on a small phone. */
const LONG_AMOUNT = 8;

const PILL = [COLORS.whiteAccentWithOpacity20, COLORS.whiteAccentWithOpacity10];

function WalletItemIcon({ iconName, pngIcon, pngSrc, size }: WalletIcon & { size: number }) {
  if (!iconName) return null;
  const iconStyle = { width: size, height: size };
  return <Icon name={iconName} pngIcon={pngIcon} pngSrc={pngSrc} iconStyle={iconStyle} />;
}

const InfoLine = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <View style={styles.line}>
    {icon}
    <Text style={styles.lineText}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  item: { paddingHorizontal: SIZES.s_12, borderRadius: SIZES.s_12 },
  row: {
    minHeight: SIZES.s_64,
    flexDirection: 'row',
    // A button that finds no room beside a large amount goes under it.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: SIZES.s_12,
  },
  balance: { flex: 1, gap: SIZES.s_2, paddingVertical: SIZES.s_8 },
  largeBalance: { flexBasis: 'auto' },
  label: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  amount: { color: COLORS.white, fontSize: SIZES.s_18 },
  tightAmount: { fontSize: SIZES.s_15 },
  button: {
    alignItems: 'flex-end',
    gap: SIZES.s_4,
    marginLeft: 'auto',
    paddingVertical: SIZES.s_8,
  },
  pillText: { color: COLORS.white },
  subText: { color: COLORS.whiteAccentWithOpacity60, fontSize: readable(SIZES.s_10) },
  content: {
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity10,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  lineText: { flex: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
