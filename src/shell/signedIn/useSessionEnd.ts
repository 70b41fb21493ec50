import { useEffect } from 'react';
import { appEventEmitter } from '@/core/appEventEmitter';
import ResourceController from '@/locale';
import { showAlert } from '@/platform/alert';
import { restartScript, showSplash } from '@/platform/app';

/**
 * Takes a player whose session the server has ended back to the login. At a table nothing interrupts
 * them: the lobby asks the server again when they return.
 */
export function useSessionEnd(isInLobby: boolean): void {
  useEffect(() => {
    if (!isInLobby) return;
    const stopListening = appEventEmitter.on('sessionEnded', async (reason) => {
      stopListening();
      const message = reason || ResourceController.get('Global.Text.GenericError');
      await showAlert({ title: '', message, dismissable: false });
      showSplash();
      restartScript();
    });
    return stopListening;
  }, [isInLobby]);
}
