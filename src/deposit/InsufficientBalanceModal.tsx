/*
 * Shows a modal, driven by the store, when a player cannot afford a seat. The
 * insufficientBalanceLobbyReducer slice says whether it is open, what message it carries and which
 * kind of balance is short; closing it dispatches the visibility flag back to false. For a missing
 * ticket the button does no more than close, while for money it also reports the click and opens
 * the Packs screen with the minimum amount.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { NA } from '@/constants/common';
import { BALANCE_TYPE } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { INSUFFICIENT_BALANCE_MODAL_SOURCE } from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { chosenGame } from '@/utils/chosenGame';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { setInsufficientBalanceVisibility } from './promptActions';

const { AddCashClicked, AddCashViewLoaded } = ANALYTIC_EVENTS.MixPanel;

/**
 * Fills the game fields of the click report when the modal was opened from somewhere other than
 * the game items, so that no game is named there.
 */
const elsewhere = {
  cta: NA,
  totalDealCount: NA,
  gameType: NA,
  maxPlayersSelected: NA,
  clickSource: NA,
};

/** Tells what a seat costs more than the player has, in money or in a ticket. */
export function InsufficientBalanceModal() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { isVisible, message, balanceType, balanceValue, source, minAmount } = useAppSelector(
    (state) => state.insufficientBalanceLobbyReducer,
  );
  // Switches title, button label and button action together. A balance type other than ticket, an
  // unset one included, is treated as money.
  const needsTicket = balanceType === BALANCE_TYPE.ticket;
  const close = () => void dispatch(setInsufficientBalanceVisibility(false));
  const addCash = () => {
    close();
    const isFromGames = source === INSUFFICIENT_BALANCE_MODAL_SOURCE.GameItems;
    tellMixPanel(AddCashClicked, {
      buyin: balanceValue,
      ...(isFromGames ? { ...chosenGame(), clickSource: 'lobby', cta: 'play game' } : elsewhere),
    });
    // Sent just before openScreen is called, so it marks the way to the screen and not a finished
    // render.
    tellMixPanel(AddCashViewLoaded, { kycStatus: isKycVerified() });
    openScreen(ROUTES.Packs, { minAmount });
  };
  return (
    <ModalContainer isVisible={isVisible} containerStyle={styles.frame}>
      <ModalHeader
        title={needsTicket ? 'Ticket Required' : 'Insufficient Balance'}
        handleClose={close}
      />
      <ModalBody>
        <Text style={styles.message}>{message}</Text>
        <View style={styles.button}>
          <ButtonPrimary
            title={needsTicket ? 'OK' : 'Add Cash'}
            size="xxlg"
            fullWidth
            onPress={needsTicket ? close : addCash}
          />
        </View>
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  frame: { width: '90%' },
  message: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  button: { flexDirection: 'row', marginTop: SIZES.s_16 },
});
