import { TournamentConfettiCard, type TournamentWin } from '@gameplay-sdk';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL } from '@/constants/timing';
import { ANALYTIC_EVENTS, CLEVERTAP_TOURNAMENT_SCREENS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { UserInfo } from '@/core/identity/UserInfo';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { useResourceController } from '@/locale';
import { LobbyIcons } from '@/ui/images/gameImages';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { engageTournament } from '../reports';
import { TournamentWinningSharingCard } from './TournamentWinningSharingCard';
import { useShareWin } from './useShareWin';

const textKeys = { share: 'Tournament.Text.ShareWithFriends' } as const;

interface TournamentWinnerViewProps {
  tournamentId: number;
  winnerDetails: TournamentWin;
  isCardDetailsVisible: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Congratulates a player who has won something, and lets them tell their friends. */
export function TournamentWinnerView({
  tournamentId,
  winnerDetails,
  isCardDetailsVisible,
  style,
}: TournamentWinnerViewProps) {
  const texts = useResourceController(textKeys);
  const picture = useRef<View>(null);
  const { isDrawn, shareWin } = useShareWin(tournamentId, winnerDetails, picture);

  const answer = useEffectEvent((id: number, areDetailsOpen: boolean) => {
    if (id === tournamentId && areDetailsOpen === isCardDetailsVisible) shareWin();
  });
  useEffect(
    () => appEventEmitter.on('shareTournamentWinnings', (id, isOpen) => answer(id, isOpen)),
    [],
  );

  const { lobbyTournamentDetailsScreen, lobbyTournamentCard } = CLEVERTAP_TOURNAMENT_SCREENS;
  const press = useFirstOfPresses(() => {
    shareWin();
    engageTournament(ANALYTIC_EVENTS.CleverTap.TournamentWinningsShareButtonClick, tournamentId, {
      userId: UserInfo.getInstance().getUserId(),
      fromScreen: isCardDetailsVisible ? lobbyTournamentDetailsScreen : lobbyTournamentCard,
    });
  }, TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL);
  return (
    <View style={styles.banner}>
      <TournamentConfettiCard winnerDetails={winnerDetails} style={style} />
      <TouchableView
        accessibilityLabel={texts.share}
        accessibilityRole="button"
        hitSlop={hitSlops.shareIcon}
        onPress={press}
        style={styles.share}
      >
        <Image source={LobbyIcons.ShareIcon} style={styles.icon} />
      </TouchableView>
      {isDrawn ? null : (
        <View aria-hidden pointerEvents="none" style={styles.unseen}>
          <View ref={picture} collapsable={false}>
            <TournamentWinningSharingCard id={tournamentId} winnerDetails={winnerDetails} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { justifyContent: 'center' },
  share: { position: 'absolute', right: SIZES.s_18 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: -1, opacity: 0 },
});
