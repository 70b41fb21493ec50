/*
 * Shows one offer's banner and terms in a scrollable bottom sheet. Visibility belongs to the
 * parent: the sheet, the cross in the header and the button all call the same handleClose, which
 * has to make the parent change isVisible. Texts of the frame come from the locale, while the
 * banner and the terms come from the offer.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { PromotionWidget } from '@/lobby/promotionsRecords';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { CloseButton } from '@/ui/modals/CloseButton';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  title: 'AddCash.PackSelection.OfferModalHeader',
  okay: 'WalletScreen.InfoModal.button',
} as const;

interface AddCashBonusOfferModalProps {
  /**
   * Its ctaText decides whether the button exists but isn't shown: the button's label is always
   * the local text. An offer without it can still be closed by the cross. Missing terms are drawn
   * as an empty string.
   */
  offer: PromotionWidget;
  isVisible: boolean;
  handleClose: () => void;
}

/** The terms of an offer on deposits. */
export function AddCashBonusOfferModal({
  offer,
  isVisible,
  handleClose,
}: AddCashBonusOfferModalProps) {
  const texts = useResourceController(textKeys);
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={handleClose}
      headerContainer={() => (
        <View style={styles.header}>
          <Text weight="bold" accessibilityRole="header" style={styles.title}>
            {texts.title}
          </Text>
          <CloseButton onPress={handleClose} />
        </View>
      )}
      actions={() =>
        offer.ctaText ? (
          <ButtonPrimary title={texts.okay} size="xxxlg" fullWidth onPress={handleClose} />
        ) : null
      }
      footerContainerStyle={styles.footer}
      scrollViewContainerStyle={styles.scroll}
    >
      <Image source={{ uri: offer.bannerImageUrl }} style={styles.banner} resizeMode="cover" />
      <ServerHtml html={offer.tnc ?? ''} />
    </BottomSheetScrollable>
  );
}

/**
 * A remote image has no size of its own before it loads, so the banner's height follows from its
 * width: at 328 wide, 41 / 15 gives 120.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_16,
    paddingBottom: SIZES.s_16,
  },
  title: { color: COLORS.white, fontSize: SIZES.s_18 },
  scroll: { marginBottom: SIZES.s_74 },
  banner: { width: '100%', aspectRatio: 41 / 15, borderRadius: SIZES.s_12 },
  footer: { flexDirection: 'row', paddingBottom: SIZES.s_12 },
});
