/*
 * Pairs an icon button with a bottom sheet that explains how rewards work. Whether the sheet is
 * open is local state, so each button governs its own sheet.
 */
import { useState } from 'react';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import type { RewardKind } from './explanations';
import { HowRewardsWork } from './HowRewardsWork';

/**
 * Passed on unchanged to HowRewardsWork; without a kind, that component gets undefined and decides
 * what to show.
 */
export function HowItWorksButton({ kind }: { kind?: RewardKind }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableView
        accessibilityLabel="How it works"
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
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
