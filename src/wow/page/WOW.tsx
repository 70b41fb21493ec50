import { useIsFocused, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { WOW_STATES } from '@/constants/wow';
import { ANALYTIC_EVENTS, WOW_NAVIGATION_SOURCES } from '@/core/analytics/events';
import { DlcCard } from '@/quests/Dlc';
import { useAppSelector } from '@/store';
import { getIsHallOfFameOffered } from '@/store/selectors';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { WowHeaderContent } from '../banner/WowHeaderContent';
import { reportToEvent, useEventState, usePageReport, type WowFeature } from '../eventState';
import { EventLogo } from '../frame/EventLogo';
import { EventPage } from '../frame/EventPage';
import { useEventAnimations } from '../frame/useEventAnimations';
import { HOF } from '../hallOfFame/HOF';
import { WOWHeader } from '../share/WOWHeader';
import { FeatureList } from './FeatureList';
import { KnowMore } from './KnowMore';
import { useEventFeatures } from './useEventFeatures';
import { WowFooter } from './WowFooter';

const { wowPageLoaded, wowBottomModalOpened, wowBottomModalCtaClicked } = ANALYTIC_EVENTS.MixPanel;

/** The weekend's event: in a tab of the lobby while it runs, and as a screen of its own. */
export function WOW() {
  const isScreen = useRoute().name === ROUTES.WOW;
  const { source, showHof } = useScreenParameters<typeof ROUTES.WOW>();
  const isTabCurrent = useAppSelector(
    (state) => state.lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.earnMoney,
  );
  const isInSight = useIsFocused() && (isScreen || isTabCurrent);
  const [isHofFlow] = useState(() => getIsHallOfFameOffered(!!showHof));
  const { answer, refresh } = useEventFeatures(isInSight);
  useEventAnimations();
  usePageReport(wowPageLoaded, {
    source: isScreen ? source || 'NA' : WOW_NAVIGATION_SOURCES.earnMoney,
    isHofFlow,
  });
  const eventState = useEventState();
  const [explained, setExplained] = useState<WowFeature>();
  const [isExplaining, setIsExplaining] = useState(false);
  if (eventState === WOW_STATES.postLive && isHofFlow) return <HOF renderWowSection />;

  const explain = (feature: WowFeature) => {
    setExplained(feature);
    setIsExplaining(true);
    reportToEvent(wowBottomModalOpened, { source: feature });
  };
  const closeExplanation = () => {
    setIsExplaining(false);
    reportToEvent(wowBottomModalCtaClicked, { source: 'close' });
  };
  return (
    <>
      <EventPage
        top={
          <>
            <WOWHeader showBackButton={isScreen} />
            <EventLogo isInSight={isInSight} />
          </>
        }
        banner={<WowHeaderContent />}
      >
        <View style={styles.page}>
          <DlcCard isOpen={isInSight} />
          <FeatureList answer={answer} onRetry={refresh} onCardPress={explain} />
          <WowFooter />
        </View>
      </EventPage>
      <BottomSheet isVisible={isExplaining} handleClose={closeExplanation}>
        <KnowMore type={explained} />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
    paddingTop: SIZES.s_4,
    paddingBottom: LOBBY_TAB_END,
  },
});
