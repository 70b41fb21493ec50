import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { createRoom, nameOf } from './browserRoom';
import { useOwnPicture } from './ownPictures';
import type { LocalVideoProps, RemoteVideoProps, RoomViewProps } from './types';

/** Holds a place in one room at a time and draws nothing itself. */
export function RoomView({ ref, ...listeners }: RoomViewProps) {
  const latest = useRef<Omit<RoomViewProps, 'ref'>>(listeners);
  latest.current = listeners;
  const [room] = useState(() =>
    createRoom((name, event) => latest.current[name]?.(event as never)),
  );
  useImperativeHandle(ref, () => room, [room]);
  useEffect(() => () => room.disconnect(), [room]);
  return null;
}

const fill = { display: 'block', width: '100%', height: '100%' } as const;

export function LocalVideo({ enabled, roomName }: LocalVideoProps) {
  const picture = useOwnPicture(roomName);
  const screen = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (screen.current) screen.current.srcObject = (enabled && picture) || null;
  }, [enabled, picture]);
  return (
    <video
      ref={screen}
      autoPlay
      muted
      playsInline
      // People know themselves from the mirror.
      style={{ ...fill, objectFit: 'cover', transform: 'scaleX(-1)', background: '#2b1445' }}
    />
  );
}

const grounds = [
  ['#3f7fd1', '#1d3f86'],
  ['#c0578f', '#6d2459'],
  ['#3c9a7a', '#1a5a4c'],
  ['#c98236', '#7d4317'],
  ['#7d62cf', '#402a86'],
  ['#4a93ab', '#1c5068'],
] as const;

/** Stands for the picture that somebody else's camera would send: no picture travels here. */
export function RemoteVideo({ trackIdentifier: { participantSid } }: RemoteVideoProps) {
  const name = nameOf(participantSid);
  const [light, dark] = grounds[(name.charCodeAt(0) || 0) % grounds.length] ?? grounds[0];
  return (
    <svg viewBox="0 0 100 100" role="img" aria-label={`${name} on camera`} style={fill}>
      <rect width="100" height="100" fill={light} />
      <g fill="#fff" fillOpacity="0.6">
        <circle cx="50" cy="30" r="17" />
        <path d="M14 100a36 46 0 0 1 72 0z" />
      </g>
      <rect y="54" width="100" height="25" fill={dark} />
      <text x="50" y="73" fill="#fff" fontSize="20" fontFamily="Barlow-Bold" textAnchor="middle">
        {name.slice(0, 9)}
      </text>
    </svg>
  );
}
