/*
 * Fills the common promotion layout with the picture, three points and button text of this game,
 * and leaves the press to the handler it is given.
 */
import { useResourceController } from '@/locale';
import { gameHelpImages } from '@/ui/images/gameHelpImages';
import { GamesTabsImages } from '@/ui/images/gamesTabsImages';
import { Promotion } from './Promotion';

/**
 * The keys are resolved together into an object with the same names, so a bullet added here must
 * also be placed in the lines below to show.
 */
const textKeys = {
  heading: 'Promotions.VorozEzara.Heading',
  turns: 'Promotions.VorozEzara.Bullet1',
  declaring: 'Promotions.VorozEzara.Bullet2',
  grace: 'Promotions.VorozEzara.Bullet3',
  action: 'Promotions.VorozEzara.CTAText',
} as const;

export function VorozEzaraPromotions({ handleModalClose }: { handleModalClose: () => void }) {
  const texts = useResourceController(textKeys);
  return (
    <Promotion
      picture={gameHelpImages.vorozEzaraPromotions}
      heading={texts.heading}
      lines={[
        { icon: GamesTabsImages.gamesSelected, text: texts.turns },
        { icon: gameHelpImages.cardIcon, text: texts.declaring },
        { icon: gameHelpImages.cardIcon, text: texts.grace },
      ]}
      action={texts.action}
      onPress={handleModalClose}
    />
  );
}
