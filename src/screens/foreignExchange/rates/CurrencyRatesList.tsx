/*
 * Shows a list of currency pairs, each with its latest rate and its change, under a line that says
 * how recent the rates are. The figures come from the end-of-day history of each pair, whose last
 * entry is taken as the newest throughout. Pressing a row opens the detail page for that pair. A
 * skeleton list stands in while the rates load.
 */
import '#/domain/accounts/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyIcon } from '#/components/cornerIcon/CurrencyIcon';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { formatRate } from '#/domain/fx/rates/useRateInfo';
import { getPairName } from './getPairName';
import { RateChangeText } from './RateChangeText';
import type { RateHistoryFragment } from './rates.generated';

const FLAG_SIZE = 36;

/**
 * Passed through the list to every row. The row does not draw an exchange button itself:
 * showExchangeButton goes on to the detail page, which arranges its buttons by it. With
 * showSellCurrency a row shows both flags and the pair name, otherwise just the bought currency.
 */
type RowOptions = { showExchangeButton: boolean; showSellCurrency?: boolean };
type Props = RowOptions & { historicalRates: { rates: readonly RateHistoryFragment[] } };

export function CurrencyRatesList({ historicalRates: { rates }, ...row }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Finds the newest timestamp among the last entries of all pairs. A pair without history adds an
  // empty array, which flatMap drops. A sort without a comparator compares as text, so the text
  // order of the timestamps has to be their order in time. If no pair has any history the result
  // is undefined, and the line above the list is left out.
  const latest = rates
    .flatMap(({ eodRates }) => eodRates.at(-1)?.timestamp ?? [])
    .sort()
    .at(-1);
  return (
    <>
      {latest ? (
        <Text type="Label2LightGrey700" mx="M" mt="M">
          {t('accounts.general.rates.info', { time: dates.getLocalisedFormat('timeDayMonth', latest) })}
        </Text>
      ) : null}
      <DividedRows>
        {rates.map((history) => (
          <CurrencyRateListItem
            key={getPairName(history)}
            sellCurrency={history.sellCurrency}
            buyCurrency={history.buyCurrency}
            currencyRates={history.eodRates}
            {...row}
          />
        ))}
      </DividedRows>
    </>
  );
}

type CurrencyRateListItemProps = Pick<RateHistoryFragment, 'sellCurrency' | 'buyCurrency'> &
  RowOptions & { currencyRates: RateHistoryFragment['eodRates'] };

function CurrencyRateListItem({
  buyCurrency,
  sellCurrency,
  currencyRates,
  showExchangeButton,
  showSellCurrency,
}: CurrencyRateListItemProps) {
  const labelOf = useGetCurrencyLabel();
  // Undefined when the history is empty, and the row then shows a dash. The test below is against
  // undefined and not for a falsy value, so a rate of 0 would still be printed as a number.
  const rate = currencyRates.at(-1)?.rate;
  return (
    <PressableOpacity
      onPress={() =>
        NavigationService.navigateWithParams(Routes.ForeignExchangeRateDetail, {
          initBuyCurrency: buyCurrency,
          initSellCurrency: sellCurrency,
          showExchangeButton,
        })
      }
    >
      <View style={styles.row}>
        <CurrencyIcon
          primaryCurrency={buyCurrency}
          secondaryCurrency={showSellCurrency ? sellCurrency : undefined}
          size={FLAG_SIZE}
        />
        <View style={styles.names}>
          <Text type="Label1MediumBlack">
            {showSellCurrency ? getPairName({ buyCurrency, sellCurrency }) : buyCurrency}
          </Text>
          <Text type="Label2LightGrey700" numberOfLines={1}>
            {labelOf(buyCurrency)}
          </Text>
        </View>
        <View style={styles.figures}>
          <Text type="Label1BoldBlack" hasTabularFigures>
            {rate === undefined ? '–' : `${formatRate(rate)} ${sellCurrency}`}
          </Text>
          <RateChangeText rates={currencyRates} />
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * The default suits the full list, while the rate detail page asks for 3 rows to fill its smaller
 * space.
 */
export function CurrencyRatesLoading({ count = 7 }: { count?: number }) {
  const keys = Array.from({ length: count }, (_, index) => `CurrencyRatesLoading${index}`);
  return (
    <DividedRows>
      {keys.map((key) => (
        <LoadingActivityItemSkeleton key={key} />
      ))}
    </DividedRows>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  names: { flex: 1 },
  figures: { alignItems: 'flex-end' },
});
