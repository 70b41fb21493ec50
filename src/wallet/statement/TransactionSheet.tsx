/*
 * Puts the details of an entry and its games into a scrolling bottom sheet, with a single button
 * beneath them. The entry and the running state go to the details and to useEntryAction, which
 * supplies the title and the press handler of the button. Visibility is left to the parent: the
 * sheet, its header, the action and the help center link are all given the same handleClose.
 */
import { StyleSheet, View } from 'react-native';
import { LOBBY_SCREEN_DIMENSIONS } from '@/constants/visual';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { SIZES } from '@/ui/theme';
import type { AccountStatementEntry } from '../walletRecords';
import { GameDetailsModal } from './GameDetailsModal';
import type { Running } from './results';
import { TransactionDetailsModal } from './TransactionDetailsModal';
import { useEntryAction } from './useEntryAction';

const textKeys = { title: 'Wallet.AccountStatement.Text.TableTransaction' } as const;

interface TransactionSheetProps {
  /** Stays while the sheet moves out of sight. */
  entry: AccountStatementEntry;
  /**
   * Separate from entry, so the sheet can be hidden while its content is still drawn.
   */
  isVisible: boolean;
  running: Running;
  /** The player's cash, when it is known. */
  total?: number;
  handleClose: () => void;
}

/** The details of an entry, its games, and what the player may want to do about it. */
export function TransactionSheet({
  entry,
  isVisible,
  running,
  total,
  handleClose,
}: TransactionSheetProps) {
  const texts = useResourceController(textKeys);
  // Needs the total as well, because what the button offers depends on whether the player can pay
  // the buy-in again.
  const action = useEntryAction({ entry, running, total, handleClose });
  // The key remounts the games when another entry is chosen, so a box that was open for the last
  // one does not stay open. The button is passed through actions and is not one of the scrolled
  // children.
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={handleClose}
      containerStyle={styles.sheet}
      headerContainer={() => (
        <View style={styles.header}>
          <ModalHeader title={texts.title} handleClose={handleClose} />
        </View>
      )}
      scrollViewContainerStyle={styles.content}
      actions={() => (
        <View style={styles.action}>
          <ButtonPrimary title={action.title} size="xxxlg" fullWidth onPress={action.onPress} />
        </View>
      )}
    >
      <TransactionDetailsModal entry={entry} running={running} handleClose={handleClose} />
      <GameDetailsModal key={entry.id} entry={entry} />
    </BottomSheetScrollable>
  );
}

/**
 * The height limit is worked out once, when the module loads: a lobby height of 800 allows a sheet
 * of 560.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: LOBBY_SCREEN_DIMENSIONS.height * 0.7 },
  header: { marginHorizontal: SIZES.s_16 },
  content: { marginBottom: SIZES.s_72 },
  action: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_12 },
});
