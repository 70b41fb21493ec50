import { useState } from 'react';
import { MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { ClaimQuestModal } from '@/quests/ClaimQuestModal';
import { QuestCard } from '@/quests/QuestCard';
import type { Quest } from '@/quests/questsRecords';
import { ButtonPrimary } from '@/ui/Button';
import { Section } from './Section';

const hoursAhead = (hours: number) =>
  new Date(Date.now() + hours * MILLISEC_IN_AN_HOUR).toISOString();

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

const inTurn: Partial<Quest>[] = [
  { activationTime: hoursAhead(30), cta: { text: 'Upcoming', link: 13 } },
  { reward: { instantCash: 50 } },
  {},
  { cta: { text: 'Claim', link: 13 }, claimText: 'Claim it before midnight' },
  { reward: { tickets: [{ code: 'SUNDAY', numOfTickets: 2 }] } },
  { expiryTime: hoursAhead(-5), cta: { text: 'Missed', link: 13 } },
];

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

export const questSections = [Quests];
