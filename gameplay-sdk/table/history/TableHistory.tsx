/*
 * Shows the history sheet with its tabs, footer and certificate page. Opening it asks the server
 * for fresh data through the engine bus, and the tabs draw whatever the store holds at that
 * moment. Each tab checks for itself whether there is data and shows a message if there is none.
 * The chosen tab and the open certificate are local state of TableHistory.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { SIZES } from '../../foundation/constants/style';
import { useCurrentTable, useCurrentTableId, useIsTournament } from '../../store/hooks';
import { SheetMessage } from '../components/SheetContent';
import { Tabs } from '../components/TabView';
import { HistoryFooter } from './HistoryFooter';
import { RngCertificate } from './RngCertificate';
import { TableLastHand } from './TableLastHand';
import { TableScore } from './TableScore';
import { TournamentScore } from './TournamentScore';

type TabName = 'Last Hand' | 'Score Data';

/** The last hand of everybody at the table, and the scores of the game so far. */
export function TableHistory() {
  const isPoints = useCurrentTable((table) => table.common.variantType === VARIANT_TYPE.Points);
  // A points game has no score tab, and for the same reason useFreshHistory does not ask for its
  // score card.
  const tabs: readonly TabName[] = isPoints ? ['Last Hand'] : ['Last Hand', 'Score Data'];
  const [tab, setTab] = useState<TabName>('Last Hand');
  const [isCertificateOpen, setIsCertificateOpen] = useState(false);
  // Must stay above the early return, since React needs the same hooks in the same order on each
  // render. It also means that going to the certificate and back neither asks again nor loses the
  // chosen tab.
  useFreshHistory(isPoints);
  if (isCertificateOpen) {
    return <RngCertificate onScrollUpPress={() => setIsCertificateOpen(false)} />;
  }
  // The tab is the key of the error boundary, so switching tabs mounts a new one and a failure in
  // one tab does not block the other. An index outside the tabs leaves the selection as it is.
  return (
    <View style={styles.sheet}>
      <Tabs
        tabTitles={tabs}
        selectedTabIndex={tabs.indexOf(tab)}
        onSelect={(index) => setTab(tabs[index] ?? tab)}
      />
      <View style={styles.content}>
        <ErrorBoundary
          key={tab}
          fallback={() => <SheetMessage textKey="Global.Text.FailedToLoadData" />}
        >
          {tab === 'Last Hand' ? <LastHand /> : <Scores />}
        </ErrorBoundary>
      </View>
      <HistoryFooter onCertificatePress={() => setIsCertificateOpen(true)} />
    </View>
  );
}

/**
 * In milliseconds.
 */
const askDelay = 500;

/** Asks once the sheet has slid in. Until the answer comes it shows what was known before. */
function useFreshHistory(isPoints: boolean) {
  const tableId = useCurrentTableId();
  useEffect(() => {
    const ask = (requestType: 'requestGetTableHistory' | 'requestGetScoreCard') =>
      engineBus.emit(EM_EVENTS.processUIRequest, { requestType, tableId });
    const timer = setTimeout(() => {
      ask('requestGetTableHistory');
      if (!isPoints) ask('requestGetScoreCard');
    }, askDelay);
    // Closing the sheet or changing tables within the delay cancels the requests, so a quick open
    // and close asks for nothing.
    return () => clearTimeout(timer);
  }, [tableId, isPoints]);
}

function LastHand() {
  const isKnown = useCurrentTable(
    ({ common }) => common.previousTableHistory.orderedScoreInfo.length > 0,
  );
  return isKnown ? (
    <TableLastHand />
  ) : (
    <SheetMessage textKey="Gameplay.TableHistory.LastHandData" />
  );
}

/**
 * Emptiness is checked before the kind of game, so a tournament without finished deals gets the
 * same message as other games.
 */
function Scores() {
  const isKnown = useCurrentTable(
    ({ common }) => common.previousDealsHistory.orderedScoreInfo.length > 0,
  );
  const isTournament = useIsTournament();
  if (!isKnown) return <SheetMessage textKey="Gameplay.TableHistory.ScoreData" />;
  return isTournament ? <TournamentScore /> : <TableScore />;
}

const styles = StyleSheet.create({
  sheet: { flex: 1, padding: SIZES.s_12, gap: SIZES.s_8 },
  content: { flex: 1 },
});
