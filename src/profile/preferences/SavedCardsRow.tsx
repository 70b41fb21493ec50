/*
 * Takes the number of saved cards from the store, words it for the row and opens the deletion
 * screen on a press. The list is requested after mounting if the store has none yet, and the row
 * can be pressed before the answer comes.
 */
import { useEffect } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { CASH_APP_PREFERENCES_DETAILS } from '@/constants/preferences';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getJuspayList } from '@/deposit/depositApi';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getJuspayListCardsFromStore } from '@/store/selectors';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { MenuRow } from '@/ui/MenuRow';
import { noop } from '@/utils/callbacks';

const { title } = CASH_APP_PREFERENCES_DETAILS.deleteSavedCard;
const textKeys = {
  title,
  none: 'MyProfile.Text.DeleteNoCardDescription',
  one: 'MyProfile.Text.DeleteSingleCardDescription',
  several: 'MyProfile.Text.DeleteMultipleCardDescription',
} as const;

/** Tells how many payment cards are kept, and leads to where they can be deleted. */
export function SavedCardsRow() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  // Undefined means that the list or its cards are missing, which is kept apart from an empty list
  // with a count of 0.
  const count = useAppSelector((state) => state.paymentReducer.juspayList.list.data?.cards?.length);
  useEffect(() => {
    // Without an answer the row stands there without a number.
    if (!getJuspayListCardsFromStore()) dispatch(getJuspayList()).catch(noop);
  }, [dispatch]);

  const details = () => {
    // An unknown count gives no details, 0 the text for none, 1 the text for one, and 3 is filled
    // into the text for several.
    if (count === undefined) return undefined;
    if (count === 0) return texts.none;
    return count === 1 ? texts.one : formatText(texts.several, count);
  };
  const open = () => {
    // An empty list and an unknown count are both reported as 'NA'.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.SupportPrefSavedCard, { cardCount: count || 'NA' });
    openScreen(ROUTES.DeleteSavedCard);
  };
  return <MenuRow title={texts.title} details={details()} icon={<SvgIcons.CC />} onPress={open} />;
}
