/*
 * Shows the switch for rapid games, with a tooltip that explains it and a promotion that may open
 * once it is on. The choice lives in the store under the game type and the number of players, and
 * a press changes it through chooseRapidGames. The tooltip and the promotion each go through an
 * arbitrating hook, which is told whether there is a cause and whether the list is in sight.
 */
import {
  areRapidGamesChosen,
  areRapidGamesOffered,
  chooseRapidGames,
  GAME_TYPE_NAME_MAP,
  setVorozEzaraSelectionMapInStateFromAS,
} from '@gameplay-sdk';
import { useEffect } from 'react';
import { PROMOTIONS_MODAL_TYPES, TOOLTIP_TYPES } from '@/constants/tooltips';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { RapidSwitch } from '@/foundation/ui/games/RapidSwitch';
import { useResourceController } from '@/locale';
import { useArbitratedPopup } from '@/overlays/tooltips/useArbitratedPopup';
import { useArbitratedTooltip } from '@/overlays/tooltips/useArbitratedTooltip';
import { useAppSelector } from '@/store';
import { GameRoomLobbyIcons, LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TooltipNote } from '@/ui/TooltipNote';
import { SIZES } from '@/ui/theme';
import { changeLists } from './changeLists';
import { PromotionsModal } from './promotions/PromotionsModal';
import { VorozEzaraPromotions } from './promotions/VorozEzaraPromotions';
import { useIsInSight } from './useIsInSight';

const textKeys = {
  rapid: 'LobbyScreen.Text.Rapid',
  heading: 'LobbyScreen.Tooltip.VorozEzaraFilterHeading',
  description: 'LobbyScreen.Tooltip.VorozEzaraFilterDescription',
} as const;

const { VorozEzaraFilterToggle, VorozEzaraFilterTooltipSeen, VorozEzaraPromotionsModalSeen } =
  ANALYTIC_EVENTS.CleverTap;

interface VorozEzaraSelectorProps {
  gameType: number;
  players: string;
}

/** Switches a list between its rapid games and the others. */
export function VorozEzaraSelector({ gameType, players }: VorozEzaraSelectorProps) {
  const texts = useResourceController(textKeys);
  const isInSight = useIsInSight();
  // Runs once after mounting. The void drops the return value, because React would take anything
  // returned from an effect for its cleanup.
  useEffect(() => void setVorozEzaraSelectionMapInStateFromAS(), []);
  const isOffered = areRapidGamesOffered(gameType, players);
  // Asked for this game type and number of players, so the switch may be on for one list and off
  // for another.
  const isChosen = useAppSelector((state) => areRapidGamesChosen(state, gameType, players));
  const tooltip = useArbitratedTooltip(TOOLTIP_TYPES.RAPID_RUMMY_FILTER_TOOLTIP, {
    hasCause: isOffered,
    isInSight,
    onShown: () => tellCleverTap(VorozEzaraFilterTooltipSeen),
  });
  // Needs more than the tooltip does: rapid games must be offered and also chosen. While the
  // switch is off, the promotion has no cause.
  const promotion = useArbitratedPopup(PROMOTIONS_MODAL_TYPES.vorozEzaraPromotions, {
    hasCause: isOffered && isChosen,
    isInSight,
    onShown: () => tellCleverTap(VorozEzaraPromotionsModalSeen),
  });
  // Must stay below the hooks, which have to run at every render. Without an offer they are told
  // so through hasCause.
  if (!isOffered) return null;

  const toggle = () =>
    changeLists(async () => {
      // Awaited before the report, so a choice that fails is not reported. Both use isChosen as it
      // was at the press: from off, true is passed here and true is reported as filterSelected,
      // even if the store has changed by then.
      await chooseRapidGames(gameType, players, !isChosen);
      // A game type without a name in the map is reported as an empty string.
      tellCleverTap(VorozEzaraFilterToggle, {
        gameType: lookUp(GAME_TYPE_NAME_MAP, gameType) ?? '',
        gameVariant: players,
        filterSelected: !isChosen,
      });
    });
  // The promotion is a sibling of the tooltip and not its child, so each opens and closes by
  // itself. The same close function goes to the modal and to its content, so either can end it.
  return (
    <>
      <TooltipBubble
        {...tooltip}
        gap={SIZES.s_4}
        leansLeft
        content={(close) => (
          <TooltipNote heading={texts.heading} text={texts.description} onClose={close} />
        )}
      >
        <RapidSwitch
          Text={Text}
          label={texts.rapid}
          pictures={{ rapid: LobbyIcons.VorozEzaraIcon, tick: GameRoomLobbyIcons.SelectedItem }}
          isOn={isChosen}
          onPress={toggle}
        />
      </TooltipBubble>
      <PromotionsModal isVisible={promotion.isVisible} handleClose={promotion.close}>
        <VorozEzaraPromotions handleModalClose={promotion.close} />
      </PromotionsModal>
    </>
  );
}
