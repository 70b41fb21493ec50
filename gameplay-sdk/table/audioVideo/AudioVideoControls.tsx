/*
 * Shows one row for each player at the current table, with a switch for the microphone and one for
 * the camera. The rows come from the table's player list, while each switch reads its own position
 * from the room's part of the store. A press first has to pass the shared pause in the parent, and
 * then goes to the player's own device or to what they receive from another.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { showToast } from '@/platform/toast';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UserInfo } from '../../foundation/UserInfo';
import { getFormattedMessage } from '../../foundation/utils/formats';
import {
  getCurrentTimeStamp,
  AUDIO_VIDEO_CONTROLS_TOGGLE_DOBOUNCE_INTERVAL as PAUSE,
} from '../../foundation/utils/time';
import { useCurrentTable, useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { Block, sheetStyles } from '../components/SheetContent';
import type { Medium } from './allowMedia';
import { toggleOther, toggleOwn } from './turnMedia';

/**
 * Kept as literal types, so that flag and tracks can index the store and icons can be looked up by
 * state without casts.
 */
const devices = {
  audio: {
    name: 'microphone',
    flag: 'isAudioEnabled',
    tracks: 'audioTracks',
    icons: { on: 'AudioOnIcon', off: 'AudioOffIcon', missing: 'AudioDisabledIcon' },
  },
  video: {
    name: 'camera',
    flag: 'isVideoEnabled',
    tracks: 'videoTracks',
    icons: { on: 'VideoOnIcon', off: 'VideoOffIcon', missing: 'VideoDisabledIcon' },
  },
} as const;

/** Who can be heard and seen in the table's room; the player comes first. */
export function AudioVideoControls() {
  const myId = UserInfo.getInstance().getUserId();
  const players = useCurrentTable((table) => table.common.playerList);
  const mine = players.filter(({ id }) => id === myId);
  const others = players.filter(({ id }) => id !== myId);
  // Lives in a ref because a press needs no new render. The rows share it: a press on one player's
  // microphone also holds up the other microphones, but no camera.
  const pressedAt = useRef<Record<Medium, number>>({ audio: 0, video: 0 });

  /** Devices need a moment between two changes. */
  function takeTurn(medium: Medium): boolean {
    const now = getCurrentTimeStamp();
    // A refused press leaves the time alone, so the wait runs from the last accepted one and
    // impatient tapping does not lengthen it. The toast names the whole pause, not what is left of
    // it.
    if (now - pressedAt.current[medium] < PAUSE) {
      const text = sdkLocale.get('Toast.Message.AudioVideoControlsDebounce');
      showToast(getFormattedMessage(text, [PAUSE / 1000]), TOAST_DURATIONS.MEDIUM);
      return false;
    }
    pressedAt.current[medium] = now;
    return true;
  }

  return (
    <Block title={sdkLocale.get('Gameplay.Settings.AudioVideoSettingsHeader')}>
      {[...mine, ...others].map(({ id, displayName }) => (
        <View key={id} style={sheetStyles.row}>
          <Text numberOfLines={1} style={[sheetStyles.label, styles.name]}>
            {id === myId ? `${displayName} (You)` : displayName}
          </Text>
          {(['audio', 'video'] as const).map((medium) => (
            <Control
              key={medium}
              medium={medium}
              userId={id}
              isMe={id === myId}
              takeTurn={takeTurn}
            />
          ))}
        </View>
      ))}
    </Block>
  );
}

interface ControlProps {
  medium: Medium;
  userId: number;
  isMe: boolean;
  takeTurn: (medium: Medium) => boolean;
}

function Control({ medium, userId, isMe, takeTurn }: ControlProps) {
  const { name, flag, tracks, icons } = devices[medium];
  const roomName = useCurrentTableId();
  // The player's own switch has flags of its own and is never 'missing'. For others a track must
  // be there first; without an entry in the controls map it shows as off.
  const state = useSdkSelector(({ vexaSdkReducer }) => {
    if (isMe) return vexaSdkReducer[flag] ? 'on' : 'off';
    const room = vexaSdkReducer.vexaRoomsDetails[roomName];
    // Tracks carry the user id as text, hence the parsing before it is compared with the numeric
    // id.
    const isThere = Object.values(room?.[tracks] ?? {}).some(
      (track) => Number.parseInt(track.userId, 10) === userId,
    );
    if (!isThere) return 'missing';
    return room?.usersControlsMap[userId]?.[flag] ? 'on' : 'off';
  });

  function toggle() {
    if (!takeTurn(medium)) return;
    // Both calls are given the present position, not the wanted one: true means that it is on now
    // and is to go off.
    if (isMe) void toggleOwn(medium, state === 'on', roomName);
    else toggleOther[medium](userId, state === 'on', roomName);
  }

  return (
    <TouchableView
      role="switch"
      aria-label={name}
      aria-checked={state === 'on'}
      disabled={state === 'missing'}
      hitSlop={8}
      onPress={toggle}
      style={styles.control}
    >
      <Image source={GamePlayImages[icons[state]]} style={styles.icon} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  control: { marginLeft: 20 },
  icon: { width: 24, height: 24 },
});
