/*
 * Draws the button that opens the sheet of account statements, with a tooltip around it that a
 * remote flag can switch on. A press reports itself to analytics and sets isOpen, which is passed
 * down to the sheet; the sheet sets it back through `close`. The sheet sits in an error boundary
 * of its own, so an error thrown while it is drawn doesn't take the button or the rest of the
 * wallet with it.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { TOAST_DURATIONS } from '@/constants/timing';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { ToastMessage } from '@/core/toast';
import ResourceController, { useResourceController } from '@/locale';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { useArbitratedTooltip } from '@/overlays/tooltips/useArbitratedTooltip';
import { appImages } from '@/ui/images/appImages';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TooltipNote } from '@/ui/TooltipNote';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getWalletBalance } from '../balances';
import { useIsDownloading } from './downloadPeriod';
import { UserStatementDownload } from './UserStatementDownload';

const textKeys = {
  isNew: 'WalletScreen.Text.New',
  explanation: 'WalletScreen.Tooltip.UserStatement.Text',
} as const;

const { userStatementTooltipSeen, downloadPDFTopClick } = ANALYTIC_EVENTS.CleverTap;

/**
 * The balance is read at the moment of the press, so the event carries the current one and not
 * that of the last draw.
 */
function reportPress(): void {
  tellCleverTap(downloadPDFTopClick);
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.DownloadpdfClicked, {
    walletBalance: getWalletBalance(),
  });
}

/** Opens the download of the account statement, and explains itself while it is new to the player. */
export function StatementButton() {
  const texts = useResourceController(textKeys);
  const isDownloading = useIsDownloading();
  const [isOpen, setIsOpen] = useState(false);
  // The initializer runs once for each mount, so a flag that changes later has no effect until the
  // button is mounted again.
  const [isTooltipOn] = useState(() => readRemoteBoolean('enable_user_statement_tooltip'));
  const tooltip = useArbitratedTooltip(TOOLTIP_TYPES.USER_STATEMENT_TOOLTIP, {
    hasCause: isTooltipOn,
    isInSight: true,
    // Reported from the callback and not on mounting, since the flag being on doesn't yet mean
    // that the note was on screen.
    onShown: () => tellCleverTap(userStatementTooltipSeen),
  });
  return (
    <>
      <TooltipBubble
        {...tooltip}
        // Beside the balance.
        content={(close) => (
          <TooltipNote
            heading={texts.isNew}
            text={texts.explanation}
            width={SIZES.s_120}
            onClose={close}
          />
        )}
      >
        <TouchableView
          accessibilityLabel={texts.explanation}
          accessibilityRole="button"
          onPress={() => {
            reportPress();
            setIsOpen(true);
          }}
        >
          {isDownloading ? (
            <ActivityIndicator color={COLORS.secondary2} style={styles.icon} />
          ) : (
            <Image source={appImages.DownloadUserStatement} style={styles.icon} />
          )}
        </TouchableView>
      </TooltipBubble>
      <StatementSheet isOpen={isOpen} close={() => setIsOpen(false)} />
    </>
  );
}

interface StatementSheetProps {
  isOpen: boolean;
  close: () => void;
}

/** The sheet with the statements. If it fails, it closes, and the wallet stays. */
function StatementSheet({ isOpen, close }: StatementSheetProps) {
  // Works as the fallback of the boundary: it draws nothing and leaves the clean-up to a
  // microtask, because state of other components must not be set during a render.
  const handleStatementModalError = (error: Error, resetError: () => void) => {
    // Not while this is being drawn.
    queueMicrotask(() => {
      // Closing goes together with resetError below. Without it the content would come back with
      // isOpen still true and could fail again at once.
      close();
      ToastMessage({
        message: ResourceController.get('Global.Text.GenericError'),
        duration: TOAST_DURATIONS.SHORT,
      });
      Logger.write('failed to load the user statements', error);
      resetError();
    });
    return null;
  };
  // The sheet stays mounted while it is closed and only gets another isOpen, so its state outlives
  // a closing.
  return (
    <ErrorBoundary fallback={handleStatementModalError}>
      <UserStatementDownload userStatementModalVisiblity={isOpen} closeModal={close} />
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
});
