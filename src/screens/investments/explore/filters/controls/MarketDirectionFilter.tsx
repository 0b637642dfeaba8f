/*
 * Shows the market direction as a toggle under a heading, veiled when the caller says that it does
 * not apply. A press sends up the whole filter with the new direction and leaves the fields that
 * depend on it to the setter.
 */
import '../../texts';
import { StyleSheet } from 'react-native';
import { TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useMarketDirectionFilterOptions } from '../filterOptions';
import type { FilterState } from '../filterStates';
import { DisabledVeil } from './DisabledVeil';

/**
 * The setter takes a complete filter, not a patch, so a control has to spread the current one or
 * the other fields are lost.
 */
export type FilterControlProps<Filter extends FilterState> = {
  drawerFilterInput: Filter;
  setDrawerFilterInput: (filter: Filter) => void;
  isDisabled: boolean;
};

export function MarketDirectionFilter<Filter extends FilterState>({
  drawerFilterInput,
  setDrawerFilterInput,
  isDisabled,
}: FilterControlProps<Filter>) {
  const t = useTranslation();
  const dynamicStyles = useStyles();
  const options = useMarketDirectionFilterOptions();

  // With the setter from useFilterInputs, and a sort order that allows a direction, going from
  // Bullish to Bearish clears the chosen events but keeps the time frame. Going to Any resets
  // both.
  return (
    <DisabledVeil isDisabled={isDisabled}>
      <Text type="Label1BoldBlack" mt="L" mb="S">
        {t('investments.explore.search.drawer.marketDirection')}
      </Text>
      <TapToggle
        options={options}
        selectedKey={drawerFilterInput.marketDirection}
        onPressTap={(marketDirection) => setDrawerFilterInput({ ...drawerFilterInput, marketDirection })}
        optionsContainerStyle={styles.options}
        optionContentStyle={dynamicStyles.option}
      />
    </DisabledVeil>
  );
}

const styles = StyleSheet.create({ options: { width: '100%', justifyContent: 'space-between' } });

// Three equal shares of the row. On the narrowest phones a label may take more.
const useStyles = createDynamicStyleSheet(({ width }) => ({
  option: { minWidth: width / 3 - 3 * Spacings.L, paddingHorizontal: Spacings.SM, alignItems: 'center' },
}));
