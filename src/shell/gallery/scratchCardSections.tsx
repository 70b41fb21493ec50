/*
 * Shows a row of scratch cards in their different states, and opens a popup for the one that is
 * pressed. The pressed card itself is the state: it decides whether a popup is mounted, which of
 * the two it is, and what data it gets. Closing clears it, which unmounts the popup.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SURPRISE_REWARD_TYPE, VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { Card } from '@/rewards/Card';
import { ScratchCardLockedModal } from '@/rewards/ScratchCardLockedModal';
import { ScratchCardsDetailsModal } from '@/rewards/ScratchCardsDetailsModal';
import type { VariableReward } from '@/rewards/variableRewardsRecords';
import { TouchableView } from '@/ui/TouchableView';
import { Section } from './Section';

const { ACTIVE, LOCKED, CLAIMED, MISSED } = VARIABLE_REWARD_STATE;
const { BONUS, EXTRA_CASH, TICKET } = SURPRISE_REWARD_TYPE;

/**
 * Leaving out the reward type leaves out the whole allocated reward, and the amount is then
 * ignored. The test is against undefined, so a type of 0 would still count as given. For example,
 * card(CLAIMED, EXTRA_CASH, 25) carries a reward of 25, and card(CLAIMED, BONUS) the default 50.
 */
const card = (state: number, rewardType?: number, reward = 50): VariableReward => ({
  allocationId: 1,
  configId: 1,
  allocationType: 2,
  state,
  unlocksAt: '2026-12-24T10:00:00Z',
  claimedAt: '2026-12-23T10:00:00Z',
  allocatedReward:
    rewardType === undefined ? undefined : { rewardType, reward, rewardId: 1, rewardValidity: 7 },
});

/**
 * All of them share the same allocationId, so the list below forms its keys from state and reward
 * type. That pair has to stay unique; the two missed cards differ only in having a reward or not.
 */
const cards = [
  card(ACTIVE),
  card(LOCKED),
  card(CLAIMED, BONUS),
  card(CLAIMED, EXTRA_CASH, 25),
  card(CLAIMED, TICKET, 1),
  card(MISSED, BONUS),
  card(MISSED),
];

function ScratchCards() {
  const [opened, setOpened] = useState<VariableReward>();
  const close = () => setOpened(undefined);
  // Sends both locked and active cards to the locked popup, and the claimed and missed ones to the
  // details. With nothing opened it is false, which is why both branches below also test for an
  // opened card.
  const isLocked = opened?.state === LOCKED || opened?.state === ACTIVE;
  return (
    <Section title="Scratch cards">
      <ScrollView horizontal>
        {cards.map((each) => (
          <TouchableView
            key={`${each.state} ${each.allocatedReward?.rewardType}`}
            accessibilityRole="button"
            onPress={() => setOpened(each)}
          >
            <Card cardType={each.state} data={each} sourceText="Scratch card" />
          </TouchableView>
        ))}
      </ScrollView>
      {opened && isLocked ? (
        <ScratchCardLockedModal
          isVisible
          hasCardExpired={opened.state === ACTIVE}
          modalData={opened}
          onClose={close}
        />
      ) : null}
      {opened && !isLocked ? (
        <ScratchCardsDetailsModal isVisible data={opened} type={opened.state} handleClose={close} />
      ) : null}
    </Section>
  );
}

export const scratchCardSections = [ScratchCards];
