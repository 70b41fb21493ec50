/*
 * Draws a room instance for each private table among the joined games, keyed by room name so that
 * a room keeps its instance when others come or go.
 */
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { getVexaRoomNameFromTableId } from '../../foundation/utils/ids';
import { useSdkSelector } from '../../store/hooks';
import { VexaAudioVideoInstance } from './VexaAudioVideoInstance';

/** The audio and video rooms of the private tables at which the player sits. */
export function VexaAudioVideo() {
  // Joined to text because a new array would differ at each run.
  const tableIds = useSdkSelector(({ joinedGamesReducer: { joinedGames } }) =>
    Object.entries(joinedGames ?? {})
      .filter(([, { tableType }]) => tableType === TABLE_TYPE.PRIVATE)
      .map(([tableId]) => tableId)
      .join(),
  );
  // Splitting empty text leaves one empty piece, which the filter drops.
  return tableIds
    .split(',')
    .filter(Boolean)
    .map((tableId) => getVexaRoomNameFromTableId(Number.parseInt(tableId, 10)))
    .map((roomName) => <VexaAudioVideoInstance key={roomName} vexaRoomName={roomName} />);
}
