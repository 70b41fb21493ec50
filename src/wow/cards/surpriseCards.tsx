/*
 * Draws the scratch card and the wheel, which share one flow in SurpriseCard and differ in their
 * texts, location occasion and modal. A press goes through the location gate, then the current
 * surprise is copied into state and shown in the modal. Closing the modal hides it and reads the
 * event's features anew. The wheel adds a condition of its own: without prizes in the pool it
 * passes on no surprise.
 */
import { type ReactNode, useState } from 'react';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { THREAD_DELAY } from '@/constants/timing';
import { useResourceController } from '@/locale';
import { LOCATION_OCCASIONS, type LocationOccasion } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { ScratchCardModal } from '@/rewards/ScratchCardModal';
import { SpinTheWheelModal } from '@/rewards/SpinTheWheelModal';
import { canStillBeOpened } from '@/rewards/surpriseOrder';
import type { VariableReward, VariableRewardList } from '@/rewards/variableRewardsRecords';
import { useIsEventLive, type WowFeature } from '../eventState';
import { type CardProps, FeatureCard } from '../frame/FeatureCard';
import { CardCountdown } from './CardCountdown';
import { RefreshedCard } from './RefreshedCard';
import { useCardRefresh } from './useCardRefresh';

const textKeys = {
  expiresIn: 'WOW.Text.ExpiresIn',
  scratchNow: 'WOW.Text.ScratchNow',
  spinNow: 'WOW.Text.SpinNow',
} as const;

interface ModalProps {
  modalData: VariableReward;
  isVisible: boolean;
  onClose: () => void;
}

interface SurpriseCardProps extends Omit<CardProps, 'data'> {
  feature: WowFeature;
  /** For the log. */
  name: string;
  /**
   * Becomes the card's count of new items while the event is live; in other phases the card gets
   * 0.
   */
  size?: number;
  surprise?: VariableReward;
  title: string;
  occasion: LocationOccasion;
  /**
   * A function, so that SurpriseCard keeps the open state while its caller chooses the modal.
   */
  children: (modal: ModalProps) => ReactNode;
}

/** A card with a surprise that is opened on the spot, where that is allowed. */
function SurpriseCard({
  name,
  size,
  surprise,
  title,
  occasion,
  children,
  ...card
}: SurpriseCardProps) {
  const texts = useResourceController(textKeys);
  const isLive = useIsEventLive();
  // now is renewed when the surprise becomes another object or a refresh ends, not at each render.
  // The expiry check below therefore compares with a fixed moment between those changes.
  const { isRefreshing, refresh, now } = useCardRefresh({
    card: name,
    settling: THREAD_DELAY.LONG / 2,
    data: surprise,
  });
  // What is open stays as it was, whatever the servers say of the card meanwhile.
  const [opened, setOpened] = useState<VariableReward>();
  // Kept apart from opened, so that closing hides the modal but leaves it mounted with its last
  // record.
  const [isOpen, setIsOpen] = useState(false);

  // NaN if there is no readable date. NaN > now is false, so such a surprise can still be ready
  // but shows no countdown.
  const end = Date.parse(surprise?.expiresAt ?? '');
  // The event names only what can be opened, and need not say so; without any it sends an empty record.
  const isReady =
    isLive &&
    surprise?.allocationId !== undefined &&
    canStillBeOpened({ ...surprise, state: surprise.state ?? VARIABLE_REWARD_STATE.ACTIVE });
  // The state changes inside the callback given to the gate, so a press alone opens nothing.
  const open = () =>
    passLocationGate(occasion, async () => {
      setOpened(surprise);
      setIsOpen(true);
    });
  const close = () => {
    setIsOpen(false);
    void refresh();
  };
  // An open modal is left in peace when the time runs out, because close asks for a refresh
  // anyway.
  const expire = () => {
    if (!isOpen) void refresh();
  };
  return (
    <>
      <RefreshedCard isRefreshing={isRefreshing}>
        <FeatureCard
          {...card}
          newCount={isLive ? size : 0}
          action={isReady ? { title, onPress: open } : undefined}
          countdown={
            isReady && end > now ? (
              <CardCountdown label={texts.expiresIn} end={end} onEnd={expire} />
            ) : null
          }
        />
      </RefreshedCard>
      {opened ? children({ modalData: opened, isVisible: isOpen, onClose: close }) : null}
    </>
  );
}

interface ScratchCardData {
  size?: number;
  scratchCard?: VariableReward;
}

export function ScratchCard({ data, ...card }: CardProps<ScratchCardData>) {
  const texts = useResourceController(textKeys);
  return (
    <SurpriseCard
      {...card}
      feature="scratchCard"
      name="ScratchCard"
      size={data?.size}
      surprise={data?.scratchCard}
      title={texts.scratchNow}
      occasion={LOCATION_OCCASIONS.wowScratchCard}
    >
      {(modal) => <ScratchCardModal {...modal} />}
    </SurpriseCard>
  );
}

interface WheelData {
  size?: number;
  spinTheWheel?: VariableReward;
  rewardPool?: VariableRewardList['rewardPool'];
}

export function SpinTheWheelCard({ data, ...card }: CardProps<WheelData>) {
  const texts = useResourceController(textKeys);
  const { spinTheWheel, rewardPool = {} } = data ?? {};
  // The wheel needs at least one prize under its own configId. With configId 7 and a pool of { 7:
  // [] } the length is 0, so no surprise is passed on and the card gets no action.
  const hasPrizes = !!spinTheWheel && !!rewardPool[spinTheWheel.configId]?.length;
  return (
    <SurpriseCard
      {...card}
      feature="spinTheWheel"
      name="SpinTheWheelCard"
      size={data?.size}
      surprise={hasPrizes ? spinTheWheel : undefined}
      title={texts.spinNow}
      occasion={LOCATION_OCCASIONS.wowWheel}
    >
      {(modal) => <SpinTheWheelModal {...modal} rewardPool={rewardPool} />}
    </SurpriseCard>
  );
}
