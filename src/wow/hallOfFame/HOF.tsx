/*
 * Builds the page of winners, either as a screen of its own or, with renderWowSection, under the
 * header, logo and banner of the event. useHofData supplies the data; until they are there, a
 * spinner or an offer to retry fills the screen. Then the leaders and the lists appear, and a
 * press on a player in either opens the one profile sheet they share. The page also owns the
 * scroll view, so the lists ask it to scroll to a place they have measured.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, type ScrollView, StyleSheet, View } from 'react-native';
import { ConnectionFailure } from '@/components/ConnectionFailure';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { eventImages } from '@/ui/images/eventImages';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import { WowHeaderContent } from '../banner/WowHeaderContent';
import { usePageReport } from '../eventState';
import { EventLogo } from '../frame/EventLogo';
import { EventPage } from '../frame/EventPage';
import { useEventAnimations } from '../frame/useEventAnimations';
import { WOWHeader } from '../share/WOWHeader';
import { HofProfileSheet } from './HofProfileSheet';
import { HofStaticBanner } from './HofStaticBanner';
import { LeaderboardContainer } from './LeaderboardContainer';
import { LeadersCard } from './LeadersCard';
import { useHofData } from './useHofData';

interface HOFProps {
  /** In the place of the event's own page, once the event is over. */
  renderWowSection?: boolean;
}

/** Above a list that the page has jumped to: what stays in sight there, and some room. */
const ROOM = { underBanner: SIZES.s_110, alone: SIZES.s_16 };

/** Who has won what during the last event. */
export function HOF({ renderWowSection = false }: HOFProps) {
  const { source = '' } = useScreenParameters<typeof ROUTES.HOF>();
  const isInSight = useIsFocused();
  const { hofData, isMissing, ask } = useHofData();
  useEventAnimations();
  usePageReport(ANALYTIC_EVENTS.MixPanel.HallOfFamePageloaded, { source });
  // 0 stands for nobody and keeps the sheet closed; a press on a player sets the id, and closing
  // puts 0 back.
  const [shownPlayer, setShownPlayer] = useState(0);
  const page = useRef<ScrollView>(null);
  // A ref, not state: the value matters just at the moment of a jump, so a new layout need not
  // render the page again.
  const listsTop = useRef(0);
  // Hooks have to stay above this return, as React expects the same ones in the same order in each
  // render, with or without data.
  if (!hofData) {
    return (
      <FullScreenGradient>
        {isMissing ? <ConnectionFailure onRetry={() => void ask()} /> : <Spinner />}
      </FullScreenGradient>
    );
  }
  // Adds the offset within the lists to where the lists begin, then stops a little short so that
  // the target is not hidden or stuck to the edge. With the lists at 400, an offset of 250 and a
  // room of 16, the page scrolls to 634.
  const scrollTo = (offset: number) => {
    const room = renderWowSection ? ROOM.underBanner : ROOM.alone;
    page.current?.scrollTo({ y: listsTop.current + offset - room });
  };
  return (
    <>
      <EventPage
        ref={page}
        top={
          <>
            <WOWHeader showBackButton isHof={!renderWowSection} />
            {renderWowSection ? (
              <EventLogo isInSight={isInSight} />
            ) : (
              <Image source={eventImages.hofLogo} style={styles.logo} />
            )}
          </>
        }
        banner={renderWowSection ? <WowHeaderContent /> : null}
      >
        <LeadersCard {...hofData} onPlayerPress={setShownPlayer} />
        <View
          onLayout={({ nativeEvent }) => {
            // Layout positions count from the direct parent, so another View wrapped around this
            // one would make jumps miss by its own distance from the top.
            listsTop.current = nativeEvent.layout.y;
          }}
        >
          <LeaderboardContainer
            hofData={hofData}
            handleScrollTo={scrollTo}
            onPlayerPress={setShownPlayer}
          />
        </View>
        {renderWowSection ? null : <HofStaticBanner />}
      </EventPage>
      <HofProfileSheet userId={shownPlayer} handleClose={() => setShownPlayer(0)} />
    </>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: SIZES.s_200, height: SIZES.s_100, resizeMode: 'contain' },
});
