/*
 * Fills the common promotion layout with the picture, texts and icons of the express games, and
 * passes the press on its button to the handler it is given.
 */
import { useResourceController } from '@/locale';
import { gameHelpImages } from '@/ui/images/gameHelpImages';
import { GamesTabsImages } from '@/ui/images/gamesTabsImages';
import { Promotion } from './Promotion';

/**
 * The three bullets must differ once translated, because Promotion uses each line's text as its
 * React key.
 */
const textKeys = {
  heading: 'Promotions.Express.Heading',
  fast: 'Promotions.Express.Bullet1',
  oneDeal: 'Promotions.Express.Bullet2',
  winner: 'Promotions.Express.Bullet3',
  action: 'Promotions.Express.CTAText',
} as const;

export function ExpressPromotions({ handleModalClose }: { handleModalClose: () => void }) {
  const texts = useResourceController(textKeys);
  return (
    <Promotion
      picture={gameHelpImages.expressPromotion}
      heading={texts.heading}
      lines={[
        { icon: GamesTabsImages.gamesSelected, text: texts.fast },
        { icon: gameHelpImages.cardIcon, text: texts.oneDeal },
        { icon: gameHelpImages.cardIcon, text: texts.winner },
      ]}
      action={texts.action}
      onPress={handleModalClose}
    />
  );
}
