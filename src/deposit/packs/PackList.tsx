/*
 * Chooses what to show for a pack choice: a notice when loading failed or the amount is too high,
 * a spinner while no pack is chosen, and otherwise the row of packs with the details of the chosen
 * one. It holds no choice itself; a tap goes through useSelectPack, which reports the switch and
 * then calls select on the same choice. One end time, passed on only when the chosen pack has a
 * bonus, drives both the pointer's colour and the countdown.
 */
import { StyleSheet, View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { FailureNotice } from '@/ui/FailureNotice';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Pack } from './Pack';
import { PackDetail } from './PackDetail';
import { useAddCashOffer } from './useAddCashOffer';
import type { PackChoice } from './usePackChoice';

const text = (name: string) => `AddCash.PackSelection.${name}`;

const textKeys = {
  failed: text('state.Networkerror.header'),
  failedMore: text('State.NetworkErrorWithRetry.Content'),
  retry: 'Global.Text.Retry',
  tooMuch: text('state.Maxerror.header'),
  tooMuchMore: text('state.Maxerror.content'),
} as const;

interface PackListProps {
  choice: PackChoice;
  offerEndsAt?: number;
  onRetry: () => void;
}

/** The packs to choose from and what the chosen one gives, or why there are none. */
export function PackList({ choice, offerEndsAt, onRetry }: PackListProps) {
  const texts = useResourceController(textKeys);
  const selectPack = useSelectPack(choice);
  const { packs, chosen, highlighted, hasFailed, isTooMuch } = choice;
  // Tested before the chosen pack, so a notice is not hidden by the spinner or by packs that are
  // still held. Only the failure offers a retry, since asking again would not help an amount that
  // is too high.
  if (hasFailed || isTooMuch) {
    return (
      <>
        {hasFailed ? (
          <FailureNotice
            title={texts.failed}
            text={texts.failedMore}
            retry={texts.retry}
            onRetry={onRetry}
          />
        ) : null}
        {isTooMuch ? <TooMuch /> : null}
      </>
    );
  }
  // Neither a failure nor an excess, yet no pack: the packs are still awaited.
  if (!chosen) return <Spinner />;
  // A small amount, or a day whose offer has ended early, brings no bonus that could run out.
  const bonusEndsAt = chosen.bonus ? offerEndsAt : undefined;
  // Extra cash is hidden only if it is 0 in all packs. With 0, 25 and 0 the row stays for each of
  // them, so it does not come and go as the player moves between packs. The highlight is a
  // position in the list, whereas the details take the chosen pack itself.
  return (
    <View>
      <View accessibilityRole="radiogroup" style={styles.packs}>
        {packs.map((pack, position) => (
          <Pack
            key={pack.amount}
            pack={pack}
            isSelected={position === highlighted}
            isUrgent={bonusEndsAt !== undefined}
            selectPack={selectPack}
          />
        ))}
      </View>
      <PackDetail
        pack={chosen}
        hideIc={packs.every(({ instantCash }) => instantCash === 0)}
        offerEndsAt={bonusEndsAt}
      />
    </View>
  );
}

/** Takes the pack that a player taps. */
function useSelectPack({ packs, highlighted, select }: PackChoice) {
  const addCashPromoApplied = useAddCashOffer();
  return (toPack: number) => {
    // The old pack is read from the highlight of the last render and is undefined if nothing was
    // highlighted. Positions count from 1: among 100, 500 and 1000, a tap on 1000 finds index 2
    // and reports 3.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashPackSwitched, {
      fromPack: packs[highlighted]?.amount,
      toPack,
      packPosition: packs.findIndex((pack) => pack.amount === toPack) + 1,
      addCashPromoApplied,
    });
    select(toPack);
  };
}

function TooMuch() {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.tooMuch}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {texts.tooMuch}
      </Text>
      <Text style={styles.text}>{texts.tooMuchMore}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  packs: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SIZES.s_8,
    marginTop: SIZES.s_8,
    marginBottom: SIZES.s_12,
  },
  tooMuch: { alignItems: 'center', gap: SIZES.s_12, paddingVertical: SIZES.s_24 },
  title: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  text: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_13,
    textAlign: 'center',
  },
});
