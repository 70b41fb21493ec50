/*
 * Lists the saved cards from the store and deletes one after a question. Pressing delete sets
 * `selected`, which opens the question; a yes runs `remove`, which sends the request and can check
 * the outcome against a fresh list. Success moves the card from `selected` to `deleted`, which
 * shows a message for a limited time. The list itself is never edited here: it changes when the
 * store does.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { NUMBER_OF_DIGITS_OF_CARD_SHOWN } from '@/constants/limits';
import { DELETE_CARD_POPUP_INTERVAL } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { entriesOf } from '@/foundation/entriesOf';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { depositImages } from '@/ui/images/depositImages';
import { Spinner } from '@/ui/Spinner';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { carryOut } from '@/utils/carryOut';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { deleteSavedCard, getJuspayList } from '../depositApi';
import type { SavedCard } from '../depositRecords';
import { ModesUnavailable } from '../modes/ModesUnavailable';
import { PaymentModeImage } from '../PaymentModeImage';
import { DeleteCardQuestion } from './DeleteCardQuestion';

const textKeys = {
  delete: 'MyProfile.Text.DeleteSavedCard.delete',
  deleted: 'MyProfile.Text.DeleteSavedCard.DeleteSuccessfull',
} as const;

const { SupportDeleteCard, SupportDeleteCardClick } = ANALYTIC_EVENTS.MixPanel;

/**
 * The default lets a card without a number give an empty string. For 411111XXXXXX2222 the message
 * names 2222.
 */
const lastDigits = ({ cardNumber = '' }: Partial<SavedCard>) =>
  cardNumber.slice(-NUMBER_OF_DIGITS_OF_CARD_SHOWN);

/** The cards that the payment gateway keeps for the player. Each can be deleted. */
export function DeleteSavedCard() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { list, loading, errors } = useAppSelector((state) => state.paymentReducer.juspayList);
  // The server may send null for no cards, and before the first answer there is no `data` at all;
  // both become an empty list.
  const cards = list.data?.cards ?? [];
  const [selected, setSelected] = useState<SavedCard>();
  const [deleted, setDeleted] = useState<SavedCard>();

  // Skips the request when a list is there or on its way. As an effect event it reads the current
  // `list` and `loading` without making the effect depend on them.
  const askForMissingList = useEffectEvent(() => {
    if (!list.data && !loading) dispatch(getJuspayList()).catch(noop);
  });
  // Runs on mount only, so a failed request does not set off another one by itself.
  useEffect(() => askForMissingList(), []);

  useEffect(() => {
    if (!deleted) return;
    // A second deletion while the message is up clears the old timer first, so the new message
    // gets its full time. Leaving the screen clears it too.
    const timer = setTimeout(() => setDeleted(undefined), DELETE_CARD_POPUP_INTERVAL);
    return () => clearTimeout(timer);
  }, [deleted]);

  const remove = useOneAtATime(async () => {
    if (!selected) return;
    const { cardToken } = selected;
    // Counted before the request, so the report includes the card being deleted: removing one of
    // two reports 2.
    const cardCount = cards.length || 'NA';
    tellMixPanel(SupportDeleteCardClick);
    const isDeleted = await carryOut({
      request: () => dispatch(deleteSavedCard(cardToken)),
      // Judges by a freshly fetched list instead of the reply to the deletion, which may have been
      // lost. It holds when no entry has the token any more, and so also for an empty list.
      isDone: async () => {
        const { data } = await dispatch(getJuspayList());
        return entriesOf(data.data.cards).every((card) => card.cardToken !== cardToken);
      },
      failureLog: 'Delete card Failure',
    });
    // `selected` stays set after a failure, so the question remains open for another try as long
    // as the list still has the card.
    if (!isDeleted) return;
    setSelected(undefined);
    // `selected` is still the card from this render, even though the line above has asked for it
    // to be cleared.
    setDeleted(selected);
    tellMixPanel(SupportDeleteCard, { cardCount });
  });

  // A card that could not be deleted may be gone all the same. Otherwise the player can try again.
  const isGone =
    !loading && !errors && !cards.some((card) => card.cardToken === selected?.cardToken);
  // Cards already in the store stay visible under the spinner or the error. The empty notice needs
  // all three: no loading, no error and no cards. While a list is loading or has failed, `isGone`
  // is false, so an open question does not vanish on an unsettled answer.
  return (
    <FullScreenGradient>
      {cards.length > 0 ? (
        <ScrollView contentContainerStyle={styles.page}>
          <StyledCard>
            {cards.map((card, index) => (
              <View key={card.cardToken} style={[styles.card, index > 0 && styles.divided]}>
                <PaymentModeImage paymentInstrumentName={card.cardBrand} />
                <View style={styles.texts}>
                  <Text style={styles.issuer}>{card.cardIssuer}</Text>
                  <Text weight="regular" style={styles.number}>
                    {card.cardNumber}
                  </Text>
                </View>
                <TouchableView
                  accessibilityRole="button"
                  hitSlop={SIZES.s_12}
                  onPress={() => setSelected(card)}
                >
                  <Text style={styles.delete}>{texts.delete}</Text>
                </TouchableView>
              </View>
            ))}
          </StyledCard>
        </ScrollView>
      ) : null}
      {loading ? <Spinner /> : null}
      {errors ? <ModesUnavailable /> : null}
      {loading || errors || cards.length > 0 ? null : <NoCards />}
      <DeleteCardQuestion
        card={isGone ? undefined : selected}
        onNo={() => setSelected(undefined)}
        onYes={remove}
      />
      {deleted && (
        <View accessibilityLiveRegion="polite" style={styles.popup}>
          <Image source={depositImages.greenTick} style={styles.tick} />
          <Text style={styles.popupText}>{formatText(texts.deleted, lastDigits(deleted))}</Text>
        </View>
      )}
    </FullScreenGradient>
  );
}

