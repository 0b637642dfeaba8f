/*
 * Offers the time frame and the event types that narrow down a trading signal, and shows nothing
 * while the direction is Any. Both controls write into the drawer's filter through the caller's
 * setter. The events also pass through a translation between the filter's Any entry and the empty
 * choice of the check boxes.
 */
import '../../texts';
import { StyleSheet, View } from 'react-native';
import { TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentEventType, InvestmentMarketDirectionOption } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useSignalEventOptions, useTimeFrameFilterOptions } from '../filterOptions';
import type { FilterState } from '../filterStates';
import type { FilterControlProps } from './MarketDirectionFilter';
import { MultiselectFilter } from './MultiselectFilter';

/**
 * There is no isDisabled because these controls disappear instead of being dimmed.
 */
type Props<Filter extends FilterState> = Omit<FilterControlProps<Filter>, 'isDisabled'>;

/** The horizon and the causes of the signals. They mean nothing before a direction is chosen. */
export function TradingSignalFilters<Filter extends FilterState>({
  drawerFilterInput,
  setDrawerFilterInput,
}: Props<Filter>) {
  const t = useTranslation();
  const timeFrames = useTimeFrameFilterOptions();
  const events = useSignalEventOptions();
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, also when the direction changes between Any and another.
  if (drawerFilterInput.marketDirection === InvestmentMarketDirectionOption.Any) return null;

  // Any is not a check box, so it is taken out on the way in: [Any] becomes [], and the
  // placeholder shows. On the way back, clearing the ticks gives undefined, and the default
  // parameter restores [Any].
  return (
    <View>
      <Text type="Label1BoldBlack" mt="L" mb="S">
        {t('investments.explore.search.drawer.timeFrame')}
      </Text>
      <TapToggle
        options={timeFrames}
        selectedKey={drawerFilterInput.timeFrame}
        onPressTap={(timeFrame) => setDrawerFilterInput({ ...drawerFilterInput, timeFrame })}
        optionsContainerStyle={styles.options}
        optionContentStyle={styles.option}
      />
      <MultiselectFilter
        title={t('investments.explore.search.drawer.eventType')}
        placeholder={t('investments.explore.search.drawer.eventType.ANY')}
        options={events}
        chosen={drawerFilterInput.eventType.filter((type) => type !== InvestmentEventType.Any)}
        onChange={(eventType = [InvestmentEventType.Any]) => setDrawerFilterInput({ ...drawerFilterInput, eventType })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  options: { width: '100%', justifyContent: 'space-between' },
  option: { paddingHorizontal: Spacings.SM },
});
