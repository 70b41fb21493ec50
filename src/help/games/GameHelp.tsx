/*
 * Shows the details of one finished game that was handed over as a route parameter, so nothing is
 * fetched here. The same game record feeds the facts at the top, the score card of the selected
 * deal and the call button below. One helper turns the record into report fields, and the support
 * ticket is built from that same result, so analytics and support get the same date and variant.
 * The only state is which deal is selected.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseHeader } from '@/components/header/CloseHeader';
import { useScreenParameters } from '@/components/useScreenParameters';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import type { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { MY_GAMES_DETAILS_TOP_GRADIENT } from '@/ui/theme/gradients';
import { modifyToFormat } from '@/utils/time';
import { CallMeComponent } from '../CallMeComponent';
import type { MyGamesItem } from '../recentGamesRecords';
import type { TicketFormFields } from '../ticketFormFields';
import { useHelpReport } from '../useHelpReport';
import { DealTabs } from './DealTabs';
import { GameFacts } from './GameFacts';
import { MyGamesScoreCard } from './MyGamesScoreCard';
import { VARIANT_TYPE_TO_NAME } from './myGamesConstants';
import { WonBadge } from './WonBadge';

const textKeys = {
  header: 'HelpCenter.GameHelp.Header',
  needHelp: 'HelpCenter.EntryPoint.Text.NeedHelpWithThisGame',
} as const;
const { TransactionDetailScreenLoaded, TransactionDetailScreenCallMeCTAClicked } =
  ANALYTIC_EVENTS.MixPanel;

export function GameHelp() {
  const { gameItem: game } = useScreenParameters<typeof ROUTES.GameHelp>();
  // The key ties the state to the game: another gameId mounts a fresh Game, which starts at the
  // first deal and reports its own screen load.
  return game ? <Game key={game.gameId} game={game} /> : null;
}

/** How one game went, and the way to somebody who can look into it. */
function Game({ game }: { game: MyGamesItem }) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const report = useHelpReport();
  // A zero-based index into game.deals. Where the list or the entry is missing, the score card
  // gets undefined and draws no rows.
  const [deal, setDeal] = useState(0);
  const { gameCancelled, numberOfDeals, winAmount } = game;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once.
  useEffect(() => report(TransactionDetailScreenLoaded, reportOf(game)), []);
  return (
    <FullScreenGradient>
      <Gradient colors={MY_GAMES_DETAILS_TOP_GRADIENT}>
        <CloseHeader title={texts.header} containerStyle={styles.header} />
        <View style={styles.facts}>
          <GameFacts gameItem={game} />
          {winAmount > 0 ? <WonBadge amount={winAmount} /> : null}
        </View>
        {numberOfDeals > 1 && !gameCancelled ? (
          <DealTabs count={numberOfDeals} selected={deal} onSelect={setDeal} />
        ) : null}
      </Gradient>
      <ScrollView>
        <MyGamesScoreCard dealDetails={game.deals?.[deal]} gameCancelled={gameCancelled} />
      </ScrollView>
      <CallMeComponent
        text={texts.needHelp}
        formFields={ticketFor(game)}
        onClick={() => report(TransactionDetailScreenCallMeCTAClicked, reportOf(game))}
      />
    </FullScreenGradient>
  );
}

/**
 * Runs only while rendering, in effects or on a press, so it may stand below the component that
 * uses it.
 */
const reportOf = ({
  gameId,
  variantType,
  winAmount,
  maxPlayers,
  endTime,
  entryFee,
}: MyGamesItem) => ({
  issueType: HELP_CENTER_ISSUE_TYPES.recentGames,
  gameId,
  gameVariant: lookUp(VARIANT_TYPE_TO_NAME, variantType),
  winAmount,
  maxPlayers,
  gameDate: modifyToFormat(endTime, dateFormats.MMMDoLT),
  entryFee,
});

/** Support reads texts. What the server did not tell is left out. */
function ticketFor(game: MyGamesItem): TicketFormFields {
  // The issue type is taken out under another name because the ticket calls it hcCategory; the
  // rest goes on as facts.
  const { issueType: hcCategory, ...facts } = reportOf(game);
  const { tableId, numberOfDeals, users: players } = game;
  // The loose comparison drops null and undefined but keeps 0 and false. With winAmount 0 and
  // entryFee undefined, the ticket holds winAmount as "0" and has no entryFee.
  const known = Object.entries({ ...facts, tableId, numberOfDeals, players }).filter(
    ([, value]) => value != null,
  );
  return { hcCategory, ...Object.fromEntries(known.map(([name, value]) => [name, `${value}`])) };
}

const styles = StyleSheet.create({
  header: { backgroundColor: 'transparent' },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_10,
    paddingHorizontal: SIZES.s_16,
    paddingBottom: SIZES.s_12,
  },
});