const emptyKeys = {
  none: 'MyProfile.Text.DeleteSavedCard.OopsEmptyHeader',
  noneYet: 'MyProfile.Text.DeleteSavedCard.EmptyCardBody',
} as const;

/**
 * Tells the player that there are no saved cards, once a list has settled without any.
 */
function NoCards() {
  const texts = useResourceController(emptyKeys);
  return (
    <View style={styles.empty}>
      <Image
        source={depositImages.emptyCardList}
        resizeMode="contain"
        style={styles.emptyPicture}
      />
      <Text weight="bold" style={styles.none}>
        {texts.none}
      </Text>
      <Text weight="regular" style={styles.noneYet}>
        {texts.noneYet}
      </Text>
    </View>
  );
}

/**
 * `popup` is positioned absolutely, so the message lies over the page and does not move the list.
 * `divided` draws its line above each card but the first.
 */
const styles = StyleSheet.create({
  page: { padding: SIZES.s_16 },
  card: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12, padding: SIZES.s_16 },
  divided: { borderTopWidth: 1, borderTopColor: COLORS.blackWithOpacity20 },
  texts: { flex: 1, gap: SIZES.s_4 },
  issuer: { color: COLORS.support3, fontSize: SIZES.s_14 },
  number: { color: COLORS.support3, fontSize: SIZES.s_12 },
  delete: { color: COLORS.red, fontSize: SIZES.s_12, textTransform: 'uppercase' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZES.s_8 },
  emptyPicture: { width: SIZES.s_150, height: SIZES.s_110 },
  none: { color: COLORS.white, fontSize: SIZES.s_18 },
  noneYet: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, textAlign: 'center' },
  popup: {
    position: 'absolute',
    left: SIZES.s_16,
    right: SIZES.s_16,
    bottom: SIZES.s_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.white,
    padding: SIZES.s_16,
  },
  tick: { width: SIZES.s_24, height: SIZES.s_24 },
  popupText: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_14 },
});
