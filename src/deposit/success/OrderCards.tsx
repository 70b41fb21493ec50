/*
 * Shows the scratch cards of a deposit as tiles and opens the pressed one over the screen. The
 * list comes from the parent and is filtered at each render; a press reports the card, opens it
 * and keeps the result in local state. Closing hides the opened card and asks for the list again,
 * so that the tiles catch up with what was decided.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { Card } from '@/rewards/Card';
import {
  type Opened,
  OpenedScratchCard,
  openCard,
  reportCardView,
} from '@/rewards/OpenedScratchCard';
import { canStillBeOpened } from '@/rewards/surpriseOrder';
import type { VariableReward } from '@/rewards/variableRewardsRecords';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import type { OrderCardList } from './useOrderCards';

const textKeys = { source: 'VariableRewards.Text.ScratchCard' } as const;

/** A card that has just been decided stands here as active until both lists have come anew. */
const isListed = (card: VariableReward) =>
  card.state !== VARIABLE_REWARD_STATE.ACTIVE || canStillBeOpened(card);

interface OrderCardsProps {
  cards: OrderCardList;
  reported: Record<string, unknown>;
}

/** The scratch cards of a deposit, each with what can be done about it. */
export function OrderCards({ cards, reported }: OrderCardsProps) {
  const texts = useResourceController(textKeys);
  // Set by a press and not cleared on closing, so the opened card stays mounted with its content
  // while isVisible turns false.
  const [opened, setOpened] = useState<Opened>();
  const [isOpen, setIsOpen] = useState(false);

  const open = (card: VariableReward) => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.addCashScratchCardClicked, reported);
    reportCardView(card, 'AddCash success');
    // What is stored is the result of openCard, not the card from the list, so a later refresh of
    // the list does not replace what is being shown.
    setOpened(openCard(card));
    setIsOpen(true);
  };
  const close = () => {
    setIsOpen(false);
    // Until this refresh brings new lists, a card decided a moment ago still has its old state,
    // which is why isListed has to check active cards separately.
    cards.refresh();
  };
  return (
    <>
      {cards.all.filter(isListed).map((card, place) => (
        <TouchableView
          // biome-ignore lint/suspicious/noArrayIndexKey: a deposit can bring several cards that are alike.
          key={`${card.state} ${card.configId} ${place}`}
          accessibilityLabel={texts.source}
          accessibilityRole="button"
          onPress={() => open(card)}
        >
          <Card
            cardType={card.state}
            data={card}
            sourceText={texts.source}
            containerStyle={styles.card}
          />
        </TouchableView>
      ))}
      {opened ? <OpenedScratchCard opened={opened} isVisible={isOpen} onClose={close} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { width: SIZES.s_144, height: SIZES.s_144, marginRight: 0, marginBottom: 0 },
});
