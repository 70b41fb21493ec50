/*
 * Shows a bottom sheet with the reason, a link that dials support and an Okay button. The parent
 * owns the visibility: the sheet's own way of closing, the cross and Okay all just call
 * closeModal. Opening the sheet and pressing the link are each reported to Mixpanel.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import ResourceController, { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { ListItem } from '@/ui/ListItem';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { openDialer } from '@/utils/appLinks';

/**
 * Each name here comes back from useResourceController as a field of texts, so a further text
 * needs its key here before the sheet can show it.
 */
const textKeys = {
  header: 'Modal.DeactivateUserType20.Header',
  details: 'Modal.DeactivateUserType20.Details',
  contactSupport: 'Modal.DeactivateUserType20.ContactSupport',
  okay: 'DLC.Text.Okay',
} as const;

const { DeactivatedUserType20ModalLoaded, DeactivatedUserType20ContactUsClicked } =
  ANALYTIC_EVENTS.MixPanel;

interface DeactivatedUserType20ModalProps {
  showModal: boolean;
  closeModal: () => void;
}

/** Tells players who had their account closed why they cannot play, and whom to call. */
export function DeactivatedUserType20Modal({
  showModal,
  closeModal,
}: DeactivatedUserType20ModalProps) {
  const texts = useResourceController(textKeys);
  // Depends on showModal alone, so the event goes out when the sheet opens, not on each render,
  // and not while it is mounted but hidden.
  useEffect(() => {
    if (showModal) tellMixPanel(DeactivatedUserType20ModalLoaded, {});
  }, [showModal]);
  const callSupport = () => {
    // The number is looked up at the press rather than kept from the render, and the dialer is
    // asked to open before the event is sent.
    openDialer(ResourceController.get('Support.Text.CallUsNumber'));
    tellMixPanel(DeactivatedUserType20ContactUsClicked, {});
  };
  // A function, because the sheet takes its actions apart from its children and gets them as
  // something to call.
  const actions = () => (
    <Text accessibilityRole="link" onPress={callSupport} style={styles.link}>
      {texts.contactSupport}
    </Text>
  );
  return (
    <BottomSheet isVisible={showModal} handleClose={closeModal} actions={actions}>
      <View style={styles.close}>
        <HeaderCloseButton size={SIZES.s_28} onPress={closeModal} />
      </View>
      <Image source={appImages.alertGoldenBigIcon} style={styles.icon} resizeMode="contain" />
      <Text weight="bold" accessibilityRole="header" style={styles.header}>
        {texts.header}
      </Text>
      <View style={styles.details}>
        <ListItem text={texts.details} style={styles.detailsText} />
      </View>
      <ButtonPrimary title={texts.okay} size="xxlg" onPress={closeModal} />
    </BottomSheet>
  );
}

/**
 * The cross lies in the corner without taking room from the icon below. Its zIndex keeps it on
 * top, since siblings that come later in the tree are otherwise drawn over it.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  icon: { alignSelf: 'center', width: SIZES.s_80, height: SIZES.s_80, marginTop: SIZES.s_8 },
  header: {
    marginVertical: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_18,
    textAlign: 'center',
  },
  details: {
    marginBottom: SIZES.s_16,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  detailsText: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  link: {
    padding: SIZES.s_8,
    color: COLORS.accent5,
    fontSize: SIZES.s_14,
    textDecorationLine: 'underline',
  },
});
