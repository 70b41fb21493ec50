import { StyleSheet, View } from 'react-native';
import { GamesController } from '../../../engine/GamesController';
import { RUMMY_SDK_BRAND_SOURCE } from '../../../foundation/constants/host';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { useSdkSelector } from '../../../store/hooks';
import { ListFailure } from '../../components/ListFailure';
import { Spinner } from '../../components/Spinner';
import { useReading } from '../../components/useReading';
import { type UiEvents, uiBus } from '../../events';
import { PageFrame } from './PageFrame';

interface TournamentFAQsProps {
  faqData: UiEvents['showTournamentFAQs'];
}

/** What players ask about tournaments of a kind, as the host shows it. */
export function TournamentFAQs({ faqData }: TournamentFAQsProps) {
  const { header, commission, tournamentType, tournamentId } = faqData;
  const list = useSdkSelector(
    (state) => state.tournamentFAQsReducer.tournamentFAQsData?.[tournamentType],
  );
  const Questions = getSDKCallbacks()?.getFAQsComponent?.();
  return (
    <PageFrame title={header} onBack={() => uiBus.emit('hideTournamentFAQs', tournamentId)}>
      <View style={styles.body}>
        {Questions && list ? (
          <Questions
            source={RUMMY_SDK_BRAND_SOURCE}
            FAQsData={list.map((each) =>
              each.shouldUpdateAnswer && each.identifier
                ? { ...each, answer: each.answer.replace(each.identifier, () => commission) }
                : each,
            )}
          />
        ) : (
          <MissingQuestions />
        )}
      </View>
    </PageFrame>
  );
}

function MissingQuestions() {
  const { state, load } = useReading(GamesController.getTournamentFAQs);
  return state === 'loading' ? <Spinner /> : <ListFailure what="others" onReload={load} />;
}

const styles = StyleSheet.create({ body: { flex: 1 } });
