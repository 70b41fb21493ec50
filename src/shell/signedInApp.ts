/*
 * Offers the signed-in part of the app through one import, which on loading also adds the game's
 * slices and gives the locale a way to set the games' language.
 */
import { GamesController } from '@gameplay-sdk';
import ResourceController from '@/locale';
import { addGameSlices } from '@/store/gameSlices';

export { InfoModal } from '@/overlays/InfoModal';
export { InitialProfileRegistrationScreen } from './login/newPlayer/InitialProfileRegistrationScreen';
export { WelcomeScreen } from './login/newPlayer/WelcomeScreen';
export { askForEntry, enterApp } from './session/enterApp';
export { SignedInScreens } from './signedIn/SignedInScreens';

// Before any request whose reply the game's slices hold as well.
addGameSlices();
ResourceController.connectGames((language) => GamesController.setAppLanguage(language));
