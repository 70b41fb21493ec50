import ReconnectingWebSocket from 'reconnecting-websocket';
import { startOwnPicture, stopOwnPicture } from './ownPictures';
import { type RoomControls, RoomError, type RoomEvents, type RoomServiceDetails } from './types';

interface Participant {
  sid: string;
  userId: number;
  name: string;
  /** A microphone or camera has a track for as long as it is on. */
  audioTrack?: string;
  videoTrack?: string;
}

type Tell = <Name extends keyof RoomEvents>(name: Name, event: RoomEvents[Name]) => void;

const longestWaitMs = 10_000;
const codes = { noAnswer: 1, left: 2, notAuthorised: 10005 } as const;

const media = [
  ['audioTrack', 'onParticipantAddedAudioTrack', 'onParticipantRemovedAudioTrack'],
  ['videoTrack', 'onParticipantAddedVideoTrack', 'onParticipantRemovedVideoTrack'],
] as const;

let service: RoomServiceDetails | undefined;

export const initRoomService = async (details: RoomServiceDetails): Promise<void> => {
  service = details;
};

const names = new Map<string, string>();
export const nameOf = (participantSid: string): string => names.get(participantSid) ?? '';

/** Tells which microphones and cameras have gone off and on. */
function tellTracks(before: Participant[], now: Participant[], tell: Tell): void {
  for (const [kind, added, removed] of media) {
    const isIn = (room: Participant[], trackSid: string) =>
      room.some((participant) => participant[kind] === trackSid);
    for (const { [kind]: trackSid } of before) {
      if (trackSid && !isIn(now, trackSid)) tell(removed, { track: { trackSid, enabled: false } });
    }
    for (const { sid, userId, [kind]: trackSid } of now) {
      if (!trackSid || isIn(before, trackSid)) continue;
      const participant = { sid, identity: `${userId}` };
      tell(added, { participant, track: { trackSid, enabled: true } });
    }
  }
}

interface Stay {
  say(own: { audio?: boolean; video?: boolean }): void;
  end(reason: RoomError): void;
}

/** Goes into a room and keeps the line to it. What the others have on is told as it changes. */
function enterRoom(roomName: string, tell: Tell, settle: (failure?: RoomError) => void): Stay {
  const own = { audio: false, video: false };
  let others: Participant[] = [];
  let isInside = false;

  const line = new ReconnectingWebSocket(service?.wssUrl ?? '', [], { minReconnectionDelay: 500 });

  const say: Stay['say'] = (change) => {
    Object.assign(own, change);
    if (line.readyState !== line.OPEN) return;
    line.send(JSON.stringify({ token: service?.token, roomName, ...own }));
  };

  const end: Stay['end'] = (reason) => {
    clearTimeout(patience);
    line.close();
    stopOwnPicture(roomName);
    settle(reason);
  };
  const fail = (reason: RoomError) => {
    tell(isInside ? 'onRoomDidDisconnect' : 'onRoomDidFailToConnect', { roomName });
    end(reason);
  };
  const patience = setTimeout(
    () => fail(new RoomError('The room does not answer', codes.noAnswer)),
    longestWaitMs,
  );

  const meet = (now: Participant[]) => {
    const before = others;
    others = now;
    for (const { sid, name } of now) names.set(sid, name);
    tellTracks(before, now, tell);
  };

  line.onopen = () => say({});
  // Whoever is out of reach is neither seen nor heard.
  line.onclose = () => meet([]);
  line.onmessage = ({ data }) => {
    const { refusal, participants = [] } = JSON.parse(data);
    if (refusal) return fail(new RoomError('The room is closed to this player', refusal));
    if (!isInside) {
      isInside = true;
      clearTimeout(patience);
      tell('onRoomDidConnect', { roomName });
      settle();
    }
    meet(participants);
  };
  return { say, end };
}

/** A place for one room at a time. */
export function createRoom(tell: Tell): RoomControls {
  let stay: Stay | undefined;
  let name = '';

  async function film() {
    const filmed = stay;
    if (!filmed) return;
    const giveUp = () => {
      if (stay !== filmed) return;
      filmed.say({ video: false });
      tell('onLocalVideoFailed', { roomName: name });
    };
    if (await startOwnPicture(name, giveUp)) filmed.say({ video: true });
    else giveUp();
  }

  const room: RoomControls = {
    async connect({ roomName, enableAudio, enableVideo }) {
      room.disconnect();
      if (!service) throw new RoomError('The room service has not started', codes.notAuthorised);
      await new Promise<void>((resolve, reject) => {
        const own = enterRoom(
          roomName,
          (event, details) => {
            if (stay === own) tell(event, details);
          },
          (failure) => {
            if (!failure) return resolve();
            if (stay === own) stay = undefined;
            reject(failure);
          },
        );
        stay = own;
        name = roomName;
        own.say({ audio: enableAudio });
        if (enableVideo) void film();
      });
    },
    disconnect() {
      const left = stay;
      stay = undefined;
      left?.end(new RoomError('The room was left', codes.left));
    },
    setLocalAudioEnabled: (audio) => stay?.say({ audio }),
    setLocalVideoEnabled(isEnabled) {
      if (isEnabled) return void film();
      stopOwnPicture(name);
      stay?.say({ video: false });
    },
    // The others send no sound and no picture that could be kept from the player.
    toggleParticipantAudio() {},
    toggleParticipantVideo() {},
  };
  return room;
}
