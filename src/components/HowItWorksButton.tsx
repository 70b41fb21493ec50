import { useState } from 'react';
import { BottomSheet } from '@/ui/BottomSheet';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { HowRewardsWork } from './HowRewardsWork';
import type { RewardKind } from './howItWorks';

const reach = { top: SIZES.s_10, right: SIZES.s_10, bottom: SIZES.s_10, left: SIZES.s_10 };

export function HowItWorksButton({ kind }: { kind?: RewardKind }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableView
        accessibilityLabel="How it works"
        accessibilityRole="button"
        hitSlop={reach}
        onPress={() => setIsOpen(true)}
      >
        <SvgIcons.HowRewardsWorks />
      </TouchableView>
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        <HowRewardsWork modalKey={kind} />
      </BottomSheet>
    </>
  );
}
