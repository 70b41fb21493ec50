import { useState } from 'react';
import { CodeForm } from '@/foundation/ui/games/CodeForm';
import { CLEVERTAP_EVENTS_ACTIONS, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { ButtonSuccess } from '../../../foundation/components/Button';
import { fontFace, Text } from '../../../foundation/components/Text';
import { PRIVATE_TABLE_JOINING_CODE_LENGTH } from '../../../foundation/constants/limits';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { fetchPrivateTableDetails } from '../../../host/privateTables';
import type { PrivateTableInfo } from '../../../lobby/gameLists';

const text = (name: string) => sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`);

interface GetPrivateTableDetailsProps {
  onFound: (table: PrivateTableInfo) => void;
  onTyping: (isTyping: boolean) => void;
}

/** Asks for the code of a private table and finds the table. */
export function GetPrivateTableDetails({ onFound, onTyping }: GetPrivateTableDetailsProps) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isFinding, setIsFinding] = useState(false);

  const find = async () => {
    recordEvent(sdkAnalyticsEvents.PrivateTables, {
      action: CLEVERTAP_EVENTS_ACTIONS.getPrivateTableDetails,
    });
    if (code.length < PRIVATE_TABLE_JOINING_CODE_LENGTH) {
      const message = text('PrivateTableJoiningCodeLengthError');
      setError(getFormattedMessage(message, [PRIVATE_TABLE_JOINING_CODE_LENGTH]));
      return;
    }
    setIsFinding(true);
    const [isFound, details] = await fetchPrivateTableDetails(code);
    setIsFinding(false);
    if (isFound) onFound(details);
    else setError(details.message);
  };

  return (
    <CodeForm
      Text={Text}
      typedStyle={fontFace('bold')}
      words={{ title: text('EnterCode'), hint: text('EnterCodeToPlayGame') }}
      length={PRIVATE_TABLE_JOINING_CODE_LENGTH}
      code={code}
      error={error}
      onChange={setCode}
      onFocus={() => {
        setError('');
        onTyping(true);
      }}
      onBlur={() => onTyping(false)}
      onSubmit={find}
      button={
        <ButtonSuccess
          size="xxlg"
          title="Continue"
          isLoading={isFinding}
          disabled={isFinding}
          onPress={find}
        />
      }
    />
  );
}
