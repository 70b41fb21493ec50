/*
 * Offers the chosen pack once more in a bottom sheet and reports the player's answer. Visibility
 * lives in the payment slice of the store, not in a prop, so whoever opens the sheet dispatches to
 * it and both answers here dispatch it closed. Accepting also hands control back through
 * `onContinue`. The reporting function is exported, since the sheet itself sends the two answers
 * but not the event of being seen.
 */
import { Image, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { sheetButton } from '@/ui/modals/sheetButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { setAddCashDropModalVisibility } from '../../depositApi';
import type { AddCashPack } from '../../depositRecords';

const textKeys = {
  add: 'AddCash.PackSelection.AddCashDropModal.MainTextStart',
  reward: 'Global.RuvaRozo',
  button: 'AddCash.PackSelection.AddCashDropModal.AddButtonText',
} as const;

const { rupee } = UNICODE_SYMBOLS;

/**
 * Each name is looked up in the CleverTap and in the MixPanel table, so a new one needs an entry
 * in both.
 */
type DropEvent = 'AddCashDropPopupseen' | 'AddCashDropPopupOk' | 'AddCashDropPopupCancel';

/**
 * Reads the store directly instead of through hooks, so it can be called from handlers and from
 * outside a component.
 */
export function recordDropEvent(event: DropEvent): void {
  // Taken at the moment of the event, so the count is the one the store holds then. Only CleverTap
  // gets the user id with it.
  const { addCashCount } = getUserSummaryFromState().userSummary.realChips;
  const userId = UserInfo.getInstance().getUserId();
  tellCleverTap(ANALYTIC_EVENTS.CleverTap[event], {
    userId,
    addCashCount,
  });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel[event], {
    addCashCount,
  });
}

interface AddCashDropModalProps {
  selectedPack?: AddCashPack;
  onContinue: () => void;
}

/** Reminds a player who wants to leave of what the chosen pack would give. */
export function AddCashDropModal({ selectedPack, onContinue }: AddCashDropModalProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { isVisible } = useAppSelector((state) => state.paymentReducer.addCashDropModal);
  // Both ways out pass through here, so none can close the sheet without a report.
  const answer = (event: DropEvent) => {
    recordDropEvent(event);
    void dispatch(setAddCashDropModalVisibility(false));
  };
  // Serves the close button as well as the sheet's own dismissal, which therefore count as the
  // same answer.
  const cancel = () => answer('AddCashDropPopupCancel');
  // The sheet is told to close before the deposit goes on, so that it does not stay open over
  // whatever `onContinue` brings up.
  const add = () => {
    answer('AddCashDropPopupOk');
    onContinue();
  };
  // Has to stay below the hooks, which React needs in the same order on every render. Without a
  // pack nothing is drawn, even if the store says visible.
  if (!selectedPack) return null;
  const { amount, bonus } = selectedPack;
  return (
    <BottomSheet
      {...sheetButton(formatText(texts.button, rupee, amount), add)}
      isVisible={isVisible}
      handleClose={cancel}
    >
      <View style={styles.close}>
        <CloseButton onPress={cancel} />
      </View>
      <Image source={appImages.ruvaRozoIconNoShine} style={styles.icon} resizeMode="contain" />
      <Text weight="bold" accessibilityRole="header" style={styles.text}>
        {formatText(texts.add, rupee, amount)}
        <Text weight="bold" style={styles.reward}>{` ${rupee}${bonus} ${texts.reward}`}</Text>
      </Text>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', paddingTop: SIZES.s_8 },
  icon: { alignSelf: 'center', width: SIZES.s_80, height: SIZES.s_80 },
  text: {
    marginVertical: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_20,
    textAlign: 'center',
  },
  reward: { color: COLORS.warning4 },
});
