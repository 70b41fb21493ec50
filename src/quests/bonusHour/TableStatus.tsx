import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { isBonusHourGame } from '../questHelpers';
import type { useBonusHour } from '../useBonusHour';
import { Congratulation } from './Congratulation';
import { EarnedPanel } from './EarnedPanel';
import { RefreshLink } from './RefreshLink';
import { StatusLine, TimeLeft, UpdateLine } from './statusLines';

const common = {
  startsIn: 'Global.StartsIn',
  expiresIn: 'Global.ExpiresIn',
  updatedAt: 'VantorSDK.Modal.BonusHour.Text.LastUpdatedAt',
  claimAt: 'VantorSDK.Modal.BonusHour.Text.ClaimAt',
  claimExpiresIn: 'VantorSDK.Modal.BonusHour.Text.ClaimExpiresIn',
  isOver: 'VantorSDK.Modal.BonusHour.Text.ClaimPeriodOver',
} as const;
const bonusTexts = {
  ...common,
  added: 'VantorSDK.Modal.BonusHour.Text.AddedToBonusAcount',
  applicable: 'VantorSDK.Modal.BonusHour.Text.ApplicableGameHeading',
  notApplicable: 'VantorSDK.Modal.BonusHour.Text.NonApplicableGameHeading',
  pending: 'VantorSDK.Modal.BonusHour.Text.BonusUpdateSecondGame',
  claim: 'VantorSDK.Modal.BonusHour.Text.CongratsClaimBonus',
} as const;
const ruvaRozoTexts = {
  ...common,
  added: 'VantorSDK.Modal.BonusHour.Text.AddedToRuvaRozoAcount',
  applicable: 'VantorSDK.Modal.BonusHour.Text.ApplicableGameHeadingRuvaRozo',
  notApplicable: 'VantorSDK.Modal.BonusHour.Text.NonApplicableGameHeadingRuvaRozo',
  pending: 'VantorSDK.Modal.BonusHour.Text.RuvaRozoUpdateSecondGame',
  claim: 'VantorSDK.Modal.BonusHour.Text.CongratsClaimRuvaRozo',
} as const;

interface TableStatusProps
  extends Pick<
    ReturnType<typeof useBonusHour>,
    'quest' | 'earnedAmount' | 'isClaiming' | 'isClaimed' | 'isMissed'
  > {
  variantId: number;
  onClaim: () => void;
  onRefresh: () => Promise<unknown>;
}

/** Where the player stands in the bonus hour, and whether the table on screen counts for it. */
export function TableStatus({
  quest,
  variantId,
  earnedAmount,
  isClaiming,
  isClaimed,
  isMissed,
  onClaim,
  onRefresh,
}: TableStatusProps) {
  const texts = useResourceController(useIsTestUser() ? ruvaRozoTexts : bonusTexts);
  const earned = (canClaim = false) => (
    <EarnedPanel
      amount={earnedAmount}
      canClaim={canClaim}
      isClaiming={isClaiming}
      onClaim={onClaim}
    />
  );
  if (isMissed) {
    return (
      <>
        {earned()}
        <StatusLine>{texts.isOver}</StatusLine>
      </>
    );
  }
  if (isClaimed && earnedAmount) {
    return (
      <>
        <Congratulation amount={earnedAmount} />
        <StatusLine>{texts.added}</StatusLine>
      </>
    );
  }
  if (!quest) return null;

  const isApplicable = isBonusHourGame(quest, variantId);
  const heading = <Heading>{isApplicable ? texts.applicable : texts.notApplicable}</Heading>;
  const hasEarned = !!quest.progress?.value;
  switch (quest.status) {
    case QUEST_STATUS.UPCOMING:
      return (
        <>
          {heading}
          <TimeLeft text={texts.startsIn} end={quest.activationTime} />
        </>
      );
    case QUEST_STATUS.INPROGRESS:
      if (!isApplicable) {
        return (
          <>
            {heading}
            <TimeLeft text={texts.expiresIn} end={quest.expiryTime} />
          </>
        );
      }
      return (
        <>
          {heading}
          {hasEarned ? earned() : <StatusLine>{texts.pending}</StatusLine>}
          <View style={styles.separator} />
          <RefreshLink onRefresh={onRefresh} />
          {hasEarned ? <UpdateLine quest={quest} texts={texts} /> : null}
        </>
      );
    case QUEST_STATUS.READY_TO_CLAIM:
      return hasEarned ? (
        <>
          <Heading>{texts.claim}</Heading>
          {earned(true)}
          <TimeLeft text={texts.claimExpiresIn} end={quest.claimTime} />
        </>
      ) : null;
    default:
      return null;
  }
}

const Heading = ({ children }: { children: ReactNode }) => (
  <Text weight="bold" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  separator: { height: SIZES.s_1, backgroundColor: COLORS.whiteAccentWithOpacity20 },
});
