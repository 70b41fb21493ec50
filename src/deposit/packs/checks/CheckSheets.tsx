/*
 * Turns the state kept by the deposit checks into two sheets, one for an obstacle and one for a
 * breached limit. Each is visible while its value is defined, and its handlers clear that value to
 * close it. From the breach sheet the player can also go on with a smaller amount, which is handed
 * to the caller, who has to choose the pack for it.
 */
import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { ROUTES } from '@/constants/routes';
import { useIsKycMandatory } from '@/kyc/useIsKycMandatory';
import { formatText, useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { AddCashLimitsCompliance } from './AddCashLimitsCompliance';
import type { CheckReports } from './checkReports';
import { LimitBreachKYCModal } from './LimitBreachKYCModal';
import type { DepositChecks } from './useDepositChecks';

const textKeys = { addLess: 'AddCash.LimitBreach.VerifyKyc.Modal.OrAdd' } as const;

interface CheckSheetsProps {
  checks: DepositChecks;
  /** Of the chosen pack. */
  amount?: number;
  reports: CheckReports;
  /**
   * Gets the amount that was on offer, after the breach has been cleared.
   */
  onAddLess: (amount: number) => void;
}

/** What speaks against a deposit, with the ways on that the player has. */
export function CheckSheets({ checks, amount, reports, onAddLess }: CheckSheetsProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // The prompt for KYC then stands in place of this sheet.
  const isKycMandatory = useIsKycMandatory();
  const { obstacle, clearObstacle, breach, clearBreach } = checks;
  // 0 stands both for no breach and for a breach that no smaller amount would avoid; either way
  // the link is left out.
  const remaining = breach?.remaining ?? 0;
  // Used by the obstacle sheet alone, as the breach sheet opens KYC by itself. The obstacle is
  // cleared before leaving, or its sheet would still count as open on the way back.
  const verifyKyc = () => {
    reports.kycTaken(amount);
    clearObstacle();
    openScreen(ROUTES.KYC, {
      showAddCashLimitComplianceMsg: true,
      source: KYC_PAGE_SOURCE.addCash,
    });
  };
  // `remaining` is a constant of this render, so clearing the breach first does not turn the
  // offered amount into 0.
  const addLess = () => {
    clearBreach();
    onAddLess(remaining);
    reports.lessTaken(remaining);
  };
  // Both sheets stay mounted while hidden, which is why the first needs 'blocked' as a stand-by
  // when there is no obstacle.
  return (
    <>
      {isKycMandatory ? null : (
        <AddCashLimitsCompliance
          obstacle={obstacle ?? 'blocked'}
          isVisible={obstacle !== undefined}
          handleClose={clearObstacle}
          onVerifyKyc={verifyKyc}
        />
      )}
      <LimitBreachKYCModal isVisible={breach !== undefined} handleClose={clearBreach}>
        {remaining > 0 ? (
          <Text accessibilityRole="link" onPress={addLess} style={styles.link}>
            {formatText(texts.addLess, UNICODE_SYMBOLS.rupee, remaining)}
          </Text>
        ) : null}
      </LimitBreachKYCModal>
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    padding: SIZES.s_12,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textDecorationLine: 'underline',
  },
});
