/*
 * Offers the next move after a completed KYC. The source of the visit selects it: buying a pack,
 * withdrawing, joining tournaments or, for any other source, the recommended games. The first
 * three share one box with a button, while the ways into the lobby share a helper that sets the
 * inner tab as well.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { setCurrentGamesTab } from '@/lobby/lobbyActions';
import { RecommendedGames } from '@/lobby/RecommendedGames';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * Adding cash and withdrawing each have a heading, details and a button text; tournaments have a
 * button text alone.
 */
const textKeys = {
  addCashHeading: 'KYC.Text.KYCCompleted.AddCashEntry.Heading',
  addCashDetails: 'KYC.Text.KYCCompleted.AddCashEntry.Description',
  addCash: 'KYC.Text.KYCCompleted.AddCashEntry.CTA',
  withdrawHeading: 'KYC.Text.KYCCompleted.WithdrawalEntry.Heading',
  withdrawDetails: 'KYC.Text.KYCCompleted.WithdrawalEntry.Description',
  withdraw: 'KYC.Text.KYCCompleted.WithdrawalEntry.CTA',
  tournaments: 'KYC.Text.GoToTournaments',
} as const;

/** Once KYC is complete: back to what the player came from, or to a game. */
export function WayOn({ source }: { source?: string }) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const dispatch = useAppDispatch();
  const openLobbyTab = useOpenLobbyTab();
  // Two choices are needed to land in the right place: the tab within the games, kept in the
  // store, and the games tab of the lobby itself. The inner one is dispatched first, so the
  // request for it is already made when the lobby is opened.
  const openGames = (tab: number) => {
    void dispatch(setCurrentGamesTab(tab));
    openLobbyTab(LOBBY_TAB_INDEXES.games);
  };
  // The cases return early, so at most one box is drawn and the recommended games never appear
  // beside it.
  if (source === KYC_PAGE_SOURCE.addCash) {
    return (
      <Box
        heading={texts.addCashHeading}
        details={texts.addCashDetails}
        button={texts.addCash}
        onPress={() => openScreen(ROUTES.Packs)}
      />
    );
  }
  // Opens the withdrawal screen afresh instead of going back, so it does not matter what lies
  // beneath in the navigation history.
  if (source === KYC_PAGE_SOURCE.withdrawal) {
    return (
      <Box
        heading={texts.withdrawHeading}
        details={texts.withdrawDetails}
        button={texts.withdraw}
        onPress={() => openScreen(ROUTES.WithdrawCash)}
      />
    );
  }
  // The box gets neither heading nor details here and shrinks to its button.
  if (source === KYC_PAGE_SOURCE.tournaments) {
    const open = () => openGames(GAMES_TAB_INDEXES.tournament);
    return <Box button={texts.tournaments} onPress={open} />;
  }
  // Visits from game play also end here, since they have no case of their own. Viewing all games
  // uses the same helper as tournaments, only with the other inner tab.
  return (
    <RecommendedGames onViewAllGamesPress={() => openGames(GAMES_TAB_INDEXES.games)} amount={0} />
  );
}

/**
 * Only the button and its action are required; a text left out takes its element with it.
 */
interface BoxProps {
  heading?: string;
  details?: string;
  button: string;
  onPress: () => void;
}

/**
 * The empty parts render as null and not as empty texts, so the gap of the box leaves no blank
 * rows.
 */
const Box = ({ heading, details, button, onPress }: BoxProps) => (
  <View style={styles.box}>
    {heading ? (
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
    ) : null}
    {details ? <Text style={styles.details}>{details}</Text> : null}
    <View style={styles.action}>
      <ButtonPrimary title={button} size="xxxlg" fullWidth onPress={onPress} />
    </View>
  </View>
);

/**
 * The action is a row, which gives the button inside it a horizontal main axis to fill.
 */
const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  heading: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  details: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  action: { flexDirection: 'row' },
});
