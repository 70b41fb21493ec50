/*
 * Picks the cup picture for a tournament. A status beyond CLOSED shows the cancelled cup, even if
 * the tournament has a picture of its own; otherwise that picture is used until it fails to load,
 * and the usual cup of its kind stands in, also while loading.
 */
import { TOURNAMENT_STATUS_MAP, type TournamentRecord } from '@gameplay-sdk';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { TournamentIcons } from '@/ui/images/gameImages';
import { SIZES } from '@/ui/theme';

const scheduled = {
  usual: TournamentIcons.tournamentCup,
  cancelled: TournamentIcons.tournamentCancelledCup,
};
const sitAndGo = {
  usual: TournamentIcons.tournamentSitAndGoCup,
  cancelled: TournamentIcons.tournamentSitAndGoCancelledCup,
};

type CupImageProps = Pick<TournamentRecord, 'status' | 'isSitAndGo' | 'image'>;

/** The tournament's own cup; the usual one where that is not to be had. */
export function CupImage({ status, isSitAndGo, image }: CupImageProps) {
  // Stays true as long as the component is mounted, so a broken address is not tried again at each
  // render.
  const [hasFailed, setHasFailed] = useState(false);
  const { usual, cancelled } = isSitAndGo ? sitAndGo : scheduled;
  const own = image && !hasFailed ? { uri: image } : usual;
  return (
    <Image
      source={status > TOURNAMENT_STATUS_MAP.CLOSED ? cancelled : own}
      defaultSource={usual}
      onError={() => setHasFailed(true)}
      resizeMode="contain"
      style={styles.cup}
    />
  );
}

const styles = StyleSheet.create({ cup: { width: SIZES.s_64, height: SIZES.s_64 } });
