/*
 * Lays out the drawer around the filter controls and keeps no state of its own. The edited filter
 * comes in as a prop, each control reports a new one through the setter, and the count for it
 * returns as a prop that words the main button. The order in the filter can make market direction
 * and SIP eligibility unavailable, and a note then says so.
 */
import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MarketDirectionFilter } from './controls/MarketDirectionFilter';
import { SipEligibilityFilter } from './controls/SipEligibilityFilter';
import { TradingSignalFilters } from './controls/TradingSignalFilters';
import { type FilterState, getIsMarketDirectionDisabled } from './filterStates';

/**
 * The type parameter ties the filter to its setter, so a drawer for ETFs cannot be handed a setter
 * for stocks.
 */
export type FilterDrawerProps<Filter extends FilterState> = {
  isVisible: boolean;
  /** Without applying. */
  onDismiss: () => void;
  onApply: () => void;
  onReset: () => void;
  drawerFilterInput: Filter;
  /**
   * Takes a whole filter, not just the changed fields.
   */
  setDrawerFilterInput: (filter: Filter) => void;
  /** How many securities the edited filter would show. Unknown while it is counted, and when that failed. */
  totalCount?: number;
  loading: boolean;
};

type Props<Filter extends FilterState> = FilterDrawerProps<Filter> & { children: ReactNode };

/** What the filters of stocks and of exchange-traded funds share. Their own controls come first. */
export function FilterDrawer<Filter extends FilterState>({
  isVisible,
  onDismiss,
  onApply,
  onReset,
  drawerFilterInput,
  setDrawerFilterInput,
  totalCount,
  loading,
  children,
}: Props<Filter>) {
  const t = useTranslation();
  const hasSignals = useIsCustomerFeatureFlagEnabled('invest_trading_signals_stock_details');
  // Derived from the edited filter on each render, so choosing another order enables or disables
  // the controls at once.
  const isDisabled = getIsMarketDirectionDisabled(drawerFilterInput);
  // Shared by the two controls that can be disabled. TradingSignalFilters gets the filter and the
  // setter without this flag.
  const controls = { drawerFilterInput, setDrawerFilterInput, isDisabled };

  function getLabel() {
    // Loading is checked first, so a count left from the previous edit is not shown for the
    // current one. An unknown count gives the plain label too.
    if (loading || totalCount === undefined) return t('investments.explore.filter.show');
    if (totalCount === 0) return t('investments.explore.filter.noMatch');
    // Reached only with a known count above zero: 12 puts 12 into the label, while 0 has already
    // returned the text for no match.
    return t('investments.explore.filter.showCount', { count: totalCount });
  }

  // Applying is blocked only by a settled count of zero. While counting, or after the count
  // failed, the button works, so a failed count does not lock the customer out. The note names
  // market direction only when the flag shows that control; otherwise it speaks of SIP eligibility
  // alone.
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('investments.explore.filter.title')}
      onDismiss={onDismiss}
      contentContainerStyle={styles.content}
      primaryBtn={{ label: getLabel(), isDisabled: totalCount === 0 && !loading, onPress: onApply }}
      secondaryBtn={{ label: t('investments.explore.filter.reset'), onPress: onReset }}
    >
      {children}
      {hasSignals && (
        <>
          <MarketDirectionFilter {...controls} />
          <TradingSignalFilters drawerFilterInput={drawerFilterInput} setDrawerFilterInput={setDrawerFilterInput} />
        </>
      )}
      <SipEligibilityFilter {...controls} />
      {isDisabled && (
        <View style={styles.note}>
          <Icon name="moreInfo" size={16} color={Colors.Supporting.grey700} />
          <View style={styles.noteText}>
            <Text type="Label2LightGrey700">
              {t(
                hasSignals
                  ? 'investments.explore.search.drawer.marketDirection.unavailable'
                  : 'investments.explore.search.sipEligibility.unavailable',
              )}
            </Text>
          </View>
        </View>
      )}
    </ScrollViewDrawer>
  );
}

/**
 * The note's text takes the width beside the icon, so that a long explanation wraps within the
 * drawer.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  note: { flexDirection: 'row', gap: Spacings.S, marginTop: Spacings.S },
  noteText: { flex: 1 },
});
