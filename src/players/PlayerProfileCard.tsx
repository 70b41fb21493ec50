import { useEffect, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { getIsHallOfFameOffered } from '@/store/selectors';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { isEmptyObject } from '@/utils/empty';
import { GameHistoryView } from './card/GameHistoryView';
import { GamesWonView } from './card/GamesWonView';
import { PlayerProfileNoData } from './card/PlayerProfileNoData';
import { NoFigures, ProfileFrame } from './card/ProfileFrame';
import { Ribbon } from './card/Ribbon';
import type { PlayerProfileRecord } from './playersRecords';

const textKeys = {
  pan: 'PlayerProfile.ProfileCard.PANVerified',
  bank: 'PlayerProfile.ProfileCard.BankVerified',
} as const;

interface PlayerProfileCardProps {
  userId: number;
  containerStyles?: StyleProp<ViewStyle>;
  alignCelebrationAtStart?: boolean;
}

/** What players may know of each other. */
export function PlayerProfileCard({
  userId,
  containerStyles,
  alignCelebrationAtStart = false,
}: PlayerProfileCardProps) {
  const profile = useAppSelector((state) => state.playerProfileReducer.playerProfileData[userId]);
  const isInHallOfFame = useIsInHallOfFame(userId);
  const hasMilestone = !!profile?.mileStoneYear;
  const hasRibbon = isInHallOfFame || hasMilestone;
  useEffect(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.GTProfileShown, {
      playerUserId: userId,
    });
  }, [userId]);
  return (
    <ProfileFrame
      identity={profile ? <Identity {...profile} /> : null}
      style={[hasRibbon && styles.withRibbon, hasMilestone && styles.celebrating, containerStyles]}
    >
      {hasRibbon ? (
        <Ribbon
          isInHallOfFame={isInHallOfFame}
          hasMilestone={hasMilestone}
          isAtStart={alignCelebrationAtStart}
        />
      ) : null}
      {profile?.lastGames?.length ? (
        <>
          <GamesWonView gamesWon={profile.gamesWon} />
          <GameHistoryView lastGames={profile.lastGames} />
        </>
      ) : (
        <NoFigures>
          <PlayerProfileNoData userId={userId} />
        </NoFigures>
      )}
    </ProfileFrame>
  );
}

function useIsInHallOfFame(userId: number): boolean {
  const [isOffered] = useState(getIsHallOfFameOffered);
  return useAppSelector(
    ({ hofDataReducer: { hofData } }) =>
      isOffered && !isEmptyObject(lookUp(hofData?.metaData?.participants ?? {}, userId)),
  );
}

function Identity({ userName, isPanVerified, isBankVerified }: PlayerProfileRecord) {
  const texts = useResourceController(textKeys);
  return (
    <>
      <Text weight="bold" accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {userName}
      </Text>
      <View style={styles.badges}>
        {isPanVerified ? <Badge text={texts.pan} /> : null}
        {isBankVerified ? <Badge text={texts.bank} /> : null}
      </View>
    </>
  );
}

const Badge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Image source={appImages.whiteTickGreenBg} style={styles.tick} />
    <Text style={styles.badgeText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  withRibbon: { marginVertical: SIZES.s_12, paddingTop: SIZES.s_20 },
  celebrating: { borderWidth: SIZES.s_1, borderColor: COLORS.secondary2 },
  name: { color: COLORS.white, fontSize: SIZES.s_14 },
  badges: { flexDirection: 'row', gap: SIZES.s_10 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  tick: { width: SIZES.s_12, height: SIZES.s_12 },
  badgeText: { color: COLORS.whiteAccentWithOpacity80, fontSize: readable(SIZES.s_10) },
});
