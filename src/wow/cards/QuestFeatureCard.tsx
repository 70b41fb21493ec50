/*
 * Wraps a quest in the frame of a feature card and holds the two sheets that it can open, the
 * reward and the terms. Each step with the quest calls refresh, which shows the loader in place of
 * the card. The sheets stand outside the refreshed part, so they stay mounted while the card is
 * read anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClaimQuestModal } from '@/quests/ClaimQuestModal';
import { QuestCard } from '@/quests/QuestCard';
import { QuestTnc } from '@/quests/QuestTnc';
import type { Quest } from '@/quests/questsRecords';
import { SIZES } from '@/ui/theme';
import { isEmptyObject } from '@/utils/empty';
import { useIsEventLive } from '../eventState';
import { type CardProps, FeatureCard, type FeatureCardProps } from '../frame/FeatureCard';
import { RefreshedCard } from './RefreshedCard';
import { useCardRefresh } from './useCardRefresh';

interface QuestFeatureCardProps
  extends CardProps<Quest>,
    Pick<FeatureCardProps, 'feature' | 'action' | 'newCount'> {
  /** For the log. */
  name: string;
  /** How long the servers need after a step with the quest, in milliseconds. */
  settling: number;
}

/** A card with a quest that the player can activate, follow and claim on the spot. */
export function QuestFeatureCard({ data, name, settling, ...card }: QuestFeatureCardProps) {
  const { isRefreshing, refresh } = useCardRefresh({ card: name, settling, data });
  const isLive = useIsEventLive();
  // A copy taken when the sheet opens, so that the reward stays on show even if the refreshed data
  // no longer has the quest.
  const [reward, setReward] = useState<Quest['reward']>({});
  // One value for both sheets, so they cannot be open together.
  const [openSheet, setOpenSheet] = useState<'reward' | 'terms'>();
  const close = () => setOpenSheet(undefined);
  // Before and after the event, or with an empty object from the server, the card stands without a
  // quest.
  const quest = isLive && data && !isEmptyObject(data) ? data : undefined;
  return (
    <>
      <RefreshedCard isRefreshing={isRefreshing}>
        <FeatureCard {...card}>
          {quest ? (
            <QuestCard
              quest={quest}
              containerStyle={styles.quest}
              triggerCustomAction={refresh}
              openModal={() => {
                // Set first, so that the sheet does not open with the reward of an earlier claim.
                setReward(quest.reward);
                setOpenSheet('reward');
              }}
              openTncModal={() => setOpenSheet('terms')}
            />
          ) : null}
        </FeatureCard>
      </RefreshedCard>
      <ClaimQuestModal reward={reward} isVisible={openSheet === 'reward'} handleClose={close} />
      <QuestTnc tnc={quest?.tnc ?? ''} isVisible={openSheet === 'terms'} handleClose={close} />
    </>
  );
}

const styles = StyleSheet.create({
  quest: { marginHorizontal: SIZES.s_10, marginBottom: SIZES.s_10 },
});
