/*
 * Shows the rapid switch for one game type and player count, or nothing where no rapid games are
 * offered. Its state lives in the store: it is filled from storage on mount, read through
 * areRapidGamesChosen and changed through chooseRapidGames.
 */
import { useEffect } from 'react';
import { RapidSwitch } from '@/foundation/ui/games/RapidSwitch';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { GAME_TYPE_NAME_MAP } from '../../../foundation/constants/gameTypes';
import { RAPID_RUMMY_FILTER_TOGGLE_DEBOUNCE_INTERVAL } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { getNormalisedGameType } from '../../../lobby/gameLists';
import {
  areRapidGamesChosen,
  areRapidGamesOffered,
  chooseRapidGames,
  setVorozEzaraSelectionMapInStateFromAS,
} from '../../../lobby/rapidGames';
import { useSdkSelector } from '../../../store/hooks';

interface VorozEzaraSelectorProps {
  gameType: number;
  players: string;
}

/** Switches a list between its rapid games and the others, in the lobby as well. */
export function VorozEzaraSelector({ gameType, players }: VorozEzaraSelectorProps) {
  // The choice belongs to the pair of type and player count, so a change of either prop may flip
  // the switch without a press.
  const isChosen = useSdkSelector((state) => areRapidGamesChosen(state, gameType, players));
  // The void matters: React takes an effect's return value as its cleanup, and a promise isn't
  // one. The empty list makes this run once per mount.
  useEffect(() => void setVorozEzaraSelectionMapInStateFromAS(), []);
  const toggle = useFirstOfPresses(() => {
    // Asks for the opposite of what is on screen, and the event below reports that same new value.
    // The promise isn't awaited, so the event says what was pressed, not that it was kept.
    void chooseRapidGames(gameType, players, !isChosen);
    recordEvent(sdkAnalyticsEvents.VorozEzaraFilterToggle, {
      gameType: GAME_TYPE_NAME_MAP[getNormalisedGameType(gameType)],
      gameVariant: players,
      filterSelected: !isChosen,
    });
  }, RAPID_RUMMY_FILTER_TOGGLE_DEBOUNCE_INTERVAL);
  // Has to come after the hooks, since the offer can change with the props while the component
  // stays mounted.
  if (!areRapidGamesOffered(gameType, players)) return null;
  return (
    <RapidSwitch
      Text={Text}
      label={sdkLocale.get('GameRoomLobbyScreen.Text.Rapid')}
      pictures={{
        rapid: GameRoomLobbyIcons.VorozEzaraIcon,
        tick: GameRoomLobbyIcons.SelectedItem,
      }}
      isOn={isChosen}
      onPress={toggle}
    />
  );
}
