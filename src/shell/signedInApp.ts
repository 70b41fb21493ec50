import { addGameSlices } from '@/store/gameSlices';

export { InfoModal } from '@/overlays/InfoModal';
export { WOWImagesController } from '@/sdk-host/WOWImagesController';
export { AppStack } from './AppStack';
export { InitialProfileRegistrationScreen } from './login/InitialProfileRegistrationScreen';
export { WelcomeScreen } from './login/WelcomeScreen';

// Before any request whose reply the game's slices hold as well.
addGameSlices();
