/*
 * Draws one tab for each statement filter and puts the chosen one in the store. The selector hook
 * reads the same value back, both to mark the tab here and to let the statement list group its
 * entries. A choice therefore reaches the list through the store, without a callback between the
 * two.
 */
import { StyleSheet, View } from 'react-native';
import { ACCOUNT_STATEMENT_FILTER } from '@/constants/payments';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonTransparent, ButtonWarning } from '@/ui/Button';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { setCurrentAccountStatementFilter } from '../walletApi';

/**
 * The order of the constants is the order of the tabs.
 */
const filters = Object.values(ACCOUNT_STATEMENT_FILTER);

/**
 * Gives the index of the filter, the same number that choose dispatches.
 */
export const useStatementFilter = (): number =>
  useAppSelector(
    (state) => state.WalletReducer.accountStatementUIReducer.currentAccountStatementFilter,
  );

/** Narrows the statement to cash games or tournaments. */
export function StatementFilters() {
  const dispatch = useAppDispatch();
  const current = useStatementFilter();
  // The two analytics services get different values under the same filterType key: CleverTap the
  // index, MixPanel the title.
  const choose = ({ index, title }: (typeof filters)[number]) => {
    void dispatch(setCurrentAccountStatementFilter(index));
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.accountStatementFilterClick, {
      filterType: index,
    });
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AccountStatementFilterClicked, {
      filterType: title,
    });
  };
  // The tab in use gets noop, so pressing it again neither dispatches nor sends events.
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {filters.map((filter) =>
        filter.index === current ? (
          <ButtonWarning
            key={filter.index}
            title={filter.title}
            size="xlg"
            isSelected
            onPress={noop}
          />
        ) : (
          <ButtonTransparent
            key={filter.index}
            title={filter.title}
            size="xlg"
            color={COLORS.white}
            isSelected={false}
            onPress={() => choose(filter)}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: SIZES.s_12,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity10,
  },
});
