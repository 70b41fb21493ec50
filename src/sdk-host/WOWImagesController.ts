import { RUMMY_SDK_IMAGE_TYPES } from '@gameplay-sdk';
import { Image } from 'react-native';
import { Logger } from '@/core/logger';
import { buildConfig } from '@/platform/build';

const gamePlayImages = [
  'images/gamePlay/gameTable.jpg',
  'images/cards/backface/3x/backFace.png',
  'images/cards/backface/5x/backFace.png',
  'images/gamePlay/selectedTableBackground.png',
];

const { GameplayTable, SelectedTableBg } = RUMMY_SDK_IMAGE_TYPES.GamePlay;
const eventImageTypes: readonly string[] = [GameplayTable, SelectedTableBg, 'backface'];

/** The pictures that the game table wears while the WOW event runs. */
export class WOWImagesController {
  private static instance?: WOWImagesController;

  static getInstance(): WOWImagesController {
    WOWImagesController.instance ??= new WOWImagesController();
    return WOWImagesController.instance;
  }

  readonly gamePlayImagesBaseUrl = `${buildConfig.hosts.static}/app/wow/`;
  /** A table never mixes the event's pictures with its usual ones. */
  areAllGameplayImagesFetched = false;

  /** The base of a picture's address: the event's for those that it brings, once they are here. */
  getGameplayImagesBaseURIForZodozODE(imageType: string, localBase: string): string {
    const isOfEvent = eventImageTypes.includes(imageType);
    return isOfEvent && this.areAllGameplayImagesFetched ? this.gamePlayImagesBaseUrl : localBase;
  }

  async fetchGameplayImagesAndSetFlag(): Promise<void> {
    if (this.areAllGameplayImagesFetched) return;
    try {
      const addresses = gamePlayImages.map((path) => this.gamePlayImagesBaseUrl + path);
      const fetched = await Promise.all(addresses.map((address) => Image.prefetch(address)));
      // A browser says nothing when a picture is there, and rejects when it is not.
      this.areAllGameplayImagesFetched = !fetched.includes(false);
    } catch (error) {
      Logger.write('Error while fetching remote gameplay images', error);
    }
  }
}
