/*
 * Shows quest cards in a series of statuses, the reward popup and the bonus hour popup. One base
 * quest supplies all the fields, and each sample overrides only what sets it apart. The cards and
 * the reward popup get their data through props, but the bonus hour popup is given no quest, so
 * its sample is dispatched to the store before it opens. That store is the app's own, so the
 * sample remains there after the popup closes.
 */
import { useState } from 'react';
import { MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { GET_USER_QUESTS } from '@/core/actionTypes';
import { BonusHourModal } from '@/quests/BonusHourModal';
import { ClaimQuestModal } from '@/quests/ClaimQuestModal';
import { QuestCard } from '@/quests/QuestCard';
import type { Quest } from '@/quests/questsRecords';
import { store } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { Section } from './Section';

/**
 * Negative hours give a time in the past. The callers run as the module loads, so the sample times
 * are fixed then and do not move on with later renders.
 */
const hoursAhead = (hours: number) =>
  new Date(Date.now() + hours * MILLISEC_IN_AN_HOUR).toISOString();

/**
 * Active for an hour already and with six hours left, at the moment of loading.
 */
const quest: Quest = {
  questId: 0,
  title: 'Five a day',
  offerText: 'Play 5 cash games today and get ₹25 bonus',
  status: 0,
  activationTime: hoursAhead(-1),
  expiryTime: hoursAhead(6),
  claimTime: hoursAhead(6),
  actionRewardId: 0,
  reward: { bonus: 25 },
  progress: { value: 3, total: 5, text: '3/5 games played', isVisible: true, updatedAt: '' },
  cta: { text: 'Play Now', link: 13 },
  claimText: '',
  tnc: '',
  conditions: [],
};

/**
 * The position decides the status: index 0 becomes status 1, and so on up to 6. Reordering the
 * entries therefore changes what each card shows. The merge is shallow, so a reward given here
 * replaces the base one whole: instantCash 50 does not keep the bonus of 25.
 */
const inTurn: Partial<Quest>[] = [
  { activationTime: hoursAhead(30), cta: { text: 'Upcoming', link: 13 } },
  { reward: { instantCash: 50 } },
  {},
  { cta: { text: 'Claim', link: 13 }, claimText: 'Claim it before midnight' },
  { reward: { tickets: [{ code: 'SUNDAY', numOfTickets: 2 }] } },
  { expiryTime: hoursAhead(-5), cta: { text: 'Missed', link: 13 } },
];

/**
 * Lays each set of changes over the base quest, with the status last so that it wins. A key is the
 * changed button text, or the index where there is none; the keys here are Upcoming, 1, 2, Claim,
 * 4 and Missed.
 */
function Quests() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Section title="Quests">
      {inTurn.map((changes, index) => (
        <QuestCard
          key={changes.cta?.text ?? index}
          quest={{ ...quest, ...changes, status: index + 1 }}
        />
      ))}
      <QuestCard quest={{ ...quest, status: 3 }} isGametableQuest />
      <ButtonPrimary size="xlg" title="Reward" onPress={() => setIsOpen(true)} />
      <ClaimQuestModal
        reward={quest.reward}
        isVisible={isOpen}
        handleClose={() => setIsOpen(false)}
      />
    </Section>
  );
}

/**
 * The nested progress is spread as well, since the outer spread would otherwise swap it for an
 * object with only a value and a total.
 */
const bonusHour = {
  ...quest,
  questId: 31,
  status: 4,
  reward: { bonus: 34 },
  progress: { ...quest.progress, value: 34, total: 60 },
};

/**
 * Holds only whether the popup is open; the quest itself travels through the store.
 */
function BonusHour() {
  const [isOpen, setIsOpen] = useState(false);
  // Dispatches on each press, so the sample is put back even if other quests have been loaded in
  // the meantime.
  const open = () => {
    store.dispatch({
      type: `${GET_USER_QUESTS}_BonusHour_SUCCEEDED`,
      payload: { quests: [bonusHour] },
    });
    // Comes after the dispatch, so the popup never becomes visible before the action has been
    // sent.
    setIsOpen(true);
  };
  return (
    <Section title="Bonus hour">
      <ButtonPrimary size="xlg" title="Bonus hour" onPress={open} />
      <BonusHourModal
        isVisible={isOpen}
        source="bonusHourBubble"
        handleClose={() => setIsOpen(false)}
      />
    </Section>
  );
}

export const questSections = [Quests, BonusHour];
