import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { type FAQ, FAQsComponent } from '@/ui/FAQsComponent';
import { Spinner } from '@/ui/Spinner';
import { type TournamentQuestions, tournamentAnswers } from './tournamentAnswers';

export interface TournamentFAQsData {
  header?: string;
  tournamentType?: string;
  commission?: string;
  tournamentId?: number;
}

async function readQuestions(): Promise<TournamentQuestions | undefined> {
  const sdk = await getRummyGameSDKInstance();
  return (await sdk?.getTournamentFAQs())?.data;
}

/** What players ask about one kind of tournament, answered for the tournament they come from. */
export function TournamentFAQs() {
  const { data = {} } = useScreenParameters<typeof ROUTES.TournamentFAQs>();
  const { header, tournamentType = '', commission = '' } = data;
  const [faqs, setFaqs] = useState<readonly FAQ[]>();

  useEffect(() => {
    let isNewest = true;
    const show = (questions?: TournamentQuestions) => {
      if (isNewest) setFaqs(tournamentAnswers(questions, tournamentType, commission));
    };
    readQuestions().then(show, () => show());
    return () => {
      isNewest = false;
    };
  }, [tournamentType, commission]);

  return (
    <View style={styles.screen}>
      <Header title={header} />
      {faqs ? <FAQsComponent FAQsData={faqs} /> : <Spinner />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
