import { useEffect, useEffectEvent } from 'react';
import { Logger } from '@/core/logger';
import { onOtpMessage, readMessageHash } from '@/platform/otpMessages';

/** Hands over the code that the phone finds in a text message, where it is the second word. */
export function useReceivedCode(take: (code: string) => void): void {
  const read = useEffectEvent((text: string) => {
    const [, code] = text.split(' ');
    if (code) take(code);
  });
  useEffect(() => {
    readMessageHash().then(
      (hash) => Logger.write('Resolved -->', hash),
      (error) => Logger.write('Error occured while getting hashes', error),
    );
    return onOtpMessage(
      (text) => read(text),
      (error) => Logger.write('Error---', error),
    );
  }, []);
}
