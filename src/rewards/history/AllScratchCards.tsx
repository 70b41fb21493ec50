/*
 * Joins the active, upcoming and claimed scratch cards from three store slices into one ordered
 * list and shows it as a history with a summary on top. The list is worked out on each render,
 * because whether a card can still be opened depends on the moment and not on the store alone. A
 * tap opens the card over the list and reports it to analytics. The history also gets the plain
 * way to open a card, which leaves those reports out.
 */
import { useState } from 'react';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { rewardImages } from '@/ui/images/rewardImages';
import { Card } from '../Card';
import { type Opened, OpenedScratchCard, openCard, reportCardView } from '../OpenedScratchCard';
import { arrangeRewardsInOrder, canStillBeOpened } from '../surpriseOrder';
import { useFreshSurprises } from '../useFreshSurprises';
import { refreshScratchCards } from '../variableRewardsApi';
import type { VariableReward } from '../variableRewardsRecords';
import { HeaderInfoContainer } from './HeaderInfoContainer';
import { SurpriseHistory } from './SurpriseHistory';
import { useCountReport } from './useCountReport';

const textKeys = {
  name: 'ScratchCards.Text.ScratchCard',
  active: 'ScratchCards.Text.ActiveCards',
  claimed: 'ScratchCards.Text.TotalClaimed',
} as const;

/**
 * These are compared with `card.state`: LOCKED when the list is filtered, the other two when the
 * summary counts.
 */
const { ACTIVE, CLAIMED, LOCKED } = VARIABLE_REWARD_STATE;
const fromScreen = NAVIGATION_SCREENS[ROUTES.ScratchCardsHistory];
const { MixPanel } = ANALYTIC_EVENTS;

/** A locked card among the active ones has come back to be unlocked; a later one is among the upcoming. */
const isListed = (card: VariableReward) =>
  card.state === LOCKED
    ? !(Date.parse(card.expiresAt ?? '') > serverNow())
    : canStillBeOpened(card);

/**
 * Brings the three slices together as one list with one set of flags. Only the active cards are
 * filtered. Among them a locked card is left out while its date lies ahead; if the date is
 * missing, `Date.parse('')` gives NaN, no comparison with NaN is true, and the card is listed.
 */
function useScratchCards() {
  const active = useAppSelector((state) => state.scratchCardsActiveReducer);
  const upcoming = useAppSelector((state) => state.scratchCardsUpcomingReducer);
  const claimed = useAppSelector((state) => state.scratchCardsClaimedReducer);
  // Anew each time: a card that has just been decided is open no more, before the next list says so.
  const cards = arrangeRewardsInOrder([
    ...(active.variableRewardsActiveData.variableRewards ?? []).filter(isListed),
    ...(upcoming.variableRewardsUpcomingData.variableRewards ?? []),
    ...(claimed.variableRewardsClaimedData.variableRewards ?? []),
  ]);
  // One slice that is still loading is enough, even if the other two already have cards to show.
  const isLoading =
    active.variableRewardsActiveLoading ||
    upcoming.variableRewardsUpcomingLoading ||
    claimed.variableRewardsClaimedLoading;
  // Likewise, one failed slice marks the whole as failed, though the cards of the others stay in
  // `cards`.
  const hasFailed =
    !!active.variableRewardsActiveErrors ||
    !!upcoming.variableRewardsUpcomingErrors ||
    !!claimed.variableRewardsClaimedErrors;
  // Tells a list that has not arrived from one that arrived empty. Both add no cards, but only the
  // second may be counted as 0.
  const areClaimedKnown = !!claimed.variableRewardsClaimedData.variableRewards;
  return { cards, isLoading, hasFailed, areClaimedKnown };
}

/** Every scratch card of the player: to be scratched, to come, and what the others have brought. */
export function AllScratchCards() {
  const texts = useResourceController(textKeys);
  const { cards, isLoading, hasFailed, areClaimedKnown } = useScratchCards();
  // Set by the first card opened and not cleared on closing, so the card is still drawn while it
  // goes away. Until then nothing is mounted for it.
  const [opened, setOpened] = useState<Opened>();
  const [isOpen, setIsOpen] = useState(false);
  useFreshSurprises();
  useCountReport(MixPanel.ScratchCardsHistoryScreenLoad, 'scratchCards', cards.length);

  // Opens without reporting. The history gets this one as `open`, beside `tap` for its tiles.
  const open = (card: VariableReward) => {
    setOpened(openCard(card));
    setIsOpen(true);
  };
  const tap = (card: VariableReward) => {
    open(card);
    reportCardView(card, fromScreen);
    tellMixPanel(MixPanel.ScratchCardClicked, {
      rewardId: card.rewardId,
    });
  };
  // Counts in the joined list, after the filter. With two ACTIVE cards, one LOCKED and three
  // CLAIMED, the summary says 2 and 3, and the locked one is in neither number.
  const countOf = (wanted: number) => cards.filter(({ state }) => state === wanted).length;
  return (
    <>
      <SurpriseHistory
        rewards={cards}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onTryAgain={refreshScratchCards}
        occasion={LOCATION_OCCASIONS.scratchCards}
        summary={
          <HeaderInfoContainer
            rewards={cards}
            activeRewardsCount={countOf(ACTIVE)}
            activeRewardsText={texts.active}
            claimedRewardsCount={areClaimedKnown ? countOf(CLAIMED) : undefined}
            claimedRewardsText={texts.claimed}
            icon={appImages.scratchCardReward}
          />
        }
        emptyPicture={rewardImages.zeroScratchCardReward}
        tileName={texts.name}
        drawTile={(card) => <Card cardType={card.state} data={card} />}
        onTap={tap}
        open={open}
      />
      {opened ? (
        <OpenedScratchCard opened={opened} isVisible={isOpen} onClose={() => setIsOpen(false)} />
      ) : null}
    </>
  );
}
