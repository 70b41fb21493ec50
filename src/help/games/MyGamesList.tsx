/*
 * Loads the player's games into the store when the list mounts and shows them, narrowed to one
 * variant if a chip is selected. A hook reads the loading, data and error state and reduces it to
 * games, a failure flag and a load function, which also serves the retry button. Filtering happens
 * here on the loaded list, so changing the variant sends no request. Pressing a card reports the
 * click and then opens the details with the whole record.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { HelpList } from '../list/HelpList';
import type { MyGamesItem } from '../recentGamesRecords';
import { useHelpReport } from '../useHelpReport';
import { MyGamesCard } from './MyGamesCard';
import { getMyGames } from './myGamesApi';
import { VARIANT_TYPE_TO_NAME } from './myGamesConstants';
import { ALL_VARIANTS, VariantChips } from './VariantChips';

const textKeys = {
  select: 'HelpCenter.HelpWithRecentGames.Text.SelectGame',
  footer: 'HelpCenter.HelpWithRecentGames.Text.Footer',
  footerForOne: 'HelpCenter.HelpWithRecentGames.Text.Footer2',
  none: 'HelpCenter.HelpWithRecentGames.Text.NoGamesIn15Days',
  needHelp: 'HelpCenter.EntryPoint.Text.NeedHelpWithGames',
} as const;

const issueType = HELP_CENTER_ISSUE_TYPES.recentGames;
const { TransactionListScreenLoaded, TransactionListScreenCTAClicked } = ANALYTIC_EVENTS.MixPanel;

/** The player's latest games, of all variants or of one. */
export function MyGamesList({ entrySource }: { entrySource: string }) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const openScreen = useOpenScreen();
  const report = useHelpReport();
  const { games, hasFailed, load } = useMyGames(entrySource);
  // Starts with the value that stands for no filter, so the first view shows every loaded game.
  const [variant, setVariant] = useState<number>(ALL_VARIANTS);
  const open = (gameItem: MyGamesItem) => {
    const { gameId, variantType } = gameItem;
    const gameVariant = lookUp(VARIANT_TYPE_TO_NAME, variantType);
    report(TransactionListScreenCTAClicked, { issueType, gameId, gameVariant });
    openScreen(ROUTES.GameHelp, { gameItem });
  };
  const isShown = ({ variantType }: MyGamesItem) =>
    variant === ALL_VARIANTS || variantType === variant;
  // Looks at the unfiltered list: a variant without games keeps the heading, and so does loading,
  // when games is null.
  const hasNoGames = hasFailed || games?.length === 0;
  return (
    <>
      {hasNoGames ? null : (
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {texts.select}
        </Text>
      )}
      {hasFailed ? null : <VariantChips selected={variant} onSelect={setVariant} />}
      <HelpList
        issue={issueType}
        entries={games?.filter(isShown)}
        hasFailed={hasFailed}
        onTryAgain={load}
        timeOf={({ endTime }) => endTime}
        renderEntry={(game) => (
          <MyGamesCard key={game.gameId} gameItem={game} handleCardPress={open} />
        )}
        texts={texts}
        picture={appImages.zeroGames}
      />
    </>
  );
}

function useMyGames(source: string) {
  const dispatch = useAppDispatch();
  const report = useHelpReport();
  const { myGamesLoading, myGamesData, myGamesErrors } = useAppSelector(
    (state) => state.myGamesListReducer,
  );
  const { myGamesList } = myGamesData;
  // Made anew at each render. On a retry it reports again once an answer with a list arrives.
  const load = () => {
    dispatch(getMyGames()).then(({ data }) => {
      const count = data?.myGamesList?.length;
      // A count of 0 is still reported; only an answer without a list is not.
      if (count !== undefined) report(TransactionListScreenLoaded, { issueType, count, source });
    }, noop);
  };
  // Lets the effect call load without naming it as a dependency. As a dependency, load would
  // change with each render and start request after request.
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  // While loading, games is null and hasFailed is false. Afterwards an empty list gives [] and no
  // failure, whereas a missing list or a stored error gives a failure.
  return {
    games: myGamesLoading ? null : myGamesList,
    // An answer without a list is none.
    hasFailed: !myGamesLoading && (myGamesErrors !== null || myGamesList === undefined),
    load,
  };
}

const styles = StyleSheet.create({
  heading: { padding: SIZES.s_16, paddingBottom: 0, color: COLORS.white, fontSize: SIZES.s_16 },
});
