import type { PrivateTableInfo } from '@gameplay-sdk';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { PRIVATE_TABLE_JOINING_CODE_LENGTH } from '@/constants/limits';
import { LOBBY_TEXT_CONSTANTS } from '@/constants/lobby';
import { CleverTapEvents } from '@/core/analytics/cleverTap';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { showLoading } from '@/core/api/apiCreator';
import { appEventEmitter } from '@/core/appEventEmitter';
import ResourceController, { formatText, useResourceController } from '@/locale';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppDispatch } from '@/store';
import { ButtonSuccess } from '@/ui/Button';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  title: 'LobbyScreen.Text.EnterCode',
  hint: 'LobbyScreen.Text.EnterCodeToPlayGame',
  tooShort: 'LobbyScreen.Text.PrivateTableJoiningCodeLengthError',
} as const;

interface GetPrivateTableDetailsProps {
  onFound: (table: PrivateTableInfo) => void;
  onTyping: (isTyping: boolean) => void;
}

/** Asks for the code of a private table and finds the table. */
export function GetPrivateTableDetails({ onFound, onTyping }: GetPrivateTableDetailsProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const find = async () => {
    CleverTapEvents.recordEvent(ANALYTIC_EVENTS.CleverTap.PrivateTables, {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.getPrivateTableDetails,
    });
    if (code.length < PRIVATE_TABLE_JOINING_CODE_LENGTH) {
      setError(formatText(texts.tooShort, PRIVATE_TABLE_JOINING_CODE_LENGTH));
      return;
    }
    void dispatch(showLoading(true, ResourceController.get('Loader.Message.FetchingDetails')));
    const failed = (message?: string) =>
      setError(message || ResourceController.get('Global.Text.GenericError'));
    const sdk = await getRummyGameSDKInstance();
    if (!sdk) {
      void dispatch(showLoading(false));
      failed();
      return;
    }
    void sdk.getPrivateTableDetails(
      (isFound, data) => {
        void dispatch(showLoading(false));
        if (isFound) onFound(data as PrivateTableInfo);
        else failed((data as { message?: string } | undefined)?.message);
      },
      0,
      code,
    );
  };

  return (
    <>
      <Text weight="bold" style={styles.text}>
        {texts.title}
      </Text>
      <TextInput
        accessibilityLabel={texts.title}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        maxLength={PRIVATE_TABLE_JOINING_CODE_LENGTH}
        onBlur={() => onTyping(false)}
        onChangeText={setCode}
        onFocus={() => {
          setError('');
          appEventEmitter.emit('scrollLobby', { direction: 'up' });
          onTyping(true);
        }}
        onSubmitEditing={find}
        placeholder="EG. 123456"
        placeholderTextColor={COLORS.whiteAccentWithOpacity60}
        selectTextOnFocus
        style={[styles.code, !!error && styles.wrong]}
        value={code}
      />
      {error ? <Text style={styles.error}>{error}</Text> : null}
      <Text style={styles.text}>{texts.hint}</Text>
      <ButtonSuccess title={LOBBY_TEXT_CONSTANTS.ContinueText} size="xxlg" onPress={find} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  code: {
    height: SIZES.s_48,
    padding: 0,
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_8,
    borderColor: COLORS.whiteAccentWithOpacity32,
    color: COLORS.white,
    fontSize: SIZES.s_20,
    textAlign: 'center',
    ...fontFace('bold'),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  wrong: { borderColor: COLORS.danger1 },
  error: { color: COLORS.danger1, fontSize: SIZES.s_12, textAlign: 'center' },
});
