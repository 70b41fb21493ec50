/*
 * Takes a chosen pack through local checks, the location gate and two server checks, and opens the
 * payment modes when all agree. Cheap checks come first, so an unfit amount costs no request. What
 * stops the deposit ends up in one of two states, `obstacle` or `breach`, for the sheets to show,
 * or is told elsewhere by a popup, prompt or toast. Reports are sent along the way, each at the
 * step it describes.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { USER_TYPES } from '@/constants/serverCodes';
import { isSuccess } from '@/core/api/firstError';
import type { ApiFailure } from '@/core/api/types';
import {
  checkPermission,
  SUBMIT_LOCATION_ACTIONS,
  setDeactivatedUserType20ModalVisibility,
} from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import { speaksByPopup } from '@/location/checkLocation';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { useAppDispatch } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { tellReason } from '@/utils/tellReason';
import { useIsOpen } from '@/utils/useIsOpen';
import { useOneAtATime } from '@/utils/useOneAtATime';
import {
  checkAddCashLimitBreached,
  getPreferredPaymentModes,
  setSetSelectedPack,
} from '../../depositApi';
import type { AddCashPack } from '../../depositRecords';
import type { Obstacle } from './AddCashLimitsCompliance';
import type { CheckReports } from './checkReports';
import { explainRefusal } from './explainRefusal';
import { type LimitBreach, readLimitBreach } from './limitBreach';

const { deposit } = LOCATION_OCCASIONS;

export type DepositChecks = ReturnType<typeof useDepositChecks>;

interface Deposit {
  pack?: AddCashPack;
  /** The least that may be added, in rupees. */
  minimum: number;
  reports: CheckReports;
  /**
   * Called in place of any server check when the amount is below the minimum.
   */
  onTooLittle: () => void;
}

/** Leads to the payment modes if nothing speaks against the deposit, and otherwise keeps why not. */
export function useDepositChecks({ pack, minimum, reports, onTooLittle }: Deposit) {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const isOpen = useIsOpen();
  const [obstacle, setObstacle] = useState<Obstacle>();
  const [breach, setBreach] = useState<LimitBreach>();

  // Answers true only when both requests succeed and the permission allows it. On false the reason
  // has already been kept or told, unless the screen was closed meanwhile.
  const mayDeposit = async (amount: number): Promise<boolean> => {
    // The requests run side by side. A failed limit check is turned into a value, since a
    // rejection would end the wait before the permission could be judged.
    const [permission, limits] = await Promise.all([
      dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.addCash)),
      dispatch(checkAddCashLimitBreached(amount)).catch((failure: ApiFailure) => failure),
    ]);
    const isAllowed = isSuccess(permission) && permission.data.isAllowedAnyBankWithdrawal;
    const text = 'Inside onContinue in Packs, checkPermissionRes, isUserTypeCheckPass';
    Logger.write(text, permission, isAllowed);
    // The player may have left during the wait; then no sheet appears and no payment screen opens
    // over another one.
    if (!isOpen()) return false;
    // Permission outranks the limits: when it is refused, the result of the limit check is
    // dropped.
    if (!isAllowed) {
      gressoClient.placePellithGresso(gressoFeatures.addCashKycCheckPermisionFail);
      // A successful answer that says no means missing KYC. A failed one is explained by its code,
      // which may leave no obstacle because the player has been told already.
      setObstacle(isSuccess(permission) ? 'kycMissing' : explainRefusal(permission));
      return false;
    }
    if (isSuccess(limits)) return true;
    const found = readLimitBreach(limits, minimum);
    // Also set when nothing was found, which clears a breach left from an earlier attempt.
    setBreach(found);
    if (found) reports.limitBreached(found);
    else tellReason(limits);
    return false;
  };

  // Runs inside the location gate. The pack goes to the store as well as to the route, and both
  // before the screen opens.
  const openPaymentModes = async (chosen: AddCashPack) => {
    if (!(await mayDeposit(chosen.amount))) return;
    reports.passed();
    void dispatch(setSetSelectedPack(chosen));
    openScreen(ROUTES.AddCash, { pack: chosen });
  };

  const goOn = useOneAtATime(async () => {
    // Comes before every check, so attempts without a pack or with too little are reported too.
    reports.begun(pack?.amount, minimum);
    Keyboard.dismiss();
    if (!pack) return;
    // Read from the store at the press, so a change since the last render counts.
    if (getUserSummaryFromState().userSummary.userType === USER_TYPES.deactivated) {
      void dispatch(setDeactivatedUserType20ModalVisibility(true));
      return;
    }
    // With a minimum of 20, 15 stops here and 20 goes on.
    if (pack.amount < minimum) return onTooLittle();
    // The payment modes recommend what is known when they open.
    dispatch(getPreferredPaymentModes()).catch(noop);
    // A granted permission is reported; a refused one is not.
    const { answer } = await passLocationGate(deposit, () => openPaymentModes(pack), {
      onAsk: () => reports.locationAsked(pack.amount),
      onAnswer: (isGranted) => isGranted && reports.locationGranted(pack.amount),
    });
    // For other answers there is nothing left to do here, as the payment modes are opened by the
    // callback.
    if (answer !== 'barred') return;
    reports.barred();
    // The sheet steps in only where no location popup tells the player, so the two do not appear
    // together.
    if (!speaksByPopup(deposit)) setObstacle('blocked');
  });
  // The clear functions set undefined, which the sheets read as hidden.
  return {
    goOn,
    obstacle,
    clearObstacle: () => setObstacle(undefined),
    breach,
    clearBreach: () => setBreach(undefined),
  };
}
