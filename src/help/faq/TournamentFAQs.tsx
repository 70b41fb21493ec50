/*
 * Loads the tournament questions from the game SDK and shows those that fit the type and
 * commission in the route's parameters. The list has three states: undefined shows a spinner,
 * entries show the questions, and an empty list shows an error with a retry. The retry uses the
 * same `load` as the mount, which first brings the spinner back.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { Header } from '@/components/header/Header';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { FAQsComponent } from '@/ui/FAQsComponent';
import { Spinner } from '@/ui/Spinner';
import { VQLinearGradient } from '@/ui/VQLinearGradient';
import { type TournamentQuestions, tournamentAnswers } from './tournamentAnswers';

export interface TournamentFAQsData {
  header?: string;
  tournamentType?: string;
  commission?: string;
  tournamentId?: number;
}

/** What players ask about one kind of tournament, answered for the tournament they come from. */
export function TournamentFAQs() {
  const { data = {} } = useScreenParameters<typeof ROUTES.TournamentFAQs>();
  const { header, tournamentType = '', commission = '' } = data;
  const { questions, load } = useQuestions();
  // Undefined while loading. An answer that has nothing for this type gives an empty list, so it
  // ends in the error view as well.
  const faqs = questions && tournamentAnswers(questions, tournamentType, commission);
  return (
    <View style={styles.screen}>
      <Header title={header} />
      {faqs?.length ? (
        <FAQsComponent FAQsData={faqs} />
      ) : (
        <VQLinearGradient>
          {faqs ? <ErrorComponent onTryAgain={load} /> : <Spinner />}
        </VQLinearGradient>
      )}
    </View>
  );
}

/** Missing until there is an answer, and empty if they could not be had. */
function useQuestions() {
  const [questions, setQuestions] = useState<TournamentQuestions>();
  const load = useCallback(() => {
    setQuestions(undefined);
    // A rejection is stored as an empty object; otherwise the spinner would stay.
    readQuestions().then(setQuestions, () => setQuestions({}));
  }, []);
  // `load` keeps its identity, so this runs at mount and not with each render.
  useEffect(load, [load]);
  return { questions, load };
}

/**
 * No SDK, no answer and no data all become an empty object.
 */
async function readQuestions(): Promise<TournamentQuestions> {
  const sdk = await getRummyGameSDKInstance();
  return (await sdk?.getTournamentFAQs())?.data ?? {};
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
