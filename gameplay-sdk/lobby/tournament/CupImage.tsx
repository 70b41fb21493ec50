import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { SIZES } from '../../foundation/constants/style';
import { TOURNAMENT_STATUS_MAP } from '../../foundation/constants/tournaments';
import type { TournamentRecord } from '../../store/records/tournaments';

const CUPS = {
  scheduled: { usual: 'TournamentCup', cancelled: 'TournamentCancelledCup' },
  sitAndGo: { usual: 'TournamentSitAndGoCup', cancelled: 'TournamentSitAndGoCancelledCup' },
} as const;

type CupImageProps = Pick<TournamentRecord, 'status' | 'isSitAndGo' | 'image'>;

/** The tournament's own cup; the usual one where that is not to be had. */
export function CupImage({ status, isSitAndGo, image }: CupImageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const { usual, cancelled } = CUPS[isSitAndGo ? 'sitAndGo' : 'scheduled'];
  const own = image && !hasFailed ? { uri: image } : GameRoomLobbyIcons[usual];
  return (
    <Image
      source={status > TOURNAMENT_STATUS_MAP.CLOSED ? GameRoomLobbyIcons[cancelled] : own}
      defaultSource={GameRoomLobbyIcons[usual]}
      onError={() => setHasFailed(true)}
      resizeMode="contain"
      style={styles.cup}
    />
  );
}

const styles = StyleSheet.create({ cup: { width: SIZES.s_64, height: SIZES.s_64 } });
