import ResourceController from '@/locale';
import { coverApp } from '@/utils/underLoader';

/** Covers the screen while the player goes to a game; gives the way to uncover it. */
export const coverLobby = (): (() => void) =>
  coverApp(ResourceController.get('Loader.Message.JoiningGame'));
