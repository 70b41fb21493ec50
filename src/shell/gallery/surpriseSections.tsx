import { useState } from 'react';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { ScratchCardModal } from '@/rewards/ScratchCardModal';
import { ButtonPrimary } from '@/ui/Button';
import { Section } from './Section';

const card = {
  allocationId: 1,
  configId: 1,
  allocationType: 2,
  state: VARIABLE_REWARD_STATE.ACTIVE,
};

/** Without a session the server refuses the claim, so this shows the cover and the error. */
function Scratching() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Section title="A card to scratch">
      <ButtonPrimary size="xlg" title="Scratch" onPress={() => setIsOpen(true)} />
      <ScratchCardModal modalData={card} isVisible={isOpen} onClose={() => setIsOpen(false)} />
    </Section>
  );
}

export const surpriseSections = [Scratching];
