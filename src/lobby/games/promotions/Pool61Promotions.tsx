/*
 * Fills the common promotion layout for Pool 61, with a button that also selects that game type.
 * Closing the surrounding modal in another way leaves the selected game as it was, because the
 * selection happens here and not in the close handler.
 */
import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { gameHelpImages } from '@/ui/images/gameHelpImages';
import { GamesTabsImages } from '@/ui/images/gamesTabsImages';
import { setCurrentGameType } from '../../lobbyActions';
import { Promotion } from './Promotion';

const textKeys = {
  heading: 'Promotions.Pool61.Heading',
  quick: 'Promotions.Pool61.Bullet1',
  points: 'Promotions.Pool61.Bullet2',
  action: 'Promotions.Pool61.CTAText',
} as const;

export function Pool61Promotions({ handleModalClose }: { handleModalClose: () => void }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  return (
    <Promotion
      picture={gameHelpImages.pool61Promotions}
      heading={texts.heading}
      lines={[
        { icon: GamesTabsImages.gamesSelected, text: texts.quick },
        { icon: gameHelpImages.cardIcon, text: texts.points },
      ]}
      action={texts.action}
      onPress={() => {
        // Started before the close and not awaited, so the popup goes at once.
        void dispatch(setCurrentGameType(GAME_TYPES_IDENTIFIER.Pool61));
        handleModalClose();
      }}
    />
  );
}
