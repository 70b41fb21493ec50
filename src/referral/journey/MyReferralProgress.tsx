/*
 * Shows an invited player a card with the state of their own referral and, on a tap, a sheet with
 * its details. MyReferralProgress decides whether there is anything to show, and Journey then
 * works out from the status, the end time and the milestone in progress which parts of the card
 * appear. The card's button and the sheet share one `step` from useMilestoneStep, so both offer
 * the same action. Two flags in Journey hold whether the sheet and the restriction notice are
 * open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INVALID_STATUS, REFERRAL_STATUS } from '@/constants/serverCodes';
import { CLOSE_INVITE_DETAILS_MODAL_DELAY } from '@/constants/timing';
import { fillTokens, useResourceController } from '@/locale';
import { PracticeRestrictionModal } from '@/overlays/PracticeRestrictionModal';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { convertAmountToINRCurrency } from '@/utils/money';
import { isDateAfter } from '@/utils/time';
import { useLater } from '@/utils/useLater';
import { ExpiryLabel } from '../card/ExpiryLabel';
import { MilestoneStrip } from '../card/MilestoneStrip';
import { Pill, PillButton, ViewDetails } from '../card/Pill';
import { withoutCountryCode } from '../card/texts';
import { WonBanner } from '../card/WonBanner';
import { DetailsSheet } from '../details/DetailsSheet';
import {
  getMilestoneInProgressIndex,
  getTotalEarned,
  getTotalLimit,
  isReferralInvalid,
} from '../referralProgressUtils';
import type { ReferralJourney } from '../referralRecords';
import { useMilestoneStep } from './useMilestoneStep';

const textKeys = {
  referredBy: 'Referral.Text.YouWereReferredBy',
  couldHaveWon: 'Referral.Text.YouCouldHaveWon',
  earnReward: 'Referral.Text.EarnYourReferralReward',
  niceTry: 'Referral.Text.NiceTryThough',
  justEnded: 'Referral.Text.OfferJustEnded',
  missed: 'Referral.Text.Missed',
  viewDetails: 'Referral.Text.ViewDetails',
  progressDetails: 'Referral.Progress.MyProgressDetails',
  ok: 'Global.Text.OK',
  restricted: 'PracticeApp.Text.AddCashRestricted',
} as const;

const { completed, invalid, pending } = REFERRAL_STATUS;

/** What a player who was invited can earn themselves, and how far they are. */
export function MyReferralProgress({ content }: { content?: ReferralJourney }) {
  // Covers missing content, a missing list and an empty one. Journey may therefore count on at
  // least one milestone.
  if (!content?.action?.length) return null;
  const { overallStatus, invalidReason } = content;
  // An invalid referral is normally hidden; the exception is one whose reason is `missed`, which
  // still gets a card.
  if (overallStatus === invalid && invalidReason !== INVALID_STATUS.missed) return null;
  return <Journey journey={content} />;
}

/**
 * Kept apart from MyReferralProgress because that one returns early, and React hooks must run in
 * the same order on each render.
 */
function Journey({ journey }: { journey: ReferralJourney }) {
  const texts = useResourceController(textKeys);
  const later = useLater();
  const [isOpen, setIsOpen] = useState(false);
  const [isRestricted, setIsRestricted] = useState(false);
  const { action, overallStatus, mobile, createdAt } = journey;
  // The first milestone's end time stands for the whole journey. When it is absent the empty
  // string hides the expiry label.
  const end = action[0]?.endTime ?? '';
  const isOver = isDateAfter(undefined, end);
  const isCompleted = overallStatus === completed;
  // The index may match no milestone, which leaves `current` undefined. The strip is then left
  // out, and useMilestoneStep accepts undefined and gives no step.
  const current = action[getMilestoneInProgressIndex(action, pending)];
  const open = () => setIsOpen(true);
  const close = () => setIsOpen(false);
  // After the player leaves for another screen the sheet is closed with a delay, not at once. A
  // restriction leaves the sheet's flag alone and only raises the notice.
  const step = useMilestoneStep(current, {
    onLeave: () => later(close, CLOSE_INVITE_DETAILS_MODAL_DELAY),
    onRestriction: () => setIsRestricted(true),
  });
  // Decides whether the sheet gets a button from here. A running journey without a step, say one
  // with an inactive milestone, gets an OK that closes the sheet; a completed, invalid or ended
  // one gets undefined.
  const isRunning = !isCompleted && overallStatus !== invalid && !isOver;
  // Completed wins over ended: a completed journey shows the details link even past its end, and
  // only an uncompleted one shows the missed pill. Otherwise the strip appears, where an active
  // milestone without a step falls back to a button that opens the sheet, and an inactive one gets
  // a blank button that does nothing.
  return (
    <>
      <TouchableView accessibilityRole="button" onPress={open} style={styles.card}>
        <WonBanner action={action} overallStatus={overallStatus} />
        {isCompleted ? null : (
          <View style={styles.header}>
            <Headline journey={journey} />
            {end ? <ExpiryLabel end={end} /> : null}
          </View>
        )}
        {isCompleted ? (
          <View style={styles.foot}>
            <ViewDetails text={texts.viewDetails} />
          </View>
        ) : null}
        {!isCompleted && isOver ? (
          <View style={styles.foot}>
            <Pill text={texts.missed} />
          </View>
        ) : null}
        {!isCompleted && !isOver && current?.milestone ? (
          <MilestoneStrip milestone={current.milestone}>
            {current.isCtaActive ? (
              <PillButton
                title={step?.title ?? texts.viewDetails}
                onPress={step?.onPress ?? open}
              />
            ) : (
              <PillButton title="" onPress={noop} />
            )}
          </MilestoneStrip>
        ) : null}
      </TouchableView>
      <DetailsSheet
        isVisible={isOpen}
        item={{
          header: texts.progressDetails,
          mobile,
          registeredAt: createdAt,
          expiryDate: end,
          action,
        }}
        isReferred={false}
        onClose={close}
        step={isRunning ? (step ?? { title: texts.ok, onPress: close }) : undefined}
      />
      <PracticeRestrictionModal
        header={texts.restricted}
        isVisible={isRestricted}
        handleClose={() => setIsRestricted(false)}
      />
    </>
  );
}

function Headline({ journey: { action, overallStatus, mobile } }: { journey: ReferralJourney }) {
  const texts = useResourceController(textKeys);
  // In capitals because the shorthand `{ LIMIT }` makes the variable's name the token that
  // fillTokens receives.
  const LIMIT = convertAmountToINRCurrency(getTotalLimit(action));
  // Two lines in either case. A lost referral names what could have been won, then consoles by
  // what was earned: with 50 earned the second line is `niceTry`, with 0 it is `justEnded`. A live
  // one names the inviter, then the reward still to be had. Each line is also its own React key,
  // so the two must differ.
  const lines = isReferralInvalid(action, overallStatus)
    ? [
        fillTokens(texts.couldHaveWon, { LIMIT }),
        getTotalEarned(action) > 0 ? texts.niceTry : texts.justEnded,
      ]
    : [
        `${texts.referredBy} ${withoutCountryCode(mobile)}`,
        fillTokens(texts.earnReward, { LIMIT }),
      ];
  return (
    <View style={styles.texts}>
      {lines.map((line) => (
        <Text key={line} weight="bold" style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginTop: SIZES.s_8,
    marginHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.white,
  },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZES.s_8, padding: SIZES.s_12 },
  texts: { flex: 1, gap: SIZES.s_2 },
  line: { color: COLORS.support3, fontSize: SIZES.s_12 },
  foot: { alignItems: 'center', padding: SIZES.s_8 },
});
