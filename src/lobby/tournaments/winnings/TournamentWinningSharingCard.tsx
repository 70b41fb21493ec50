import {
  entryOf,
  entryText,
  PrizeHeader,
  TournamentConfettiCard,
  TournamentInfo,
  type TournamentWin,
} from '@gameplay-sdk';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useTournament } from '../useTournament';

const textKeys = { entry: 'Tournament.Text.BuyIn', free: 'Tournament.Text.BuyInFree' } as const;

const WIDTH_TO_HEIGHT = 3.2142857142857144;

interface TournamentWinningSharingCardProps {
  id: number;
  winnerDetails: TournamentWin;
}

/** The picture of a win that friends are sent. */
export function TournamentWinningSharingCard({
  id,
  winnerDetails,
}: TournamentWinningSharingCardProps) {
  const words = useResourceController(textKeys);
  const tournament = useTournament(id);
  const [stripHeight, setStripHeight] = useState(0);
  if (!tournament) return null;
  return (
    <View style={styles.card}>
      <PictureBackground
        source={appImages.tournamentWinningSharingCardHeader}
        style={styles.picture}
      />
      {/* The strip lies half on the picture. */}
      <View style={[styles.body, { marginTop: -stripHeight / 2 }]}>
        <View onLayout={({ nativeEvent }) => setStripHeight(nativeEvent.layout.height)}>
          <TournamentConfettiCard winnerDetails={winnerDetails} style={styles.strip} />
        </View>
        <PrizeHeader tournament={{ ...tournament, image: undefined }}>
          <Text numberOfLines={1} style={styles.name}>
            {parseTournamentDisplayName(tournament.displayName)}
          </Text>
        </PrizeHeader>
        <TournamentInfo tournament={tournament} />
        <View style={styles.footer}>
          <Text style={styles.entry}>{entryText(entryOf(tournament), words)}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: SIZES.s_14, backgroundColor: COLORS.white },
  picture: { width: '100%', aspectRatio: WIDTH_TO_HEIGHT },
  body: { gap: SIZES.s_10, paddingHorizontal: SIZES.s_14, paddingBottom: SIZES.s_14 },
  strip: { borderRadius: SIZES.s_8 },
  name: { color: COLORS.blackAccent2, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  footer: {
    alignItems: 'center',
    padding: SIZES.s_10,
    borderRadius: SIZES.s_4,
    backgroundColor: 'rgb(241, 244, 250)',
  },
  entry: { color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
