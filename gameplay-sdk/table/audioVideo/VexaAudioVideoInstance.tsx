import {
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import { type RoomControls, RoomView } from '@/platform/roomService';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTableId, useCurrentUiTable, useSdkSelector } from '../../store/hooks';
import {
  getIsReduxStructureInitialisedForRoom,
  getIsRoomConnected,
  getParticipantSidFromAudioTracks,
} from '../../store/selectors/vexaRooms';
import { initialiseRoomDetails } from '../../store/vexaRoomActions';
import { type EM_UI_EVENTS, type UiEvents, uiBus } from '../events';
import { createRoomKeeper, type RoomKeeper } from './createRoomKeeper';
import { roomListeners } from './roomListeners';

/** What keeps the player out of a table's room for now. */
type Hindrance = 'otherTable' | 'background' | 'offline';

function useHindrance(tableId: number): Hindrance | undefined {
  const isOnScreen = useCurrentTableId() === tableId;
  const isOnline = useSdkSelector(
    ({ gamePlayReducer: { tables }, gamePlayRoomReducer: { networkState } }) =>
      !!networkState[tables[tableId]?.WSUrl ?? ''],
  );
  const [activity, setActivity] = useState(currentAppState);
  useEffect(() => onAppStateChange(setActivity), []);

  if (!isOnScreen) return 'otherTable';
  if (activity !== 'active') return 'background';
  return isOnline ? undefined : 'offline';
}

/** What the log says of leaving a room, and of coming back once nothing hinders any more. */
const logLines = (room: number, user: number): Record<Hindrance, [left: string, back: string]> => ({
  otherTable: [
    `Calling disconnect from room ${room} for user ${user} because its table is not on screen`,
    `Calling connect for room ${room} for user ${user} as no connect request is in process`,
  ],
  background: [
    `Calling disconnect from room ${room} for userId ${user} appState === background`,
    `Calling connect from room ${room} for user ${user} from appState === active`,
  ],
  offline: [
    `Calling disconnect from room ${room} for user ${user} because of no internet`,
    `Calling connect from room ${room} for user ${user} from connected state`,
  ],
});

type RoomEvent = keyof typeof EM_UI_EVENTS.vexaSdkEvents;

function useRoomEvent<Name extends RoomEvent>(
  name: Name,
  roomName: number,
  act: (payload: UiEvents[Name]) => void,
) {
  const take = useEffectEvent((payload: UiEvents[Name]) => {
    if (payload.vexaRoomName === roomName) act(payload);
  });
  useEffect(() => uiBus.on(name, (payload: UiEvents[Name]) => take(payload)), [name]);
}

/** Comes into the room as soon as nothing hinders the player, and leaves it when something does. */
function usePresence(vexaRoomName: number, keeper: RoomKeeper, hindrance: Hindrance | undefined) {
  const user = UserInfo.getInstance().getUserId();
  const lastHindrance = useRef<Hindrance>('otherTable');
  const isLeaving = useCurrentUiTable((table) => table.leaveTableDialog.showLeaveTableDialog);

  // Whoever thinks of leaving the table is neither seen nor heard any more.
  useEffect(() => {
    if (!isLeaving) return;
    keeper.leave(
      `Calling disconnect from room ${vexaRoomName} for user ${user} because leave table dialog is shown`,
    );
  }, [isLeaving, keeper, vexaRoomName, user]);

  useEffect(() => {
    const [left, back] = logLines(vexaRoomName, user)[hindrance ?? lastHindrance.current];
    if (!hindrance) return void keeper.come(back);
    lastHindrance.current = hindrance;
    keeper.leave(left);
  }, [hindrance, keeper, vexaRoomName, user]);

  // As a layout effect it ends while the view is still there.
  useLayoutEffect(
    () => () =>
      keeper.leave(
        `Calling disconnect from room ${vexaRoomName} for userId ${user} because its table has gone`,
      ),
    [keeper, vexaRoomName, user],
  );
}

/** Hands on to the room what the player turns on and off. */
function useSwitches(
  vexaRoomName: number,
  view: RefObject<RoomControls | null>,
  onTurnedOn: () => void,
) {
  useRoomEvent('toggleLocalAudioTrack', vexaRoomName, ({ isAudioEnabled }) => {
    view.current?.setLocalAudioEnabled(isAudioEnabled);
    if (isAudioEnabled) onTurnedOn();
  });
  useRoomEvent('toggleLocalVideoTrack', vexaRoomName, ({ isVideoEnabled }) => {
    view.current?.setLocalVideoEnabled(isVideoEnabled);
    if (isVideoEnabled) onTurnedOn();
  });
  useRoomEvent('toggleParticipantAudioTrack', vexaRoomName, ({ userId, isAudioEnabled }) => {
    const sid = getParticipantSidFromAudioTracks(vexaRoomName, userId);
    if (sid) view.current?.toggleParticipantAudio(sid, isAudioEnabled);
  });
  useRoomEvent('toggleParticipantVideoTrack', vexaRoomName, (choice) => {
    view.current?.toggleParticipantVideo(choice.participantDetails.sid, choice.isVideoEnabled);
  });
}

/** Keeps the player in the room of a table for as long as they look at that table. */
export function VexaAudioVideoInstance({ vexaRoomName }: { vexaRoomName: number }) {
  const view = useRef<RoomControls>(null);
  const [keeper] = useState(() => createRoomKeeper(vexaRoomName, () => view.current));
  const [listeners] = useState(() => roomListeners(vexaRoomName, () => view.current));
  const hindrance = useHindrance(vexaRoomName);

  useEffect(() => {
    if (getIsReduxStructureInitialisedForRoom(vexaRoomName)) return;
    initialiseRoomDetails(vexaRoomName);
  }, [vexaRoomName]);
  usePresence(vexaRoomName, keeper, hindrance);
  useSwitches(vexaRoomName, view, () => {
    // Also a way back into a room that was left or did not answer.
    if (hindrance || getIsRoomConnected(vexaRoomName)) return;
    const user = UserInfo.getInstance().getUserId();
    void keeper.come(
      `Calling connect for room ${vexaRoomName} for user ${user} who turned media on`,
    );
  });

  return <RoomView ref={view} {...listeners} />;
}
