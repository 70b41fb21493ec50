/*
 * Shows the code of the current private table, with a button that copies it and a row of ways to
 * send it to friends. Whether the window is open is kept for each table in the store, so going to
 * another table shows that table's own state. The code comes from the table's general rules and is
 * passed as text to both `TableCode` and `ShareIcons`. The close button, a tap on a share icon and
 * `useGiveWay` share one way of closing.
 */
import { Image, StyleSheet, View } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';
import { GamePlayImages } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { GAME_PLAY_DIMENSIONS } from '../../../foundation/constants/layout';
import { SIZES } from '../../../foundation/constants/style';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { useCurrentTableId, useCurrentUiTable, useSdkSelector } from '../../../store/hooks';
import { setPrivateTableInviteModal } from '../../../store/uiGamePlayActions';
import { ModalBody } from '../../components/ModalBody';
import { ModalContainer } from '../../components/ModalContainer';
import { ModalHeader } from '../../components/ModalHeader';
import { useGiveWay } from '../../components/useGiveWay';
import { recordInvitation } from './recordInvitation';
import { ShareIcons } from './ShareIcons';

/** Friends come to a private table with its code. */
export function PrivateTableInvite() {
  const tableId = useCurrentTableId();
  const isVisible = useCurrentUiTable((table) => table.privateTable.showInviteModal);
  // The rules of a table may not be there yet. The code then becomes an empty text below, not the
  // word "undefined": copying is disabled and the host is not asked for an invitation.
  const code = useSdkSelector(
    ({ gameTableInfoReducer: { tables } }) =>
      tables[tableId]?.infoData.generalRules?.['Table Code'],
  );
  // Bound to the table on screen, so the windows of other tables keep their state.
  const close = () => setPrivateTableInviteModal(tableId, false);
  useGiveWay(close);
  return (
    <ModalContainer isVisible={isVisible}>
      <ModalHeader title={GamePlayMessages.inviteFriendsToPlayTitle} handleClose={close} />
      <ModalBody>
        <View style={styles.content}>
          <Text style={styles.text}>{GamePlayMessages.inviteFriendsToPlay}</Text>
          <TableCode code={`${code ?? ''}`} />
          <ShareIcons code={`${code ?? ''}`} done={close} />
        </View>
      </ModalBody>
    </ModalContainer>
  );
}

function TableCode({ code }: { code: string }) {
  // The tap is recorded before the copying, so the record counts attempts. The toast waits until
  // the text has been handed to the clipboard, as it tells the player that the code is copied.
  const copy = async () => {
    recordInvitation('copyCode');
    await copyText(code);
    showToast(sdkLocale.get('PrivateTableInvite.Text.CodeCopied'), TOAST_DURATIONS.MEDIUM);
  };
  // The whole box is the button, digits and picture alike. Its label is fixed and does not contain
  // the code.
  return (
    <TouchableView
      accessibilityLabel="Copy"
      accessibilityRole="button"
      disabled={code === ''}
      onPress={copy}
      style={styles.code}
    >
      <Text weight="bold" style={styles.digits}>
        {code}
      </Text>
      <Image source={GamePlayImages.Copy} resizeMode="contain" style={styles.copy} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  content: { maxWidth: 0.5 * GAME_PLAY_DIMENSIONS.width, alignItems: 'center', gap: SIZES.s_12 },
  text: { color: '#ffffffCC', fontSize: SIZES.s_12, lineHeight: SIZES.s_16, textAlign: 'center' },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_12,
    minWidth: SIZES.s_160,
    height: SIZES.s_36,
    paddingHorizontal: SIZES.s_16,
    borderRadius: SIZES.s_4,
    backgroundColor: '#00000066',
  },
  digits: { color: '#ffffff', fontSize: SIZES.s_18, letterSpacing: 2 },
  copy: { width: SIZES.s_16, height: SIZES.s_16 },
});
