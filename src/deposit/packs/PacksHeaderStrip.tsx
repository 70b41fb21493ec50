/*
 * Draws a strip with the title of the running offer or, once the server has answered that there is
 * none, a countdown to midnight and the announcement of the next. The offer is read from the
 * store; fetchOffers asks for fresh lists on mounting, and fetchNextOffer does so when the
 * countdown ends. The last offer seen stays in local state, so its details can be opened after it
 * is over. With neither an offer nor an answer, the texts are transparent and the strip cannot be
 * pressed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PromotionsType } from '@/constants/banners';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { isSuccess } from '@/core/api/firstError';
import { getPromotion, getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { store, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, OFFER_STRIP_GRAD, SIZES } from '@/ui/theme';
import { askAtEnds } from '@/utils/askAtEnds';
import { nextMidnight } from '@/utils/time';
import { AddCashBonusOfferModal } from './AddCashBonusOfferModal';
import { findAddCashOffer } from './useAddCashOffer';

const textKeys = {
  tag: 'AddCash.PackSelection.OfferText',
  startsIn: 'AddCash.PackSelection.StartsInText',
  next: 'AddCash.PackSelection.NextOfferText',
  nextRuvaRozo: 'AddCash.PackSelection.NextOfferTextRuvaRozo',
} as const;

const { AddCashOfferBannerSeen, AddCashOfferBannerClicked } = ANALYTIC_EVENTS.MixPanel;

/**
 * Starts two requests but returns only the one for the widgets, whose success decides isKnown. It
 * uses the store directly because fetchNextOffer is made outside any component, where hooks cannot
 * run.
 */
function fetchOffers() {
  void store.dispatch(getPromotionsFromTovrin());
  return store.dispatch(getPromotion(PromotionsType.WIDGET));
}

/**
 * Made once for the module, so it is shared by all mounts of the strip. The second function reads
 * the state when it is called and tells whether an offer is there.
 */
const fetchNextOffer = askAtEnds(fetchOffers, () => !!findAddCashOffer(store.getState()));

/** Names the offer on deposits that runs now, or tells when the next one starts. */
export function PacksHeaderStrip() {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const running = useAppSelector(findAddCashOffer);
  const [lastOffer, setLastOffer] = useState(running);
  // Setting state during rendering ends here because the next pass finds both equal. That needs
  // findAddCashOffer to return the same object for an unchanged state. An offer that disappears is
  // ignored, which is what preserves the last one.
  if (running && running !== lastOffer) setLastOffer(running);
  const [isOpen, setIsOpen] = useState(false);
  // The app comes with a list of its own, which says nothing about today.
  const [isKnown, setIsKnown] = useState(false);
  // A failed answer leaves isKnown false, so no next offer is announced on the strength of the
  // built-in list.
  useEffect(() => void fetchOffers().then((answer) => setIsKnown(isSuccess(answer))), []);

  const id = lastOffer?.id;
  // Depends on the id and not on the offer object, so a fresh list with the same offer is not
  // reported as seen again.
  useEffect(() => {
    if (id === undefined) return;
    tellMixPanel(AddCashOfferBannerSeen, { PromotionID: `${id}`, noOfPromotions: 1 });
  }, [id]);

  // Without any offer so far the press is still reported, with a count of 0, but there are no
  // details to open.
  const open = () => {
    const report = { PromotionID: id, noOfPromotions: id === undefined ? 0 : 1 };
    tellMixPanel(AddCashOfferBannerClicked, report);
    setIsOpen(id !== undefined);
  };
  // With an offer running, this and isEmpty are both false and the title shows. Without one,
  // exactly one of them is true, depending on whether the server has answered.
  const isWaiting = isKnown && !running;
  const isEmpty = !isKnown && !running;
  // What will stand here keeps its room.
  const unseen = isEmpty && styles.unseen;
  const nextOfferText = isTestUser ? texts.nextRuvaRozo : texts.next;
  // The countdown and the request at its end get the same value, so the request belongs to the
  // midnight that was counted down to.
  const midnight = nextMidnight();
  // Transparent text would still be read out by a screen reader, hence aria-hidden beside the
  // opacity. The modal hangs on the last offer and not on the running one, so it stays open if the
  // offer ends while the player is reading.
  return (
    <>
      <TouchableView
        accessibilityRole="button"
        aria-hidden={isEmpty}
        disabled={isEmpty}
        onPress={open}
      >
        <Gradient
          colors={OFFER_STRIP_GRAD}
          locations={[0.5, 1]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.strip}
        >
          <View style={[styles.row, unseen]}>
            <Text weight="bold" style={styles.tag}>
              {texts.tag}
            </Text>
            {isWaiting ? (
              <View style={styles.countdown}>
                <Text style={styles.text}>{texts.startsIn}</Text>
                <CountdownDisplay
                  end={midnight}
                  onEnd={() => void fetchNextOffer(midnight)}
                  style={styles.text}
                />
              </View>
            ) : null}
          </View>
          <Text style={[styles.text, unseen]}>{running?.title ?? nextOfferText}</Text>
        </Gradient>
      </TouchableView>
      {lastOffer ? (
        <AddCashBonusOfferModal
          offer={lastOffer}
          isVisible={isOpen}
          handleClose={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { gap: SIZES.s_4, paddingVertical: SIZES.s_8, paddingHorizontal: SIZES.s_16 },
  unseen: { opacity: 0 },
  row: {
    // As high as with the countdown.
    minHeight: SIZES.s_18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tag: {
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.white,
    color: COLORS.primary1,
    fontSize: SIZES.s_11,
  },
  countdown: { flexDirection: 'row', gap: SIZES.s_4 },
  text: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textShadowColor: COLORS.primary3,
    textShadowRadius: SIZES.s_4,
  },
});
