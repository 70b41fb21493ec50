/*
 * Asks for a table code, looks the table up through the SDK and hands a found one to onFound. The
 * button and the form's own submit share find, which keeps its failures in error for the form to
 * show. A code that is too short, a missing SDK and a refused lookup all end there, without a call
 * to onFound.
 */
import { type PrivateTableInfo, readRefusal } from '@gameplay-sdk';
import { useState } from 'react';
import { PRIVATE_TABLE_JOINING_CODE_LENGTH } from '@/constants/limits';
import { LOBBY_TEXT_CONSTANTS } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { CodeForm } from '@/foundation/ui/games/CodeForm';
import ResourceController, { formatText, useResourceController } from '@/locale';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { ButtonSuccess } from '@/ui/Button';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { coverApp } from '@/utils/underLoader';

const textKeys = {
  title: 'LobbyScreen.Text.EnterCode',
  hint: 'LobbyScreen.Text.EnterCodeToPlayGame',
  tooShort: 'LobbyScreen.Text.PrivateTableJoiningCodeLengthError',
} as const;

interface GetPrivateTableDetailsProps {
  onFound: (table: PrivateTableInfo) => void;
  /**
   * Follows the focus of the field, not single keystrokes: true on focus, false on blur.
   */
  onTyping: (isTyping: boolean) => void;
}

/** Asks for the code of a private table and finds the table. */
export function GetPrivateTableDetails({ onFound, onTyping }: GetPrivateTableDetailsProps) {
  const texts = useResourceController(textKeys);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const find = async () => {
    // Reported before the length is checked, so tries with a short code count too.
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.PrivateTables, {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.getPrivateTableDetails,
    });
    if (code.length < PRIVATE_TABLE_JOINING_CODE_LENGTH) {
      setError(formatText(texts.tooShort, PRIVATE_TABLE_JOINING_CODE_LENGTH));
      return;
    }
    // The app stays covered until uncover is called, so a new way out below this line has to call
    // it as well.
    const uncover = coverApp(ResourceController.get('Loader.Message.FetchingDetails'));
    // An empty message also gives way to the general text; with ?? the error would stay blank.
    const failed = (message?: string) =>
      setError(message || ResourceController.get('Global.Text.GenericError'));
    const sdk = await getRummyGameSDKInstance();
    if (!sdk) {
      uncover();
      failed();
      return;
    }
    void sdk.getPrivateTableDetails(
      (isFound, data) => {
        // Uncovered for both outcomes, before the table or the error is passed on.
        uncover();
        if (isFound) onFound(data);
        else failed(readRefusal(data).message);
      },
      0,
      code,
    );
  };

  return (
    <CodeForm
      Text={Text}
      typedStyle={fontFace('bold')}
      words={texts}
      length={PRIVATE_TABLE_JOINING_CODE_LENGTH}
      code={code}
      error={error}
      onChange={setCode}
      onFocus={() => {
        // Coming back to the field clears the last error, so the player doesn't correct the code
        // beneath an outdated complaint.
        setError('');
        appEventEmitter.emit('scrollLobby', { direction: 'up' });
        onTyping(true);
      }}
      onBlur={() => onTyping(false)}
      onSubmit={find}
      button={
        <ButtonSuccess title={LOBBY_TEXT_CONSTANTS.ContinueText} size="xxlg" onPress={find} />
      }
    />
  );
}
